import { KaLevel, levelScene, meet, middleOf, picture } from '#kit';

const scene = levelScene('哪只猴子与众不同？', {
  hills: picture('hills', { y: -20 }),
  orang_utans: [-140, 0, 140].map((x) => picture(['orang_utan_1', 'orang_utan_2', 'laughing'], { x, y: -225 })),
  mountain: picture('mountain', { y: 130 }),
  words: picture('words', { active: false }),
});

/** The one that you put under the mountain, where the monkey of the old tale lay for 500 years. */
export class LevelKa9_78 extends KaLevel.on(scene) {
  openTouch() {
    const { orang_utans, mountain, words } = this;
    this.decoy(orang_utans);
    this.drag(mountain, {
      drop: (touch) => {
        const foot = middleOf(mountain, 0.3, 1);
        const chosen = orang_utans.find((one) => meet(middleOf(one, 0.5, 1), foot));
        if (!chosen) return this.reject(touch, mountain);
        for (const one of orang_utans) {
          one.picture = one === chosen ? 'orang_utan_2' : 'laughing';
          one.z = 1;
        }
        this.put(mountain, { x: chosen.x, y: -172 });
        Object.assign(words, { active: true, x: chosen.x, y: -24 });
        this.right(touch, 1.55);
      },
    });
  }
}
