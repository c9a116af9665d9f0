import { hopBy, KaLevel, levelScene, mask, picture, show, squash, wait, wobble } from '#kit';

/** The mermaid stays below this y. There, the end of her carpet still shows under the door. */
const HIGHEST_Y = 400;
/** Below this y she comes out of the hut. */
const SEEN_Y = -50;
/** The y of the window through which she is seen: from the card's lower edge up to the hut's roof. */
const WINDOW_Y = -98;

const scene = levelScene('美人鱼有了腿，为啥躲着王子？', {
  beach: picture('bg', { y: -40 }),
  sand: mask(
    { y: WINDOW_Y, width: 500, height: 700 },
    {
      mermaid: picture(
        { hiding: 'mermaid', shy: 'mermaidShy', inLove: 'mermaidInLove' },
        { x: 95, y: 60, springy: false },
      ),
    },
  ),
  hut: picture('hut', { x: 95, y: 190, springy: false }),
  prince: picture(
    { calling: 'prince', sad: 'princeSad', stunned: 'princeStunned', frog: 'princeFrog' },
    { x: -140, y: -245, life: 'breathe' },
  ),
  plea: picture('plea', { x: -128, y: -35, life: 'float' }),
  same: picture('same', { x: -115, y: -45, active: false }),
  reply: picture({ none: null, refusal: 'refusal', locked: 'locked', confession: 'confession' }, { x: 20, y: 75 }),
});

/**
 * "The mermaid has legs now. Why does she hide from the prince?" Pull her down out of the beach hut, by her legs or her
 * carpet: her upper half has become the fish. That suits him: he is still half a frog.
 */
export class LevelKa9_33 extends KaLevel.on(scene) {
  openTouch() {
    const { hut, prince, plea, mermaid, same, reply } = this;
    const refuse = (words: typeof reply.picture) => {
      this.react(reply, words);
      this.react(prince, 'sad');
      hut.runIfIdle(wobble(2, 1));
    };
    this.touch(prince, () => refuse('refusal'));
    this.drag(mermaid, {
      axis: 'y',
      within: ({ y }) => y < HIGHEST_Y,
      moved: () => {
        if (mermaid.y >= SEEN_Y) return;
        const { x, y } = mermaid.placeIn(this.node);
        this.right({ x, y: y + 120 }, 2.8);
        this.put(mermaid, { y: -200 }, 0.35);
        plea.active = false;
        mermaid.run('shy', wait(1.5), 'inLove');
        reply.run('confession', wait(1.5), 'none');
        // He has a past of his own.
        prince.run('stunned', hopBy({}, 0.4, { height: 60 }), wait(1.1), 'frog', squash());
        same.run(wait(1.5), show());
      },
      miss: 'wrong',
      // The hut lets touches through to her.
      missed: (touch) => refuse(touch.over(hut) ? 'locked' : 'refusal'),
    });
  }
}
