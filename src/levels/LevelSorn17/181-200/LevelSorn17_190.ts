import { area, levelScene, moveTo, picture, SornLevel, scaleTo, together, wait } from '#kit';

const scene = levelScene('奶奶在书里藏了红包，快找出来', {
  library: picture('library', { y: -40 }),
  grandpa: picture('grandpa', { x: 8, y: 60, active: false }),
  grandma: picture(
    { whistling: 'grandma', angry: 'grandmaAngry', amused: 'grandmaAmused', glad: 'grandmaGlad' },
    { x: -115, y: 105, life: 'breathe' },
  ),
  boy: picture(
    { searching: 'boy', fooled: 'boyFooled', stunned: 'boyStunned', rich: 'boyRich' },
    { x: 120, y: 86, life: 'breathe' },
  ),
  desk: picture('desk', { y: -235 }),
  book: picture('book', { y: -235, springy: false }),
  money: picture('money', { x: 108, y: -235 }),
  nextPage: picture({ front: 'iou', back: 'pageBack' }, { x: -3, y: -235, anchorX: 0, springy: false }),
  page: picture({ front: 'page', back: 'pageBack' }, { x: -3, y: -235, anchorX: 0, springy: false }),
  // Where the page is dog-eared.
  corner: area({ x: 185, y: -360, width: 80, height: 80 }),
  oldMan: picture('oldMan', { x: -50, y: 265, active: false }),
  atLast: picture('atLast', { x: -50, y: 265, active: false }),
  bothOfThem: picture('bothOfThem', { x: 60, y: 320, active: false }),
  lendMe: picture('lendMe', { x: 60, y: 320, active: false }),
  onlyPrinted: picture('onlyPrinted', { y: -30, active: false }),
  seenThat: picture('seenThat', { y: -30, active: false }),
});

/** How far to the left or up the finger must travel to turn the page, in units. */
const TURN = 100;
/** The share of its width by which the page lifts before it turns. The money stays covered. */
const LIFT = 0.06;

/**
 * "Grandma has hidden a red packet in the book. Find it." Swipe left or up to turn the page, as a reader does, or tap
 * its dog-ear: the fat red packet on this one is only printed. The next holds grandpa's note that he has borrowed a
 * packet, and behind that lies the second one. Grandpa overhears it.
 */
export class LevelSorn17_190 extends SornLevel.on(scene) {
  openTouch() {
    const {
      grandpa,
      grandma,
      boy,
      book,
      page,
      nextPage,
      corner,
      oldMan,
      atLast,
      bothOfThem,
      onlyPrinted,
      seenThat,
      money,
      lendMe,
    } = this;
    /** The page that lies on top on the right. */
    let top = page;
    this.touch(book, 'tap', (touch) => {
      if (top === nextPage || touch.over(corner)) return turnPage();
      this.wrong(touch);
      this.react(grandma, 'amused');
      this.react(boy, 'fooled');
      // The packet is stuck fast, and lifts the whole page.
      page.runIfIdle(scaleTo({ x: 0.86 }, 0.2), scaleTo({ x: 1 }, 0.2));
      this.showBriefly(onlyPrinted);
    });
    this.touch(book, 'move', ({ way }) => {
      if (!page.busy) top.scaleX = 1 - LIFT * Math.min(1, Math.max(0, -way.x / TURN));
    });
    for (const on of ['lift', 'taken'] as const)
      this.touch(book, { on, silent: true }, ({ way }) => {
        if (!page.busy) top.scaleX = 1;
        if (way.x < TURN && way.y > -TURN) return;
        this.react(grandma, 'amused');
        this.showBriefly(seenThat);
      });
    const turnPage = () => {
      if (page.busy) return;
      if (top === page) {
        top = nextPage;
        const showNote = () => {
          page.picture = 'back';
          grandma.picture = 'angry';
          boy.picture = 'stunned';
          oldMan.active = true;
        };
        page.run(scaleTo({ x: 0 }, 0.2), showNote, scaleTo({ x: -1 }, 0.2));
        return;
      }
      this.right(book, 3.7);
      oldMan.active = false;
      const showBack = () => {
        nextPage.picture = 'back';
        nextPage.z = 1;
        grandma.picture = 'glad';
        boy.picture = 'rich';
        atLast.active = true;
      };
      const overhear = () => {
        grandpa.active = true;
        atLast.active = false;
        bothOfThem.active = true;
        grandma.picture = 'angry';
        boy.picture = 'stunned';
      };
      nextPage.run(scaleTo({ x: 0 }, 0.2), showBack, scaleTo({ x: -1 }, 0.2));
      grandpa.run(wait(1.3), overhear, moveTo({ y: 112 }, 0.3));
      // He borrows that one as well, and leaves the same note.
      this.after(2.5, () => {
        bothOfThem.active = false;
        lendMe.active = true;
        money.z = 2;
        money.run(together(moveTo({ x: 6, y: 8 }, 0.3), scaleTo(0.5, 0.3)));
        nextPage.run(
          scaleTo({ x: 0 }, 0.2),
          () => {
            nextPage.picture = 'front';
          },
          scaleTo({ x: 1 }, 0.2),
        );
      });
    };
    for (const direction of ['left', 'up'] as const) this.swipe(book, direction, TURN, turnPage);
  }
}
