import { bob, FirstLevel, hopTo, levelScene, picture, pulse, together, turnTo, wait } from '#kit';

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

/** The scale that the cudgel loses each time it hears its spell. */
const SHRINKING = 0.1;
/** Below this scale the cudgel is small enough to carry. */
const SMALL = 0.25;

/** How the small cudgel sits behind his ear. */
const BEHIND_HIS_EAR = { x: -2, y: -146 };

/** "Make the golden cudgel become small." Touch the words "become small" until it is: it obeys a spell only. */
export class Level_qv5_11 extends FirstLevel.on(scene) {
  openTouch() {
    const { node, shrinkWords, monkey, stick, stars, spell } = this;
    this.touch(shrinkWords, 'lift', () => {
      shrinkWords.runIfIdle(pulse());
      stick.y -= (SHRINKING * stick.height) / 2; // it stays on the ground
      stick.scale -= SHRINKING;
      if (stick.scale > SMALL) return this.react(monkey, 'amazed', 1);
      this.right(stick, 2);
      // He wears it like a carpenter's pencil.
      stick.run(wait(0.3), together(hopTo(BEHIND_HIS_EAR, 0.6, { height: 90 }), turnTo(-65, 0.6)));
      monkey.run('glad', wait(0.9), bob(2));
      stars.position = { x: 40, y: -60 };
      stars.active = true;
    });
    const explain = () => {
      this.react(monkey, 'calling');
      this.showBriefly(spell);
    };
    // Also where two fingers come down beside the cudgel, to pinch it.
    this.touch([node, monkey], 'lift', explain);
    this.drag(stick, { within: 'whole', tap: 'drop', miss: 'wrong', missed: explain });
  }
}
