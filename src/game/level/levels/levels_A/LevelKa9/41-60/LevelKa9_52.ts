import { area, inTurn, KaLevel, levelScene, mask, meet, moveBy, picture, turnBy } from '#kit';

const scene = levelScene('老王躲在密室里，怎么打开？', {
  room: picture('back_room_bg', { y: -20 }),
  secretRoom: picture('back_room_2', { x: 95, y: 10 }),
  insideCard: mask(
    { width: 506, height: 686, y: -20 },
    { bookcase: picture('back_room_1', { x: 95, y: 30 }, { gap: area({ x: 48, width: 30, height: 60 }) }) },
  ),
  woman: picture({ searching: 'role', pointing: 'womanPointing' }, { x: -150, y: -170 }),
  book: picture('book', { x: 143, y: 10 }),
});

/**
 * "Lao Wang hides in a secret room. How does it open?" Pull out the book marked "not a switch": it is the switch, and
 * the bookcase slides aside.
 */
export class LevelKa9_52 extends KaLevel.on(scene) {
  openTouch() {
    const { room, secretRoom, bookcase, gap, woman, book } = this;
    this.decoy(room);
    this.drag(book, {
      moved: () => {
        if (meet(book, gap)) return;
        bookcase.run(moveBy({ x: 262 }, 0.6));
        this.put(book, { y: -290 }, 0.3);
        woman.picture = 'pointing';
        this.right(secretRoom, 1.5);
      },
      miss: (touch) => {
        this.reject(touch, book);
        // The book tips out and back, to show that it is loose.
        book.run(inTurn(turnBy(14, 0.1), turnBy(-14, 0.2)));
      },
    });
  }
}
