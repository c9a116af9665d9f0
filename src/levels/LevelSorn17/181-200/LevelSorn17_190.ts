import { area, levelScene, picture, SornLevel, scaleTo } from '#kit';

const scene = levelScene('奶奶在书里藏了红包，快找出来', {
  library: picture('library', { y: -40 }),
  grandma: picture(
    { whistling: 'grandma', amused: 'grandmaAmused', glad: 'grandmaGlad' },
    { x: -115, y: 105, life: 'breathe' },
  ),
  boy: picture({ searching: 'boy', rich: 'boyRich' }, { x: 120, y: 86, life: 'breathe' }),
  desk: picture('desk', { y: -235 }),
  book: picture('book', { y: -235, springy: false }),
  money: picture('money', { x: 108, y: -235 }),
  page: picture({ front: 'page', back: 'pageBack' }, { x: -3, y: -235, anchorX: 0, springy: false }),
  // Where the page is dog-eared.
  corner: area({ x: 185, y: -360, width: 80, height: 80 }),
  atLast: picture('atLast', { x: -50, y: 265, active: false }),
  onlyPrinted: picture('onlyPrinted', { y: -30, active: false }),
  seenThat: picture('seenThat', { y: -30, active: false }),
});

/** How far to the left or up the finger must travel to turn the page, in units. */
const TURN = 100;
/** The share of its width by which the page lifts before it turns. The money stays covered. */
const LIFT = 0.06;

/** "Grandma has hidden a red packet in the book. Find it." Swipe left or up to turn the page, as a reader does, or tap
 * its dog-ear: the gold on this one is only printed. */
export class LevelSorn17_190 extends SornLevel.on(scene) {
  openTouch() {
    const { grandma, boy, book, page, corner, atLast, onlyPrinted, seenThat } = this;
    this.touch(book, 'tap', (touch) => {
      if (touch.over(corner)) return turnPage();
      this.wrong(touch);
      this.react(grandma, 'amused');
      this.showBriefly(onlyPrinted);
    });
    this.touch(book, 'move', ({ way }) => {
      page.scaleX = 1 - LIFT * Math.min(1, Math.max(0, -way.x / TURN));
    });
    for (const on of ['lift', 'taken'] as const)
      this.touch(book, { on, silent: true }, ({ way }) => {
        page.scaleX = 1;
        if (way.x < TURN && way.y > -TURN) return;
        this.react(grandma, 'amused');
        this.showBriefly(seenThat);
      });
    const turnPage = () => {
      const showBack = () => {
        page.picture = 'back';
        grandma.picture = 'glad';
        boy.picture = 'rich';
        atLast.active = true;
      };
      page.run(scaleTo({ x: 0 }, 0.2), showBack, scaleTo({ x: -1 }, 0.2));
      this.right(book);
    };
    for (const direction of ['left', 'up'] as const) this.swipe(book, direction, TURN, turnPage);
  }
}
