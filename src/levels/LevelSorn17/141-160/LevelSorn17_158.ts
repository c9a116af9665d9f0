import { bob, EarlySorn17Level, levelScene, picture, wobble } from '#kit';
import { foldFingers, handParts } from '../181-200/raisedHand';

const scene = levelScene('你赢啦！快比一个胜利的手势', {
  beach: picture('beach', { y: -40 }),
  boy: picture({ puzzled: 'boy1', cheering: 'boy2' }, { x: -120, y: 75, life: 'breathe' }),
  cup: picture('cup', { x: -170, y: -350, life: 'breathe' }),
  crab: picture(
    { watching: 'crab', puzzled: 'crabPuzzled', inLove: 'crabInLove' },
    { x: 140, y: 125, life: 'breathe' },
  ),
  hand: picture('hand', { x: 75, y: -198 }, handParts),
  remark: picture(
    {
      wave: 'wave',
      praise: 'praise',
      rock: 'rock',
      one: 'one',
      four: 'four',
      almost: 'almost',
      phone: 'phone',
      cramp: 'cramp',
      family: 'family',
      likeMe: 'likeMe',
      none: null,
    },
    { x: 75, y: 265, life: 'float' },
  ),
});

/** The raised fingers of the victory sign: the index finger and the middle finger. */
const VICTORY = '23';
/** What the crab takes other signs for, by their raised fingers. */
const GUESSES = new Map<string, 'wave' | 'praise' | 'one' | 'rock' | 'four' | 'almost' | 'phone' | 'cramp'>([
  ['12345', 'wave'],
  ['1', 'praise'],
  ['2', 'one'],
  ['', 'rock'],
  ['2345', 'four'],
  ['1234', 'almost'],
  ['1235', 'almost'],
  ['123', 'almost'],
  ['234', 'almost'],
  ['235', 'almost'],
  ['15', 'phone'],
  ['1245', 'cramp'],
  ['1345', 'cramp'],
  ['125', 'cramp'],
  ['145', 'cramp'],
  ['245', 'cramp'],
  ['24', 'cramp'],
  ['45', 'cramp'],
]);

/** "You have won! Make the victory sign." Fold the thumb, the ring finger and the little finger, to leave a V. */
export class LevelSorn17_158 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { boy, crab, cup, hand, remark } = this;
    this.decoy(boy, 'tap', () => boy.runIfIdle(wobble()));
    // To hold up the cup is no sign with the hand: the crab shows how it is done.
    const showClaws = () => {
      this.react(crab, 'inLove');
      crab.runIfIdle(bob());
      this.react(remark, 'likeMe');
    };
    this.drag(cup, { tap: showClaws, missed: showClaws });
    this.touch(crab, { on: 'press', silent: true }, showClaws);
    foldFingers(this, (raised) => {
      const guess = GUESSES.get(raised);
      remark.picture = guess ?? 'none';
      crab.picture = guess ? 'puzzled' : 'watching';
      if (raised !== VICTORY) return;
      this.right(hand);
      boy.run('cheering', bob());
      crab.run('inLove', bob());
      remark.picture = 'family';
    });
  }
}
