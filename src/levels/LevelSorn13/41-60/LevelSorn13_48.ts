import {
  eased,
  levelScene,
  mask,
  meet,
  middleOf,
  moveBy,
  type Node,
  picture,
  randomInt,
  Sorn13Level,
  show,
  wait,
} from '#kit';

const HOLES = [
  { x: -122, y: 112 },
  { x: 122, y: 112 },
  { x: -122, y: -165 },
  { x: 122, y: -165 },
];
const scene = levelScene('这只地鼠滑头得很，想办法敲中它', {
  farm: picture('farm', { y: -40 }),
  holes: HOLES.map((place) => picture('floor1', place)),
  windows: HOLES.map(({ x, y }) => mask({ x, y: y + 80, width: 236, height: 180 }, {})),
  mole: picture({ sly: 'mouse1', laughing: 'moleLaughing', caught: 'mouse2' }, { life: 'breathe' }),
  brothers: HOLES.slice(1).map(() => picture('moleYielding', { active: false, life: 'breathe' })),
  fronts: HOLES.map((place) => picture('floor2', place)),
  stones: [-185, -73, 39].map((x) => picture('stone', { x, y: -355 })),
  mallet: picture('stick', { x: 176, y: -335 }),
});

/** How far above a hole's middle a stone lies on it, and how far a mole's head lifts it from there. */
const STONE_Y = 32;
const LIFTED = 146;

/**
 * "This mole is a slippery one: hit it." Block the three other holes with the stones, and then hit it. Up come its
 * three brothers, each with a stone on his head, and give up too.
 */
export class LevelSorn13_48 extends Sorn13Level.on(scene) {
  openTouch() {
    const { holes, windows, mole, brothers, stones, mallet } = this;
    const blocked = new Set<number>();
    const placed = new Set<Node>();
    const trapped = () => placed.size === stones.length;
    let home = 0;
    windows[home]!.add(mole);
    const hop = () => {
      this.react(mole, 'laughing');
      if (trapped()) return;
      const from = home;
      while (home === from || blocked.has(home)) home = randomInt(0, holes.length - 1);
      windows[home]!.add(mole);
    };

    this.decoy(mole, 'press', hop);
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
      drop: () => {
        if (meet(middleOf(mole, 0.7), middleOf(mallet, 0.7))) {
          this.play('click');
          if (trapped()) return catchIt();
          this.wrong(mallet);
          hop();
        }
        this.sendHome(mallet, 0.25);
      },
    });
    const catchIt = () => {
      this.right(mallet, 2.4);
      this.sendHome(mallet, 0.4);
      // First it is as flat as a pancake.
      mole.picture = 'caught';
      this.flash(mole, { scaleX: 1.25, scaleY: 0.45, y: -58 }, 0.6);
      for (const [i, hole] of [...blocked].entries()) {
        windows[hole]!.add(brothers[i]!);
        brothers[i]!.run(wait(0.7), show());
      }
      for (const stone of stones) stone.run(wait(0.7), eased(moveBy({ y: LIFTED }, 0.25), 'backOut'));
    };
  }
}
