import { answerBox, area, bob, levelScene, meetAlone, picture, WriteLevel } from '#kit';

const scene = levelScene('一加一不等于二，等于哪个字？', {
  hills: picture('hills', { y: 75 }),
  sum: picture({ open: 'title', solved: 'solved' }, { y: 285 }),
  man: picture(
    { puzzled: 'man', counting: 'manCounting', happy: 'manHappy' },
    { x: -110, y: 40, life: 'breathe' },
    { head: area({ y: 70, width: 190, height: 220 }) },
  ),
  woman: picture(
    { smiling: 'girl', giggling: 'womanGiggling', happy: 'womanHappy' },
    { x: 110, y: 40, life: 'breathe' },
  ),
  hug: picture('kiss', { y: 40, active: false, life: 'breathe' }),
  book: picture('book', { x: 198, y: -155 }),
  hat: picture('crown', { x: 5, y: -165 }),
  answerField: answerBox({ x: -85, y: -330, hint: '请输入答案...', ok: false }),
  okButton: picture('button', { x: 155, y: -330 }),
});

/**
 * "One and one isn't two. Which character is it?" Type 王, "king": the strokes 一, 十 and 一, written one below the other. The
 * top hat is only for fun: whoever wears it gets a hug.
 */
export class LevelKa12_87 extends WriteLevel.on(scene) {
  openTouch() {
    const { sum, man, head, woman, hug, book, hat, answerField, okButton } = this;
    this.clickCallBack({
      elementNode: okButton,
      endCallback: (event) => {
        if (answerField.value !== '王') {
          answerField.clear();
          this.wrong(event);
          this.react(man, 'counting');
          this.react(woman, 'giggling');
          return;
        }
        this.right(event, 1.5);
        sum.picture = 'solved';
        man.picture = 'happy';
        woman.picture = 'happy';
        hug.run(bob(2));
      },
    });
    this.clickTarget({ elementNode: book, singlePoint: true, limitedRange: 'default' });
    this.clickTarget({
      elementNode: hat,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meetAlone(hat, head),
      endCallback: () => {
        for (const thing of [hat, woman, man]) thing.active = false;
        hug.active = true;
      },
    });
  }
}
