/*
 * Runs a riddle in which the button to tap is the one whose text says D, not the one lettered D.
 * Taps on the teacher, the pupil or another option lead to the same despair, while option C wins
 * and switches the whole cast to its solved pictures.
 */
import { bob, fadeTo, KaLevel, levelScene, picture, wait, wobble } from '#kit';

/**
 * The options are 225 by 100, so centres at 122 to either side leave 19 between the columns, and
 * rows 117 apart leave 17.
 */
const scene = levelScene('已知这题的答案是D，你选哪个？', {
  classroom: picture('classroom', { y: -40 }),
  board: picture({ asked: 'board', solved: 'boardSolved' }, { y: 225 }),
  teacher: picture(
    { winking: 'teacher', despairing: 'teacherDespairing', happy: 'teacherHappy' },
    { x: -148, y: -20, life: 'breathe' },
  ),
  pupil: picture({ sure: 'pupil', dizzy: 'pupilDizzy', amazed: 'pupilAmazed' }, { x: 150, y: -65, life: 'breathe' }),
  optionA: picture('button_1', { x: -122, y: -255 }),
  optionB: picture('button_2', { x: 122, y: -255 }),
  optionD: picture({ proud: 'button_3', crying: 'optionDCrying' }, { x: 122, y: -372 }),
  optionC: picture('button_4', { x: -122, y: -372 }),
  remark: picture({ none: null, sigh: 'sigh', praise: 'praise' }, { x: 10, y: 95 }),
});

/** "The answer to this question is known to be D. Which do you choose?" Option C: that is where the letter D stands. */
export class LevelKa10_26 extends KaLevel.on(scene) {
  openTouch() {
    const { board, teacher, pupil, optionA, optionB, optionC, optionD, remark } = this;
    const despair = () => {
      this.react(teacher, 'despairing');
      this.react(pupil, 'dizzy');
      pupil.runIfIdle(wobble());
    };
    this.touch([teacher, pupil], despair);
    // A tapped option adds the sigh, which the teacher and pupil alone do not bring.
    this.decoy([optionA, optionB, optionD], () => {
      despair();
      this.react(remark, 'sigh');
    });
    this.touch(optionC, (touch) => {
      this.right(touch, 2);
      // D is left out of the fade, because it still has to burst into tears.
      for (const option of [optionA, optionB]) option.run(fadeTo(90, 0.3));
      // Its name was the answer, and nobody chose it.
      optionD.run(wait(0.6), 'crying', wobble(3, 4));
      board.picture = 'solved';
      teacher.picture = 'happy';
      remark.picture = 'praise';
      pupil.picture = 'amazed';
      pupil.runIfIdle(bob());
    });
  }
}
