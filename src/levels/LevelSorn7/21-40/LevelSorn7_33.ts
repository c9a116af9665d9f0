import { area, hide, levelScene, meet, moveTo, near, picture, set, show, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('月球没有水，嫦娥怎么洗澡？', {
  moon: picture('moon', { y: -40 }),
  earth: picture('earth', { x: 140, y: 255, life: 'breathe' }),
  fairy: picture(
    { waiting: 'girl', bathed: 'fairyBathed' },
    { y: -20, springy: false },
    // From her hair, but not as high as the earth, down to the rim of the tub: water poured into it is hers too.
    { bather: area({ y: 35, width: 190, height: 290 }) },
  ),
  bathtub: picture('bathtub', { y: -190 }),
  arm: picture(
    'hands',
    { x: -45, y: -35, anchorY: 0.9, springy: false },
    // Without the empty half of the picture, behind which she herself is seen.
    { sleeve: area({ x: -19, y: -82, width: 78, height: 205 }) },
  ),
  // The foam hides where the water ends.
  pouredWater: picture('water2', { x: 90, y: 20, active: false }),
  stowaway: picture('stowaway', { x: 115, y: -130, active: false }),
  puzzled: picture('puzzled', { x: 142, y: 105, active: false }),
  foam: picture('bubbles', { y: -95, active: false, life: 'breathe' }),
  rabbit: picture(
    'rabbit',
    { x: -150, y: -40, life: 'breathe' },
    { paw: picture({ down: 'rabbitHand1', overNose: 'rabbitHand2' }, { springy: false }) },
  ),
  stink: picture('stink', { x: -180, y: 85, active: false, life: 'sway' }),
  cloth: picture('cloth', { x: -170, y: -365 }),
  splash: picture('splash', { x: 125, y: 190, active: false }),
  bucket: picture('bucket', { x: 160, y: -350 }, { water: picture('water1', { y: 18, active: false }) }),
});

/** The angles, in degrees counter-clockwise, at which her arm holds the sock under the rabbit's nose. */
const UNDER_NOSE = [240, 260] as const;
/** Where the bucket pours, in units from the middle of the fairy. */
const POURING = { x: 152, y: 130 };

/**
 * "There is no water on the moon. How does the fairy get her bath?" Dip the bucket into the earth, which is full of
 * water, and pour it over her.
 */
export class LevelSorn7_33 extends WriteLevel.on(scene) {
  openTouch() {
    const {
      earth,
      fairy,
      bather,
      arm,
      sleeve,
      bathtub,
      foam,
      rabbit,
      paw,
      stink,
      cloth,
      pouredWater,
      stowaway,
      puzzled,
      bucket,
      water,
      splash,
    } = this;
    this.clickTarget({ elementNode: cloth, limitedRange: 'default' });

    const smell = (strong: boolean) => {
      stink.active = strong;
      paw.picture = strong ? 'overNose' : 'down';
    };
    this.rotateTarget({
      elementNode: arm,
      eventNode: sleeve,
      banRotationRangeArr: [0, 240],
      rotationRangeArr: [UNDER_NOSE],
      winCallback: (event) => {
        smell(true);
        this.wrong(event);
      },
      errorCallback: (event) => {
        smell(false);
        this.wrong(event);
      },
    });

    const bathe = () => {
      this.right({ x: 0, y: 215 }, 2.4);
      smell(false);
      water.active = false;
      arm.active = false;
      foam.active = true;
      fairy.picture = 'bathed';
      bucket.position = { x: fairy.x + POURING.x, y: fairy.y + POURING.y };
      this.setNodeAngle(bucket, 70);
      bucket.run(wait(1), set({ rotation: 0 }), moveTo(bucket.startPos, 0.12));
      pouredWater.run(show(), wait(1), hide());
      // Somebody lived in that water.
      stowaway.run(wait(1), show(), moveTo({ y: 0 }, 0.35));
      puzzled.run(wait(1.35), show());
    };
    this.clickError({ elementNode: earth, wrongCallback: () => earth.runIfIdle(wobble(1, 3)) });
    this.clickError({ elementNode: bathtub });
    this.clickCallBack({ elementNode: rabbit, endCallback: () => this.react(paw, 'overNose', 1) });

    this.clickTarget({
      elementNode: bucket,
      limitedRange: 'default',
      endType: 'crashCallback',
      // An empty bucket has to touch the round earth, whose box reaches down to her hair. Over the earth, a full one is
      // only dipped in again, though it reaches her.
      crashResultFun: () =>
        water.active ? meet(bucket, bather) && !near(bucket, earth, 95) : near(bucket, earth, 170),
      endCallback: () => {
        if (water.active) return bathe();
        water.active = true;
        earth.runIfIdle(wobble(1, 3));
        this.showBriefly(splash, 0.8);
        this.moveTargetTo(bucket);
      },
    });
  }
}
