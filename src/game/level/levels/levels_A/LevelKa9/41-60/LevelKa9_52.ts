import { area, inTurn, KaLevel, levelScene, mask, meet, moveBy, picture, turnBy } from '#kit';

const scene = levelScene('老王躲在密室里，怎么打开？', {
  back_room_bg: picture('back_room_bg', { y: -20 }),
  back_room_2: picture('back_room_2', { x: 95, y: 10 }),
  wall: mask(
    { width: 506, height: 686, y: -20 },
    { back_room_1: picture('back_room_1', { x: 95, y: 30 }, { gap: area({ x: 48, width: 30, height: 60 }) }) },
  ),
  role: picture(['role', 'found'], { x: -150, y: -170 }),
  book: picture('book', { x: 143, y: 10 }),
});

/** The book that says it is no switch. */
export class LevelKa9_52 extends KaLevel.on(scene) {
  openTouch() {
    const { back_room_bg, back_room_2, back_room_1, gap, role, book } = this;
    this.decoy(back_room_bg);
    this.drag(book, {
      moved: () => {
        if (meet(book, gap)) return;
        back_room_1.run(moveBy({ x: 262 }, 0.6));
        this.put(book, { y: -290 }, 0.3);
        role.picture = 'found';
        this.right(back_room_2, 1.5);
      },
      // It tips out of the shelf and back: it is loose.
      miss: (touch) => {
        this.reject(touch, book);
        book.run(inTurn(turnBy(14, 0.1), turnBy(-14, 0.2)));
      },
    });
  }
}
