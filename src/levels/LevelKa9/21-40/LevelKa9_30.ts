import { bob, hopTo, KaLevel, levelScene, picture, scaleTo, show, together, turnBy, wait, wobble } from '#kit';

const scene = levelScene('找出图中最大的数', {
  classroom: picture('classroom', { y: -40 }),
  board: picture('figure', { y: 150 }),
  teacher: picture(
    { waiting: 'role', smug: 'teacherSmug', dazed: 'teacherBlind', salted: 'teacherSalted' },
    { y: -230 },
  ),
  desk: picture('desk', { y: -390 }),
  spectacles: picture('eight', { y: -175 }),
  seesAgain: picture('seesAgain', { x: -125, y: -45, active: false }),
});

/**
 * "Find the largest number in the picture." Tap the teacher's spectacles: an eight on its side, the sign of infinity.
 */
export class LevelKa9_30 extends KaLevel.on(scene) {
  openTouch() {
    const { board, teacher, spectacles, seesAgain } = this;
    this.touch(teacher, () => this.react(teacher, 'smug'));
    this.decoy(board, () => {
      this.react(teacher, 'smug');
      board.runIfIdle(wobble(2, 2));
    });
    this.touch(spectacles, () => {
      this.right(spectacles, 2.2);
      spectacles.run(together(hopTo({ y: 155 }, 0.6, { height: 80 }), turnBy(360, 0.6), scaleTo(1.2, 0.6)));
      // What he gropes for and finds is his breakfast.
      teacher.run('dazed', wait(1.2), 'salted', bob());
      seesAgain.run(wait(1.2), show());
    });
  }
}
