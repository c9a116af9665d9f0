import { area, hopTo, KaLevel, levelScene, meet, picture } from '#kit';

/** The place in the pony's shadow where one piece belongs. */
const slot = (x: number, y: number) => area({ x, y, width: 60, height: 60 });

const scene = levelScene('帮小女孩找到她的宠物马', {
  picnic: picture('picnic', { y: -20 }),
  shadow: picture(
    'horse_2',
    { x: 80, y: 75 },
    { headSlot: slot(-58, 66), bodySlot: slot(5, -12), legsSlot: slot(5, -88), tailSlot: slot(96, 2) },
  ),
  girl: picture({ worried: 'girlWorried', riding: 'girlRiding' }, { x: -146, y: 60 }),
  grapes: picture('fruit_3', { x: 172, y: -275 }),
  bananas: picture('fruit_2', { x: -40, y: -282 }),
  head: picture({ calm: 'horse_1', happy: 'headHappy' }, { x: 70, y: -160 }),
  melon: picture('fruit_1', { x: -140, y: -160 }),
});

/**
 * "Help the girl find her pet pony." Build it on its shadow: its head lies among the fruit, the melon is its body,
 * the bananas are its legs and the grapes its tail.
 */
export class LevelKa9_5 extends KaLevel.on(scene) {
  openTouch() {
    const { girl, head, headSlot, melon, bodySlot, bananas, legsSlot, grapes, tailSlot } = this;
    const pieces = [
      [head, headSlot],
      [melon, bodySlot],
      [bananas, legsSlot],
      [grapes, tailSlot],
    ] as const;
    const placed = new Set();
    for (const [piece, ownSlot] of pieces)
      this.drag(piece, {
        drop: (touch) => {
          // Touching a piece that is already in the pony is a mistake too, and sends it back to the blanket.
          const wasPlaced = placed.delete(piece);
          if (wasPlaced || !meet(piece, ownSlot)) return this.reject(touch, piece);
          this.put(piece, ownSlot);
          placed.add(piece);
          if (placed.size < pieces.length) return;
          head.picture = 'happy';
          girl.picture = 'riding';
          girl.run(hopTo({ x: 112, y: 150 }, 0.5, { height: 80, hops: 1 }));
          this.right(touch, 1.55);
        },
      });
  }
}
