import { bob, EarlySorn17Level, hopTo, levelScene, picture, set, wait, wobble } from '#kit';
import { foldFingers, handParts } from '../181-200/raisedHand';

const scene = levelScene('比个手势，告诉大家你是第一名', {
  park: picture('park', { y: -40 }),
  boy: picture({ puzzled: 'boy1', cheering: 'boy2' }, { x: -124, y: 125, life: 'breathe' }),
  hand: picture('hand', { x: 75, y: -198 }, handParts),
  medal: picture('medal', { x: 135, y: 105, life: 'float' }),
  sparrow: picture(
    { up: 'sparrow', down: 'sparrowDown', perched: 'sparrowPerched' },
    { x: 150, y: 180, life: 'float' },
  ),
  remark: picture(
    {
      fifth: 'fifth',
      fourth: 'fourth',
      third: 'third',
      second: 'second',
      praise: 'praise',
      last: 'last',
      podium: 'podium',
    },
    { x: 90, y: 290 },
  ),
  notYet: picture('notYet', { x: 80, y: 290, active: false }),
  confetti: picture('confetti', { x: 110, y: 200, active: false, life: 'float' }),
});

const INDEX_FINGER = '2';
/** What the sparrow takes a lone finger for. */
const GUESSES = new Map<string, 'praise' | 'last'>([
  ['1', 'praise'],
  ['5', 'last'],
]);
/** What it takes several raised fingers for, by their number. */
const PLACES = new Map<number, 'second' | 'third' | 'fourth' | 'fifth'>([
  [2, 'second'],
  [3, 'third'],
  [4, 'fourth'],
  [5, 'fifth'],
]);

/**
 * "Make a sign to tell everybody that you are number one." Fold all fingers but the index finger: the sparrow hands
 * over the medal, and takes the finger for its podium. Who just takes the medal loses it again.
 */
export class LevelSorn17_98 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { boy, hand, medal, sparrow, remark, notYet, confetti } = this;
    sparrow.flip(['up', 'down'], { fps: 5, times: Infinity });

    this.decoy(boy, 'tap', () => boy.runIfIdle(wobble()));
    // The sparrow doesn't part with the medal before it has seen the sign.
    const keepMedal = () => {
      sparrow.runIfIdle(bob(2));
      this.showBriefly(notYet);
    };
    this.drag(medal, { tap: keepMedal, missed: keepMedal });
    this.touch(sparrow, { silent: true }, keepMedal);
    foldFingers(this, (raised) => {
      notYet.active = false;
      const guess = GUESSES.get(raised) ?? PLACES.get(raised.length);
      remark.active = guess !== undefined;
      if (guess) remark.picture = guess;
      if (raised !== INDEX_FINGER) return;
      this.right(hand, 2.4);
      confetti.active = true;
      boy.run('cheering', bob());
      sparrow.run(hopTo({ x: -18, y: 76 }, 0.5, { height: 60 }), 'perched', set({ scale: 1.4, life: 'breathe' }));
      medal.run(hopTo({ x: -130, y: 66 }, 0.5, { height: 60 }), set({ scale: 0.75, life: 'breathe' }));
      remark.run(wait(0.5), 'podium', set({ x: 112, y: 204, z: 1, active: true }));
    });
  }
}
