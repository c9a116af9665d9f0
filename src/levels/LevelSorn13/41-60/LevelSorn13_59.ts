import { answerBox, levelScene, moveTo, picture, Sorn13Level, scaleTo, together } from '#kit';

const scene = levelScene('看图猜一个历史人物', {
  hills: picture('hills', { y: 75 }),
  prison: picture('prison', { x: 105, y: 20 }),
  feather: picture('feather', { x: -135, y: 240, life: 'float' }),
  bars: picture('bars', { x: 105, y: 26, springy: false }),
  warden: picture(
    { standing: 'warden', puzzled: 'wardenPuzzled', saluting: 'wardenSaluting' },
    { x: -130, y: -40, life: 'breathe' },
  ),
  input: answerBox({ hint: '请输入答案' }),
});

/** "Guess the historical person." A feather is 羽, and to lock up is 关: 关羽, Guan Yu. */
export class LevelSorn13_59 extends Sorn13Level.on(scene) {
  openTouch() {
    const { prison, feather, warden, input } = this;
    this.answer(input, '关羽', {
      solved: () => {
        warden.picture = 'saluting';
        feather.run(together(moveTo({ x: prison.x, y: 26 }, 0.6), scaleTo(0.9, 0.6)));
      },
      missed: () => this.react(warden, 'puzzled'),
    });
  }
}
