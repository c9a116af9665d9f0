import { area, EarlySorn17Level, hopBy, hopTo, levelScene, meet, picture, wait, wobble } from '#kit';

const scene = levelScene('鳄鱼困得要合上嘴了，怎么让牙医脱身？', {
  river: picture('river', { y: -40 }),
  crocodile: picture(
    { sleepy: 'crocodile', giggling: 'crocodileGiggling', propped: 'crocodilePropped', picking: 'crocodilePicking' },
    { y: -40, springy: false },
  ),
  dentist: picture({ straining: 'boy', free: 'boyFree' }, { x: -105, y: 0, life: 'shiver' }),
  jaws: area({ x: -50, y: 0, width: 190, height: 190 }),
  waterPistol: picture('gun', { x: -178, y: -355 }),
  rod: picture('pole', { x: -52, y: -335 }),
  coffee: picture('coffee', { x: 68, y: -362 }),
  post: picture('wood', { x: 175, y: -312 }),
  remark: picture(
    { nothing: null, rinse: 'rinse', floss: 'floss', swallow: 'swallow', sayAh: 'sayAh', toothpick: 'toothpick' },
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
    const { crocodile, dentist, jaws, waterPistol, rod, coffee, post, remark } = this;
    this.decoy([dentist, crocodile], 'tap');
    this.drag([waterPistol, rod], {
      missed: (_touch, tool) => {
        if (!meet(tool, jaws)) return;
        this.react(crocodile, 'giggling');
        this.react(remark, tool === rod ? 'floss' : 'rinse');
      },
    });
    const wakeUp = () => {
      this.react(crocodile, 'giggling');
      this.react(remark, 'swallow', 2.5);
      dentist.runIfIdle(wobble(3, 6));
    };
    this.drag(coffee, { tap: wakeUp, missed: wakeUp });
    this.drag(post, {
      to: jaws,
      hit: () => {
        this.right(post, 3);
        this.put(post, jaws);
        crocodile.picture = 'propped';
        remark.picture = 'sayAh';
        dentist.picture = 'free';
        dentist.life = 'breathe';
        dentist.run(hopTo({ x: -122, y: 276 }, 0.6, { height: 60 }), wait(1), () => {
          post.active = false;
          crocodile.picture = 'picking';
          remark.picture = 'toothpick';
          dentist.run(hopBy({ y: 0 }, 0.4, { height: 35 }));
        });
      },
    });
  }
}
