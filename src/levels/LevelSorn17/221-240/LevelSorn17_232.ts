import {
  area,
  bob,
  eased,
  hopTo,
  levelScene,
  meetAlone,
  moveBy,
  moveTo,
  type Node,
  picture,
  place,
  SornLevel,
  set,
  shaken,
  show,
  stir,
  type Touch,
  wait,
  wobble,
} from '#kit';

/** A step of the ladder at height `y`. It takes a cloud from 45 units below that up to the crown of the tree. */
const rung = (x: number, y: number) => area({ x, y, width: 330, height: 130 - y, anchorY: 45 / (130 - y) });
const cloud = (x: number, y: number) => picture({ plain: 'cloud', carrying: 'cloudCarrying' }, { x, y, life: 'float' });

/** The tree, without the playground beside its trunk. */
const TREE = [
  [-172, 325],
  [172, 325],
  [172, 80],
  [75, 30],
  [105, -325],
  [-100, -325],
  [-70, 30],
  [-172, 80],
] as const;

const scene = levelScene('风筝挂在树上了，怎么取下来？', {
  playground: picture('playground', { y: -40 }),
  tree: picture('tree', { x: -78, y: -90, outline: TREE, exact: true }),
  kite: picture('kite', { x: -25, y: 95, life: 'sway' }),
  rungs: [rung(45, -130), rung(85, -240), rung(40, -350)],
  girl: picture(
    { sad: 'girl', jumping: 'girlJumping', cheering: 'girlCheering' },
    { x: 160, y: -325, life: 'breathe' },
  ),
  climb: picture('climb', { x: 90, y: -165, active: false }),
  slippery: picture('slippery', { x: 50, y: -180, active: false }),
  elevator: picture('elevator', { x: 120, y: -125, active: false }),
  clouds: [cloud(-165, 305), cloud(55, 300), cloud(165, 200)],
});

/** How far the girl's middle is above that of the cloud on which she stands. */
const ON_TOP = 118;
/** Where the girl lands when she slides down the trunk. */
const FOOT_OF_TREE = { x: -78, y: -325 };
const IN_HAND = { x: -72, y: 40 };

/**
 * "The kite is caught in the tree. How do you get it down?" Stack the three clouds under it: a fire ladder is called
 * 云梯, "cloud ladder".
 */
export class LevelSorn17_232 extends SornLevel.on(scene) {
  openTouch() {
    const { tree, kite, rungs, girl, climb, slippery, elevator, clouds } = this;
    const rungOf = new Map<Node, Node>();
    const fetchKite = () => {
      // The top cloud takes her down again, and the others go home.
      const ride = () => eased(moveBy({ x: 85, y: -260 }, 0.9), 'out');
      const climb = [...rungs].reverse().flatMap(({ x, y }) => [place({ x, y: y + ON_TOP }), wait(0.2)]);
      girl.stopRuns();
      girl.run('cheering', set({ z: 1 }), ...climb, wait(0.5), ride());
      kite.run(set({ z: 2 }), wait(0.5), moveTo(IN_HAND, 0.3), wait(0.3), ride());
      for (const [cloud, rung] of rungOf) {
        cloud.run(wait(1.1), rung === rungs[0] ? ride() : moveTo(cloud.startPos, 0.9));
      }
      elevator.run(wait(2), show());
    };
    const stack = (touch: Touch, cloud: (typeof clouds)[number]) => {
      const taken = [...rungOf.values()];
      const free = rungs.find((one) => !taken.includes(one) && meetAlone(cloud, one));
      cloud.picture = free ? 'carrying' : 'plain';
      if (!free) {
        rungOf.delete(cloud);
        return this.reject(touch, cloud);
      }
      rungOf.set(cloud, free);
      this.put(cloud, free);
      if (rungOf.size < rungs.length) return;
      // Another finger may be holding a cloud that it has pulled out again.
      for (const [one, itsRung] of rungOf) this.put(one, itsRung);
      this.right(undefined, 2.8);
      fetchKite();
    };

    stir(kite);
    stir(tree, 5);
    this.touch([tree, kite], 'move', () => climb.active || this.showBriefly(climb));
    this.decoy([tree, kite, girl], 'tap', () => {
      kite.run(wobble());
      if (girl.busy) return;
      this.react(girl, 'jumping', 0.6);
      girl.run(bob(2, 70));
    });
    // Carried to the tree, she clings to the trunk and slides down.
    this.drag(girl, {
      when: () => !girl.busy,
      tap: 'nothing',
      miss: 'stay',
      missed: () => {
        const clings = meetAlone(girl, tree);
        this.react(girl, 'jumping', 1);
        if (clings) this.showBriefly(slippery);
        const { x } = clings ? FOOT_OF_TREE : girl;
        girl.run(
          moveTo({ x }, 0.1),
          eased(moveTo({ y: FOOT_OF_TREE.y }, 0.5), 'in'),
          wait(0.6),
          hopTo(girl.startPos, 0.5, { height: 30, hops: 2 }),
        );
      },
    });
    const answerShaking = () => {
      if (this.gameOver) return;
      this.tilt(shaken({ progress: () => kite.runIfIdle(wobble()) }), { silent: true }, () => {
        this.showBriefly(climb);
        this.after(2, answerShaking);
      });
    };
    answerShaking();
    this.drag(clouds, { drop: stack });
  }
}
