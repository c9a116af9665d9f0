import { bob, choices, hopTo, levelScene, moveTo, picture, SornLevel, show, wait } from '#kit';

const sticker = (letter: string, x: number, y: number) =>
  picture(
    { standing: `standing${letter}`, shrugging: `shrugging${letter}`, cheering: `cheering${letter}` },
    { x, y, life: 'sway' },
  );

const scene = levelScene('三张贴纸，哪张最高？', {
  corridor: picture('icon', { y: 55 }),
  stickers: [sticker('A', -92, 198), sticker('B', 32, 50), sticker('C', 168, -130)],
  ruler: picture('ruler', { y: 200, active: false }),
  cat: picture(
    { asleep: 'catAsleep', bored: 'catBored', leaping: 'catLeaping', boasting: 'catBoasting' },
    { x: -140, y: -160, life: 'breathe' },
  ),
  tallest: picture('tallest', { x: 92, y: 222, active: false }),
  remark: picture({ none: null, tallest: 'tallest', byEye: 'byEye' }, { x: -70, y: -40 }),
  answers: choices('A更高', 'B更高', 'C更高', '一样高'),
});

/** How long the stickers take to line up, in seconds. */
const LINE_UP_SECONDS = 0.3;

/**
 * "Which of the three stickers is the tallest?" Tap the last answer, "all the same": only the narrowing corridor makes
 * the one at its far end look tall.
 */
export class LevelSorn17_233 extends SornLevel.on(scene) {
  openTouch() {
    const { stickers, ruler, cat, tallest, remark, answers } = this;
    const [, , , allTheSame] = answers;
    const measure = () => {
      for (const [i, sticker] of stickers.entries()) {
        sticker.picture = 'cheering';
        this.put(sticker, { x: 160 * (i - 1), y: -130 }, LINE_UP_SECONDS);
      }
      ruler.run(wait(LINE_UP_SECONDS), show(), moveTo({ y: -2 }, 0.15));
      // The ruler lies level on the six ears, and whoever sits on it is the tallest of all.
      cat.run('leaping', hopTo({ x: 0, y: 80 }, 0.55, { height: 220 }), 'boasting');
      tallest.run(wait(0.55), show());
    };

    this.touch(stickers, { silent: true }, (_touch, sticker) => {
      this.react(sticker, 'cheering', 1);
      sticker.runIfIdle(bob());
    });
    this.touch(stickers, 'move', () => {
      this.react(cat, 'bored');
      this.react(remark, 'byEye');
    });
    // The cat has an answer of its own.
    this.touch(cat, { silent: true }, () => {
      this.react(cat, 'boasting', 1.6);
      this.react(remark, 'tallest', 1.6);
    });
    for (const [i, sticker] of stickers.entries()) {
      this.decoy(answers[i]!, () => {
        this.react(sticker, 'shrugging', 1);
        this.react(cat, 'bored', 1);
      });
    }
    this.touch(allTheSame, (touch) => {
      this.right(touch, 2.3);
      measure();
    });
  }
}
