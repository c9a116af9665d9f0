import { area, bob, held, INK, label, levelScene, meet, picture, Sorn13Level, set, show, WHITE, wait } from '#kit';

const scene = levelScene(
  { opening: '用0', dash: '—', rest: '9组成最小的两位数' },
  {
    classroom: picture('classroom', { y: -40 }),
    board: picture('board', { y: 190 }),
    // The green of the board, where chalk can be seen.
    green: area({ y: 190, width: 380, height: 200 }),
    minusPlace: area({ x: -110, y: 190, width: 100, height: 20 }),
    num1: label('', { x: 0, y: 190, fontSize: 110, tint: WHITE }),
    num2: label('', { x: 75, y: 190, fontSize: 110, tint: WHITE }),
    degrees: picture('degrees', { x: 160, y: 190, active: false }),
    snow: picture('snow', { y: -40, active: false }),
    corner: picture({ plant: 'plant', penguin: 'penguin' }, { x: 150, y: -155, springy: false }),
    teacher: picture(
      { waiting: 'teacher', shrugging: 'teacherShrugging', amazed: 'teacherAmazed', freezing: 'teacherFreezing' },
      { x: -120, y: -90, life: 'breathe' },
    ),
    smaller: picture('smaller', { x: 60, y: 0, active: false }),
    lovely: picture('lovely', { x: 85, y: 5, active: false }),
    keys: [...'0123456789'].map((digit, i) =>
      picture(
        'bt',
        { x: 94 * (i % 5) - 188, y: i < 5 ? -285 : -380 },
        { caption: label(digit, { y: 4, fontSize: 48 }) },
      ),
    ),
  },
);

/**
 * "Form the smallest two-digit number from 0—9." Drag the dash onto the board as a minus, and write 99 behind it. A
 * penguin adds the unit, and it gets as cold as that.
 */
export class LevelSorn13_41 extends Sorn13Level.on(scene) {
  openTouch() {
    const { dash, board, green, minusPlace, num1, num2, degrees, snow, corner, teacher, smaller, lovely, keys } = this;
    let digits = '';
    const write = (text: string) => {
      digits = text;
      num1.text = text[0] ?? '';
      num2.text = text[1] ?? '';
    };
    let isMinus = false;

    this.touch(keys, { on: 'press', when: () => digits.length < 2 }, (_touch, key) => {
      write(digits + keys.indexOf(key));
      if (digits.length < 2) return;
      // A minus that a finger still holds isn't written yet.
      if (isMinus && !held(dash) && digits === '99') {
        this.right(board, 2.6);
        for (const part of [degrees, snow, lovely]) part.run(wait(0.8), show());
        teacher.run('amazed', wait(0.8), 'freezing', set({ life: 'shiver' }));
        corner.run(wait(0.8), 'penguin', bob());
        return;
      }
      this.wrong(board);
      this.react(teacher, 'shrugging');
      this.showBriefly(smaller);
      this.after(0.3, () => write(''));
    });
    this.touch(teacher, { silent: true }, () => this.react(teacher, 'shrugging'));

    dash.z = 1;
    this.drag(dash, {
      to: green,
      miss: 'home',
      // Ink in the question, chalk on the board.
      moved: () => {
        dash.scale = 1;
        const overBoard = meet(dash, green);
        dash.tint = overBoard ? WHITE : INK;
        dash.scale = overBoard ? 2.4 : 1;
      },
      missed: () => {
        isMinus = false;
      },
      hit: () => {
        isMinus = true;
        this.put(dash, minusPlace);
      },
    });
  }
}
