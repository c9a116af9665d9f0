import { answerBox, bob, EarlySorn17Level, hopTo, levelScene, picture, pulse, together, turnBy, wait } from '#kit';

const scene = levelScene('找出规律，问号是多少？', {
  sums: picture({ asked: 'icon', explained: 'iconExplained' }, { y: 75 }),
  owl: picture(
    { sly: 'owlSly', laughing: 'owlLaughing', amazed: 'owlAmazed', selling: 'owlSelling' },
    { x: 165, y: -130, life: 'breathe' },
  ),
  says: picture(
    { nothing: null, tooEasy: 'tooEasy', notQuite: 'notQuite', reason: 'reason', bill: 'bill' },
    { x: -70, y: -138 },
  ),
  result: answerBox({ hint: '请输入答案' }),
  cap: picture('cap', { x: 165, y: -42, rotation: 8 }),
});

/** Where the owl's cap lands: on the player's answer. */
const ON_RESULT = { x: -80, y: -262 };

const ANSWER = 410;
/** What the sum would be by ordinary arithmetic. */
const PLAIN_SUM = 10;

/**
 * "Find the rule: what is the question mark?" Answer 410: each result is the difference, followed by the sum. The owl's
 * grocery reckons like that too.
 */
export class LevelSorn17_108 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { sums, owl, cap, says, result } = this;
    this.touch(owl, { silent: true }, () => this.react(owl, 'laughing', 1));
    this.answer(result, ANSWER, {
      delay: 3,
      solved: () => {
        sums.picture = 'explained';
        cap.run(together(hopTo(ON_RESULT, 0.6, { height: 90 }), turnBy(352, 0.6)));
        owl.run('amazed', wait(1.5), 'selling', bob(2, 16));
        says.run('reason', wait(1.5), 'bill', pulse());
      },
      missed: () => {
        this.react(owl, 'laughing', 2);
        this.react(says, Number(result.value) === PLAIN_SUM ? 'tooEasy' : 'notQuite', 2);
      },
    });
  }
}
