import {
  area,
  bob,
  hide,
  hopTo,
  levelScene,
  meet,
  middleOf,
  picture,
  SornLevel,
  set,
  show,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('找出钥匙，打开宝箱', {
  snow: picture('bg', { y: -40 }),
  penguin: picture(
    { puzzled: 'penguin', licking: 'penguinLicking', rich: 'penguinRich' },
    { x: -158, y: -40, life: 'breathe' },
  ),
  chest: picture(
    { shut: 'box', open: 'box1', kicking: 'boxKicking', kicking2: 'boxKicking2' },
    { x: 78, y: -70 },
    // The picture leaves room for the open lid.
    { shutChest: area({ y: -24, width: 287, height: 242 }) },
  ),
  whiteKey: picture({ inSnow: 'key4', found: 'key4Found', inLock: 'key4InLock' }, { x: -172, y: -277, rotation: -14 }),
  brightKeys: [
    picture('key1', { x: -140, y: -362, rotation: 8 }),
    picture('key2', { x: 10, y: -372, rotation: -10 }),
    picture('key3', { x: 160, y: -358, rotation: 12 }),
  ],
  stuck: picture('stuck', { x: -85, y: 125, active: false }),
  feast: picture({ rich: 'feast', mumbling: 'mumbling' }, { x: -95, y: 158, active: false }),
  sparkles: picture('sparkles', { x: 175, y: 165, active: false, life: 'flicker' }),
});

/** The keyhole, in the scene's space. */
const KEYHOLE = { x: 78, y: -94 };
const INTO_THE_CHEST = { x: 78, y: 0 };

/**
 * "Find the key and open the chest." Drag the fourth key onto it: that one is as white as the snow it lies in. The
 * bright ones are sweets, and the treasure is the penguin's own idea of one.
 */
export class LevelSorn17_284 extends SornLevel.on(scene) {
  openTouch() {
    const { penguin, chest, shutChest, whiteKey, brightKeys, stuck, feast, sparkles } = this;
    const rattle = () => {
      chest.runIfIdle(wobble(2, 3));
      this.react(penguin, 'licking');
      this.showBriefly(stuck);
      // The shake knocks some snow off the real one.
      this.after(1, () => this.react(whiteKey, 'found', 0.6));
    };

    this.touch([chest, penguin], { on: 'tap', silent: true }, (_touch, thing) => thing.runIfIdle(wobble(2, 3)));
    this.drag(brightKeys, {
      missed: (_touch, key) => {
        if (meet(key, chest)) rattle();
        else if (meet(key, penguin)) this.react(penguin, 'licking');
      },
    });
    this.drag(whiteKey, {
      to: shutChest,
      // Its picture has air above and below.
      by: (key) => middleOf(key, 0.8),
      picked: () => {
        whiteKey.picture = 'found';
      },
      hit: () => {
        this.right(chest, 2.4);
        whiteKey.run('inLock', set({ ...KEYHOLE, rotation: -90 }), turnTo(0, 0.3));
        sparkles.run(wait(0.3), show());
        const dive = together(hopTo(INTO_THE_CHEST, 0.5, { height: 110 }), turnTo(180, 0.5));
        penguin.run(wait(0.3), 'rich', set({ z: 1 }), bob(2), dive, hide());
        // It dives in, and only its kicking feet are seen.
        chest.run(wait(0.3), 'open', wait(1.1), 'kicking', () => {
          chest.flip(['kicking', 'kicking2'], { fps: 5, times: Number.POSITIVE_INFINITY });
        });
        feast.run(wait(0.3), show(), wait(1.1), 'mumbling');
      },
    });
  }
}
