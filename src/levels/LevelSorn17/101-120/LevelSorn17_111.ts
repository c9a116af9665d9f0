import { area, EarlySorn17Level, levelScene, picture, stir } from '#kit';

const scene = levelScene('健身结束，来根香蕉吧', {
  gym: picture('gym', { y: -40 }),
  athlete: picture(
    { hungry: 'athleteHungry', disgusted: 'athleteDisgusted', delighted: 'athleteDelighted', eating: 'athleteEating' },
    { x: -105, y: -165, life: 'breathe' },
  ),
  banana: picture(
    { whole: 'banana1', peeled: 'banana2' },
    { x: 130, y: -40, life: 'breathe' },
    {
      stalk: area({ y: 105, width: 200, height: 230 }),
      lowerEnd: area({ y: -110, width: 200, height: 200 }),
    },
  ),
  says: picture({ nothing: null, notLikeThat: 'notLikeThat', earned: 'earned' }, { x: -100, y: 140 }),
});

/** How far the finger has to pull the peel, in units. */
const PULL = 50;

/**
 * "The workout is over. Have a banana." It has to be peeled first: pull down or outwards from its top, or up from its
 * lower end, as monkeys do.
 */
export class LevelSorn17_111 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { athlete, banana, stalk, lowerEnd, says } = this;
    const refuse = () => {
      this.react(athlete, 'disgusted');
      this.react(says, 'notLikeThat');
    };

    stir(banana);
    this.decoy(banana, 'tap', refuse);
    this.touch(banana, { on: 'move', pass: true }, (touch) => touch.over(athlete) && refuse());
    const peel = () => {
      banana.picture = 'peeled';
      athlete.picture = 'delighted';
      says.picture = 'earned';
      this.right(banana);
      this.after(0.7, () => {
        banana.active = false;
        athlete.picture = 'eating';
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
