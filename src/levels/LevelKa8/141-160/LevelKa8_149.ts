import { bob, counter, KaLevel, label, levelScene, meet, moveBy, moveTo, picture, wait } from '#kit';

const ANSWER = 7;
const LOCKERS = 20;
const COLUMNS = 5;
/** The index of the locker under the note, which ought to be number 17. */
const COVERED = 16;

const lockerPlace = (index: number) => ({
  x: 94 * (index % COLUMNS) - 188,
  y: 310 - 88 * Math.floor(index / COLUMNS),
});

const scene = levelScene('问号下面是几？', {
  gym: picture('gym', { y: 75 }),
  lockers: Array.from({ length: LOCKERS }, (_, index) =>
    picture('box_1', lockerPlace(index), {
      numeral: label(String(index === COVERED ? ANSWER : index + 1), { fontSize: 48 }),
    }),
  ),
  monkey: picture(
    {
      whistling: 'monkey',
      nervous: 'monkeyNervous',
      laughing: 'monkeyLaughing',
      caught: 'monkeyCaught',
      lockedOut: 'monkeyLockedOut',
    },
    { x: 126, y: -118, life: 'breathe' },
  ),
  note: picture('box_2', lockerPlace(COVERED)),
  remark: picture({ none: null, giggle: 'giggle', confession: 'confession', lost: 'lost' }, { x: -90, y: -60 }),
  input: counter(),
});

/**
 * "What is under the question mark?" Answer 7, which moving the note shows: the monkey has taken the 1 of 17, and
 * laughs at whoever answers that. But it has the key of number 17.
 */
export class LevelKa8_149 extends KaLevel.on(scene) {
  openTouch() {
    const { lockers, monkey, remark, note, input } = this;
    const laugh = () => {
      this.react(monkey, 'laughing');
      monkey.runIfIdle(bob());
    };
    this.touch(monkey, laugh);
    this.drag(note, { miss: 'stay', missed: () => meet(note, lockers[COVERED]!) || this.react(monkey, 'nervous') });
    this.answer(input, ANSWER, {
      delay: 2.6,
      solved: () => {
        // Wherever the note was left, the speech bubble has to stay clear of it.
        note.run(meet(note, lockers[COVERED]!) ? moveBy({ x: 100, y: 100 }, 0.5) : moveTo({ x: -94, y: -150 }, 0.5));
        // Whose locker was it?
        monkey.run('caught', wait(1.3), 'lockedOut', bob());
        remark.run('confession', wait(1.3), 'lost');
      },
      missed: () => {
        laugh();
        this.react(remark, 'giggle');
      },
    });
  }
}
