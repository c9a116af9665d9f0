import {
  distance,
  fadeTo,
  KaLevel,
  layer,
  levelScene,
  type Motion,
  moveTo,
  type Node,
  picture,
  scaleTo,
  show,
  together,
  upsideDown,
  wait,
  wobble,
} from '#kit';

/** The side of a piece, in units. */
const SIDE = 100;
/** A piece snaps into its slot when it is dropped nearer than this, in units. */
const SNAP = 40;

/** The slot of a piece, counted from 0 row by row, measured from the middle of the frame. */
const slotOf = (index: number) => ({ x: SIDE * ((index % 3) - 1), y: SIDE * (1 - Math.floor(index / 3)) });

const scene = levelScene('帮蝙蝠把这幅画拼完整', {
  library: picture('library', { y: -40 }),
  tray: picture('tray', { y: -250 }),
  painting: layer(
    {
      frame: picture('bg'),
      bottomRow: [6, 7, 8].map((index) => picture(`picture_${index + 1}`, slotOf(index))),
      pieces: [
        picture('picture_1', { x: 150, y: -415 }),
        picture('picture_2', { x: -150, y: -415 }),
        picture('picture_3', { x: 0, y: -415 }),
        picture('picture_4', { x: 0, y: -290 }),
        picture('picture_5', { x: 150, y: -290 }),
        picture('picture_6', { x: -150, y: -290 }),
      ],
      whole: picture('whole', { active: false, springy: false }),
    },
    { y: 100 },
  ),
  bat: picture({ proud: 'bat', laughing: 'batLaughing' }, { x: 160, y: 368, anchorY: 1, life: 'sway' }),
  praise: picture('praise', { x: 95, y: 135, active: false }),
  expert: picture('expert', { x: 78, y: 225, active: false }),
});

/**
 * "Help the bat complete the picture." Drag each piece to its slot, the grass on top: a bat hangs things upside down.
 * Only the tiger in it gets dizzy.
 */
export class LevelKa10_30 extends KaLevel.on(scene) {
  openTouch() {
    const { tray, painting, pieces, whole, bat, praise, expert } = this;
    const slotFor = (piece: (typeof pieces)[number]) => slotOf(pieces.indexOf(piece));
    const placed = new Set<Node>();
    this.touch(bat, () => {
      this.react(bat, 'laughing');
      bat.runIfIdle(wobble());
    });
    // Whoever turns the phone over hangs there like the bat.
    let headDown = false;
    const greet = (reading: Motion) => {
      const turned = upsideDown(reading);
      if (turned && !headDown) {
        this.react(bat, 'laughing', 2.5);
        bat.runIfIdle(wobble(3));
        this.showBriefly(expert, 2.5);
      }
      headDown = turned;
      return false;
    };
    this.tilt(greet, () => {});
    this.drag(pieces, {
      picked: (_touch, piece) => {
        for (const other of pieces) other.z = other === piece ? 1 : 0;
      },
      fits: (piece) => distance(piece, slotFor(piece)) < SNAP,
      missed: (_touch, piece) => {
        placed.delete(piece);
        this.react(bat, 'laughing');
        bat.runIfIdle(wobble());
      },
      hit: (touch, piece) => {
        placed.add(piece);
        this.put(piece, slotFor(piece));
        if (placed.size < pieces.length) return;
        this.right(touch, 2.4);
        whole.active = true;
        whole.z = 2;
        tray.run(fadeTo(0, 0.3));
        painting.run(together(moveTo({ y: -150 }, 0.5), scaleTo(1.3, 0.5)));
        bat.run(together(moveTo({ x: 110 }, 0.4), scaleTo(1.9, 0.4)), wait(0.5), 'laughing', wobble(2));
        praise.run(wait(0.9), show());
      },
    });
  }
}
