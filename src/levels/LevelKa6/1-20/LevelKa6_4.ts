import { bob, eased, hopBy, KaLevel, keypad, levelScene, picture, scaleTo, show, wobble } from '#kit';

/** Christmas Day, 25 December. */
const CODE = '1225';

const scene = levelScene('礼物仓库的密码是多少？', {
  snow: picture('snow', { y: -40 }),
  santa: picture(
    { thinking: 'santa', shrugging: 'santaShrugging', happy: 'santaHappy', caught: 'santaCatches' },
    { x: 120, y: 85, life: 'breathe' },
  ),
  remark: picture({ excuse: 'excuse', guess: 'guess', thanks: 'thanks', team: 'team' }, { x: -100, y: 150 }),
  store: picture('store', { y: -195, active: false, springy: false }),
  others: [-1, 1].map((side) => picture('otherReindeer', { x: 22 + 108 * side, y: -172, scaleX: side, active: false })),
  gifts: picture('gifts', { x: 0, y: -300, active: false }),
  // Somebody has been in there for a while.
  reindeer: picture('reindeer', { x: 30, y: -245, active: false }),
  counting: picture({ one: 'counting', all: 'allCounting' }, { x: 30, y: -62, active: false }),
  storeDoor: picture('storeDoor', { x: -227, y: -195, anchorX: 0, springy: false }),
  pad: keypad({
    y: -215,
    scale: 0.82,
    longest: 4,
    ok: '确定',
    clear: '清除',
    keepsText: true,
    on: 'press',
    faces: { digit: 'yBtn', ok: 'bBtn', clear: 'bBtn' },
  }),
});

/**
 * "What is the code of the gift store?" 1225: Santa works on one day of the year. His reindeer have already begun with
 * the sweets.
 */
export class LevelKa6_4 extends KaLevel.on(scene) {
  openTouch() {
    const { santa, remark, store, storeDoor, pad, others, gifts, reindeer, counting } = this;
    this.answer(pad, CODE, {
      delay: 3,
      solved: () => {
        pad.active = false;
        store.active = true;
        storeDoor.run(eased(scaleTo({ x: 0.1 }, 0.6), 'in'));
        gifts.active = true;
        gifts.run(bob());
        santa.picture = 'happy';
        remark.picture = 'thanks';
        this.after(0.9, () => {
          reindeer.active = true;
          reindeer.run(hopBy({}, 0.35, { height: 50 }));
          counting.active = true;
          santa.picture = 'caught';
        });
        this.after(2, () => {
          for (const other of others) other.run(show(), hopBy({}, 0.35, { height: 50 }));
          counting.picture = 'all';
          counting.y = -10;
          remark.picture = 'team';
        });
      },
      missed: () => {
        this.react(santa, 'shrugging');
        this.react(remark, 'guess');
        santa.runIfIdle(wobble(1));
      },
    });
  }
}
