/*
 * Runs an idiom puzzle with a typed answer, in which a mouse feeds on the cheese and at last on
 * the ruler. Wrong guesses leave lasting traces, a hint on the ruler and a smaller cheese, while
 * the remarks and the mouse's looks are passing reactions. The right answer starts separate runs
 * for the figures, which keep in step only through their wait times.
 */
import {
  answerBox,
  bob,
  hopBy,
  hopTo,
  levelScene,
  moveTo,
  picture,
  pulse,
  SornLevel,
  scaleTo,
  show,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('看图猜一个四字成语', {
  table: picture('table', { y: 75 }),
  ruler: picture({ blank: 'icon', hinting: 'iconHinting', solved: 'iconSolved', gnawed: 'iconGnawed' }, { y: 20 }),
  cheese: picture('cheese', { x: 175, y: 12, life: 'breathe' }),
  mouse: picture({ greedy: 'mouse', feasting: 'mouseFeasting' }, { x: -60, y: 20, life: 'breathe' }),
  crumb: picture('crumb', { x: -158, y: -18 }),
  idiom: picture('idiom', { y: 270, active: false }),
  remark: picture(
    {
      none: null,
      farSighted: 'farSighted',
      greed: 'greed',
      bite: 'bite',
      hungry: 'stillHungry',
      tasty: 'tasty',
      more: 'evenMore',
    },
    { x: 14, y: 172 },
  ),
  guess: answerBox({ hint: '请输入答案' }),
});

/**
 * "Guess the idiom." Type "得寸进尺", given an inch he takes a foot: each flag is read with the mark that it stands on, and
 * the first one tells its word after a wrong guess. The mouse eats the ruler too.
 */
export class LevelSorn17_254 extends SornLevel.on(scene) {
  openTouch() {
    const { ruler, cheese, mouse, crumb, idiom, remark, guess } = this;
    this.touch([mouse, crumb, cheese], { on: 'press', silent: true }, () => {
      // The two hops cancel out, from -60 to 30 and back. Starting them only when idle keeps quick
      // presses from stacking up.
      mouse.runIfIdle(hopBy({ x: 90 }, 0.3, { height: 30 }), hopBy({ x: -90 }, 0.3, { height: 30 }));
      this.react(mouse, 'feasting', 1.5);
      this.react(remark, 'greed');
    });
    this.answer(guess, '得寸进尺', {
      delay: 3.3,
      solved: () => {
        idiom.run(show(), pulse());
        crumb.active = false;
        cheese.run(wait(0.4), scaleTo(0, 0.3));
        const swell = together(scaleTo(1.4, 0.3), moveTo({ x: 15, y: 44 }, 0.3));
        // Ends a hop or wobble still under way from a press or a wrong guess, which would pull
        // against the final run.
        mouse.stopRuns();
        mouse.run('feasting', hopTo({ x: 40 }, 0.4, { height: 40, hops: 2 }), swell, wait(0.8), bob(2, 12));
        // The bite shows at 1.5 seconds, together with 'tasty' below: 0.7 + 0.8.
        ruler.run('solved', wait(1.5), 'gnawed');
        remark.run(wait(0.7), 'hungry', wait(0.8), 'tasty', wait(0.8), 'more');
      },
      missed: () => {
        // Assigned directly instead of through react, so the first flag keeps its word for later
        // guesses.
        ruler.picture = 'hinting';
        // The brackets match any one of the three characters, so a single 目 anywhere in the guess
        // is enough.
        this.react(remark, /[鼠目光]/.test(guess.value) ? 'farSighted' : 'bite');
        // Shrinks from the present size, to 0.8, then 0.64, so repeated misses never use the
        // cheese up.
        cheese.run(scaleTo(cheese.scale * 0.8, 0.3));
        this.react(mouse, 'feasting');
        mouse.run(wobble());
      },
    });
  }
}
