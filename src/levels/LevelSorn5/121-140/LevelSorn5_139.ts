import {
  area,
  bob,
  fadeTo,
  hide,
  levelScene,
  meetAlone,
  moveTo,
  offerLevelWife,
  picture,
  show,
  WriteLevel,
  wait,
} from '#kit';

const scene = levelScene('她说自己是仙女，怎么证明？', {
  hills: picture('hills', { y: -40 }),
  fairy: picture(
    { dressedUp: 'girl1', puzzled: 'fairyShrugging', smiling: 'girl2', cheering: 'girl3' },
    { y: -200 },
    {
      waist: area({ y: -20, width: 130, height: 220 }),
      head: area({ y: 75, width: 150, height: 130 }),
      feet: area({ y: -165, width: 110, height: 50 }),
    },
  ),
  coat: picture('clothes', { y: -232, springy: false }),
  clouds: [
    picture('cloud1', { x: -100, y: 78, life: 'float', emptyCorners: { upper: [112, 68] } }),
    picture('cloud2', { x: 100, y: 78, life: 'float', emptyCorners: { upper: [112, 68] } }),
  ],
  // Reached when her head looks over the clouds.
  onTheClouds: area({ y: 200, width: 360, height: 180 }),
  wands: [picture('stick1', { x: -175, y: -340 }), picture('stick2', { x: 175, y: -340 })],
  rabbit: picture('rabbit', { x: 165, y: -225, active: false }),
  ladder: picture('ladder', { x: 420, y: -320, active: false }),
  waitForMe: picture('waitForMe', { x: -120, y: -212, active: false }),
  heavy: picture('heavy', { x: 150, y: -65, active: false }),
  light: picture('light', { x: 150, y: -65, active: false }),
  conjuring: picture('conjuring', { x: 150, y: -65, active: false }),
});

/** The highest place of the fairy, at which her head is still below the question. */
const HIGHEST = 200;
/** Where the rabbit puts up its ladder in the end, which is far too short. */
const BELOW_THE_CLOUDS = { x: 10, y: -320 };
/** Where she stands in the end, with a cloud under either foot. */
const ON_CLOUDS = { y: 135 };
const UNDER_FEET = [
  { x: -85, y: -75 },
  { x: 85, y: -75 },
] as const;

/**
 * "She says that she is a fairy: how can she prove it?" Take her coat off, and her ribbon unfolds. Then lift her onto
 * the clouds. The wands only conjure up a rabbit, who brings a ladder in the end, far too short for the clouds.
 */
export class LevelSorn5_139 extends WriteLevel.on(scene) {
  openTouch() {
    const {
      fairy,
      waist,
      head,
      feet,
      coat,
      clouds,
      onTheClouds,
      wands,
      rabbit,
      ladder,
      waitForMe,
      heavy,
      light,
      conjuring,
    } = this;
    let unfolded = false;
    const fly = () => {
      this.right(fairy, 3);
      fairy.z = 1;
      fairy.run('cheering', moveTo(ON_CLOUDS, 0.3));
      for (const [i, cloud] of clouds.entries()) cloud.run(moveTo(UNDER_FEET[i]!, 0.3));
      // The rabbit is no fairy, and needs a ladder.
      waitForMe.run(wait(1.7), show());
      rabbit.run(hide());
      ladder.run(wait(0.9), show(), moveTo(BELOW_THE_CLOUDS, 0.8), bob(1));
    };
    for (const cloud of clouds)
      this.clickError({ elementNode: cloud, wrongCallback: () => !unfolded && this.react(fairy, 'puzzled') });
    for (const wand of wands) {
      this.clickTarget({
        elementNode: wand,
        limitedRange: 'default',
        wrongCallback: () => {
          for (const part of [rabbit, conjuring]) this.showBriefly(part);
          if (!unfolded) this.react(fairy, 'puzzled');
        },
      });
    }
    this.clickTarget({
      elementNode: fairy,
      limitedRange: 'callback',
      endType: 'none',
      startCallback: () => this.react(fairy, 'puzzled'),
      moveCallback: () => this.showBriefly(heavy),
    });
    this.pressAtTheSameTime({
      elementArr: [head, feet],
      winCallback: () => offerLevelWife(this, 'LevelCase6_ClickHeadAndFeetOfBeauty'),
    });
    this.clickTarget({
      elementNode: coat,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => !meetAlone(coat, fairy),
      wrongCallback: () => this.react(fairy, 'puzzled'),
      endCallback: () => {
        unfolded = true;
        coat.run(fadeTo(0, 0.1), hide());
        fairy.picture = 'smiling';
        this.showBriefly(light);
        fairy.flip(['smiling', 'cheering', 'smiling'], { seconds: 1 });
        this.offTouchEvent({ elementNode: fairy });
        this.clickTarget({
          elementNode: fairy,
          limitedRange: 'custom',
          limitedCustomArr: { yMax: HIGHEST },
          endType: 'crashCallback',
          crashResultFun: () => meetAlone(onTheClouds, waist),
          endCallback: fly,
        });
      },
    });
  }
}
