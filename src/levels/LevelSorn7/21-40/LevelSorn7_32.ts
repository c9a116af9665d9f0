import {
  bob,
  hide,
  holds,
  isTap,
  levelScene,
  moveTo,
  picture,
  scaleTo,
  together,
  WriteLevel,
  wobble,
  worldBox,
} from '#kit';

const scene = levelScene('后羿射的是月饼还是月亮？', {
  hills: picture('hills', { y: -40 }),
  sun: picture({ hiding: 'sunlight', hit: 'sunHit' }, { x: 130, y: 235 }),
  moon: picture('moon', { x: 62, y: 168, life: 'breathe' }),
  mooncake: picture('cake', { x: -120, y: 225, life: 'float' }),
  fairy: picture({ smiling: 'girl', shy: 'fairyShy' }, { x: 125, y: -180, life: 'breathe' }),
  heart: picture('heart', { x: 185, y: 20, active: false, life: 'float' }),
  archer: picture(
    { boasting: 'boy', puzzled: 'archerPuzzled', proud: 'archerProud' },
    { x: -125, y: -170, life: 'breathe' },
  ),
  arrow: picture('arrow', { x: -45, y: -65, active: false }),
});

/** Where the moon makes way to, between the two people. */
const ASIDE = { x: 0, y: 40 };

/**
 * "Did Hou Yi shoot at the mooncake or the moon?" Tap the sun, whose rays show behind the moon, or pull from his bow to it:
 * the legend says so.
 */
export class LevelSorn7_32 extends WriteLevel.on(scene) {
  openTouch() {
    const { sun, moon, mooncake, fairy, heart, archer, arrow } = this;
    const wonder = () => this.react(archer, 'puzzled');
    const shoot = () => {
      this.right({ x: 0, y: 60 });
      moon.run(together(moveTo(ASIDE, 0.2), scaleTo(0.7, 0.2)));
      archer.picture = 'proud';
      archer.run(bob(2));
      arrow.active = true;
      arrow.run(moveTo(sun, 0.25), hide(), () => {
        sun.picture = 'hit';
      });
    };

    this.clickError({
      elementNode: mooncake,
      wrongCallback: () => {
        mooncake.runIfIdle(wobble());
        wonder();
      },
    });
    this.clickTarget({
      elementNode: archer,
      endType: 'userCallback',
      endCallback: (event) => {
        if (this.gameOver) return;
        const target = [moon, mooncake, sun].find((thing) => holds(worldBox(thing), event.point));
        if (target === sun) return shoot();
        if (!target && !isTap(event)) return;
        this.wrong(event, 'click');
        if (target) wonder();
      },
    });
    this.clickTarget({ elementNode: moon, limitedRange: 'default', endType: 'error', endCallback: wonder });
    this.clickCallBack({
      elementNode: fairy,
      endCallback: (event) => {
        heart.active = true;
        this.react(fairy, 'shy');
        this.wrong(event);
      },
    });
    this.clickCallBack({
      elementNode: sun,
      endCallback: shoot,
    });
  }
}
