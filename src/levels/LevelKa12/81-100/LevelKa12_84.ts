import { eased, hide, levelScene, picture, scaleTo, set, show, WriteLevel, wait } from '#kit';

const scene = levelScene('老师讲个没完，怎样才能下课？', {
  library: picture('library', { y: -40 }),
  teacher: picture(
    { lecturing: 'teacher', stern: 'teacherStern', waving: 'teacherHappy', caught: 'teacherCaught' },
    { x: -30, y: -60, life: 'breathe' },
  ),
  lecture: picture('lecture', { x: -30, y: 195, life: 'float' }),
  remark: picture({ none: null, more: 'more', faint: 'faint', louder: 'louder' }, { x: -30, y: 195 }),
  dismissal: picture('bubble', { x: -45, y: 250, active: false }),
  table: picture('table', { y: -340 }),
  books: [
    picture('book1', { x: -196, y: -215 }),
    picture('book2', { x: -114, y: -215 }),
    picture('book3', { x: -32, y: -215 }),
    picture('book4', { x: 50, y: -215 }),
  ],
  bell: picture('bell', { x: 172, y: -163 }),
  pupil: picture('pupil', { x: 45, y: -308, scale: 0 }),
  homework: picture('homework', { x: -10, y: -135, active: false }),
  notes: picture('notes', { x: 170, y: -30, scale: 0 }),
});

/**
 * "The teacher goes on and on. How does the class end?" Shake the hand bell to and fro, which is what ends every class.
 * He has waited for it himself, until a pupil reminds him of the homework.
 */
export class LevelKa12_84 extends WriteLevel.on(scene) {
  openTouch() {
    const { teacher, lecture, remark, dismissal, books, bell, notes, pupil, homework } = this;
    const say = (words: 'more' | 'faint' | 'louder') => {
      this.flash(lecture, { opacity: 0 });
      this.react(remark, words);
    };
    this.clickTarget({ elementNode: teacher, endType: 'none', startCallback: () => this.react(teacher, 'stern') });
    for (const book of books)
      this.clickTarget({
        elementNode: book,
        singlePoint: true,
        limitedRange: 'default',
        wrongCallback: () => say('more'),
      });
    this.rubTargetCrash({
      elementNode: bell,
      crashNode: bell,
      axis: 'any',
      progressCallback: (share) => {
        notes.scale = share;
      },
      rubCallback: () => {
        this.right(dismissal, 2.9);
        this.moveTargetTo(bell);
        lecture.run(hide());
        dismissal.run(show(), wait(1.5), hide());
        notes.run(set({ scale: 1 }), wait(1.5), hide());
        teacher.run('waving', wait(1.5), 'caught');
        // In every class there is one.
        pupil.run(wait(1.2), eased(scaleTo(1, 0.3), 'backOut'));
        homework.run(wait(1.5), show());
      },
      endCallback: (event) => {
        this.moveTargetTo(bell);
        this.wrong(event, 'click');
        say(notes.scale > 0 ? 'louder' : 'faint');
      },
    });
  }
}
