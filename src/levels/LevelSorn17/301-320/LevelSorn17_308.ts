import { answerBox, bob, eased, layer, levelScene, moveTo, picture, SornLevel, together, turnTo, wait } from '#kit';

const scene = levelScene('下面的算式是一个什么字？', {
  beach: picture('beach', { y: 72 }),
  sum: layer(
    { one: picture('one', { x: -195 }), plus: picture('plus', { x: -82 }), ten: picture('ten', { x: 112 }) },
    { y: 200, life: 'float' },
  ),
  hammock: picture('hammock', { y: -127 }),
  monkey: picture(
    { sly: 'monkey', laughing: 'monkeyLaughing', amazed: 'monkeyAmazed' },
    { x: 20, y: -125, life: 'breathe' },
  ),
  boast: picture('boast', { x: -60, y: 10, life: 'float' }),
  input: answerBox({ hint: '请输入答案' }),
});

/** "Which character is this sum?" Answer "呈": seen from the side, "1+10" is a "口" above a "王". */
export class LevelSorn17_308 extends SornLevel.on(scene) {
  openTouch() {
    const { sum, one, ten, monkey, boast, input } = this;
    this.answer(input, '呈', {
      solved: () => {
        sum.run(together(eased(turnTo(-90, 0.5), 'out'), eased(moveTo({ y: 172 }, 0.5), 'out')));
        one.run(wait(0.4), moveTo({ x: -146 }, 0.25));
        ten.run(wait(0.4), moveTo({ x: 60 }, 0.25));
        monkey.picture = 'amazed';
        boast.active = false;
      },
      missed: () => {
        monkey.runIfIdle(bob(3, 14));
        this.react(monkey, 'laughing');
      },
    });
  }
}
