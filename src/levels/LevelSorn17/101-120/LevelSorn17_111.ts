import { area, EarlySorn17Level, levelScene, moveTo, picture, stir, wobble } from '#kit';

const scene = levelScene('健身结束，来根香蕉吧', {
  gym: picture('gym', { y: -40 }),
  weights: picture({ shut: 'weights', open: 'lunchBox' }, { x: 120, y: -390 }),
  athlete: picture(
    {
      hungry: 'athleteHungry',
      disgusted: 'athleteDisgusted',
      biting: 'athleteBiting',
      limp: 'athleteLimp',
      delighted: 'athleteDelighted',
      eating: 'athleteEating',
    },
    { x: -105, y: -165, life: 'breathe' },
  ),
  banana: picture(
    { whole: 'banana1', bitten: 'bananaBitten', peeled: 'banana2' },
    { x: 130, y: -40, life: 'breathe' },
    {
      stalk: area({ y: 105, width: 200, height: 230 }),
      lowerEnd: area({ y: -110, width: 200, height: 200 }),
    },
  ),
  says: picture(
    { nothing: null, notLikeThat: 'notLikeThat', noStrength: 'noStrength', earned: 'earned', moreInside: 'moreInside' },
    { x: -100, y: 140 },
  ),
});

/** How far the finger has to pull the peel, in units. */
const PULL = 50;
/** Where the banana is when he bites into it, peel and all. */
const AT_HIS_MOUTH = 40;
/** How far the banana sinks with his tired arm, in units. */
const SINKS = 130;

/**
 * "The workout is over. Have a banana." It has to be peeled first: pull down or outwards from its top, or up from its
 * lower end, as monkeys do. At the first pull his tired arm gives way, at the second the peel does.
 * And his weights are his lunch box.
 */
export class LevelSorn17_111 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { weights, athlete, banana, stalk, lowerEnd, says } = this;
    let isLimp = false;
    /** Whether the finger has pulled in vain, and has to come down anew. */
    let isSpent = false;
    const refuse = () => {
      this.react(says, 'notLikeThat');
      if (isLimp || banana.picture === 'bitten') return;
      this.react(athlete, 'biting', 1.5);
      this.flash(banana, { picture: 'bitten', x: AT_HIS_MOUTH }, 1.5);
    };

    stir(banana);
    stir(weights);
    this.touch(weights, { on: 'press', silent: true }, () => {
      if (!isLimp) this.react(athlete, 'disgusted');
    });
    this.touch(banana, 'tap', refuse);
    this.touch(banana, { on: 'move', pass: true }, (touch) => touch.over(athlete) && refuse());
    this.touch(banana, { on: 'press', pass: true, silent: true }, () => {
      isSpent = false;
    });
    const peel = () => {
      if (isSpent) return;
      banana.x = banana.startPos.x;
      if (!isLimp) {
        isLimp = isSpent = true;
        athlete.picture = 'limp';
        this.react(says, 'noStrength');
        banana.run(moveTo({ y: banana.y - SINKS }, 0.25));
        return;
      }
      banana.run(moveTo({ y: banana.startPos.y }, 0.2));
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
      if (way.y <= -PULL || way.x >= PULL) peel();
    });
    this.touch(lowerEnd, { on: 'move', pass: true }, ({ way }) => {
      if (way.y >= PULL) peel();
    });
  }
}
