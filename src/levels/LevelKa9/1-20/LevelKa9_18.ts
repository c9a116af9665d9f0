import {
  bob,
  counter,
  eased,
  hopTo,
  KaLevel,
  levelScene,
  moveTo,
  picture,
  scaleTo,
  together,
  wait,
  wobble,
} from '#kit';

const triangle = (key: string, count: number, x: number, y: number) =>
  picture(key, { x, y }, { count: picture(`count${count}`, { y: 22, active: false }) });

const scene = levelScene('这棵树一共用了几块三角形？', {
  night: picture('night', { y: 75 }),
  trunk: picture({ plain: 'trunk', leftOut: 'trunkLeftOut', counting: 'trunkCounting' }, { y: -150 }),
  remark: picture({ none: null, andMe: 'andMe', allFive: 'allFive' }, { y: -62 }),
  input: counter(),
  triangles: [
    triangle('graph_1', 5, 30, -55),
    triangle('graph_2', 4, -20, 85),
    triangle('graph_3', 3, 0, -15),
    triangle('graph_4', 2, 0, 115),
    triangle('graph_5', 1, 0, 230),
  ],
  doneCounting: picture('doneCounting', { active: false }),
});

/** Where each triangle lines up to be counted, and its scale there. */
const LINE_UP = [
  { x: 160, y: -90, scale: 1 },
  { x: -160, y: -95, scale: 1 },
  { x: 125, y: 90, scale: 0.72 },
  { x: -125, y: 85, scale: 0.8 },
  { x: 0, y: 250, scale: 1 },
];

/** Where each of the two that hide pops out after a wrong answer, and where it leaves a corner in sight. */
const PEEPS = [
  { out: { x: 165, y: -30 }, back: { x: 86, y: -55 } },
  { out: { x: -165, y: 90 }, back: { x: -78, y: 92 } },
];

/** How far the triangles can be pulled, so that none lies over the question or the input. */
const REACH = { side: 190, bottom: -110, top: 265 };

/**
 * "How many triangles went into this tree?" Five: pull it apart, and two more come out from behind its three tiers.
 * Each wrong answer makes one of them peep out: it thinks that this is hide-and-seek. The trunk is no triangle, and
 * feels left out until it may call the roll.
 */
export class LevelKa9_18 extends KaLevel.on(scene) {
  openTouch() {
    const { trunk, remark, input, triangles, doneCounting } = this;
    this.drag(triangles, {
      miss: 'stay',
      within: ({ x, y }) => Math.abs(x) <= REACH.side && y >= REACH.bottom && y <= REACH.top,
    });
    this.answer(input, 5, {
      delay: 2.8,
      solved: () => {
        trunk.run(wait(0.4), 'leftOut', wait(1.3), 'counting', bob());
        remark.run(wait(0.4), 'andMe', wait(1.3), 'allFive');
        for (const [i, { scale, ...place }] of LINE_UP.entries()) {
          const piece = triangles[i]!;
          piece.child('count')!.active = true;
          piece.run(together(hopTo(place, 0.5, { height: 50 }), scaleTo(scale, 0.5)));
        }
      },
      missed: () => {
        for (const piece of triangles.slice(2)) piece.runIfIdle(wobble(2, 4));
        const next = PEEPS.findIndex((_peep, i) => {
          const { busy, startPos, x, y } = triangles[i]!;
          return !busy && x === startPos.x && y === startPos.y;
        });
        const peep = PEEPS[next];
        if (!peep) return;
        triangles[next]!.run(eased(moveTo(peep.out, 0.3), 'out'), wobble(2, 8), moveTo(peep.back, 0.2));
        doneCounting.position = { x: 0.9 * peep.out.x, y: peep.out.y + 95 };
        this.showBriefly(doneCounting);
      },
    });
  }
}
