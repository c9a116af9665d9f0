import {
  area,
  bob,
  hide,
  hopTo,
  levelScene,
  meet,
  picture,
  scaleTo,
  set,
  show,
  together,
  WriteLevel,
  wait,
} from '#kit';

/** The middle of the teacher's mouth, where his false teeth land on the desk, and where their words stand. */
const MOUTH = { x: 0, y: -73 };
const ON_DESK = { x: 0, y: -212 };
const ABOVE_DESK = { x: 0, y: -120 };

const scene = levelScene('老师讲课，最离不开的是什么？', {
  room: picture('room', { y: -40 }),
  teacher: picture(
    { talking: 'teacher', muffled: 'teacherMuffled', laughing: 'teacherLaughing', toothless: 'teacherToothless' },
    { y: -55, life: 'breathe' },
    { mouth: area({ y: -18, width: 130, height: 90 }) },
  ),
  desk: picture('desk', { y: -335 }),
  duster: picture('duster', { x: -165, y: -205 }),
  chalk: picture('chalk', { x: -5, y: -218 }),
  book: picture('book', { x: 160, y: -185 }),
  teeth: picture('teeth', { ...MOUTH, active: false, life: 'hop' }),
  pupils: picture(
    { listening: 'pupils', asleep: 'pupilsAsleep', cheering: 'pupilsCheering' },
    { y: -372, life: 'breathe' },
  ),
  remark: picture(
    {
      none: null,
      noDuster: 'noDuster',
      noChalk: 'noChalk',
      noBook: 'noBook',
      elsewhere: 'elsewhere',
      muffled: 'muffled',
      noPupils: 'noPupils',
      solved: 'solved',
      more: 'more',
    },
    { y: 262 },
  ),
});

/**
 * "What can a teacher least do without in class?" Tap his mouth: he says himself that he can teach without a duster,
 * without chalk, without a book, and even to sleepers. Then the bell rings, but his teeth have only just begun: they
 * jump onto the desk and talk on.
 */
export class LevelKa12_86 extends WriteLevel.on(scene) {
  openTouch() {
    const { teacher, mouth, remark, duster, chalk, book, teeth, pupils } = this;
    for (const [thing, answer] of [
      [duster, 'noDuster'],
      [chalk, 'noChalk'],
      [book, 'noBook'],
    ] as const)
      this.clickTarget({
        elementNode: thing,
        singlePoint: true,
        limitedRange: 'default',
        endType: 'userCallback',
        endCallback: (event) => {
          this.moveTargetTo(thing);
          // On his mouth it silences him, which is half the answer.
          if (meet(thing, mouth)) {
            this.react(remark, 'muffled');
            this.react(teacher, 'muffled');
            return;
          }
          this.wrong(event, 'click');
          this.react(remark, answer);
        },
      });
    // Whether they listen or not, he talks on.
    this.clickCallBack({
      elementNode: pupils,
      endCallback: () => {
        this.react(pupils, 'asleep');
        this.react(remark, 'noPupils');
      },
    });
    this.clickTarget({
      elementNode: teacher,
      singlePoint: true,
      wrongCallback: () => this.react(remark, 'elsewhere'),
    });
    // However it is touched.
    this.clickTarget({
      elementNode: mouth,
      singlePoint: true,
      stopPropagation: true,
      endType: 'userCallback',
      endCallback: (event) => {
        this.play('click');
        this.right(event, 3.7);
        for (const thing of [duster, chalk, book]) thing.run(hopTo(thing.startPos, 0.4, { height: 50 }));
        // The bell rings and he is silent, but his teeth go on.
        teacher.run('laughing', wait(0.9), 'toothless');
        teeth.run(wait(0.9), show(), hopTo(ON_DESK, 0.35, { height: 70 }));
        remark.run('solved', wait(1.25), 'more', set(ABOVE_DESK), wait(1.45), 'muffled');
        pupils.run(wait(0.9), 'asleep', wait(1.8), 'cheering', bob(3, 14));
        // The duster is good for something after all.
        chalk.run(wait(0.9), hide());
        duster.run(wait(2.35), set({ z: 1 }), together(hopTo(ON_DESK, 0.35, { height: 90 }), scaleTo(0.7, 0.35)));
        teeth.run(wait(2.7), set({ life: 'shiver' }), scaleTo({ y: 1.5 }, 0.1));
      },
    });
  }
}
