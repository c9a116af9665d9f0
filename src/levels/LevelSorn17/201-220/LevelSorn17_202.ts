import {
  area,
  hide,
  levelScene,
  moveBy,
  moveTo,
  picture,
  SornLevel,
  scaleTo,
  set,
  shaken,
  show,
  squash,
  type Touch,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('怎样一脚踢出一场爆米花雨？', {
  beach: picture('beach', { y: -40 }),
  fountain: picture('fountain', { x: 110, y: -410, anchorY: 0, scale: 0, life: 'breathe' }),
  duck: picture({ resting: 'duck', riding: 'duckRiding', stuffed: 'duckStuffed' }, { x: 190, y: -85, life: 'float' }),
  leg: picture('leg', {
    x: -120,
    y: -268,
    anchorX: 0.12,
    anchorY: 0.86,
    springy: false,
  }),
  kicker: picture(
    { ready: 'kicker', puzzled: 'kickerPuzzled', cheering: 'kickerCheering' },
    { x: -125, y: -148, springy: false },
    {
      upperBody: area({ y: 60, width: 180, height: 320 }),
      standingLeg: area({ x: 10, y: -200, width: 80, height: 190 }),
    },
  ),
  bag: picture({ flat: 'coke1', crumpled: 'bagCrumpled', swollen: 'coke2' }, { x: 112, y: -292, life: 'breathe' }),
  blast: picture({ small: 'bomb1', large: 'bomb2' }, { x: 110, y: -250, active: false }),
  burp: picture('burp', { x: -60, y: 305, active: false }),
  remark: picture({ none: null, asleep: 'asleep', tooWeak: 'tooWeak', boast: 'boast' }, { x: -45, y: 140 }),
});

/** The units by which a kick sends the bag up. */
const FLIGHT = 250;
/** The seconds of the leg's swing, and of each half of the bag's flight. */
const BEAT = 0.3;

/**
 * "How do you make it rain popcorn with one kick?" The maize is of the "Lie-in" brand: shake the phone to wake it up,
 * then kick.
 */
export class LevelSorn17_202 extends SornLevel.on(scene) {
  openTouch() {
    const { fountain, duck, leg, kicker, upperBody, standingLeg, bag, blast, remark, burp } = this;
    let swollen = false;
    let kicking = false;
    /** Whether the finger shakes the bag instead of tapping it. */
    let pulled = false;
    const flyUp = together(moveBy({ y: FLIGHT }, BEAT), turnTo(1440, BEAT));
    const burst = () => {
      this.right(bag, 2.8);
      bag.run(flyUp, hide());
      blast.run(show(), wait(0.4), hide());
      blast.flip(['small', 'large'], { fps: 10, times: 2 });
      fountain.run(scaleTo(1, 0.5));
      kicker.picture = 'cheering';
      // The duck has its fill.
      duck.run('riding', wait(0.2), moveTo({ x: 120, y: 185 }, 0.3), wait(0.8), 'stuffed', set({ y: 200 }), squash());
      burp.run(wait(1.5), show());
    };
    const land = (touch: Touch) => {
      kicking = false;
      leg.rotation = 0;
      bag.rotation = 0;
      this.wrong(touch);
      if (!swollen) this.react(bag, 'crumpled');
      this.react(kicker, 'puzzled');
      this.react(remark, pulled ? 'tooWeak' : 'asleep');
      pulled = false;
    };
    const kick = (touch: Touch) => {
      kicking = true;
      leg.run(turnTo(-15, BEAT), () => {
        if (swollen) burst();
        else bag.run(flyUp, moveBy({ y: -FLIGHT }, BEAT), () => land(touch));
      });
    };
    const boast = () => {
      pulled = false;
      this.react(remark, 'boast');
    };

    const jolt = () => bag.runIfIdle(wobble(1));
    const swell = () => {
      swollen = true;
      bag.picture = 'swollen';
      bag.life = 'shiver';
    };
    this.tilt(shaken({ progress: jolt }), swell);
    this.touch(bag, 'move', () => {
      pulled = true;
      jolt();
    });
    const kicked = [leg, standingLeg, bag];
    this.touch(kicked, { when: () => !kicking }, kick);
    // The duck watches the bag fly.
    this.touch(kicked, { when: () => kicking, silent: true }, () => duck.runIfIdle(wobble()));
    this.touch(kicked, { on: 'lift', silent: true, when: () => !kicking }, boast);
    this.touch(upperBody, { silent: true, when: () => !kicking }, (touch) => (swollen ? kick(touch) : boast()));
  }
}
