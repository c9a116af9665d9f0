import { answerBox, bob, levelScene, picture, place, pulse, SornLevel, show, turnBy, wait } from '#kit';

const scene = levelScene('找规律：问号处是哪个四位数？', {
  sheet: picture({ riddle: 'icon', solved: 'iconSolved' }, { x: -50, y: 65 }),
  chick: picture(
    { pecking: 'chick', dizzy: 'chickDizzy', proud: 'chickProud', amazed: 'chickAmazed' },
    { x: 185, y: -165, life: 'breathe' },
  ),
  // They stand on the chick's head.
  flock: picture('flock', { x: 190, y: 30, active: false, life: 'shiver' }),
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
    this.answer(input, EIGHT_LOOPS, {
      delay: 2.8,
      solved: () => {
        sheet.picture = 'solved';
        chick.run('proud', bob(), wait(0.6), 'amazed');
        flock.run(wait(1.2), show(), pulse());
        remark.run('eggs', wait(1.2), place({ y: 230 }), 'brothers');
      },
      missed: () => {
        chick.runIfIdle(turnBy(360, 0.5));
        this.react(chick, 'dizzy', 2.5);
        this.react(remark, 'noSums', 2.5);
      },
    });
  }
}
