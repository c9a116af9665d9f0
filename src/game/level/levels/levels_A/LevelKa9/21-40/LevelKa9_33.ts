import { hopBy, KaLevel, levelScene, picture, wobble } from '#kit';

/** The mermaid stays below this y, so that her feet are always seen. */
const HIGHEST_Y = 260;
/** Below this y she is out of the tree. */
const SEEN_Y = -50;

const scene = levelScene('美人鱼有了腿，为啥躲着王子？', {
  beach: picture('bg', { y: -40 }),
  prince: picture(
    { calling: 'prince', sad: 'princeSad', stunned: 'princeStunned' },
    { x: -125, y: -245, life: 'breathe' },
  ),
  plea: picture('plea', { x: -150, y: -35, life: 'float' }),
  mermaid: picture({ hiding: 'mermaid', shy: 'mermaidShy' }, { x: 85, y: 150, anchorY: 0.85, life: 'sway' }),
  crown: picture('crown', { y: -40 }),
  answerFromAbove: picture({ none: null, refusal: 'refusal', confession: 'confession' }, { x: 10, y: 50 }),
});

/**
 * "The mermaid has legs now. Why does she hide from the prince?" Pull her down from the tree: her upper half has
 * become the fish.
 */
export class LevelKa9_33 extends KaLevel.on(scene) {
  openTouch() {
    const { prince, plea, mermaid, answerFromAbove } = this;
    const refuse = () => {
      this.react(answerFromAbove, 'refusal');
      this.react(prince, 'sad');
      mermaid.runIfIdle(wobble(2, 4));
    };
    this.touch(prince, { afterWin: false }, refuse);
    this.drag(mermaid, {
      axis: 'y',
      within: ({ y }) => y < HIGHEST_Y,
      moved: () => {
        if (mermaid.y >= SEEN_Y) return;
        this.right({ x: mermaid.x, y: mermaid.y + 120 }, 1.5);
        this.put(mermaid, { y: -100 }, 0.2);
        mermaid.picture = 'shy';
        plea.active = false;
        answerFromAbove.picture = 'confession';
        prince.picture = 'stunned';
        prince.run(hopBy({}, 0.4, { height: 60, hops: 1 }));
      },
      miss: (touch) => {
        this.wrong(touch);
        refuse();
      },
    });
  }
}
