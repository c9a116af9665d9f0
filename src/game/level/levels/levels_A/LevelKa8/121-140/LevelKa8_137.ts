import { KaLevel, levelScene, picture } from '#kit';

const scene = levelScene('家里来了个熊孩子，治治他', {
  room: picture('bg', { y: -20 }),
  brat: picture({ jumping: 'role', sulking: 'bratSulking' }, { x: -60, y: 75 }),
  homework: picture({ closed: 'book', open: 'book_1' }, { x: 160, y: -250 }),
});

/** "A little brat has come to visit. Tame him!" Drag the holiday homework to him: nothing quiets a child faster. */
export class LevelKa8_137 extends KaLevel.on(scene) {
  openTouch() {
    const { room, brat, homework } = this;
    this.decoy(room);
    this.drag(homework, {
      to: brat,
      hit: (touch) => {
        brat.picture = 'sulking';
        homework.picture = 'open';
        this.put(homework, { x: brat.x, y: brat.y - 108 });
        this.right(touch, 1.5);
      },
    });
  }
}
