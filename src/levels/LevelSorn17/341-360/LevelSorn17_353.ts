import {
  answerBox,
  area,
  bob,
  hide,
  levelScene,
  moveTo,
  on,
  picture,
  pulse,
  SornLevel,
  show,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('小仓鼠有几颗糖？', {
  forest: picture('forest', { y: 75 }),
  baby: picture(
    { shut: 'baby1', open: 'baby2', robbed: 'baby3' },
    { y: 5, scale: 0.92, life: 'breathe' },
    { mouth: area({ y: -45, width: 440, height: 190 }) },
  ),
  remark: picture({ none: 'noSweets', hands: 'lookHands', caught: 'oops' }, { x: 110, y: 213, life: 'float' }),
  dentist: picture({ glad: 'dentist', tasting: 'dentistTasting' }, { x: 420, y: -85, active: false }),
  checkUp: picture({ now: 'checkUp', seized: 'seized' }, { x: 60, y: 205, active: false }),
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
    this.touch(baby, { silent: true }, () => baby.runIfIdle(wobble(1, 3)));
    this.touch(mouth, () => {
      open();
      baby.runIfIdle(pulse(1, 1.05));
    });
    this.answer(sweets, '4', {
      delay: 3,
      solved: () => {
        open();
        // Such a wide open mouth has been awaited.
        this.after(1.8, () => {
          baby.picture = 'robbed';
          dentist.picture = 'tasting';
          checkUp.picture = 'seized';
        });
        dentist.run(wait(0.4), show(), moveTo({ x: 142 }, 0.3), on(remark, hide()), on(checkUp, show()), bob());
      },
      missed: () => {
        baby.runIfIdle(wobble(2, 3));
        if (baby.picture === 'shut') this.react(remark, 'hands');
      },
    });
  }
}
