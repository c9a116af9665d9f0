import {
  hide,
  hopTo,
  levelScene,
  markFound,
  picture,
  Sorn13Level,
  scaleTo,
  tile,
  together,
  turnTo,
  wait,
  widenGrip,
} from '#kit';

const scene = levelScene(
  { number: '27.', request: '来道简单的题：', sum: '13+14=？' },
  {
    classroom: picture('classroom', { y: -40 }),
    board: picture('board', { y: 205 }),
    calculation: picture({ open: 'sum', solved: 'solved' }, { y: 210 }),
    teacher: picture(
      {
        asking: 'teacher',
        frowning: 'teacherFrowning',
        blushing: 'teacherBlushing',
        clapping: 'teacherClapping',
        searching: 'teacherSearching',
      },
      { x: -40, y: -125, life: 'breathe' },
    ),
    speech: picture(
      { none: null, again: 'again', lifetime: 'lifetime', face: 'notInMyFace', point: 'point', gone: 'gone' },
      { x: 130, y: 45 },
    ),
    answers: ['25', '26', '17', '1314'].map((text, i) => tile('bt', text, { x: 122 * i - 183, y: -380, fontSize: 42 })),
  },
);

/** Where the question mark of the sum stands. */
const BLANK = { x: 128, y: 210 };
/** How much larger the blackboard is written than the question. */
const AS_CHALKED = 1.9;

/** "27. A simple sum: 13+14=?" No button has the answer: tap the number of the question itself. */
export class LevelSorn13_128 extends Sorn13Level.on(scene) {
  openTouch() {
    const { number, calculation, teacher, speech, answers } = this;
    widenGrip(number);
    this.touch(number, (touch) => {
      this.right(touch, 2.8);
      markFound(number);
      number.z = 1;
      number.run(together(hopTo(BLANK, 0.6, { height: 60 }), scaleTo(AS_CHALKED, 0.6)), hide());
      calculation.run(wait(0.6), 'solved');
      // She misses what the player has taken away.
      teacher.run(wait(0.6), 'clapping', wait(1), 'searching');
      speech.run(wait(1.6), 'gone');
      // The buttons, which weren't needed, are offended.
      for (const [i, answer] of answers.entries())
        answer.run(wait(0.8 + 0.12 * i), turnTo(i % 2 ? -14 : 14, 0.12), () => {
          answer.caption.text = '哼！';
        });
    });
    // A pull doesn't take it along.
    this.touch(number, { on: 'lift', silent: true }, () => this.react(speech, 'point'));
    this.touch(teacher, { silent: true }, () => {
      this.react(teacher, 'blushing');
      this.react(speech, 'face');
    });
    this.decoy(answers, (_touch, answer) => {
      // Read aloud, "1314" sounds like "for a whole lifetime".
      const romantic = answer === answers[3];
      this.react(teacher, romantic ? 'blushing' : 'frowning');
      this.react(speech, romantic ? 'lifetime' : 'again');
    });
  }
}
