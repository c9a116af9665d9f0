import {
  bob,
  eased,
  hopTo,
  KaLevel,
  levelScene,
  moveBy,
  moveTo,
  picture,
  scaleTo,
  type Touch,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('把唯一的真花拿出来', {
  shop: picture('shop', { y: -40 }),
  bee: picture(
    { keen: 'bee', dizzy: 'beeDizzy', shocked: 'beeShocked', kissing: 'beeKissing', disgusted: 'beeDisgusted' },
    { x: 170, y: 215, life: 'float' },
  ),
  fakes: [
    picture({ smiling: 'flower_1_1', laughing: 'pencilLaughing' }, { x: -183, y: -15, life: 'sway' }),
    picture({ smiling: 'flower_3_1', laughing: 'plugLaughing' }, { x: 61, y: -15, life: 'sway' }),
    picture({ smiling: 'flower_4_1', laughing: 'spoonLaughing' }, { x: 183, y: -15, life: 'sway' }),
  ],
  yuck: picture('yuck', { x: 95, y: 300, active: false }),
  real: picture({ fresh: 'flower_2_1', wilted: 'flower_2_3' }, { x: -61, y: 15, life: 'sway' }),
  realVase: picture('flower_2_2', { x: -61, y: -145 }),
  otherVases: [
    picture('flower_1_2', { x: -183, y: -145 }),
    picture('flower_3_2', { x: 61, y: -145 }),
    picture('flower_4_2', { x: 183, y: -145 }),
  ],
});

/** How far a flower that was only touched has to rise to be out of its vase, in units. */
const STEM = 130;
/** How fast it rises, in units a second. */
const RISE_SPEED = 520;
/** Where the wilted flower comes to lie: in front of the table. */
const FLOOR = { x: 60, y: -392 };

/**
 * "Take out the only real flower." Tap the second one, pull it out of its vase, or pull the vase off it: it has already
 * shed a petal, and it wilts without water. The bee has fallen for a fake.
 */
export class LevelKa9_73 extends KaLevel.on(scene) {
  openTouch() {
    const { fakes, real, realVase, otherVases, bee, yuck } = this;
    this.touch(bee, () => bee.run(wobble()));
    const laugh = (fake: (typeof fakes)[number]) => {
      this.react(fake, 'laughing', 0.9);
      this.react(bee, 'dizzy', 0.9);
    };
    const wilt = (touch: Touch, rise = 0) => {
      real.life = undefined;
      real.run(
        moveBy({ y: rise }, rise / RISE_SPEED),
        () => {
          real.picture = 'wilted';
          real.z = 1;
        },
        wait(0.3),
        together(eased(moveTo(FLOOR, 0.4), 'in'), turnTo(-90, 0.4), scaleTo(0.85, 0.4)),
        bob(1, 12),
      );
      bee.picture = 'shocked';
      // He comforts himself with his sweetheart, and learns what she is made of.
      bee.run(
        wait(0.6),
        () => {
          bee.picture = 'kissing';
          bee.z = 1;
        },
        moveTo({ x: 183, y: 130 }, 0.4),
        wait(0.3),
        () => {
          bee.picture = 'disgusted';
          yuck.active = true;
        },
        hopTo({ x: 165, y: 205 }, 0.3, { height: 30 }),
      );
      this.right(touch, 2.4);
    };
    this.drag(fakes, { missed: (_touch, fake) => laugh(fake) });
    this.drag(real, {
      from: realVase,
      hit: (touch) => wilt(touch),
      // Short of its rim, the flower rises by itself, as it does at a tap.
      miss: 'stay',
      missed: (touch) => wilt(touch, STEM),
    });
    this.drag(realVase, {
      from: real,
      hit: (touch) => {
        this.sendHome(realVase, 0.2);
        wilt(touch);
      },
      miss: 'home',
      tap: () => realVase.runIfIdle(wobble()),
    });
    // Without its vase, a fake shows what it really is.
    this.drag(otherVases, {
      miss: 'home',
      missed: (_touch, vase) => laugh(fakes[otherVases.indexOf(vase)]!),
      tap: (_touch, vase) => vase.runIfIdle(wobble()),
    });
  }
}
