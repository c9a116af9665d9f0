import { area, bob, hide, KaLevel, layer, levelScene, meet, moveBy, picture, show, wait, wobble } from '#kit';

/**
 * The sword lies at the y `rest`. It counts as drawn above `drawn`, as pushed back below `sheathed`, and from `out` on
 * it is clear of its sheath for good.
 */
const SWORD_Y = { rest: 15, sheathed: 20, drawn: 50, out: 270 };

const scene = levelScene('用最快的剑法切开苹果', {
  palace: picture('palace', { y: -40 }),
  master: picture(
    {
      teaching: 'master',
      sighing: 'masterSighing',
      giggling: 'masterGiggling',
      amazed: 'masterAmazed',
      shocked: 'masterShocked',
    },
    { x: 0, y: 0, life: 'breathe' },
  ),
  remark: picture(
    {
      teaching: 'teaching',
      stillSheathed: 'stillSheathed',
      bareHand: 'bareHand',
      unfinished: 'unfinished',
      allSeen: 'allSeen',
      praise: 'praise',
      cut: 'praiseCut',
    },
    { x: 10, y: 235, life: 'float' },
  ),
  apple: picture(
    { whole: 'apple_1', halved: 'apple_2' },
    { x: 135, y: -240 },
    { core: area({ width: 100, height: 100 }) },
  ),
  stand: layer(
    { sword: picture('sword_1', { y: SWORD_Y.rest }), sheath: picture('sword_2', { y: -62 }) },
    { x: -165, y: -210 },
  ),
  gleam: picture('light', { x: -160, y: -240, active: false }),
});

/**
 * "Cut the apple with the fastest stroke." Draw the sword a little and push it back: a master's cut is too fast to see.
 * Nobody can miss a sword that is drawn right out: it can't win any more, and ends the level when it touches the apple.
 */
export class LevelKa9_27 extends KaLevel.on(scene) {
  openTouch() {
    const { master, remark, apple, core, stand, sword, gleam } = this;
    this.oneChance();
    let drawn = false;
    let out = false;
    let sheathed = false;
    const laugh = (words: typeof remark.picture) => {
      this.react(master, 'giggling');
      this.react(remark, words);
    };
    this.touch(master, () => laugh('teaching'));
    this.drag(sword, {
      when: () => !sheathed,
      movable: () => out,
      moved: (touch) => {
        if (!meet(sword, core)) return;
        apple.picture = 'halved';
        this.wrong(touch);
      },
      drop: (touch) => {
        this.showCross(touch);
        if (out) return;
        stand.runIfIdle(wobble(2, 7));
        laugh(drawn ? 'unfinished' : 'stillSheathed');
      },
    });
    this.touch(sword, { on: 'move', when: () => !out && !sheathed }, (touch) => {
      sword.y = Math.max(SWORD_Y.rest, sword.y + touch.step.y);
      if (sword.y > SWORD_Y.drawn) drawn = true;
      if (sword.y >= SWORD_Y.out) {
        out = true;
        master.picture = 'sighing';
        remark.picture = 'allSeen';
      }
      if (!drawn || sword.y >= SWORD_Y.sheathed) return;
      sheathed = true;
      gleam.run(show(), moveBy({ x: 1000 }, 0.5), hide(), () => {
        this.right(touch, 1.5);
        apple.run('halved', bob(1, 40));
        // The stroke was so fast that her words fall apart only now.
        master.run('amazed', wait(0.75), 'shocked');
        remark.run('praise', wait(0.75), 'cut');
      });
    });
    this.touch(apple, 'release', (touch) => this.showCross(touch));
    this.touch([apple, this.node], 'move', (touch) => {
      if (!touch.over(core)) return;
      apple.runIfIdle(wobble(2, 8));
      laugh('bareHand');
    });
  }
}
