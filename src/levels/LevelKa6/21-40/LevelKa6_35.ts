import { bob, button, hopTo, KaLevel, levelScene, moveBy, picture, scaleTo, show, stir, wait } from '#kit';
import { backToStart, startRunning } from './race';

const scene = levelScene('龟兔赛跑，让乌龟也赢一次', {
  playground: picture('playground', { y: -40 }),
  finish: picture({ straight: 'destination_1', slanted: 'destination_2' }, { x: 185, y: -150 }),
  rabbit: picture(
    {
      ready: 'rabbit_1',
      running: 'rabbit_2',
      gloating: 'rabbitGloating',
      stunned: 'rabbitStunned',
      furious: 'rabbitFurious',
    },
    { x: -175, y: -45, life: 'breathe' },
    { myTail: picture('myTail', { x: 10, y: 128, active: false }) },
  ),
  tortoise: picture(
    {
      ready: 'tortoise_1',
      running: 'tortoise_2',
      sad: 'tortoiseSad',
      proud: 'tortoiseProud',
      hiding: 'tortoiseHides',
      asleep: 'tortoiseSleeps',
    },
    { x: -155, y: -240, life: 'breathe' },
  ),
  remark: picture({ none: null, gloat: 'gloat', protest: 'protest', rerun: 'rerun' }, { x: -70, y: 110 }),
  plea: picture('plea', { x: 12, y: -172, active: false }),
  snore: picture('snore', { x: 5, y: -195, active: false, life: 'float' }),
  go: button('确定', { y: -390 }),
});

const RACE_SECONDS = 2;
/** How far each runner gets in a race. */
const WAY = { rabbit: 320, tortoise: 250 };

/**
 * "Let the tortoise win for once." Pull the finishing line towards it: then it is nearer in the tortoise's lane. The
 * rabbit wants another race, but now it is the tortoise that sleeps.
 */
export class LevelKa6_35 extends KaLevel.on(scene) {
  openTouch() {
    const { finish, rabbit, myTail, tortoise, remark, plea, snore, go } = this;
    let racing = false;
    const setRacing = (value: boolean) => {
      racing = value;
      // Whoever runs past the finishing line doesn't keep a finger from it.
      rabbit.ignoresTouches = tortoise.ignoresTouches = value;
    };
    let slanted = false;
    const judge = () => {
      if (slanted) {
        this.right(tortoise, 2.8);
        // This time the one who sleeps has won already.
        tortoise.run('proud', wait(1.3), 'asleep', scaleTo(1.4, 0.2));
        snore.run(wait(1.3), show());
        rabbit.run('stunned', wait(1.3), 'furious', hopTo({ x: 75, y: -75 }, 0.3, { height: 50 }), bob(2));
        remark.run('protest', wait(1.3), 'rerun');
        return;
      }
      setRacing(false);
      myTail.active = false;
      backToStart(rabbit, tortoise);
      this.wrong(tortoise);
      this.react(rabbit, 'gloating');
      this.react(tortoise, 'sad');
      this.react(remark, 'gloat');
    };

    this.touch(tortoise, () => {
      this.react(tortoise, 'hiding', 1.2);
      this.showBriefly(plea, 1.2);
    });
    this.touch(rabbit, () => {
      this.react(rabbit, 'gloating', 1.2);
      this.react(remark, 'gloat', 1.2);
    });
    // Who wants to hold the rabbit back in the race gets hold of its tail.
    this.touch(this.node, { when: () => racing }, (touch) => {
      if (touch.over(rabbit)) this.showBriefly(myTail);
    });
    stir(finish);
    this.swipe(finish, 'left', 5, () => {
      slanted = true;
      finish.picture = 'slanted';
    });
    this.touch(go, { when: () => !racing }, () => {
      setRacing(true);
      remark.picture = 'none';
      plea.active = false;
      startRunning(rabbit, tortoise);
      rabbit.run(moveBy({ x: WAY.rabbit }, RACE_SECONDS));
      tortoise.run(moveBy({ x: WAY.tortoise }, RACE_SECONDS), judge);
    });
  }
}
