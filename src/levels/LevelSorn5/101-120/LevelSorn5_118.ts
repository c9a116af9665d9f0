import { area, bob, hide, hopTo, levelScene, picture, SornLevel, show, wait, wobble } from '#kit';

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
  whereTo: picture('whereTo', { x: -45, y: -155, active: false }),
  cat: picture(
    { timid: 'boy', refusing: 'catRefusing', wondering: 'catWondering', relieved: 'catRelieved' },
    { x: 108, y: -245, life: 'breathe' },
  ),
});

/** The strokes that rub the mane off the sign. */
const STROKES = 10;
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
    this.decoy(signPlace, 'tap', () => {
      mane.runIfIdle(wobble(2, 5));
      this.react(cat, 'refusing');
    });
    const wear = (share: number, wearsOff?: boolean) => {
      if (wearsOff) {
        // The mouse next door looks who spoils its drawing.
        this.react(cat, 'wondering', 1.2);
        if (hole.picture === 'small') this.showBriefly(culprit, 1.2);
        return;
      }
      mane.runIfIdle(wobble(1, 3));
      // Given up halfway, the mane stays torn: a sign that it comes off.
      if (share >= 0.6) mane.picture = 'nearlyGone';
      else if (mane.picture === 'whole') mane.picture = 'torn';
    };
    this.rub(signPlace, STROKES, { progress: wear }, () => {
      this.right(signPlace, 2.8);
      mane.run(hide());
      culprit.run(show());
      cat.run('relieved', bob(3));
      // Somebody had believed in the sign.
      lion.run(wait(0.8), show(), hopTo({ x: -117, y: -325 }, 0.8, { height: 30, hops: 3 }));
      whereTo.run(wait(1.6), show());
    });
  }
}
