import { answerBox, area, bob, levelScene, meetAlone, moveTo, picture, pulse, WriteLevel, wait } from '#kit';

const scene = levelScene('一加一不等于二，等于哪个字？', {
  hills: picture('hills', { y: 75 }),
  sum: picture({ open: 'title', solved: 'solved' }, { y: 285 }),
  strokes: (['bar', 'plus', 'bar'] as const).map((key, i) => picture(key, { x: 140 * (i - 1), y: 285, active: false })),
  man: picture(
    { puzzled: 'man', counting: 'manCounting', dozing: 'manDozing', happy: 'manHappy' },
    { x: -110, y: 40, life: 'breathe' },
    { head: area({ y: 70, width: 190, height: 220 }) },
  ),
  woman: picture(
    { smiling: 'girl', giggling: 'womanGiggling', happy: 'womanHappy' },
    { x: 110, y: 40, life: 'breathe' },
  ),
  hug: picture('kiss', { y: 40, active: false, life: 'breathe' }),
  book: picture('book', { x: 185, y: -150 }),
  crown: picture('crown', { x: 5, y: -165 }),
  answerField: answerBox({ hint: '请输入答案...', keepsText: true }),
});

/** The distance between the horizontal strokes of 王, in units. */
const STROKE_GAP = 38;

/**
 * "One and one isn't two. Which character is it?" Type 王, "king": the strokes 一, 十 and 一, written one below the other. The
 * crown hints at it: whoever wears it gets a hug. Over the book he only falls asleep.
 */
export class LevelKa12_87 extends WriteLevel.on(scene) {
  openTouch() {
    const { sum, strokes, man, head, woman, hug, book, crown, answerField } = this;
    answerField.onOk = (event) => {
      if (this.gameOver) return;
      this.play('click');
      if (answerField.value !== '王') {
        answerField.clear();
        this.wrong(event);
        this.react(man, 'counting');
        this.react(woman, 'giggling');
        return;
      }
      this.right(event, 2);
      sum.picture = 'solved';
      strokes.forEach((stroke, i) => {
        stroke.active = true;
        stroke.run(wait(0.3), moveTo({ x: 0, y: sum.y + STROKE_GAP * (1 - i) }, 0.5), pulse());
      });
      man.picture = 'happy';
      woman.picture = 'happy';
      crown.active = false;
      hug.run(bob(2));
    };
    this.clickTarget({
      elementNode: book,
      singlePoint: true,
      limitedRange: 'default',
      wrongCallback: () => {
        if (!man.active) return;
        this.react(man, 'dozing');
        this.flash(book, { active: false }, 2);
        this.react(woman, 'giggling');
      },
    });
    this.clickTarget({
      elementNode: crown,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meetAlone(crown, head),
      endCallback: () => {
        for (const thing of [crown, woman, man]) thing.active = false;
        hug.active = true;
      },
    });
  }
}
