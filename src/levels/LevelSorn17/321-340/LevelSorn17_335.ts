import { area, hide, levelScene, meet, picture, SornLevel, show, stir, wait, wobble } from '#kit';

/** The middle of the lens, from the middle of the magnifier. */
const LENS = { x: -34, y: 34 };
/** Where the magnifier stays when it shows the arm. */
const OVER_ARM = { x: 105, y: -235 };

const scene = levelScene('有人考试作弊，快找出证据', {
  classroom: picture('classroom', { y: -40 }),
  onBoard: picture('onBoard', { x: 40, y: 232, active: false }),
  teacher: picture(
    {
      suspicious: 'teacher',
      covered: 'teacherDusty',
      touched: 'teacherTouched',
      triumphant: 'teacherTriumphant',
    },
    { x: -150, y: 150, life: 'breathe' },
  ),
  remark: picture(
    {
      asking: 'asking',
      unseen: 'unseen',
      dust: 'dust',
      found: 'found',
      doodle: 'doodle',
      snack: 'snack',
      sorry: 'sorry',
    },
    { x: 75, y: 225, life: 'float' },
  ),
  students: picture({ writing: 'students', startled: 'studentsStartled' }, { y: -110, springy: false }),
  math: picture('math', { x: 62, y: -141, scale: 0.17, rotation: 14, springy: false }),
  slip: picture({ folded: 'slip', unfolded: 'slipUnfolded' }, { x: 186, y: -150, rotation: 8 }),
  copiedToo: picture('copiedToo', { x: 125, y: 92, active: false }),
  duster: picture('duster', { x: -140, y: -350 }),
  magnifier: picture(
    { clear: 'magnifier', overArm: 'magnifierOverArm' },
    { x: 130, y: -335 },
    { lens: area({ ...LENS, width: 80, height: 80 }) },
  ),
});

/**
 * "Somebody cheats in the exam. Find the evidence." Move the magnifier over the arm of the boy in blue: it has a sum,
 * and a wrong one. The slip that says "answer" is a greeting from a mother.
 */
export class LevelSorn17_335 extends SornLevel.on(scene) {
  openTouch() {
    const { onBoard, teacher, remark, students, math, slip, copiedToo, duster, magnifier, lens } = this;
    stir(students);
    this.decoy(students, () => {
      this.react(students, 'startled');
      this.react(remark, 'unseen');
      students.runIfIdle(wobble(1, 2));
    });
    // The slip says "Answer". It is from his mother.
    const unfold = () => {
      this.react(slip, 'unfolded', 2.5);
      this.react(teacher, 'touched', 2.5);
      this.react(remark, 'sorry', 2.5);
    };
    this.drag(slip, {
      tap: 'drop',
      miss: 'home',
      missed: (touch) => {
        unfold();
        // Where it covers them, it is judged as the students.
        if (students.covers(touch.event.start) && touch.over(students)) this.wrong(touch, 'click');
      },
    });
    this.drag(duster, {
      missed: () => {
        this.react(teacher, 'covered');
        this.react(remark, 'dust');
      },
    });
    this.drag(magnifier, {
      within: 'middle',
      moved: () => {
        if (!meet(math, lens)) return;
        this.right(math, 3.2);
        magnifier.picture = 'overArm';
        this.put(magnifier, OVER_ARM, 0.2);
        students.run('startled', wait(1), wobble(1, 2));
        copiedToo.run(wait(1), show());
        // The teacher corrects the sum.
        onBoard.run(wait(2), show());
        teacher.picture = 'triumphant';
        remark.run('found', wait(2), hide());
      },
      missed: () => {
        if (meet(lens, slip)) return unfold();
        if (!meet(lens, students)) return;
        if (magnifier.x + LENS.x < -70) this.react(remark, 'doodle', 2.5);
        else if (magnifier.x + LENS.x > 90) this.react(remark, 'snack', 2.5);
      },
      missSound: 'click',
    });
  }
}
