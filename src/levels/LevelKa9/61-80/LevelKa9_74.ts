import { button, KaLevel, levelScene, moveBy, picture, snapshot } from '#kit';

const scene = levelScene('龟兔再比一场，看谁先到家，乌龟怎样赢？', {
  course: picture('bg', { y: -40 }),
  house: picture('house', { x: 145, y: 118 }),
  homeSign: picture('homeSign', { x: 145, y: 238 }),
  rabbit: picture(
    { ready: 'rabbit_1', leaping: 'rabbit_2', gloating: 'rabbitGloating', stunned: 'rabbitStunned' },
    { x: -160, y: -45, life: 'breathe' },
  ),
  tortoise: picture(
    { ready: 'tortoise_1', plodding: 'tortoise_2', atHome: 'tortoise_3' },
    { x: -150, y: -235, life: 'breathe' },
  ),
  remark: picture({ none: null, gloat: 'gloat', mine: 'mine' }, { x: -100, y: 105 }),
  go: button('开始', { y: -375 }),
});

const RACE_SECONDS = 2;
/** How far each runner gets in a race. */
const WAY = { rabbit: 320, tortoise: 250 };

/**
 * "The rabbit wants a rematch, and the first one home wins. How can the tortoise win?" Tap the tortoise: it draws into
 * its shell and is at home. Every race is lost.
 */
export class LevelKa9_74 extends KaLevel.on(scene) {
  openTouch() {
    const { house, homeSign, rabbit, tortoise, remark, go } = this;
    const backToStart = snapshot(rabbit, tortoise);
    const betweenRaces = { when: () => !tortoise.busy };
    const loseRace = () => {
      rabbit.stopRuns();
      rabbit.stopFlip();
      tortoise.stopFlip();
      backToStart();
      this.wrong(tortoise);
      this.react(rabbit, 'gloating');
      this.react(remark, 'gloat');
    };

    this.touch(go, betweenRaces, () => {
      rabbit.picture = 'ready';
      remark.picture = 'none';
      rabbit.flip(['ready', 'leaping'], { fps: 4, times: Infinity });
      tortoise.flip(['ready', 'plodding'], { fps: 4, times: Infinity });
      rabbit.run(moveBy({ x: WAY.rabbit }, RACE_SECONDS));
      tortoise.run(moveBy({ x: WAY.tortoise }, RACE_SECONDS), loseRace);
    });
    this.touch([house, homeSign], betweenRaces, () => this.react(remark, 'mine'));
    this.touch(rabbit, betweenRaces, () => this.react(rabbit, 'gloating'));
    // Who puts the sign on its shell has understood.
    this.touch(tortoise, { ...betweenRaces, orBring: homeSign }, (touch) => {
      this.right(touch, 2);
      tortoise.picture = 'atHome';
      rabbit.picture = 'stunned';
      homeSign.active = false;
    });
  }
}
