import {
  area,
  hide,
  isTap,
  levelScene,
  meet,
  middleOf,
  moveTo,
  type Node,
  picture,
  set,
  show,
  stir,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('月球没有水，嫦娥怎么洗澡？', {
  moon: picture('moon', { y: -40 }),
  earth: picture('earth', { x: 140, y: 255, life: 'breathe' }),
  fairy: picture({ waiting: 'girl', bathed: 'fairyBathed' }, { y: -20, springy: false }),
  bathtub: picture('bathtub', { y: -190 }),
  overTub: area({ x: 105, y: 30, width: 60, height: 260 }),
  arm: picture('hands', { x: -45, y: -35, anchorY: 0.9, springy: false }),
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
      arm,
      bathtub,
      overTub,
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
    // Whoever brings the earth to her has found the water too. The bucket can also be filled where it stands.
    this.clickTarget({
      elementNode: earth,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) {
          this.wrong(event, 'click');
          earth.runIfIdle(wobble(1, 3));
          return;
        }
        const wets = (thing: Node) => meet(middleOf(earth, 0.6), thing);
        const overHer = wets(fairy) || wets(bathtub);
        if (!overHer && wets(bucket)) water.active = true;
        this.moveTargetTo(earth);
        if (overHer) bathe();
      },
    });

    // So has whoever pulls her, or her tub, up to the earth.
    for (const one of [fairy, bathtub]) {
      stir(one);
      this.clickTarget({
        elementNode: one,
        limitedRange: 'callback',
        endType: 'userCallback',
        endCallback: (event) => {
          if (earth.covers(event.point)) bathe();
          else if (isTap(event)) this.wrong(event, 'click');
        },
      });
    }
    this.clickCallBack({ elementNode: rabbit, endCallback: () => this.react(paw, 'overNose', 1) });

    const dips = () => meet(bucket, middleOf(earth, 0.6));
    /** Whether the bucket held water when it was picked up. */
    let wasFull = false;
    this.clickTarget({
      elementNode: bucket,
      limitedRange: 'default',
      startCallback: () => {
        wasFull = water.active;
      },
      moveCallback: () => {
        if (water.active || !dips()) return;
        water.active = true;
        earth.runIfIdle(wobble(1, 3));
        this.showBriefly(splash, 0.8);
      },
      endType: 'crashCallback',
      // The bucket may pour beside her, but not over the rabbit, who sits close to her.
      crashResultFun: () =>
        dips() ? !wasFull : water.active && (meet(bucket, middleOf(fairy, 0.8, 1)) || meet(bucket, overTub)),
      endCallback: () => {
        if (dips()) this.moveTargetTo(bucket);
        else bathe();
      },
    });
  }
}
