import { area, bob, levelScene, meet, picture, shield, WriteLevel, wait } from '#kit';

/** What is seen of the teacher above the desk. */
const TEACHER = [
  [-215, -160],
  [215, -160],
  [215, 58],
  [102, 245],
  [-102, 245],
  [-215, 7],
] as const;

const scene = levelScene('老师讲课，最离不开的是什么？', {
  room: picture('room', { y: -40 }),
  teacher: picture(
    { talking: 'teacher', muffled: 'teacherMuffled', laughing: 'teacherLaughing' },
    { y: -90, life: 'breathe', outline: TEACHER, exact: true },
    { mouth: area({ x: 7, y: 10, width: 90, height: 75 }) },
  ),
  desk: picture('desk', { y: -335 }),
  duster: picture('duster', { x: -165, y: -205 }),
  chalk: picture('chalk', { x: -5, y: -218 }),
  book: picture('book', { x: 160, y: -185 }),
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
 * without chalk, without a book, and even to sleepers. When the bell rings, he hasn't finished.
 */
export class LevelKa12_86 extends WriteLevel.on(scene) {
  openTouch() {
    const { teacher, mouth, remark, duster, chalk, book, pupils } = this;
    for (const [thing, answer] of [
      [duster, 'noDuster'],
      [chalk, 'noChalk'],
      [book, 'noBook'],
    ] as const)
      this.clickTarget({
        elementNode: thing,
        singlePoint: true,
        limitedRange: 'default',
        wrongCallback: () => {
          const silenced = meet(thing, mouth);
          if (silenced) this.react(teacher, 'muffled');
          this.react(remark, silenced ? 'muffled' : answer);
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
    shield(mouth);
    this.clickCallBack({
      elementNode: mouth,
      endCallback: (event) => {
        this.right(event, 2.8);
        teacher.run('laughing');
        remark.run('solved', wait(1.2), 'more');
        pupils.run('cheering', bob(3, 14), wait(0.3), 'asleep');
      },
    });
  }
}
