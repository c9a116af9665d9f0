import { levelScene, picture, WriteLevel } from '#kit';

const scene = levelScene('老师讲个没完，怎样才能下课？', {
  library: picture('library', { y: -40 }),
  teacher: picture(
    { lecturing: 'teacher', stern: 'teacherStern', waving: 'teacherHappy' },
    { x: -30, y: -60, life: 'breathe' },
  ),
  lecture: picture('lecture', { x: -30, y: 195, life: 'float' }),
  remark: picture({ none: null, more: 'more', faint: 'faint' }, { x: -30, y: 195 }),
  dismissal: picture('bubble', { x: -30, y: 195, active: false }),
  table: picture('table', { y: -340 }),
  books: [
    picture('book1', { x: -196, y: -215 }),
    picture('book2', { x: -114, y: -215 }),
    picture('book3', { x: -32, y: -215 }),
    picture('book4', { x: 50, y: -215 }),
  ],
  bell: picture('bell', { x: 172, y: -163 }),
  notes: picture('notes', { x: 170, y: -30, scale: 0 }),
});

/** "The teacher goes on and on. How does the class end?" Shake the hand bell, which is what ends every class. */
export class LevelKa12_84 extends WriteLevel.on(scene) {
  openTouch() {
    const { teacher, lecture, remark, dismissal, books, bell, notes } = this;
    const say = (words: 'more' | 'faint') => {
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
        this.right(dismissal, 1.5);
        lecture.active = false;
        dismissal.active = true;
        teacher.picture = 'waving';
      },
      endCallback: (event) => {
        this.moveTargetTo(bell);
        if (this.gameOver) return;
        this.wrong(event, 'click');
        say('faint');
      },
    });
  }
}
