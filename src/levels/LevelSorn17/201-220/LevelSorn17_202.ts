import {
  area,
  hide,
  isTap,
  levelScene,
  moveBy,
  moveTo,
  picture,
  SornLevel,
  scaleTo,
  shaken,
  squash,
  type Touch,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('怎样一脚踢出一场爆米花？', {
  beach: picture('beach', { y: -40 }),
  fountain: picture(
    { full: 'fountain', empty: 'emptyBag' },
    { x: 110, y: -410, anchorY: 0, scale: 0, life: 'breathe' },
  ),
  duck: picture({ resting: 'duck', riding: 'duckRiding', stuffed: 'duckStuffed' }, { x: 190, y: -85, life: 'float' }),
  leg: picture('leg', { x: -120, y: -268, anchorX: 0.12, anchorY: 0.86, springy: false }),
  kicker: picture(
    { ready: 'kicker', puzzled: 'kickerPuzzled', cheering: 'kickerCheering' },
    { x: -125, y: -148, springy: false },
    { face: area({ y: 120, width: 180, height: 200 }) },
  ),
  bag: picture({ flat: 'coke1', crumpled: 'bagCrumpled', swollen: 'coke2' }, { x: 112, y: -292, life: 'breathe' }),
  blast: picture({ small: 'bomb1', large: 'bomb2' }, { x: 110, y: -250, active: false }),
  burp: picture('burp', { x: 80, y: 60, active: false }),
  nothing: picture('nothing', { x: -50, y: 140, active: false }),
  boast: picture('boast', { x: -40, y: 140, active: false }),
});

/** The units by which a kick sends the bag up. */
const FLIGHT = 250;
/** The seconds of the leg's swing, and of each half of the bag's flight. */
const BEAT = 0.3;

/** How many strokes to and fro make the bag swell. */
const STROKES = 4;

/**
 * "How do you make popcorn with one kick?" Shake the phone or the bag until it swells, as the name of its brand says;
 * then kick.
 */
export class LevelSorn17_202 extends SornLevel.on(scene) {
  openTouch() {
    const { fountain, duck, leg, kicker, face, bag, blast, nothing, boast, burp } = this;
    let swollen = false;
    let kicking = false;
    const flyUp = together(moveBy({ y: FLIGHT }, BEAT), turnTo(1440, BEAT));
    const burst = () => {
      this.right(bag, 2.8);
      bag.run(flyUp, hide());
      blast.active = true;
      blast.flip(['small', 'large'], { fps: 10, times: 2 });
      blast.run(wait(0.4), hide());
      fountain.run(scaleTo(1, 0.5));
      duck.picture = 'riding';
      duck.run(wait(0.2), moveTo({ x: 120, y: 185 }, 0.3));
      kicker.picture = 'cheering';
      // It doesn't ride for long: it eats its way down.
      this.after(1.3, () => {
        fountain.picture = 'empty';
        duck.picture = 'stuffed';
        duck.life = 'breathe';
        duck.run(moveTo({ x: 105, y: -95 }, 0.3), squash());
        kicker.picture = 'puzzled';
        burp.active = true;
      });
    };
    const land = () => {
      kicking = false;
      leg.rotation = 0;
      bag.rotation = 0;
      if (!swollen) this.react(bag, 'crumpled');
      this.react(kicker, 'puzzled');
      this.showBriefly(nothing);
    };

    const swell = () => {
      swollen = true;
      bag.picture = 'swollen';
      bag.life = 'shiver';
    };
    this.tilt(shaken({ progress: () => bag.runIfIdle(wobble(1)) }), swell);
    // Whoever shakes the bag itself to and fro doesn't kick it.
    let shaking = false;
    this.touch(bag, { on: 'press', silent: true }, () => {
      shaking = false;
    });
    const jolt = (share: number) => {
      if (share * STROKES < 2) return;
      shaking = true;
      if (!kicking) bag.runIfIdle(wobble(1));
    };
    this.rub(bag, STROKES, { axis: 'both', progress: jolt }, swell);
    const kick = (touch: Touch) => {
      kicking = true;
      nothing.active = false;
      boast.active = false;
      leg.run(turnTo(-15, BEAT), () => {
        if (swollen) burst();
        else bag.run(flyUp, moveBy({ y: -FLIGHT }, BEAT), land, () => this.wrong(touch));
      });
    };
    this.touch(leg, { when: () => !kicking }, kick);
    this.touch(bag, { when: () => !kicking && !shaking }, kick);
    // A bag that is pulled to the foot, or the foot to it, is kicked if it is ready, and otherwise only crumpled.
    const bringTogether = (touch: Touch) => {
      if (kicking || isTap(touch.event)) return;
      if (swollen) return kick(touch);
      this.react(bag, 'crumpled');
      this.react(kicker, 'puzzled');
    };
    this.touch(leg, { on: 'lift', silent: true }, bringTogether);
    this.touch(bag, { on: 'lift', silent: true, when: () => !shaking }, bringTogether);
    this.touch(face, { silent: true, when: () => !kicking && !nothing.active }, (touch) =>
      swollen ? kick(touch) : this.showBriefly(boast),
    );
  }
}
