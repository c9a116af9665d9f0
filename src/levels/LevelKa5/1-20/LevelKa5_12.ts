import { answerBox, bob, fadeTo, KaLevel, label, levelScene, markFound, moveTo, scaleTo, together, wobble } from '#kit';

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
  notes: [-185, 185].map((x, i) => label(i ? '♫' : '♪', { x, y: 90, fontSize: 120, active: false, life: 'sway' })),
  input: answerBox({ hint: '请输入两个字母', keepsText: true }),
});

/** The seconds after which a wrong answer is cleared away. */
const CLEARED_AFTER = 0.3;

/** "Which two letters do most people like to listen to?" C and D, as on a CD. A letter that is tapped is typed. */
export class LevelKa5_12 extends KaLevel.on(scene) {
  openTouch() {
    const { letters, notes, input } = this;
    this.touch(letters, (_touch, letter) => {
      letter.runIfIdle(bob());
      input.value += letter.text;
    });
    this.answer(input, (text) => text.toLowerCase() === 'cd', {
      solved: () => {
        for (const letter of letters) {
          if (!'CD'.includes(letter.text)) {
            letter.run(fadeTo(0, 0.3));
            continue;
          }
          markFound(letter);
          letter.z = 1;
          letter.run(together(moveTo({ x: letter.text === 'C' ? -72 : 72, y: 90 }, 0.5), scaleTo(3, 0.5)), bob());
        }
        for (const note of notes) note.active = true;
      },
      missed: () => {
        for (const letter of letters) letter.runIfIdle(wobble());
        this.after(CLEARED_AFTER, () => input.clear());
      },
    });
  }
}
