import { area, bob, isTap, KaLevel, layer, levelScene, meet, moveBy, moveTo, picture, type Touch, wobble } from '#kit';

/**
 * The sword lies at the y `rest`. It counts as drawn above `drawn`, as pushed back below `sheathed`, and from `out` on
 * it is clear of its sheath. A tap makes it spring up to `sprung`.
 */
const SWORD_Y = { rest: 15, sheathed: 20, drawn: 50, sprung: 95, out: 270 };

/** A finger that pulls the sheathed sword further than this many units to one side wants to draw it that way. */
const SIDE_PULL = 40;

/** A drawn sword that comes this near to the line of its sheath, in units, slides back into it. */
const SHEATH_REACH = 45;

/** How far the drawn sword can be carried, in units from the stand. */
const ON_CARD = { left: -80, right: 410, bottom: -230, top: 560 };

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
      eager: 'eager',
      bareHand: 'bareHand',
      tooSlow: 'tooSlow',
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
 * "Cut the apple with the fastest stroke." Draw the sword and push it back, or tap it twice: a master's cut is too fast
 * to see. A blade that touches the apple was too slow, and ends the level.
 */
export class LevelKa9_27 extends KaLevel.on(scene) {
  openTouch() {
    const { master, remark, apple, core, stand, sword, gleam } = this;
    this.oneChance();
    let drawn = false;
    let out = false;
    let sheathed = false;

    const cutUnseen = (touch: Touch) => {
      sheathed = true;
      gleam.active = true;
      gleam.run(moveBy({ x: 1000 }, 0.5), () => {
        this.right(touch, 1.5);
        gleam.active = false;
        apple.picture = 'halved';
        apple.run(bob(1, 40));
        master.picture = 'amazed';
        remark.picture = 'praise';
        // The stroke was so fast that her words fall apart only now.
        this.after(0.75, () => {
          remark.picture = 'cut';
          master.picture = 'shocked';
        });
      });
    };

    this.touch(sword, { on: 'move', when: () => !sheathed }, (touch) => {
      if (!out && sword.y >= SWORD_Y.out) {
        out = true;
        master.picture = 'sighing';
        remark.picture = 'tooSlow';
      }
      if (out) {
        sword.x = Math.max(ON_CARD.left, Math.min(ON_CARD.right, sword.x + touch.step.x));
        sword.y = Math.max(ON_CARD.bottom, Math.min(ON_CARD.top, sword.y + touch.step.y));
        if (meet(sword, core)) {
          apple.picture = 'halved';
          this.wrong(touch);
          return;
        }
        if (Math.abs(sword.x) > SHEATH_REACH || sword.y >= SWORD_Y.out) return;
        out = false;
        sword.x = 0;
        if (sword.y < SWORD_Y.sheathed) cutUnseen(touch);
        return;
      }
      sword.y = Math.max(SWORD_Y.rest, sword.y + touch.step.y);
      if (Math.abs(touch.way.x) > Math.max(SIDE_PULL, Math.abs(touch.way.y)) && !stand.busy) {
        stand.run(wobble(2, 7));
        this.react(master, 'giggling');
        this.react(remark, 'stillSheathed');
      }
      if (sword.y > SWORD_Y.drawn) drawn = true;
      if (drawn && sword.y < SWORD_Y.sheathed) cutUnseen(touch);
    });
    this.touch(sword, { on: 'release', when: () => !sheathed && !out }, (touch) => {
      if (drawn) {
        if (!isTap(touch.event)) return;
        sword.stopRuns();
        sword.y = SWORD_Y.rest;
        cutUnseen(touch);
        return;
      }
      if (Math.abs(touch.way.x) > SIDE_PULL) return;
      drawn = true;
      sword.run(moveTo({ y: SWORD_Y.sprung }, 0.12));
      this.react(master, 'giggling');
      this.react(remark, 'eager');
    });
    this.touch(apple, 'release', (touch) => this.showCross(touch));
    this.touch([apple, this.node], { on: 'move', when: () => !out && !sheathed }, (touch) => {
      if (apple.busy || !touch.over(core)) return;
      apple.run(wobble(2, 8));
      this.react(master, 'giggling');
      this.react(remark, 'bareHand');
    });
  }
}
