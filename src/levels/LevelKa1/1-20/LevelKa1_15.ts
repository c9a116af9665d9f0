import { answerBox, bob, hopTo, Ka1Level, levelScene, picture, wobble } from '#kit';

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

/** What the picture sounds like, as people write it. */
const ANSWERS = ['雨女无瓜', '与女无瓜', '与你无瓜', '与我无瓜', '雨你无瓜', '雨我无瓜'];
/** What it means, without the accent. */
const WITHOUT_ACCENT = ['与你无关', '与我无关', '与女无关', '雨女无关'];

/**
 * "Guess the four characters in the picture." Rain, a woman and no melon: "雨女无瓜", which sounds like "none of your
 * business" in a broad accent.
 */
export class LevelKa1_15 extends Ka1Level.on(scene) {
  openTouch() {
    const { rain, riddle, remark, melon, notIn, leaving, input, shelter } = this;
    rain.flip(['first', 'second', 'third'], { fps: 8, times: Infinity });
    this.touch(riddle, { silent: true }, () => riddle.runIfIdle(wobble(2)));
    this.answer(input, ANSWERS, {
      delay: 2.8,
      solved: () => {
        riddle.picture = 'teasing';
        remark.picture = 'joke';
        // The melon that isn't there takes it to heart.
        melon.stopRuns();
        melon.position = melon.startPos;
        melon.active = true;
        melon.run(hopTo({ x: 60, y: -160 }, 0.6, { height: 40, hops: 2 }), () => {
          leaving.active = true;
        });
        // It does go, and the umbrella with it.
        this.after(1.5, () => {
          riddle.picture = 'drenched';
          remark.picture = 'none';
          shelter.active = true;
          melon.picture = 'smug';
          melon.run(bob(1, 20));
          leaving.picture = 'umbrella';
          leaving.position = { x: 60, y: 65 };
        });
      },
      missed: () => {
        this.react(riddle, 'shrugging');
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
      // Who has understood it only lacks the accent, and that is no mistake.
      if (this.gameOver || !WITHOUT_ACCENT.includes(input.value)) return judge(event);
      this.react(riddle, 'shrugging');
      this.react(remark, 'accent', 3);
    };
  }
}
