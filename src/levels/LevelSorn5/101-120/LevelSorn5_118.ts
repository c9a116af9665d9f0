import { area, bob, hopTo, levelScene, picture, SornLevel, show, wait, wobble } from '#kit';

const scene = levelScene('小猫找不到猫咪旅馆，帮帮它！', {
  park: picture('park', { y: -40 }),
  hotel: picture('toilet', { x: -50, y: 45 }),
  sign: picture('icon1', { x: -50, y: 110, springy: false }),
  mane: picture({ whole: 'icon2', torn: 'maneTorn', nearlyGone: 'maneNearlyGone' }, { x: -50, y: 110, springy: false }),
  signPlace: area({ x: -50, y: 110, width: 200, height: 200 }),
  hole: picture({ small: 'hole1', large: 'hole2' }, { x: -186, y: -150, springy: false }),
  culprit: picture('culprit', { x: -176, y: -150, active: false }),
  lionsPlace: picture('lionsPlace', { x: 90, y: -40, active: false }),
  lion: picture('lion', { x: -420, y: -325, active: false, life: 'breathe' }),
  whereTo: picture('whereTo', { x: -62, y: -172, active: false }),
  cat: picture(
    { timid: 'boy', refusing: 'catRefusing', wondering: 'catWondering', relieved: 'catRelieved' },
    { x: 108, y: -245, life: 'breathe' },
  ),
});

/** The strokes that rub the mane off the sign. */
const STROKES = 5;
/** The single pulls across the sign that take the mane off it, and the least length of one, in units. */
const PULLS = 3;
const PULL_LENGTH = 50;
/** The quick taps that break the mouse hole open. */
const TAPS = 5;

/**
 * "The kitten can't find the cats' hotel. Help it!" It stands in front of it: rub the lion's mane off the sign on the
 * door. The mouse next door has scribbled it onto the cat, to have its peace. At the end comes a lion who had booked.
 */
export class LevelSorn5_118 extends SornLevel.on(scene) {
  openTouch() {
    const { mane, signPlace, hole, culprit, cat, lionsPlace, lion, whereTo } = this;
    let broken = false;
    this.decoy(hole, { when: () => broken }, () => hole.runIfIdle(wobble(2, 3)));
    this.quickTaps(hole, TAPS, { progress: () => hole.runIfIdle(wobble(1, 3)) }, () => {
      broken = true;
      hole.picture = 'large';
    });
    this.decoy(cat, 'tap', () => this.react(cat, 'refusing'));
    this.touch(cat, 'move', () => {
      this.react(cat, 'refusing');
      this.showBriefly(lionsPlace);
    });
    this.touch(signPlace, 'tap', () => {
      mane.runIfIdle(wobble(2, 5));
      this.react(cat, 'refusing');
    });
    let pulls = 0;
    // Given up halfway, the mane stays torn: a sign that it comes off.
    const fade = (share: number) => {
      mane.picture = Math.max(share, pulls / PULLS) < 0.5 ? 'torn' : 'nearlyGone';
    };
    this.touch(signPlace, 'move', () => mane.runIfIdle(wobble(1, 3)));
    const cleanSign = () => {
      this.right(signPlace, 2.8);
      mane.active = false;
      culprit.active = true;
      cat.picture = 'relieved';
      cat.run(bob(3));
      // Somebody had believed in the sign.
      lion.run(wait(0.8), show(), hopTo({ x: -125, y: -325 }, 0.8, { height: 30, hops: 3 }), () => {
        whereTo.active = true;
      });
    };
    this.rub(signPlace, STROKES, { axis: 'both', progress: fade }, cleanSign);
    this.touch(signPlace, { on: 'lift', silent: true }, ({ way }) => {
      if (Math.hypot(way.x, way.y) < PULL_LENGTH) return;
      pulls += 1;
      if (pulls >= PULLS) return cleanSign();
      fade(0);
      this.react(cat, 'wondering', 1.2);
      // The mouse next door looks who spoils its drawing.
      if (hole.picture === 'small') this.showBriefly(culprit, 1.2);
    });
  }
}
