import { bob, eased, hopBy, KaLevel, keypad, levelScene, picture, place, scaleTo, show, wait, wobble } from '#kit';

/** Christmas Day, 25 December. */
const CODE = '1225';

const scene = levelScene('礼物仓库的密码是多少？', {
  snow: picture('snow', { y: -40 }),
  santa: picture(
    { thinking: 'santa', shrugging: 'santaShrugging', happy: 'santaHappy', caught: 'santaCatches' },
    { x: 104, y: 85, life: 'breathe' },
  ),
  remark: picture({ excuse: 'excuse', guess: 'guess', thanks: 'thanks', none: null }, { x: -125, y: 155 }),
  store: picture('store', { y: -195, active: false, springy: false }),
  others: [-1, 1].map((side) => picture('otherReindeer', { x: 22 + 108 * side, y: -172, scaleX: side, active: false })),
  gifts: picture('gifts', { x: 0, y: -300, active: false }),
  // Somebody has been in there for a while.
  reindeer: picture('reindeer', { x: 30, y: -245, active: false }),
  counting: picture({ none: null, one: 'counting', all: 'allCounting' }, { x: 30, y: -62 }),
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
    const shrug = () => {
      this.react(santa, 'shrugging');
      santa.runIfIdle(wobble(1));
    };
    this.touch(santa, shrug);
    this.answer(pad, CODE, {
      delay: 3,
      solved: () => {
        pad.active = false;
        store.active = true;
        storeDoor.run(eased(scaleTo({ x: 0.1 }, 0.6), 'in'));
        gifts.run(show(), bob());
        santa.run('happy', wait(0.9), 'caught');
        remark.run('thanks', wait(0.9), 'none');
        reindeer.run(wait(0.9), show(), hopBy({}, 0.35, { height: 50 }));
        for (const other of others) other.run(wait(2), show(), hopBy({}, 0.35, { height: 50 }));
        counting.run(wait(0.9), 'one', wait(1.1), place({ x: 75, y: -10 }), 'all');
      },
      missed: () => {
        shrug();
        this.react(remark, 'guess');
      },
    });
  }
}
