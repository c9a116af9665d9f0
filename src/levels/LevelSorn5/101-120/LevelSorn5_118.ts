import { area, bob, levelScene, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('王叔急着找男洗手间，帮帮他！', {
  park: picture('park', { y: -40 }),
  washroom: picture('toilet', { x: -60, y: 55 }),
  sign: picture('icon1', { x: -60, y: 120, springy: false }),
  skirt: picture('icon2', { x: -60, y: 120, springy: false }),
  signPlace: area({ x: -60, y: 120, width: 200, height: 200 }),
  hole: picture({ small: 'hole1', large: 'hole2' }, { x: -186, y: -150, springy: false }),
  culprit: picture('culprit', { x: -176, y: -150, active: false }),
  man: picture(
    { desperate: 'boy', refusing: 'manRefusing', relieved: 'manRelieved' },
    { x: 125, y: -225, life: 'shiver' },
  ),
});

/** The strokes that rub the skirt off the sign. */
const STROKES = 10;
/** The quick taps that break the mouse hole open. */
const TAPS = 5;

/**
 * "Uncle Wang needs the men's washroom. Help him!" Rub the skirt off the sign on the door: somebody scribbled it onto
 * the man.
 */
export class LevelSorn5_118 extends SornLevel.on(scene) {
  openTouch() {
    const { skirt, signPlace, hole, culprit, man } = this;
    let broken = false;
    this.decoy(hole, { when: () => broken }, () => hole.runIfIdle(wobble(2, 3)));
    this.quickTaps(hole, TAPS, { progress: () => hole.runIfIdle(wobble(1, 3)) }, () => {
      broken = true;
      hole.picture = 'large';
    });
    this.decoy(man, 'tap', () => this.react(man, 'refusing'));
    this.decoy(signPlace, 'tap', () => this.react(man, 'refusing'));
    // Given up halfway, the skirt stays a little paler: a sign that it comes off.
    const fade = (share: number) => {
      skirt.opacity = 255 * (0.75 - 0.5 * share);
    };
    this.touch(signPlace, 'move', () => skirt.runIfIdle(wobble(1, 3)));
    this.rub(signPlace, STROKES, { progress: fade }, () => {
      this.right(signPlace);
      skirt.active = false;
      culprit.active = true;
      man.picture = 'relieved';
      man.life = 'breathe';
      man.run(bob(3));
    });
  }
}
