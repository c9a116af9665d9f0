import { area, bob, EarlySorn17Level, hide, levelScene, picture, place, show, stir, wait, wobble } from '#kit';

/** The air beside the bend of the banana. */
const emptyCorners = { upperRight: [70, 110] } as const;
/** The upper end of the banana, where the peel can be pulled down. */
const upperEnd = area({ y: 147, width: 162, height: 136, emptyCorners });

const scene = levelScene('健身结束，来根香蕉吧', {
  gym: picture('gym', { y: -40 }),
  weights: picture({ shut: 'weights', open: 'lunchBox' }, { x: 120, y: -390 }),
  athlete: picture(
    {
      hungry: 'athleteHungry',
      biting: 'athleteBiting',
      limp: 'athleteLimp',
      delighted: 'athleteDelighted',
      eating: 'athleteEating',
    },
    { x: -105, y: -165, life: 'breathe' },
  ),
  // The banana's own place, where it is touched also while a joke has moved it.
  spot: area({ x: 130, y: -40, width: 162, height: 430, emptyCorners }, { top: upperEnd }),
  lifter: picture('athleteLifts', { x: 0, y: -148, active: false, life: 'breathe' }),
  banana: picture(
    { whole: 'banana1', bitten: 'bananaBitten', peeled: 'banana2' },
    { x: 130, y: -40, life: 'breathe', emptyCorners },
    { stalk: upperEnd },
  ),
  says: picture(
    {
      nothing: null,
      bitter: 'bitter',
      onlyACrack: 'onlyACrack',
      noStrength: 'noStrength',
      earned: 'earned',
      moreInside: 'moreInside',
      light: 'light',
    },
    { x: -100, y: 140 },
  ),
});

/** How far the finger has to pull the peel down, in units. */
const PULL = 50;
/** Where the banana is when he bites into it, peel and all. */
const AT_HIS_MOUTH = 40;
/** How far the banana sinks with his tired arm, in units. */
const SINKS = 130;

/**
 * "The workout is over. Have a banana." Pull down from its top, and it is peeled: the peel tastes bitter. His weights
 * are his lunch box, and once that is empty, he can lift it.
 */
export class LevelSorn17_111 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { weights, athlete, lifter, spot, top, banana, stalk, says } = this;
    // The arm that holds it moves along only a little.
    for (const thing of [banana, athlete]) stir(thing, 5);
    stir(weights);
    // He can't lift them any more, nor the banana.
    this.touch([weights, athlete], { on: 'press', silent: true }, () => {
      this.react(says, 'noStrength');
      this.react(athlete, 'limp', 1.5);
      this.flash(banana, { y: banana.startPos.y - SINKS }, 1.5);
    });
    this.decoy([spot, banana], 'tap', () => {
      this.react(says, 'bitter');
      this.react(athlete, 'biting', 1.5);
      this.flash(banana, { picture: 'bitten', x: AT_HIS_MOUTH, y: banana.startPos.y }, 1.5);
    });
    this.touch([top, stalk], { on: 'lift', silent: true, pass: true }, ({ way }) => {
      if (way.y < 0) this.react(says, 'onlyACrack');
    });
    this.touch([top, stalk], { on: 'move', pass: true }, ({ way }) => {
      if (way.y > -PULL) return;
      this.right(banana, 3.2);
      banana.position = banana.startPos;
      banana.run('peeled', wait(0.7), hide());
      athlete.run('delighted', wait(0.7), 'eating', wait(1.4), hide());
      weights.run(wait(1.1), 'open', wobble());
      weights.run(wait(2.1), hide());
      lifter.run(wait(2.1), show(), bob(2, 14));
      says.run('earned', wait(1.1), 'moreInside', wait(1), place({ x: 0, y: 128 }), 'light');
    });
  }
}
