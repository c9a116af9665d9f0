import { answerBox, Ka1Level, levelScene, picture, wobble } from '#kit';

const scene = levelScene('看图猜一个四字“成语”', {
  street: picture('village', { y: 75 }),
  rain: picture({ first: 'rain1', second: 'rain2', third: 'rain3' }, { y: 75 }),
  riddle: picture({ blank: 'girlmelon', shrugging: 'shrugging', teasing: 'teasing' }, { y: 30, life: 'breathe' }),
  joke: picture('joke', { x: 95, y: 250, active: false, life: 'float' }),
  input: answerBox({ hint: '请输入四个字', keepsText: true }),
});

/**
 * "Guess the four characters in the picture." Rain, a woman and no melon: "雨女无瓜", which sounds like "none of your
 * business" in a broad accent.
 */
export class LevelKa1_15 extends Ka1Level.on(scene) {
  openTouch() {
    const { rain, riddle, joke, input } = this;
    rain.flip(['first', 'second', 'third'], { fps: 8, times: Infinity });
    this.touch(riddle, { silent: true }, () => riddle.runIfIdle(wobble(2)));
    this.answer(input, '雨女无瓜', {
      delay: 1.55,
      solved: () => {
        riddle.picture = 'teasing';
        joke.active = true;
      },
      missed: () => this.react(riddle, 'shrugging'),
    });
    // An answer box is silent by itself.
    const judge = input.onOk;
    input.onOk = (event) => {
      this.play('click');
      judge(event);
    };
  }
}
