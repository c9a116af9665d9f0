import {
  area,
  bob,
  hopTo,
  KaLevel,
  layer,
  levelScene,
  meet,
  middleOf,
  moveTo,
  type Node,
  picture,
  scaleTo,
  set,
  together,
  wait,
} from '#kit';

/**
 * The place in the drawn pony where one piece belongs. Any part of the piece may touch it, so it is small where the
 * piece would reach it from another place.
 */
const slot = (x: number, y: number, width: number, height: number) => area({ x, y, width, height });

const scene = levelScene('帮小女孩找回她的宠物马', {
  meadow: picture('meadow', { y: -40 }),
  blanket: picture('blanket', { y: -315 }),
  poster: picture(
    { missing: 'horse_2', found: 'posterFound' },
    { x: 62, y: 85, springy: false },
    {
      headSlot: slot(-74, 70, 240, 116),
      bodySlot: slot(0, -30, 40, 50),
      legsSlot: slot(0, -134, 130, 60),
      tailSlot: slot(126, -30, 110, 130),
    },
  ),
  donkey: picture(
    { hidden: 'donkeyHidden', found: 'donkeyFound', nibbling: 'donkeyNibbling' },
    { x: -156, y: 129, life: 'breathe' },
  ),
  pony: layer({
    grapes: picture('fruit_3', { x: 172, y: -350 }),
    bananas: picture('fruit_2', { x: 6, y: -360 }),
    melon: picture('fruit_1', { x: 120, y: -235 }),
    saddle: picture('saddle', { x: 92, y: 82, active: false }),
    girl: picture(
      { worried: 'girlWorried', puzzled: 'girlPuzzled', amazed: 'girlAmazed', riding: 'girlRiding' },
      { x: -170, y: -92, life: 'breathe' },
    ),
    head: picture(
      { toy: 'horse_1', mounted: 'headMounted', happy: 'headHappy' },
      { x: -166, y: -322, emptyCorners: { lowerLeft: [85, 75] } },
    ),
  }),
});

/** Where the girl sits on the finished pony, in the measures of the poster. */
const SADDLE = { x: 108, y: 148 };
/** How far the pony steps out of its poster, and how much larger it gets. */
const STEP_OUT = { x: -105, y: -250 };
const GROWTH = 1.3;

/**
 * "Help the girl get her pet pony back." Build it on the notice that she has drawn: the toy head is its head, the melon
 * its body, the bananas its legs and the grapes its tail. The one behind the bush is a donkey, and likes the tail.
 */
export class LevelKa9_5 extends KaLevel.on(scene) {
  openTouch() {
    const { blanket, poster, donkey, pony, girl, saddle, head, melon, bananas, grapes } = this;
    const slots = new Map<Node, Node>([
      [head, this.headSlot],
      [melon, this.bodySlot],
      [bananas, this.legsSlot],
      [grapes, this.tailSlot],
    ]);
    const placed = new Set<Node>();
    const ride = () => {
      poster.picture = 'found';
      head.picture = 'happy';
      girl.picture = 'riding';
      blanket.active = false;
      saddle.active = true;
      girl.run(hopTo(SADDLE, 0.4, { height: 90 }));
      pony.run(wait(0.35), together(hopTo(STEP_OUT, 0.45, { height: 70 }), scaleTo(GROWTH, 0.45)), bob(2));
      donkey.run(wait(1.1), 'nibbling', set({ z: 1, x: 330, y: -295 }), moveTo({ x: 178 }, 0.3));
    };

    this.touch(donkey, () => this.react(donkey, 'found'));
    this.touch(girl, () => this.react(girl, 'puzzled', 0.9));
    for (const [piece, ownSlot] of slots)
      this.drag(piece, {
        drop: (touch) => {
          // Moving a piece that is already in the pony is a mistake too, and sends it back to the blanket.
          const wasPlaced = placed.delete(piece);
          // With its stick, the whole head would reach its slot from that of the body.
          const fits = !wasPlaced && meet(piece === head ? middleOf(head, 0.25) : piece, ownSlot);
          this.react(girl, fits ? 'amazed' : 'puzzled', 0.9);
          if (piece === head) head.picture = fits ? 'mounted' : 'toy';
          if (!fits) return this.reject(touch, piece);
          this.put(piece, ownSlot);
          placed.add(piece);
          if (placed.size < slots.size) return;
          this.right(touch, 2.6);
          ride();
        },
      });
  }
}
