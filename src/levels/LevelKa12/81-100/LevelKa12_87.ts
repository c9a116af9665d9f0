import {
  answerBox,
  area,
  bob,
  levelScene,
  meetAlone,
  moveBy,
  moveTo,
  picture,
  pulse,
  show,
  WriteLevel,
  wait,
} from '#kit';

const scene = levelScene('一加一不等于二，等于哪个字？', {
  hills: picture('hills', { y: 75 }),
  sum: picture({ open: 'title', solved: 'solved' }, { y: 285 }),
  strokes: (['bar', 'plus', 'bar'] as const).map((key, i) => picture(key, { x: 88 * i - 172, y: 285 })),
  man: picture(
    { puzzled: 'man', counting: 'manCounting', dozing: 'manDozing', happy: 'manHappy' },
    { x: -140, y: 40, life: 'breathe' },
    { head: area({ y: 70, width: 190, height: 220 }) },
  ),
  woman: picture(
    { smiling: 'girl', giggling: 'womanGiggling', happy: 'womanHappy' },
    { x: 45, y: 40, life: 'breathe' },
  ),
  hug: picture('kiss', { y: 40, active: false, life: 'breathe' }),
  call: picture({ dinner: 'call', silly: 'silly' }, { x: 62, y: 268, active: false }),
  crown: picture('crown', { x: 190, y: -54, scale: 0.7 }),
  book: picture('book', { x: 190, y: -150 }),
  answerField: answerBox({ hint: '请输入答案...', keepsText: true }),
});

/** Where the finished character stands, above the man's head. */
const SOLVED = { x: -150, y: 303 };
/** The distance between the horizontal strokes of 王, in units. */
const STROKE_GAP = 34;

/**
 * "One and one isn't two. Which character is it?" Type 王, "king": the strokes 一, 十 and 一, written one below the other.
 * The crown hints at it: whoever wears it gets a hug. Over the book he only falls asleep. To his wife the king is still
 * Old Wang, whose dinner is getting cold.
 */
export class LevelKa12_87 extends WriteLevel.on(scene) {
  openTouch() {
    const { sum, strokes, man, head, woman, hug, call, book, crown, answerField } = this;
    this.clickCallBack({ elementNode: man, endCallback: () => this.react(man, 'counting') });
    this.clickCallBack({ elementNode: woman, endCallback: () => this.react(woman, 'giggling') });
    answerField.onOk = (event) => {
      if (this.gameOver) return;
      this.play('click');
      if (answerField.value !== '王') {
        if (['二', '2', '两'].includes(answerField.value)) {
          call.picture = 'silly';
          this.showBriefly(call);
        }
        answerField.clear();
        this.wrong(event);
        this.react(man, 'counting');
        this.react(woman, 'giggling');
        return;
      }
      this.right(event, 2.4);
      sum.picture = 'solved';
      sum.position = SOLVED;
      strokes.forEach((stroke, i) => {
        stroke.run(wait(0.3), moveTo({ x: SOLVED.x, y: SOLVED.y + STROKE_GAP * (1 - i) }, 0.5), pulse());
      });
      // His crown leaves the character in view.
      for (const one of [man, woman]) one.run('happy', moveBy({ y: -24 }, 0.2));
      crown.active = false;
      hug.run(bob(2));
      call.run(wait(0.9), 'dinner', show(), pulse());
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
