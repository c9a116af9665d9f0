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
      praise: 'praise',
      second: 'second',
      third: 'third',
      fourth: 'fourth',
      fifth: 'fifth',
      eighth: 'eighth',
      tenth: 'tenth',
      last: 'last',
      podium: 'podium',
    },
    { x: 90, y: 290 },
  ),
  notYet: picture('notYet', { x: 80, y: 290, active: false }),
  confetti: picture('confetti', { x: 110, y: 200, active: false, life: 'float' }),
});

const INDEX_FINGER = '2';
/** The signs that the sparrow knows: a thumb and an index finger are an 8, and a fist is a 10. */
const SIGNS = new Map<string, 'praise' | 'eighth' | 'tenth' | 'last'>([
  ['1', 'praise'],
  ['12', 'eighth'],
  ['', 'tenth'],
  ['5', 'last'],
]);
/** What it takes other signs for, by the number of raised fingers. */
const PLACES = new Map<number, 'second' | 'third' | 'fourth' | 'fifth'>([
  [2, 'second'],
  [3, 'third'],
  [4, 'fourth'],
  [5, 'fifth'],
]);

/**
 * "Make a sign to tell everybody that you are number one." The hand begins with a thumbs-up. Raise the index finger,
 * and fold the thumb: the sparrow hands over the medal, and takes the finger for its podium. Who just takes the medal
 * loses it again.
 */
export class LevelSorn17_98 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { boy, hand, raisedFingers, foldedFingers, medal, sparrow, remark, notYet, confetti } = this;
    for (const finger of raisedFingers.slice(1)) finger.opacity = 0;
    for (const finger of foldedFingers.slice(1)) finger.active = true;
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
      const guess = SIGNS.get(raised) ?? PLACES.get(raised.length);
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
