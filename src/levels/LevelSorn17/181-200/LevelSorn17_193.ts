import { answerBox, bob, hide, hopTo, levelScene, moveTo, picture, place, SornLevel, show, wait } from '#kit';

const scene = levelScene('问号处是哪个大写字母？', {
  classroom: picture('classroom', { y: 75 }),
  board: picture({ initials: 'icon', spelledOut: 'spelledOut' }, { y: 205 }),
  heading: picture({ english: 'todayEnglish', counting: 'todayCounting' }, { y: 313 }),
  teacher: picture(
    { greeting: 'teacher', puzzled: 'teacherPuzzled', pleased: 'teacherPleased' },
    { x: -150, y: -76, life: 'breathe' },
  ),
  pupil: picture(
    { dizzy: 'pupil', amazed: 'pupilAmazed', floored: 'pupilFloored' },
    { x: 160, y: -125, life: 'breathe' },
  ),
  woof: picture('woof', { x: 190, y: 42, active: false }),
  speech: picture(
    { hello: 'hello', capital: 'capital', maths: 'maths', praise: 'praise', repeat: 'repeat' },
    { x: 25, y: 2 },
  ),
  input: answerBox({ hint: '请输入答案' }),
});

/**
 * "Which capital letter belongs at the question mark?" Answer T: they are the initials of one, two, three … ten. The
 * teacher has come with the wrong heading, and notices it at the first mistake, or after the answer: this is a lesson
 * in counting.
 */
export class LevelSorn17_193 extends SornLevel.on(scene) {
  openTouch() {
    const { board, heading, teacher, pupil, woof, speech, input } = this;
    this.touch([teacher, pupil], { silent: true }, (_touch, one) => one.runIfIdle(bob(1, 14)));
    this.answer(input, 'T', {
      delay: 3.5,
      solved: () => {
        board.picture = 'spelledOut';
        heading.picture = 'counting';
        woof.run(show(), wait(2), hide());
        // So the one who can count takes over, in its own language.
        teacher.run('pleased', wait(1.1), 'puzzled', wait(0.9), moveTo({ x: 160 }, 0.5));
        pupil.run('amazed', bob(3));
        pupil.run(wait(2), hopTo({ x: -150, y: -115 }, 0.5, { height: 60 }));
        speech.run('praise', wait(1.1), 'maths', wait(0.9), place({ x: -60, y: 28 }), 'repeat');
      },
      missed: () => {
        this.react(teacher, 'puzzled');
        this.react(pupil, 'floored');
        heading.picture = 'counting';
        this.react(speech, /^[A-Z]$/.test(input.value) ? 'maths' : 'capital');
      },
    });
  }
}
