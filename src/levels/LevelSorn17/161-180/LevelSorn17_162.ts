import { choices, levelScene, picture, place, SornLevel, show, wait, wobble } from '#kit';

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
  remark: picture(
    { none: null, several: 'several', half: 'half', praise: 'praise', ticklish: 'ticklish' },
    { x: 140, y: 175 },
  ),
  answers: choices('14689', '469', '13579', '02468'),
});

/** The seconds that it takes to colour all digits. */
const COLOURING = 2;

/**
 * "Which digits can you see in the picture?" All ten: press "13579" and "02468" together. All that counting tickles the
 * gentleman into a laugh.
 */
export class LevelSorn17_162 extends SornLevel.on(scene) {
  openTouch() {
    const { chart, eyes, laugh, digits, doctor, remark, answers } = this;
    const [some, few, odd, even] = answers;
    /** Colours the counted digits for a moment. */
    const comment = (counted: string, look: typeof doctor.picture, words: typeof remark.picture) => {
      for (const digit of counted) this.showBriefly(digits[Number(digit)]!);
      this.react(doctor, look);
      this.react(remark, words);
    };

    this.decoy([some, few], (_touch, button) => comment(button.text, 'doubting', 'several'));
    this.touchTogether([odd, even], () => {
      this.right(undefined, COLOURING + 1.5);
      for (const [i, digit] of digits.entries()) digit.run(wait((i * COLOURING) / digits.length), show());
      doctor.run('amazed', wait(COLOURING + 0.2), 'startled');
      remark.run('praise', wait(COLOURING + 0.2), place({ x: 132, y: 236 }), 'ticklish');
      for (const part of [eyes, laugh]) part.run(wait(COLOURING + 0.2), show());
      chart.run(wait(COLOURING + 0.2), wobble(3, 5));
    });
    // Whoever lifts a finger has pressed one alone.
    this.touch([odd, even], { on: 'lift', silent: true }, (touch, button) => {
      this.wrong(touch);
      comment(button.text, 'shrugging', 'half');
    });
  }
}
