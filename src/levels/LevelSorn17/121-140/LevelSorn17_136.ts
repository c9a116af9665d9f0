import {
  area,
  EarlySorn17Level,
  hide,
  hopBy,
  hopTo,
  levelScene,
  meet,
  type Node,
  picture,
  set,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('鳄鱼困得要合上嘴了，怎么让牙医脱身？', {
  river: picture('river', { y: -40 }),
  crocodile: picture(
    { sleepy: 'crocodile', giggling: 'crocodileGiggling', propped: 'crocodilePropped', picking: 'crocodilePicking' },
    { y: -40, springy: false },
  ),
  // Its picture also holds the air above it and the water below.
  crocodileBody: area({ y: -10, width: 508, height: 444 }),
  dentist: picture({ straining: 'boy', free: 'boyFree' }, { x: -105, y: 0, life: 'shiver' }),
  jaws: area({ x: -60, width: 300, height: 190 }),
  waterPistol: picture('gun', { x: -178, y: -355 }),
  rod: picture('pole', { x: -52, y: -335 }),
  coffee: picture('coffee', { x: 68, y: -362 }),
  post: picture('wood', { x: 175, y: -312 }),
  remark: picture(
    { nothing: null, faceWash: 'faceWash', floss: 'floss', swallow: 'swallow', sayAh: 'sayAh', toothpick: 'toothpick' },
    { x: 112, y: 262 },
  ),
});

/**
 * "The sleepy crocodile is shutting its mouth. How does the dentist get out?" Prop the jaws open with the stout post of
 * the warning sign. He hops onto the snout, and the crocodile bites the post into a toothpick. Coffee would wake it,
 * but it would have to swallow.
 */
export class LevelSorn17_136 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { crocodile, crocodileBody, dentist, jaws, waterPistol, rod, coffee, post, remark } = this;
    const tickle = () => {
      this.react(crocodile, 'giggling');
      dentist.runIfIdle(wobble(3, 6));
    };

    this.decoy([dentist, crocodile], 'tap', tickle);
    const poke = (tool: Node, words: 'faceWash' | 'floss' | 'swallow') => {
      if (!meet(tool, crocodileBody)) return;
      tickle();
      this.react(remark, words);
    };
    this.drag(waterPistol, { missed: () => poke(waterPistol, 'faceWash') });
    this.drag(rod, { missed: () => poke(rod, 'floss') });
    this.drag(coffee, { tap: 'offer', missed: () => poke(coffee, 'swallow') });
    this.drag(post, {
      to: jaws,
      hit: () => {
        this.right(post, 3);
        this.put(post, jaws);
        post.run(wait(1.6), hide());
        crocodile.run('propped', wait(1.6), 'picking');
        remark.run('sayAh', wait(1.6), 'toothpick');
        dentist.run(
          'free',
          set({ life: 'breathe' }),
          hopTo({ x: -122, y: 268 }, 0.6, { height: 60 }),
          wait(1),
          hopBy({ y: 0 }, 0.4, { height: 35 }),
        );
      },
    });
  }
}
