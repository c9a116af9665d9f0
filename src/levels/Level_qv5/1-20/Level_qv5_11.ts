import { bob, FirstLevel, levelScene, moveTo, picture, pulse, repeatWhileHeld } from '#kit';

const scene = levelScene(
  { cudgelWords: '让金箍棒', shrinkWords: '变小' },
  {
    sea: picture('sea', { y: -40 }),
    monkey: picture(
      { pushing: 'monkey', calling: 'monkeyCalling', amazed: 'monkeyAmazed', glad: 'monkeyGlad' },
      { x: -76, y: -250, life: 'breathe' },
    ),
    stick: picture('stick', { x: 95, y: -90, springy: false }),
    stars: picture('stars', { x: 95, y: 0, active: false, life: 'flicker' }),
    spell: picture('spell', { x: -70, y: -15, active: false }),
  },
);

/** The cudgel shrinks by this share of its size each time it hears its spell. */
const SHRINKING = 0.15;
/** The scale at which the cudgel is small enough to carry. */
const SMALL = 0.3;

/** "Make the golden cudgel become small." Touch the words "become small" until it is: the cudgel obeys a spell only. */
export class Level_qv5_11 extends FirstLevel.on(scene) {
  openTouch() {
    const { shrinkWords, monkey, stick, stars, spell } = this;
    this.touch(shrinkWords, 'lift', () => {
      shrinkWords.runIfIdle(pulse());
      stick.scale -= SHRINKING;
      stick.y -= (SHRINKING * stick.height) / 2; // it stays on the ground
      if (stick.scale > SMALL) return this.react(monkey, 'amazed', 1);
      this.right(stick);
      monkey.picture = 'glad';
      stars.position = { x: 75, y: -70 };
      stars.active = true;
      stick.run(moveTo({ x: 34, y: -160 }, 0.3), bob());
    });
    repeatWhileHeld(shrinkWords);
    const explain = () => {
      this.react(monkey, 'calling');
      this.showBriefly(spell);
    };
    // Also where two fingers come down beside the cudgel, to pinch it.
    this.touch(this.node, explain);
    this.touch(monkey, 'lift', explain);
    this.drag(stick, {
      within: 'whole',
      tap: 'drop',
      miss: 'wrong',
      missed: explain,
    });
  }
}
