import { area, bob, EarlySorn17Level, levelScene, type Point, picture, stir, wobble } from '#kit';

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
  lifter: picture('athleteLifts', { x: 0, y: -148, active: false, life: 'breathe' }),
  banana: picture(
    { whole: 'banana1', bitten: 'bananaBitten', peeled: 'banana2' },
    { x: 130, y: -40, life: 'breathe' },
    {
      stalk: area({ y: 105, width: 200, height: 230 }),
      lowerEnd: area({ y: -110, width: 200, height: 200 }),
    },
  ),
  says: picture(
    {
      nothing: null,
      bitter: 'bitter',
      noStrength: 'noStrength',
      earned: 'earned',
      moreInside: 'moreInside',
      light: 'light',
    },
    { x: -100, y: 140 },
  ),
});

/** How far the finger has to pull the peel, in units. */
const PULL = 50;
/** Where the banana is when he bites into it, peel and all. */
const AT_HIS_MOUTH = 40;
/** How near to the banana's middle his head or his free hand has to be led, in units. */
const REACH = 90;
/** The height below which a finger takes his free hand, and not his head. */
const BELOW_HEAD = -190;
/** How far the banana sinks with his tired arm, in units. */
const SINKS = 130;

/**
 * "The workout is over. Have a banana." It has to be peeled first: pull down or outwards from its top, or up from its
 * lower end, as monkeys do, or lead his free hand to it. Whoever first takes it to his mouth lets him taste the peel.
 * And his weights are his lunch box: once that is empty, he can lift it.
 */
export class LevelSorn17_111 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { weights, athlete, lifter, banana, stalk, lowerEnd, says } = this;
    let hasTasted = false;
    /** Whether the finger has only made him bite, and has to come down anew to peel. */
    let isSpent = false;
    const bite = () => {
      this.react(says, 'bitter');
      if (banana.picture === 'bitten') return;
      hasTasted = true;
      this.react(athlete, 'biting', 1.5);
      this.flash(banana, { picture: 'bitten', x: AT_HIS_MOUTH, y: banana.startPos.y }, 1.5);
    };

    // The arm that holds it moves along only a little.
    stir(banana, 5);
    stir(weights);
    stir(athlete, 5);
    // He can't lift them any more, nor the banana.
    this.touch(weights, { on: 'press', silent: true }, () => {
      this.react(says, 'noStrength');
      this.react(athlete, 'limp', 1.5);
      this.flash(banana, { y: banana.startPos.y - SINKS }, 1.5);
    });
    this.touch(banana, 'tap', bite);
    this.touch(banana, { on: 'move', pass: true }, (touch) => {
      if (!touch.over(athlete) || -touch.way.x <= Math.abs(touch.way.y)) return;
      if (!hasTasted) isSpent = true;
      bite();
    });
    this.touch(banana, { on: 'press', pass: true, silent: true }, () => {
      isSpent = false;
    });
    const peel = (way: Point = { x: 0, y: 0 }) => {
      if (isSpent) return;
      if (!hasTasted && way.x < way.y) {
        isSpent = true;
        bite();
        return;
      }
      banana.position = banana.startPos;
      banana.picture = 'peeled';
      athlete.picture = 'delighted';
      says.picture = 'earned';
      this.right(banana, 3.2);
      this.after(0.7, () => {
        banana.active = false;
        athlete.picture = 'eating';
      });
      this.after(1.1, () => {
        weights.picture = 'open';
        weights.run(wobble());
        says.picture = 'moreInside';
      });
      this.after(2.1, () => {
        weights.active = false;
        athlete.active = false;
        lifter.active = true;
        lifter.run(bob(2, 14));
        says.position = { x: 0, y: 128 };
        says.picture = 'light';
      });
    };
    this.touch(stalk, { on: 'move', pass: true }, ({ way }) => {
      if (way.y <= -PULL || way.x >= PULL) peel(way);
    });
    this.touch(lowerEnd, { on: 'move', pass: true }, ({ way }) => {
      if (way.y >= PULL) peel();
    });
    this.touch(athlete, 'move', ({ x, y, way }) => {
      if (x < banana.x - REACH) return;
      if (x - way.x > athlete.x || y - way.y > BELOW_HEAD) return bite();
      isSpent = false;
      peel();
    });
  }
}
