import { answerBox, bob, hopTo, levelScene, picture, Sorn13Level, scaleTo, together, turnTo, wait, wobble } from '#kit';

const scene = levelScene('请输入上一句', {
  garden: picture('garden', { y: 75 }),
  banner: picture({ verse: 'banner', answer: 'bannerAnswered' }, { x: 130, y: 85 }),
  poet: picture(
    { waiting: 'poet', puzzled: 'poetPuzzled', cheering: 'poetCheering', startled: 'poetStartled' },
    { x: -100, y: -25, life: 'breathe' },
  ),
  moon: picture({ calm: 'moon', shy: 'moonShy', laughing: 'moonLaughing' }, { x: -175, y: 240, life: 'float' }),
  shyMoon: picture('shyMoon', { x: -110, y: 330, active: false }),
  input: answerBox({ hint: '请输入答案' }),
});

/** Where the moon lies in the end. */
const FALLEN = { x: 20, y: -135 };

/** "Please enter the line before", next to a famous verse. Take it literally: type the words "the line before". */
export class LevelSorn13_50 extends Sorn13Level.on(scene) {
  openTouch() {
    const { moon, shyMoon, banner, poet, input } = this;
    this.touch(poet, { silent: true }, () => this.react(poet, 'puzzled'));
    this.touch(moon, { silent: true }, () => this.react(moon, 'shy'));
    this.answer(input, '上一句', {
      delay: 2.8,
      solved: () => {
        banner.picture = 'answer';
        // The moon laughs until it falls from the sky.
        const fall = together(hopTo(FALLEN, 0.7, { height: 60 }), turnTo(342, 0.7), scaleTo(1.5, 0.7));
        moon.run('laughing', wobble(4, 14), fall, wobble(5, 8));
        poet.run('cheering', bob(2, 14), wait(1.1), 'startled');
      },
      missed: () => {
        this.react(poet, 'puzzled');
        if (!/望明月/.test(input.value)) return;
        this.react(moon, 'shy', 2.5);
        this.showBriefly(shyMoon, 2.5);
      },
    });
  }
}
