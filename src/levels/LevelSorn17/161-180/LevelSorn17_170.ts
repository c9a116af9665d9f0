import { answerBox, bob, levelScene, picture, SornLevel, turnBy } from '#kit';

const scene = levelScene('找规律：问号处是哪个四位数？', {
  sheet: picture({ riddle: 'icon', solved: 'iconSolved' }, { x: -50, y: 65 }),
  chick: picture({ pecking: 'chick', dizzy: 'chickDizzy', proud: 'chickProud' }, { x: 185, y: -165, life: 'breathe' }),
  remark: picture({ easy: 'easy', noSums: 'noSums', eggs: 'eggs' }, { x: 190, y: 0, life: 'float' }),
  input: answerBox({ hint: '请输入答案' }),
});

const EIGHT_LOOPS = 8888;

/** "Find the pattern: which four digits are missing?" 8888: a number's value is the count of its closed loops. */
export class LevelSorn17_170 extends SornLevel.on(scene) {
  openTouch() {
    const { sheet, chick, remark, input } = this;
    this.answer(input, [EIGHT_LOOPS, '八八八八', '八千八百八十八'], {
      solved: () => {
        sheet.picture = 'solved';
        chick.picture = 'proud';
        chick.run(bob());
        remark.picture = 'eggs';
      },
      missed: () => {
        chick.runIfIdle(turnBy(360, 0.5));
        this.react(chick, 'dizzy', 2.5);
        this.react(remark, 'noSums', 2.5);
      },
    });
  }
}
