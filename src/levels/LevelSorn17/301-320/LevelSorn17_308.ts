/*
 * Shows a sum and waits for a typed character. The right answer turns the whole sum a quarter and
 * closes its gaps, so that the strokes join into that character; a wrong one makes the monkey
 * laugh.
 */
import {
  answerBox,
  bob,
  eased,
  layer,
  levelScene,
  moveTo,
  picture,
  SornLevel,
  show,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('下面的算式是一个什么字？', {
  beach: picture('beach', { y: 72 }),
  sum: layer(
    { one: picture('one', { x: -195 }), plus: picture('plus', { x: -82 }), ten: picture('ten', { x: 112 }) },
    { y: 200, life: 'float' },
  ),
  hammock: picture('hammock', { y: -127 }),
  monkey: picture(
    { sly: 'monkey', laughing: 'monkeyLaughing', amazed: 'monkeyAmazed', puzzled: 'monkeyPuzzled' },
    { x: 20, y: -125, life: 'breathe' },
  ),
  boast: picture('boast', { x: -60, y: 10, life: 'float' }),
  askew: picture('askew', { x: 128, y: 50, active: false }),
  input: answerBox({ hint: '请输入答案' }),
});

/** "Which character is this sum?" Answer "呈": seen from the side, "1+10" is a "口" above a "王". */
export class LevelSorn17_308 extends SornLevel.on(scene) {
  openTouch() {
    const { sum, one, ten, monkey, boast, askew, input } = this;
    this.touch(monkey, { silent: true }, () => this.react(monkey, 'laughing', 1));
    this.answer(input, '呈', {
      delay: 2.3,
      solved: () => {
        // The layer turns as one. The two moves below use its own x axis, which by then runs up
        // the screen.
        sum.run(together(eased(turnTo(-90, 0.5), 'out'), eased(moveTo({ x: -115, y: 172 }, 0.5), 'out')));
        // Evens out the three bars: this one ends at -146, the plus is at -82, and the upright of
        // the ten at 60 - 78 = -18, so they stand 64 apart.
        one.run(wait(0.4), moveTo({ x: -146 }, 0.25));
        ten.run(wait(0.4), moveTo({ x: 60 }, 0.25));
        boast.active = false;
        // Now it stands upright for everybody but the monkey.
        monkey.run('amazed', wait(1.1), 'puzzled', wobble(2, 6));
        // Waits until the sum has settled, and comes as the monkey turns puzzled.
        askew.run(wait(1.1), show());
      },
      missed: () => {
        monkey.runIfIdle(bob(3, 14));
        this.react(monkey, 'laughing');
      },
    });
  }
}
