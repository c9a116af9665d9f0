import { area, hopTo, KaLevel, levelScene, meet, picture } from '#kit';

const part = (x: number, y: number) => area({ x, y, width: 60, height: 60 });

const scene = levelScene('帮小女孩找到她的宠物马', {
  picnic: picture('picnic', { y: -20 }),
  horse_2: picture(
    'horse_2',
    { x: 80, y: 75 },
    { horsePos: part(-58, 66), fruit_1_pos: part(5, -12), fruit_2_pos: part(5, -88), fruit_3_pos: part(96, 2) },
  ),
  role: picture(['role', 'rider'], { x: -146, y: 60 }),
  fruit_3: picture('fruit_3', { x: 172, y: -275 }),
  fruit_2: picture('fruit_2', { x: -40, y: -282 }),
  horse_1: picture(['horse_1', 'happy'], { x: 70, y: -160 }),
  fruit_1: picture('fruit_1', { x: -140, y: -160 }),
});

/** Its head lies among the fruit, and the fruit is the rest of it. */
export class LevelKa9_5 extends KaLevel.on(scene) {
  openTouch() {
    const { role, horse_1, horsePos, fruit_1, fruit_1_pos, fruit_2, fruit_2_pos, fruit_3, fruit_3_pos } = this;
    const pieces = [
      [horse_1, horsePos],
      [fruit_1, fruit_1_pos],
      [fruit_2, fruit_2_pos],
      [fruit_3, fruit_3_pos],
    ] as const;
    const placed = new Set();
    for (const [piece, place] of pieces)
      this.drag(piece, {
        drop: (touch) => {
          // What is taken off the horse again goes home.
          if (placed.delete(piece) || !meet(piece, place)) return this.reject(touch, piece);
          this.put(piece, place);
          placed.add(piece);
          if (placed.size < pieces.length) return;
          horse_1.picture = 'happy';
          role.picture = 'rider';
          role.run(hopTo({ x: 112, y: 150 }, 0.5, { height: 80, hops: 1 }));
          this.right(touch, 1.55);
        },
      });
  }
}
