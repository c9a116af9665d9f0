import { answerBox, bob, fadeTo, Ka5Level, label, levelScene, markFound, scaleTo, wobble } from '#kit';

const ALPHABET = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];
const COLUMNS = 6;

const scene = levelScene('大多数人最爱听哪两个字母？', {
  letters: ALPHABET.map((letter, i) => {
    const inRow = i < 24 ? i % COLUMNS : (i % COLUMNS) + 2;
    return label(letter, {
      x: 82 * inRow - 205,
      y: 320 - 112 * Math.floor(i / COLUMNS),
      fontSize: 72,
      life: i % 2 ? 'float' : 'sway',
    });
  }),
  input: answerBox({ hint: '请输入两个字母', keepsText: true }),
});

/** The seconds after which a wrong answer is cleared away. */
const CLEARED_AFTER = 0.3;

/** "Which two letters do most people like to listen to?" C and D, as on a CD. A letter that is tapped is typed. */
export class LevelKa5_12 extends Ka5Level.on(scene) {
  openTouch() {
    const { letters, input } = this;
    this.touch(letters, { afterWin: false }, (_touch, letter) => {
      letter.runIfIdle(bob());
      input.value += letter.text;
    });
    this.answer(input, (text) => text.toLowerCase() === 'cd', {
      solved: () => {
        for (const letter of letters) {
          if (!'CD'.includes(letter.text)) {
            letter.run(fadeTo(60, 0.3));
            continue;
          }
          markFound(letter);
          letter.run(scaleTo(1.5, 0.3), bob());
        }
      },
      missed: () => {
        for (const letter of letters) letter.runIfIdle(wobble());
        this.after(CLEARED_AFTER, () => input.clear());
      },
    });
  }
}
