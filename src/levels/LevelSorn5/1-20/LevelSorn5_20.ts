import {
  beyondEdge,
  layer,
  levelScene,
  moveTo,
  picture,
  SornLevel,
  scaleTo,
  show,
  squash,
  stretch,
  together,
  wait,
} from '#kit';

/** A girl who pulls at the rope, without the corners beside her and the grass below her arms. */
const PULLER = [
  [-95, -245],
  [-95, -150],
  [-45, -60],
  [-160, 0],
  [-160, 80],
  [-110, 110],
  [-110, 245],
  [160, 245],
  [160, 80],
  [95, -20],
  [140, -245],
] as const;

/** The height of the rope, which runs through all fists. */
const ROPE_Y = -122;
/** The height at which she hangs up the rope in the end, as a washing line. */
const LINE_Y = 40;

const scene = levelScene('拔河比赛，谁才是大力士？', {
  farm: layer({
    backdrop: picture('farm', { y: -40 }),
    rope: picture('rope', { y: ROPE_Y, springy: false }),
    girl1: picture(
      { pulling: 'girl1', tumbling: 'girl1_1' },
      { x: -80, y: -150, life: 'shiver', outline: PULLER, exact: true },
    ),
    girl2: picture(
      { pulling: 'girl2', tumbling: 'girl2_1' },
      { x: 125, y: -150, life: 'shiver', outline: PULLER, exact: true },
    ),
    laundry: picture('laundry', { y: LINE_Y - 50, active: false, springy: false }),
    girl3: picture(
      { sipping: 'girl3', cheering: 'girl3Cheering' },
      {
        y: -150,
        life: 'breathe',
      },
    ),
  }),
});

/** The least distance from the strongest woman to the edge of the screen, in units. */
const GAP = 25;
/** How far to the right of her middle she holds the rope, in units. */
const FIST = 110;
/** How far the view moves towards her for each halving of the distance between two fingers, in units. */
const PINCH_PAN = 300;

/**
 * "A tug of war. Who is the strongest?" Follow the rope: pan to the left, and tap the granny who holds it with one
 * hand: it is her washing line.
 */
export class LevelSorn5_20 extends SornLevel.on(scene) {
  openTouch() {
    const { laundry, farm, rope, girl1, girl2, girl3 } = this;
    beyondEdge(girl3, 'left', GAP);
    stretch(rope, { x: girl3.x + FIST, y: ROPE_Y }, { x: girl2.x + 40, y: ROPE_Y });
    const { width } = this.node;
    this.scroll(farm, -width, width);
    // Pinching, to see more of the farm, shows more of it on her side.
    this.touch(this.node, 'move', ({ spread }) => {
      if (spread < 1) farm.x = Math.min(width, farm.x - PINCH_PAN * Math.log2(spread));
    });
    this.decoy([girl1, girl2], (_touch, girl) => this.react(girl, 'tumbling', 0.4));
    this.touch(girl3, (touch) => {
      this.right(touch, 2.6);
      // She had only come to hang up her washing.
      laundry.x = girl3.x + 282;
      laundry.run(wait(0.9), show(), squash());
      girl3.picture = 'cheering';
      // Both land at her feet, and the view follows.
      for (const [i, loser] of [girl1, girl2].entries())
        loser.run('tumbling', together(moveTo({ x: girl3.x + 200 + 135 * i, y: -290 }, 0.4), scaleTo(0.6, 0.4)));
      stretch(rope, { x: girl3.x + FIST, y: LINE_Y }, { x: girl3.x + 170 + width / 2, y: LINE_Y });
      this.put(farm, { x: -girl3.x - 158 }, 0.4);
    });
  }
}
