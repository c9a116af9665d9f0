import { answerBox, bob, hopTo, Ka1Level, levelScene, picture, place, show, wait, wobble } from '#kit';

const scene = levelScene('看图猜一个四字“成语”', {
  street: picture('village', { y: 75 }),
  rain: picture({ first: 'rain1', second: 'rain2', third: 'rain3' }, { y: 75 }),
  riddle: picture(
    { blank: 'girlmelon', shrugging: 'shrugging', teasing: 'teasing', drenched: 'drenched' },
    { y: 30, life: 'breathe' },
  ),
  remark: picture({ none: null, accent: 'accent', joke: 'joke' }, { x: 95, y: 250, life: 'float' }),
  shelter: picture('shelter', { x: 62, y: -85, active: false }),
  melon: picture({ crying: 'melon', smug: 'melonSmug' }, { x: 182, y: -160, active: false }),
  notIn: picture('notIn', { x: 92, y: -65, active: false }),
  leaving: picture({ asking: 'leaving', umbrella: 'mineNow' }, { x: 60, y: -65, active: false }),
  input: answerBox({ hint: '请输入四个字', keepsText: true }),
});

/** What the picture means, with no accent or another one. */
const ALMOST = /^[与雨][你我女]无[关瓜]$/;

/**
 * "Guess the four characters in the picture." Rain, a woman and no melon: "雨女无瓜", which sounds like "none of your
 * business" in a broad accent. In the end her umbrella is none of hers: the melon has it.
 */
export class LevelKa1_15 extends Ka1Level.on(scene) {
  openTouch() {
    const { rain, riddle, remark, melon, notIn, leaving, input, shelter } = this;
    rain.flip(['first', 'second', 'third'], { fps: 8, times: Infinity });
    this.touch(riddle, { silent: true }, () => riddle.runIfIdle(wobble(2)));
    this.answer(input, '雨女无瓜', {
      delay: 2.8,
      solved: () => {
        riddle.run('teasing', wait(1.5), 'drenched');
        remark.run('joke', wait(1.5), 'none');
        // The melon that isn't there takes it to heart. It does go, and the umbrella with it.
        melon.run(show(), hopTo({ x: 60, y: -160 }, 0.6, { height: 40, hops: 2 }), wait(0.9), 'smug', bob(1, 20));
        leaving.run(wait(0.6), show(), wait(0.9), 'umbrella', place({ x: 60, y: 65 }));
        shelter.run(wait(1.5), show());
      },
      missed: () => {
        this.react(riddle, 'shrugging');
        if (ALMOST.test(input.value)) return this.react(remark, 'accent', 3);
        // The melon points out what the picture lacks.
        this.showBriefly(melon, 2.5);
        this.showBriefly(notIn, 2.5);
        melon.runIfIdle(bob(2, 20));
      },
    });
    // An answer box is silent by itself.
    const judge = input.onOk;
    input.onOk = (event) => {
      this.play('click');
      judge(event);
    };
  }
}
