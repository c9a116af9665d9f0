import { answerBox, area, bob, hide, levelScene, moveTo, picture, pulse, SornLevel, show, wait, wobble } from '#kit';

const scene = levelScene('小仓鼠有几颗糖？', {
  forest: picture('forest', { y: 75 }),
  baby: picture(
    { shut: 'baby1', open: 'baby2' },
    { y: 5, scale: 0.92, life: 'breathe' },
    { mouth: area({ y: -45, width: 440, height: 190 }) },
  ),
  remark: picture(
    { none: 'noSweets', hands: 'lookHands', tickled: 'tickled', caught: 'oops', mine: 'mine' },
    { x: 110, y: 213, life: 'float' },
  ),
  dentist: picture('dentist', { x: 420, y: -68, active: false }),
  checkUp: picture({ now: 'checkUp', bill: 'fourTimes' }, { x: 90, y: 205, active: false }),
  sweets: answerBox({ hint: '请输入答案' }),
});

/** "How many sweets does the hamster have?" Answer 4: a tap on the mouth shows them, and the dentist is glad. */
export class LevelSorn17_353 extends SornLevel.on(scene) {
  openTouch() {
    const { baby, mouth, remark, dentist, checkUp, sweets } = this;
    const open = () => {
      baby.picture = 'open';
      remark.picture = 'caught';
    };
    this.touch(baby, { silent: true }, () => {
      baby.runIfIdle(wobble(1, 3));
      this.react(remark, 'tickled');
    });
    this.touch(mouth, () => {
      if (baby.picture === 'open') this.react(remark, 'mine');
      else open();
      baby.runIfIdle(pulse(1, 1.05));
    });
    this.answer(sweets, '4', {
      delay: 3,
      solved: () => {
        open();
        // Such a wide open mouth has been awaited.
        dentist.run(wait(0.4), show(), moveTo({ x: 152 }, 0.3), bob());
        remark.run(wait(0.7), hide());
        checkUp.run(wait(0.7), show(), wait(1.1), 'bill');
      },
      missed: () => {
        baby.runIfIdle(wobble(2, 3));
        if (baby.picture === 'shut') this.react(remark, 'hands');
      },
    });
  }
}
