import { bob, hopTo, KaLevel, levelScene, moveTo, picture, set, show, type Touch, wait } from '#kit';

/** Beside their hidden lower ends one sees the vases and the shop. */
const FAKE = { y: -15, life: 'sway', emptyCorners: { lower: [40, 120] } } as const;

const scene = levelScene('把唯一的真花拿出来', {
  shop: picture('shop', { y: -40 }),
  bee: picture(
    { keen: 'bee', dizzy: 'beeDizzy', shocked: 'beeShocked', kissing: 'beeKissing', disgusted: 'beeDisgusted' },
    { x: 170, y: 215, life: 'float' },
  ),
  fakes: [
    picture({ smiling: 'flower_1_1', laughing: 'pencilLaughing' }, { x: -183, ...FAKE }),
    picture({ smiling: 'flower_3_1', laughing: 'plugLaughing' }, { x: 61, ...FAKE }),
    picture({ smiling: 'flower_4_1', laughing: 'spoonLaughing' }, { x: 183, ...FAKE }),
  ],
  yuck: picture('yuck', { x: 95, y: 300, active: false }),
  real: picture(
    { fresh: 'flower_2_1', wilted: 'flower_2_3', watered: 'flowerWatered' },
    { x: -61, y: 15, life: 'sway' },
  ),
  realVase: picture('flower_2_2', { x: -61, y: -145 }),
  otherVases: [
    picture('flower_1_2', { x: -183, y: -145 }),
    picture('flower_3_2', { x: 61, y: -145 }),
    picture('flower_4_2', { x: 183, y: -145 }),
  ],
});

/** Where the real flower gets its glass of water: in front of the table. */
const FLOOR = { x: 0, y: -325 };

/**
 * "Take out the only real flower." Pull the second one out of its vase, or the vase off it: it has already shed a
 * petal, and it wilts without water. The bee has fallen for a fake.
 */
export class LevelKa9_73 extends KaLevel.on(scene) {
  openTouch() {
    const { fakes, real, realVase, otherVases, bee, yuck } = this;
    const laugh = (fake: (typeof fakes)[number]) => {
      this.react(fake, 'laughing', 0.9);
      this.react(bee, 'dizzy', 0.9);
    };
    const wilt = (touch: Touch) => {
      this.right(touch, 2.4);
      this.sendHome(realVase, 0.2);
      real.run(
        'wilted',
        set({ life: undefined, z: 1 }),
        wait(0.6),
        hopTo(FLOOR, 0.4, { height: 40 }),
        'watered',
        bob(1, 12),
      );
      // The bee comforts himself with his sweetheart, and learns what she is made of.
      bee.run('shocked', wait(0.6), 'kissing', set({ z: 1 }), moveTo({ x: 183, y: 130 }, 0.4));
      bee.run(wait(1.3), 'disgusted', hopTo({ x: 165, y: 205 }, 0.3, { height: 30 }));
      yuck.run(wait(1.3), show());
    };

    this.touch(bee, () => this.react(bee, 'dizzy', 0.9));
    this.drag(fakes, { missed: (_touch, fake) => laugh(fake) });
    this.drag(real, { from: realVase, hit: wilt, missed: () => this.react(bee, 'dizzy', 0.9) });
    this.drag(realVase, { from: real, hit: wilt, miss: 'home' });
    // Without its vase, a fake shows what it really is.
    this.drag(otherVases, { miss: 'home', missed: (_touch, vase) => laugh(fakes[otherVases.indexOf(vase)]!) });
  }
}
