import { answerBox, bob, levelScene, picture, Sorn13Level } from '#kit';

const scene = levelScene('请输入上一句', {
  garden: picture('garden', { y: 75 }),
  moon: picture('moon', { x: -165, y: 290, life: 'float' }),
  banner: picture('banner', { x: 130, y: 85 }),
  poet: picture(
    { waiting: 'poet', puzzled: 'poetPuzzled', cheering: 'poetCheering' },
    { x: -100, y: -25, life: 'breathe' },
  ),
  input: answerBox({ hint: '请输入答案' }),
});

/** "Please enter the line before", next to a famous verse. Take it literally: type the words "the line before". */
export class LevelSorn13_50 extends Sorn13Level.on(scene) {
  openTouch() {
    const { poet, input } = this;
    this.answer(input, '上一句', {
      solved: () => {
        poet.picture = 'cheering';
        poet.run(bob(2, 14));
      },
      missed: () => this.react(poet, 'puzzled'),
    });
  }
}
