import { hide, hopBy, KaLevel, layer, levelScene, meet, moveTo, picture, place, set, show, wait, wobble } from '#kit';

/** The y of the head at the start. */
const START_Y = 28;
/** The y at which the head is among the leaves, and the neck has the full length of its picture. */
const LEAVES_Y = 245;
/** The y between which the head can be pulled. */
const HEAD_Y = { min: 24, max: 250 };
/** The share of its full length that the neck loses for each unit that the head is below the leaves. */
const SHRINK_PER_UNIT = 0.0035;

/** The share of its full length with which the neck reaches a head at this y. */
const neckShare = (headY: number) => 1 - (LEAVES_Y - headY) * SHRINK_PER_UNIT;

/** The full length of the neck, in units. */
const NECK = 286;
/** The part of the neck that is seen below a head at this y. */
const seenNeck = (headY: number) => {
  const top = NECK * neckShare(headY);
  return [
    [-38, 0],
    [-38, top],
    [38, top],
    [38, 0],
  ] as const;
};

/** The head with its ears and horns, without the corners where the tree and the neck are seen. */
const HEAD = [
  [-40, 90],
  [40, 90],
  [40, 55],
  [100, 55],
  [100, 8],
  [64, 0],
  [56, -88],
  [-62, -88],
  [-66, 0],
  [-100, 8],
  [-100, 55],
  [-40, 55],
] as const;

/** The tree, without the savannah that is seen beside its trunk, and the sky round its crown. */
const TREE = [
  [-110, 355],
  [110, 355],
  [189, 270],
  [189, 110],
  [130, 45],
  [75, 30],
  [120, -355],
  [-110, -355],
  [-75, 30],
  [-130, 45],
  [-188, 110],
  [-188, 270],
] as const;

const scene = levelScene('这只长颈鹿怎样才能吃到树叶？', {
  savannah: picture('savannah', { y: -40 }),
  tree: picture('tree', { x: -62, y: -25, life: 'sway', outline: TREE, exact: true }),
  tortoise: picture(
    {
      waiting: 'tortoise',
      stoodOn: 'tortoiseHiding',
      fed: 'tortoiseFed',
      amazed: 'tortoiseAmazed',
      feasting: 'tortoiseFeasting',
    },
    { x: -140, y: -388, life: 'breathe', emptyCorners: { upperRight: [68, 52] } },
  ),
  leaf: picture('leaf', { x: -215, active: false }),
  giraffe: layer(
    {
      neck: picture('giraffe_2', {
        x: -47,
        y: -87,
        anchorY: 0,
        fill: 'up',
        share: neckShare(START_Y),
        outline: seenNeck(START_Y),
        exact: true,
      }),
      body: picture('giraffe_3', { x: 10, y: -178 }),
      head: picture(
        {
          hungry: 'giraffe_1',
          pouting: 'headPouting',
          straining: 'headStraining',
          amazed: 'headAmazed',
          chewing: 'headChewing',
          delighted: 'headDelighted',
        },
        { x: -57, y: START_Y, outline: HEAD, exact: true },
      ),
    },
    { x: 115, y: -138, life: 'breathe', springy: false },
  ),
  noStool: picture('noStool', { x: -85, y: -285, active: false }),
  thanks: picture('thanks', { x: -145, y: 108, active: false }),
  hearts: picture('hearts', { x: 195, y: 170, active: false, life: 'float' }),
});

/** Where the tortoise is stood on, and how much that lifts the giraffe, in units. */
const UNDERFOOT = { x: 98, y: -388 };
const STEP = 50;

/** "How can this giraffe get at the leaves?" Pull its head up: its neck is far too short, and stretches. */
export class LevelKa9_44 extends KaLevel.on(scene) {
  openTouch() {
    const { noStool, tree, tortoise, leaf, giraffe, neck, body, head, hearts, thanks } = this;
    // As a stool it is too low, and offended.
    this.drag(tortoise, {
      tap: () => tortoise.runIfIdle(wobble()),
      drop: () => {
        if (giraffe.busy || !meet(tortoise, body)) return this.sendHome(tortoise);
        tortoise.position = UNDERFOOT;
        this.react(tortoise, 'stoodOn', 1.6);
        this.showBriefly(noStool);
        this.react(head, 'straining', 1);
        giraffe.run(hopBy({ y: STEP }, 0.3, { height: 20 }), wait(0.9), hopBy({ y: -STEP }, 0.3, { height: 20 }), () =>
          this.sendHome(tortoise),
        );
      },
    });
    // Shaking the tree only feeds the tortoise.
    this.decoy(tree, () => {
      if (leaf.busy) return;
      tree.run(wobble(2, 1.5));
      this.react(head, 'pouting');
      leaf.run(place({ y: 110 }), show(), moveTo({ y: -370 }, 0.7), hide(), () => this.react(tortoise, 'fed', 1));
    });
    // Jumping is not nearly enough.
    const jump = () => {
      if (giraffe.busy) return;
      giraffe.run(hopBy({}, 0.6, { height: 30, hops: 2 }));
      this.react(head, 'straining', 0.7);
    };
    this.decoy([neck, body], jump);
    this.drag(head, {
      axis: 'y',
      tap: jump,
      within: ({ y }) => y > HEAD_Y.min && y < HEAD_Y.max,
      miss: 'stay',
      moved: () => {
        neck.share = neckShare(head.y);
        neck.outline = seenNeck(head.y);
        head.picture = head.y > START_Y ? 'amazed' : 'hungry';
        if (neck.share < 1) return;
        this.right(body, 3);
        head.flip(['chewing', 'delighted'], { fps: 3, times: Infinity });
        hearts.active = true;
        // The tortoise has learnt it by watching.
        tortoise.run('amazed', wait(1.4), set({ z: 1 }), 'feasting');
        thanks.run(wait(1.4), set({ z: 2, active: true }));
      },
    });
  }
}
