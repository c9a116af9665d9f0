import { levelScene, mask, meet, middleOf, moveBy, moveTo, picture, randomInt, Sorn13Level, squash } from '#kit';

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
  cousins: HOLES.slice(1).map(() => picture('mouse1', { active: false })),
  fronts: HOLES.map((place) => picture('floor2', place)),
  stones: [-185, -73, 39].map((x) => picture('stone', { x, y: -355 })),
  mallet: picture('stick', { x: 176, y: -335 }),
  helmets: picture('helmets', { x: -50, y: 325, active: false }),
});

/** How far above a hole's middle a stone lies on it, and how far a mole's head lifts it from there. */
const STONE_Y = 32;
/** How far a mole lifts the stone on its head. */
const HELMET_Y = 118;

/** "This mole is a slippery one: hit it." Block the three other holes with the stones, and then hit it. Its cousins
 * wear the stones as helmets. */
export class LevelSorn13_48 extends Sorn13Level.on(scene) {
  openTouch() {
    const { holes, windows, mole, stones, mallet, cousins, helmets } = this;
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
      mole.run(squash());
      // Under each stone there was a cousin, who has a helmet now.
      const others = windows.filter((_, i) => i !== home);
      this.after(0.8, () => {
        helmets.active = true;
        for (const [i, cousin] of cousins.entries()) {
          others[i]!.add(cousin);
          cousin.position = { x: 0, y: -110 };
          cousin.active = true;
          cousin.run(moveTo({ y: -8 }, 0.35));
        }
        for (const stone of stones) stone.run(moveBy({ y: HELMET_Y }, 0.35));
      });
    };
    const trapped = () => placed.size === stones.length;
    /** The mallet comes down by itself on a mole that can't get away. */
    const strike = () => {
      const { x, y } = mole.placeIn(this.node);
      this.right({ x, y }, 2.8);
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
          this.right(mallet, 2.8);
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
