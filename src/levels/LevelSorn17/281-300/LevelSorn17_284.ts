import {
  bob,
  hide,
  hopTo,
  levelScene,
  meet,
  middleOf,
  offer,
  picture,
  SornLevel,
  together,
  turnTo,
  wobble,
} from '#kit';

const scene = levelScene('找出钥匙，打开宝箱', {
  snow: picture('bg', { y: -40 }),
  penguin: picture(
    { puzzled: 'penguin', licking: 'penguinLicking', rich: 'penguinRich' },
    { x: -158, y: -40, life: 'breathe' },
  ),
  chest: picture({ shut: 'box', open: 'box1', kicking: 'boxKicking', kicking2: 'boxKicking2' }, { x: 78, y: -70 }),
  whiteKey: picture({ inSnow: 'key4', found: 'key4Found', inLock: 'key4InLock' }, { x: -172, y: -245, rotation: -14 }),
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
    const { penguin, chest, whiteKey, brightKeys, stuck, feast, sparkles } = this;
    const rattle = () => {
      chest.runIfIdle(wobble(2, 3));
      this.react(penguin, 'licking');
      this.showBriefly(stuck);
      // The shake knocks some snow off the real one.
      this.after(1, () => this.react(whiteKey, 'found', 0.6));
    };

    let isKeyTapped = false;
    const open = () => {
      this.right(chest, 2.4);
      whiteKey.picture = 'inLock';
      whiteKey.position = KEYHOLE;
      whiteKey.rotation = -90;
      whiteKey.run(turnTo(0, 0.3), () => {
        chest.picture = 'open';
        sparkles.active = true;
        feast.active = true;
        penguin.picture = 'rich';
        penguin.z = 1;
        const dive = together(hopTo(INTO_THE_CHEST, 0.5, { height: 110 }), turnTo(180, 0.5));
        penguin.run(bob(2), dive, hide(), () => {
          chest.picture = 'kicking';
          chest.flip(['kicking', 'kicking2'], { fps: 5, times: Number.POSITIVE_INFINITY });
          feast.picture = 'mumbling';
        });
      });
    };
    this.touch(chest, { on: 'tap', silent: true }, () => {
      // First the key, then the lock: nothing else can be meant.
      if (isKeyTapped) return open();
      chest.runIfIdle(wobble(2, 3));
      penguin.runIfIdle(wobble(2, 4));
    });
    this.touch(penguin, { on: 'lift', silent: true }, () => penguin.runIfIdle(wobble(2, 4)));
    this.drag(brightKeys, {
      missed: (_touch, key) => {
        if (meet(key, chest)) rattle();
        else if (meet(key, penguin)) this.react(penguin, 'licking');
      },
    });
    this.drag(whiteKey, {
      to: chest,
      orBring: chest,
      by: (key) => middleOf(key, 0.5),
      miss: 'home',
      picked: () => {
        whiteKey.picture = 'found';
      },
      tap: (touch) => {
        isKeyTapped = true;
        this.wrong(touch, 'click');
        offer(whiteKey);
      },
      hit: open,
    });
  }
}
