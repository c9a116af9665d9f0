import { bob, levelScene, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('后羿射的是月饼还是月亮？', {
  hills: picture('hills', { y: -40 }),
  sun: picture({ hiding: 'sunlight', hit: 'sunHit' }, { x: 108, y: 222 }),
  moon: picture('moon', { x: 108, y: 222, life: 'breathe' }),
  mooncake: picture('cake', { x: -120, y: 225, life: 'float' }),
  fairy: picture({ smiling: 'girl', shy: 'fairyShy' }, { x: 125, y: -180, life: 'breathe' }),
  heart: picture('heart', { x: 185, y: 20, active: false, life: 'float' }),
  archer: picture(
    { boasting: 'boy', puzzled: 'archerPuzzled', proud: 'archerProud' },
    { x: -125, y: -170, life: 'breathe' },
  ),
});

/** "Did Hou Yi shoot at the mooncake or the moon?" Tap the sun, whose rays show behind the moon: the legend says so. */
export class LevelSorn7_32 extends WriteLevel.on(scene) {
  openTouch() {
    const { sun, moon, mooncake, fairy, heart, archer } = this;
    const wonder = () => this.react(archer, 'puzzled');

    this.clickError({
      elementNode: mooncake,
      wrongCallback: () => {
        mooncake.runIfIdle(wobble());
        wonder();
      },
    });
    this.clickError({ elementNode: archer });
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
      endCallback: () => {
        this.right({ x: 0, y: 60 });
        // The moon makes way, whether or not the player has moved it.
        mooncake.active = false;
        this.moveTargetTo(moon, mooncake);
        sun.picture = 'hit';
        archer.picture = 'proud';
        archer.run(bob(2));
      },
    });
  }
}
