import { area, EarlySorn17Level, levelScene, picture, stir, wobble } from '#kit';

/** How high the monkey's paw holds the banana, as a share of its height. */
const PAW = 0.127;

const scene = levelScene('健身结束，来根香蕉吧', {
  gym: picture('gym', { y: -40 }),
  weights: picture({ shut: 'weights', open: 'lunchBox' }, { x: 120, y: -390 }),
  athlete: picture(
    {
      hungry: 'athleteHungry',
      biting: 'athleteBiting',
      delighted: 'athleteDelighted',
      eating: 'athleteEating',
    },
    { x: -105, y: -165, life: 'breathe' },
  ),
  banana: picture(
    { whole: 'banana1', bitten: 'bananaBitten', peeled: 'banana2' },
    // Turns about the paw that holds it.
    { x: 130, y: -200, anchorY: PAW, life: 'breathe' },
    {
      stalk: area({ y: 265, width: 200, height: 230 }),
      lowerEnd: area({ y: 50, width: 200, height: 200 }),
    },
  ),
  says: picture(
    { nothing: null, notLikeThat: 'notLikeThat', earned: 'earned', moreInside: 'moreInside' },
    { x: -100, y: 140 },
  ),
});

/** How far the finger has to pull the peel, in units. */
const PULL = 50;
/** How much further the finger goes up or down than towards his mouth when it peels, and doesn't feed him. */
const STEEP = 1.5;
/** Where the banana is when he bites into it, peel and all. */
const AT_HIS_MOUTH = 40;

/**
 * "The workout is over. Have a banana." It has to be peeled first: pull down or outwards from its top, or up from its
 * lower end, as monkeys do. Whoever brings banana and mouth together lets him bite into the bitter peel.
 * And his weights are his lunch box.
 */
export class LevelSorn17_111 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { weights, athlete, banana, stalk, lowerEnd, says } = this;
    const refuse = () => {
      this.react(says, 'notLikeThat');
      if (banana.picture === 'bitten') return;
      this.react(athlete, 'biting', 1.5);
      this.flash(banana, { picture: 'bitten', x: AT_HIS_MOUTH, y: banana.startPos.y }, 1.5);
    };

    stir(banana);
    stir(athlete);
    stir(weights);
    this.touch(weights, { on: 'press', silent: true }, () => this.react(athlete, 'disgusted'));
    this.touch(athlete, { on: 'move', silent: true }, (touch) => touch.over(banana) && refuse());
    this.touch(banana, 'tap', refuse);
    this.touch(banana, { on: 'move', pass: true }, (touch) => touch.over(athlete) && refuse());
    const peel = () => {
      banana.x = banana.startPos.x;
      banana.picture = 'peeled';
      athlete.picture = 'delighted';
      says.picture = 'earned';
      this.right(banana, 3);
      this.after(0.7, () => {
        banana.active = false;
        athlete.picture = 'eating';
      });
      this.after(1.5, () => {
        weights.picture = 'open';
        weights.run(wobble());
        says.picture = 'moreInside';
      });
    };
    this.touch(stalk, { on: 'move', pass: true }, ({ way }) => {
      if (way.y <= -Math.max(PULL, -STEEP * way.x) || way.x >= PULL) peel();
    });
    this.touch(lowerEnd, { on: 'move', pass: true }, ({ way }) => {
      if (way.y >= Math.max(PULL, -STEEP * way.x)) peel();
    });
    this.touch(athlete, 'move', ({ x, y, way }) => {
      if (x < banana.x - REACH) return;
      if (x - way.x > athlete.x || y - way.y > BELOW_HEAD) return bite();
      isSpent = false;
      peel();
    });
  }
}
