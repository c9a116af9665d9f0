import { answerBox, bob, levelScene, picture, pulse, SornLevel, turnBy } from '#kit';

const scene = levelScene('找规律：问号处是哪个四位数？', {
  sheet: picture({ riddle: 'icon', solved: 'iconSolved' }, { x: -50, y: 65 }),
  chick: picture(
    { pecking: 'chick', dizzy: 'chickDizzy', proud: 'chickProud', amazed: 'chickAmazed' },
    { x: 185, y: -165, life: 'breathe' },
  ),
  flock: picture('flock', { x: -54, y: -128, active: false, life: 'hop' }),
  remark: picture(
    { easy: 'easy', noSums: 'noSums', eggs: 'eggs', brothers: 'brothers' },
    { x: 190, y: 0, life: 'float' },
  ),
  input: answerBox({ hint: '请输入答案' }),
});

const EIGHT_LOOPS = 8888;

/**
 * "Find the pattern: which four digits are missing?" 8888: a number's value is the count of its closed loops. Each loop
 * holds a yolk, and each yolk a chick.
 */
export class LevelSorn17_170 extends SornLevel.on(scene) {
  openTouch() {
    const { sheet, chick, flock, remark, input } = this;
    this.answer(input, [EIGHT_LOOPS, '八八八八', '八千八百八十八'], {
      delay: 2.8,
      solved: () => {
        sheet.picture = 'solved';
        chick.picture = 'proud';
        chick.run(bob());
        remark.picture = 'eggs';
        this.after(1.2, () => {
          flock.active = true;
          flock.run(pulse());
          chick.picture = 'amazed';
          remark.picture = 'brothers';
        });
      },
      missed: () => {
        chick.runIfIdle(turnBy(360, 0.5));
        this.react(chick, 'dizzy', 2.5);
        this.react(remark, 'noSums', 2.5);
      },
    });
  }
}
