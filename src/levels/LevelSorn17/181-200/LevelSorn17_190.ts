import { bob, levelScene, moveTo, picture, SornLevel, scaleTo, set, show, wait } from '#kit';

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
  grandmaSays: picture({ none: null, oldMan: 'oldMan', atLast: 'atLast' }, { x: -50, y: 265 }),
  lendMe: picture('lendMe', { x: 60, y: 320, active: false }),
  remark: picture({ none: null, onlyPrinted: 'onlyPrinted', seenThat: 'seenThat' }, { y: -30 }),
});

/** How far to the left the finger must travel to turn the page, in units. */
const TURN = 100;
/** The share of its width by which the page lifts before it turns. The money stays covered. */
const LIFT = 0.06;

/**
 * "Grandma has hidden a red packet in the book. Find it." Swipe left to turn the page: the fat red packet on this one
 * is only printed. The next holds grandpa's note that he has borrowed a packet, and behind that lies the second one.
 */
export class LevelSorn17_190 extends SornLevel.on(scene) {
  openTouch() {
    const { grandpa, grandma, boy, book, page, nextPage, grandmaSays, lendMe, remark } = this;
    this.touch([grandma, boy], { silent: true }, (_touch, reader) => reader.runIfIdle(bob(1, 14)));
    const fool = () => {
      this.react(grandma, 'amused');
      this.react(boy, 'fooled');
      // The packet is stuck fast, and lifts the whole page.
      page.runIfIdle(scaleTo({ x: 0.86 }, 0.2), scaleTo({ x: 1 }, 0.2));
      this.react(remark, 'onlyPrinted');
    };
    this.touch(book, 'tap', (touch) => {
      this.wrong(touch);
      fool();
    });
    this.touch(book, 'move', ({ way }) => {
      page.scaleX = 1 - LIFT * Math.min(1, Math.max(0, -way.x / TURN));
    });
    for (const on of ['lift', 'taken'] as const)
      this.touch(book, { on, silent: true }, ({ way }) => {
        page.scaleX = 1;
        if (Math.abs(way.y) > Math.abs(way.x)) return fool();
        if (way.x < TURN) return;
        this.react(grandma, 'amused');
        this.react(remark, 'seenThat');
      });
    this.swipe(book, 'left', TURN, () => {
      this.right(book, 3.5);
      page.run(scaleTo({ x: 0 }, 0.2), 'back', scaleTo({ x: -1 }, 0.2));
      nextPage.run(wait(1.2), scaleTo({ x: 0 }, 0.2), 'back', set({ z: 1 }), scaleTo({ x: -1 }, 0.2));
      grandma.run(wait(0.2), 'angry', wait(1.2), 'glad', wait(0.9), 'angry');
      boy.run(wait(0.2), 'stunned', wait(1.2), 'rich');
      grandmaSays.run(wait(0.2), 'oldMan', wait(1.2), 'atLast', wait(0.9), 'none');
      // He has overheard it.
      grandpa.run(wait(2.3), show(), moveTo({ y: 112 }, 0.3));
      lendMe.run(wait(2.3), show());
    });
  }
}
