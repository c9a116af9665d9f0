import { area, bob, fadeTo, hopTo, KaLevel, levelScene, meet, middleOf, type Node, picture } from '#kit';

/** The place in the pony's outline where one piece belongs. */
const slot = (x: number, y: number) => area({ x, y, width: 130, height: 130 });

const scene = levelScene('帮小女孩找回她的宠物马', {
  picnic: picture('picnic', { y: -40 }),
  donkey: picture({ hidden: 'donkeyHidden', found: 'donkeyFound' }, { x: -150, y: 232, life: 'breathe' }),
  outline: picture(
    'horse_2',
    { x: 55, y: 15 },
    { headSlot: slot(-68, 108), bodySlot: slot(0, 0), legsSlot: slot(0, -104), tailSlot: slot(126, 0) },
  ),
  girl: picture(
    { worried: 'girlWorried', puzzled: 'girlPuzzled', amazed: 'girlAmazed', riding: 'girlRiding' },
    { x: -148, y: -45, life: 'breathe' },
  ),
  grapes: picture('fruit_3', { x: 172, y: -372 }),
  bananas: picture('fruit_2', { x: 6, y: -372 }),
  melon: picture('fruit_1', { x: 125, y: -245 }),
  head: picture({ calm: 'horse_1', happy: 'headHappy' }, { x: -168, y: -285 }),
});

/** The share of a piece's width and height, round its middle, that has to meet its slot. */
const MIDDLE = 0.3;
/** Where the girl sits on the finished pony. */
const SADDLE = { x: 118, y: 162 };

/**
 * "Help the girl get her pet pony back." Build it in its outline: the toy head is its head, the melon its body, the
 * bananas its legs and the grapes its tail. The one behind the bush is a donkey.
 */
export class LevelKa9_5 extends KaLevel.on(scene) {
  openTouch() {
    const { donkey, outline, girl, head, headSlot, melon, bodySlot, bananas, legsSlot, grapes, tailSlot } = this;
    const slots = new Map<Node, Node>([
      [head, headSlot],
      [melon, bodySlot],
      [bananas, legsSlot],
      [grapes, tailSlot],
    ]);
    const placed = new Set<Node>();
    const ride = () => {
      outline.run(fadeTo(0, 0.2));
      head.picture = 'happy';
      girl.picture = 'riding';
      girl.z = 1;
      girl.run(hopTo(SADDLE, 0.45, { height: 90 }), () => {
        for (const part of [girl, ...placed]) part.run(bob(3));
      });
    };

    this.touch(donkey, () => this.react(donkey, 'found', 2));
    for (const [piece, ownSlot] of slots)
      this.drag(piece, {
        drop: (touch) => {
          // Touching a piece that is already in the pony is a mistake too, and sends it back to the blanket.
          const wasPlaced = placed.delete(piece);
          const fits = !wasPlaced && meet(middleOf(piece, MIDDLE), ownSlot);
          this.react(girl, fits ? 'amazed' : 'puzzled', 0.9);
          if (!fits) return this.reject(touch, piece);
          this.put(piece, ownSlot);
          placed.add(piece);
          if (placed.size < slots.size) return;
          this.right(touch, 1.55);
          ride();
        },
      });
  }
}
