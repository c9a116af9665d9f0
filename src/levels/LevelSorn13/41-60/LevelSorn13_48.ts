import {
  eased,
  hopTo,
  levelScene,
  mask,
  meet,
  middleOf,
  moveBy,
  moveTo,
  type Node,
  picture,
  randomInt,
  Sorn13Level,
  wobble,
} from '#kit';

const HOLES = [
  { x: -122, y: 80 },
  { x: 122, y: 80 },
  { x: -122, y: -130 },
  { x: 122, y: -130 },
];
const scene = levelScene('这只地鼠滑头得很，想办法敲中它', {
  farm: picture('farm', { y: -40 }),
  holes: HOLES.map((place) => picture('floor1', place)),
  windows: HOLES.map(({ x, y }) => mask({ x, y: y + 80, width: 236, height: 180 }, {})),
  mole: picture({ sly: 'mouse1', laughing: 'moleLaughing', caught: 'mouse2' }, { life: 'breathe' }),
  brothers: HOLES.slice(1).map(() => picture('moleLaughing', { active: false, life: 'breathe' })),
  fronts: HOLES.map((place) => picture('floor2', place)),
  stones: [-185, -73, 39].map((x) => picture('stone', { x, y: -355 })),
  mallet: picture('stick', { x: 176, y: -335 }),
  yourTurn: picture('yourTurn', { y: -255, active: false }),
});

/** How far above a hole's middle a stone lies on it, and how far a mole's head lifts it from there. */
const STONE_Y = 32;
const LIFTED = 146;
/** Where a mole holds the mallet, seen from the middle of his hole towards the other holes. */
const TO_HAND = { x: 92, y: 90 };

/**
 * "This mole is a slippery one: hit it." Block the three other holes with the stones, and then hit it. Up come its
 * three brothers, each with a stone on his head, and one of them takes the mallet.
 */
export class LevelSorn13_48 extends Sorn13Level.on(scene) {
  openTouch() {
    const { holes, windows, mole, brothers, stones, mallet, yourTurn } = this;
    const blocked = new Set<number>();
    const placed = new Set<Node>();
    let home = 0;
    const settle = () => {
      windows[home]!.add(mole);
      mole.position = { x: 0, y: 0 };
    };
    const hop = () => {
      if (placed.size === stones.length) return;
      const from = home;
      while (home === from || blocked.has(home)) home = randomInt(0, holes.length - 1);
      settle();
      this.react(mole, 'laughing');
    };

    settle();
    const caught = () => {
      mole.picture = 'caught';
      // First he is as flat as a pancake.
      this.flash(mole, { scaleX: 1.25, scaleY: 0.45, y: -58 }, 0.6);
      this.after(0.7, () => {
        for (const [i, hole] of [...blocked].entries()) {
          const brother = brothers[i]!;
          windows[hole]!.add(brother);
          brother.position = { x: 0, y: 0 };
          brother.active = true;
        }
        for (const stone of placed) stone.run(eased(moveBy({ y: LIFTED }, 0.25), 'backOut'));
      });
      // Of the two lower holes one at least has a brother in it.
      const { x, y } = holes[blocked.has(3) ? 3 : 2]!;
      this.after(1.3, () => {
        mallet.stopRuns();
        mallet.run(hopTo({ x: x - Math.sign(x) * TO_HAND.x, y: y + TO_HAND.y }, 0.4, { height: 60 }), wobble(2), () => {
          yourTurn.x = x;
          yourTurn.active = true;
        });
      });
    };
    const trapped = () => placed.size === stones.length;
    /** The mallet comes down by itself on a mole that can't get away. */
    const strike = () => {
      const { x, y } = mole.placeIn(this.node);
      this.right({ x, y }, 3);
      mallet.run(moveTo({ x: x + 50, y: y + 40 }, 0.15), caught, moveTo(mallet.startPos, 0.4));
    };
    this.decoy(mole, { on: 'press', when: () => !trapped() }, hop);
    this.touch(mole, { on: 'press', when: trapped }, strike);
    this.drag(stones, {
      when: (stone) => !placed.has(stone),
      drop: (touch, stone) => {
        const index = holes.findIndex((hole, i) => i !== home && !blocked.has(i) && meet(stone, hole));
        const hole = holes[index];
        if (!hole) {
          this.reject(touch, stone);
          return;
        }
        blocked.add(index);
        placed.add(stone);
        this.put(stone, { x: hole.x, y: hole.y + STONE_Y });
      },
    });
    this.drag(mallet, {
      when: () => !mallet.busy,
      tap: (touch) => (trapped() ? strike() : this.wrong(touch, 'click')),
      drop: () => {
        const hits = meet(middleOf(mole, 0.7), middleOf(mallet, 0.7));
        if (hits) this.play('click');
        if (hits && trapped()) {
          this.right(mallet, 3);
          caught();
          this.put(mallet, mallet.startPos, 0.4);
          return;
        }
        if (hits) {
          this.wrong(mallet);
          hop();
        }
        mallet.run(moveTo(mallet.startPos, 0.25));
      },
    });
  }
}
