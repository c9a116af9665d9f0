import { eased, isTap, levelScene, meet, middleOf, picture, scaleTo, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('老师讲个没完，怎样才能下课？', {
  library: picture('library', { y: -40 }),
  teacher: picture(
    { lecturing: 'teacher', stern: 'teacherStern', waving: 'teacherHappy', keen: 'teacherKeen' },
    { x: -30, y: -60, life: 'breathe' },
  ),
  lecture: picture('lecture', { x: -30, y: 195, life: 'float' }),
  remark: picture({ none: null, more: 'more', faint: 'faint' }, { x: -30, y: 195 }),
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

/** The strokes of a shake that he hears at once, and the shorter rings that add up to it. */
const STROKES = 6;
const RINGS = 3;

/**
 * "The teacher goes on and on. How does the class end?" Ring the hand bell, which is what ends every class: shake it,
 * tap it a few times, or hold it to his ear. He has waited for it himself, until a pupil reminds him of the homework.
 */
export class LevelKa12_84 extends WriteLevel.on(scene) {
  openTouch() {
    const { teacher, lecture, remark, dismissal, books, bell, notes, pupil, homework } = this;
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
    let rings = 0;
    const dismiss = () => {
      this.right(dismissal, 2.9);
      lecture.active = false;
      dismissal.active = true;
      notes.scale = 1;
      teacher.picture = 'waving';
      this.moveTargetTo(bell);
      // In every class there is one.
      pupil.run(wait(1.2), eased(scaleTo(1, 0.3), 'backOut'), () => {
        homework.active = true;
        dismissal.active = false;
        notes.active = false;
        teacher.picture = 'keen';
      });
    };
    this.rubTargetCrash({
      elementNode: bell,
      crashNode: bell,
      axis: 'any',
      maxMoveCount: STROKES,
      progressCallback: (share) => {
        notes.scale = share;
      },
      rubCallback: dismiss,
      endCallback: (event) => {
        if (meet(middleOf(bell, 0.5), middleOf(teacher, 0.6))) return dismiss();
        this.moveTargetTo(bell);
        this.play('click');
        if (isTap(event)) bell.runIfIdle(wobble(2));
        rings += 1;
        if (rings >= RINGS) return dismiss();
        // A ring that is too short costs nothing: it is the right idea.
        say('faint');
      },
    });
  }
}
