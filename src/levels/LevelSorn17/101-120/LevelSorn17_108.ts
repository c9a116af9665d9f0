import { answerBox, EarlySorn17Level, levelScene, picture } from '#kit';

const scene = levelScene('找出规律，问号是多少？', {
  sums: picture({ asked: 'icon', explained: 'iconExplained' }, { y: 140 }),
  owl: picture({ sly: 'owlSly', laughing: 'owlLaughing', amazed: 'owlAmazed' }, { x: 170, y: -150, life: 'breathe' }),
  says: picture({ nothing: null, tooEasy: 'tooEasy', notQuite: 'notQuite', reason: 'reason' }, { x: -65, y: -160 }),
  result: answerBox({ hint: '请输入答案' }),
});

const ANSWER = 410;
/** What the sum would be by ordinary arithmetic. */
const PLAIN_SUM = 10;

/** "Find the rule: what is the question mark?" Answer 410: each result is the difference, followed by the sum. */
export class LevelSorn17_108 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { sums, owl, says, result } = this;
    this.answer(result, ANSWER, {
      solved: () => {
        sums.picture = 'explained';
        owl.picture = 'amazed';
        says.picture = 'reason';
      },
      missed: () => {
        this.react(owl, 'laughing', 2);
        this.react(says, Number(result.value) === PLAIN_SUM ? 'tooEasy' : 'notQuite', 2);
      },
    });
  }
}
