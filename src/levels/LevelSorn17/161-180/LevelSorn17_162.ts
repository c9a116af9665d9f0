import { choices, levelScene, type Node, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('画里能看到哪些数字？', {
  clinic: picture('clinic', { y: 60 }),
  chart: picture(
    'icon',
    { x: -75, y: 25 },
    {
      eyes: picture('eyes', { x: 0, y: 44, active: false }),
      digits: [0, 1, 2, 3, 4, 5, 6, 7, 8, 9].map((n) => picture(`icon${n}`, { active: false })),
      laugh: picture('laugh', { x: 0, y: -84, active: false }),
    },
  ),
  doctor: picture(
    {
      testing: 'doctor',
      doubting: 'doctorDoubting',
      shrugging: 'doctorShrugging',
      amazed: 'doctorAmazed',
      startled: 'doctorStartled',
    },
    { x: 165, y: -70, life: 'breathe' },
  ),
  remark: picture({ none: null, several: 'several', half: 'half' }, { x: 130, y: 175 }),
  praise: picture('praise', { x: 150, y: 175, active: false }),
  ticklish: picture('ticklish', { x: 132, y: 236, active: false }),
  answers: choices('14689', '469', '13579', '02468'),
});

/** The seconds that it takes to colour all digits. */
const COLOURING = 2;

/**
 * "Which digits can you see in the picture?" All ten: press "13579" and "02468". Each button colours its digits, and
 * they stay found, until all that counting tickles the gentleman into a laugh.
 */
export class LevelSorn17_162 extends SornLevel.on(scene) {
  openTouch() {
    const { chart, eyes, laugh, digits, doctor, remark, praise, ticklish, answers } = this;
    const [some, few, odd, even] = answers;
    const named = new Map<Node | undefined, string>([
      [some, '14689'],
      [few, '469'],
      [odd, '13579'],
      [even, '02468'],
    ]);
    const comment = (look: typeof doctor.picture, words: typeof remark.picture) => {
      this.react(doctor, look, 2.2);
      this.react(remark, words, 2.2);
    };
    const colourAll = () => {
      this.right(undefined, COLOURING + 1.5);
      for (const [i, digit] of digits.entries()) {
        this.after((i * COLOURING) / digits.length, () => {
          digit.active = true;
        });
      }
      doctor.picture = 'amazed';
      praise.active = true;
      this.after(COLOURING + 0.2, () => {
        doctor.picture = 'startled';
        praise.active = false;
        for (const part of [eyes, laugh, ticklish]) part.active = true;
        chart.run(wobble(3, 5));
      });
    };

    const found = new Set<string>();
    this.touch(answers, { on: 'press', silent: true }, (_touch, button) => {
      for (const digit of named.get(button) ?? '') found.add(digit);
      if (found.size === digits.length) return colourAll();
      for (const [i, digit] of digits.entries()) digit.active = found.has(String(i));
    });
    this.touch([some, few], { on: 'lift', silent: true }, () => comment('doubting', 'several'));
    this.touch([odd, even], { on: 'lift', silent: true }, () => comment('shrugging', 'half'));
  }
}
