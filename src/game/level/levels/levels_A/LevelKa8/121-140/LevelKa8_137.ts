import { KaLevel, levelScene, picture } from '#kit';

const scene = levelScene('家里来了个熊孩子，治治他', {
  bg: picture('bg', { y: -20 }),
  role: picture(['role', 'role_2'], { x: -60, y: 75 }),
  book: picture(['book', 'book_1'], { x: 160, y: -250 }),
});

/** Homework. */
export class LevelKa8_137 extends KaLevel.on(scene) {
  openTouch() {
    const { bg, role, book } = this;
    this.decoy(bg);
    this.drag(book, {
      to: role,
      hit: (touch) => {
        role.picture = 'role_2';
        book.picture = 'book_1';
        this.put(book, { x: role.x, y: role.y - 108 });
        this.right(touch, 1.5);
      },
    });
  }
}
