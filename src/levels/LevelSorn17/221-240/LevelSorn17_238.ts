import {
  area,
  hopBy,
  hopTo,
  inOutline,
  layer,
  levelScene,
  type Node,
  picture,
  place,
  SornLevel,
  show,
  stir,
  type Touch,
  turnTo,
  wait,
  wobble,
} from '#kit';

/** The upright shoe: a boot on a thin heel, which is twice as high. */
const HIGH_HEEL = [
  [-79, 100],
  [-79, 150],
  [10, 264],
  [79, 264],
  [79, -264],
  [25, -264],
  [25, 100],
] as const;

/** The mouse, without its tail. */
const MOUSE = [
  [-40, 59],
  [89, 59],
  [60, -59],
  [-45, -59],
] as const;

const scene = levelScene('看全了再选，哪只鞋增高最多？', {
  room: layer(
    {
      shop: picture('shop', { y: -40 }),
      giraffe: picture({ aloof: 'giraffe', amazed: 'giraffeAmazed' }, { x: 158, y: 45, life: 'breathe' }),
      lowShoes: [
        picture('shoe1', { x: -42, y: 46 }),
        picture('shoe2', { x: -185, y: 64 }),
        picture('shoe3', { x: -185, y: -117 }),
        picture('shoe5', { x: -45, y: -90 }),
        picture('shoe6', { x: 180, y: -345 }),
      ],
      fallenShoe: picture(
        'shoe4',
        { y: -360, rotation: 90, outline: HIGH_HEEL, exact: true },
        // What shows of it at the edge of the screen, however wide this is.
        { toe: area({ x: 40, y: 200, width: 60, height: 60 }) },
      ),
      mouse: picture(
        { hopeful: 'mouse', letDown: 'mouseLetDown', asking: 'mouseAsking', thrilled: 'mouseThrilled' },
        { x: 20, y: -228, life: 'breathe', outline: MOUSE, exact: true },
      ),
    },
    { width: 900, height: 1136 },
  ),
  whoSpoke: picture({ giraffe: 'whoSpoke', mouse: 'mouseAsks' }, { x: -80, y: 292, active: false, life: 'float' }),
});

/** How much of the fallen shoe is on the screen at the start, in units. */
const PEEP = 130;
/** How far the shop gives way. It reaches no further beyond the widest screen. */
const GIVE = 22;

/**
 * "See them all before you choose: which shoe makes you tallest?" Pull the fallen shoe into view and tap it: its heel
 * reaches far off the screen.
 */
export class LevelSorn17_238 extends SornLevel.on(scene) {
  openTouch() {
    const { room, giraffe, whoSpoke, lowShoes, fallenShoe, mouse } = this;
    const halfWidth = this.node.width / 2;
    let pulled = false;
    const choose = (touch: Touch, shoe: Node) => {
      if (shoe !== fallenShoe || !pulled) {
        this.wrong(touch);
        this.react(mouse, 'letDown', 1.3);
        shoe.runIfIdle(wobble());
        return;
      }
      this.right(touch, 2);
      fallenShoe.run(turnTo(0, 0.3));
      this.put(fallenShoe, { x: -12, y: -28 }, 0.3);
      mouse.run('thrilled', wait(0.2), hopTo({ x: -8, y: 262 }, 0.3, { height: 80 }));
      // The giraffe's own words.
      whoSpoke.run('mouse', place({ x: -150 }), wait(0.7), show());
    };

    // The shoe lies on its back, so its height runs along the floor.
    fallenShoe.x = PEEP - halfWidth - fallenShoe.height / 2;
    stir(room, GIVE);
    this.touch(giraffe, 'lift', () => this.showBriefly(whoSpoke));
    // However high it jumps, it stays a mouse. A tap on it means the shoe that has been dragged behind it.
    this.touch(mouse, 'tap', (touch) => {
      if (inOutline(fallenShoe, touch)) return choose(touch, fallenShoe);
      this.react(mouse, 'letDown', 1.3);
      mouse.runUntouched(hopBy({}, 0.5, { height: 130 }));
    });
    // Any pull counts, even one that the shoe doesn't follow.
    this.touch(fallenShoe, 'move', () => {
      pulled = true;
      giraffe.picture = 'amazed';
    });
    this.drag(fallenShoe, {
      within: ({ x, y }) => x >= fallenShoe.startPos.x && x <= halfWidth && Math.abs(y) <= this.node.height / 2,
      tap: 'nothing',
      miss: 'stay',
      missed: (touch) => touch.over(mouse) && this.react(mouse, 'asking'),
    });
    this.touch([...lowShoes, fallenShoe], 'tap', choose);
  }
}
