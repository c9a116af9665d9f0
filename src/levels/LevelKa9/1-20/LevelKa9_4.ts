import { area, inOutline, KaLevel, levelScene, moveTo, picture, pulse, show, wait, wobble } from '#kit';

/** The ostrich, without the corner above its back, where the tree is seen, and those beside its legs. */
const OSTRICH = [
  [-141, 234],
  [-11, 234],
  [-11, 80],
  [141, 80],
  [141, -80],
  [65, -120],
  [65, -233],
  [-60, -233],
  [-60, -140],
  [-115, -90],
] as const;

const scene = levelScene('狮子来了，快帮鸵鸟躲起来！', {
  desert: picture('desert', { y: -40 }),
  sun: picture('sun', { x: 160, y: 275, life: 'breathe' }),
  lion: picture(
    { prowling: 'lion', laughing: 'lionLaughing', puzzled: 'lionPuzzled' },
    { x: -140, y: 5, life: 'breathe' },
  ),
  tree: picture('tree', { x: 135, y: 45, life: 'sway' }),
  sandBehind: picture('soil_1', { x: -75, y: -380 }),
  ostrich: picture(
    { scared: 'ostrich_1', tickled: 'ostrichTickled', hiding: 'ostrich_2' },
    { x: 100, y: -185, life: 'shiver', outline: OSTRICH, exact: true },
    { head: area({ x: -76, y: 167, width: 130, height: 134 }) },
  ),
  sandInFront: picture('soil_2', { x: -40, y: -398 }),
  periscope: picture('periscope', { x: -178, y: -255, active: false }),
  stone: picture('stone', { x: -180, y: -225 }),
  wonder: picture({ none: null, feet: 'treeWithFeet', alone: 'wonder', asking: 'wonderAsking' }, { x: -108, y: 155 }),
});

/** Where the ostrich stands behind the tree, which hides its body, but neither head nor feet. */
const BEHIND_TREE = { x: 104, y: 95, scale: 0.8 };

/** "The lion is coming. Hide the ostrich!" Touch its head: an ostrich hides by sticking that into the sand. */
export class LevelKa9_4 extends KaLevel.on(scene) {
  openTouch() {
    const { sun, lion, tree, ostrich, head, sandInFront, periscope, stone, wonder } = this;
    const laugh = () => {
      this.react(lion, 'laughing');
      lion.runIfIdle(wobble(3, 5));
    };
    this.drag([tree, sun, stone], { missed: laugh });
    this.touch(lion, laugh);
    this.decoy(ostrich, () => {
      this.react(ostrich, 'tickled', 0.8);
      laugh();
    });
    this.touch(ostrich, 'lift', (touch) => {
      if (!inOutline(tree, touch)) return;
      this.flash(ostrich, BEHIND_TREE);
      this.flash(tree, { z: 1 });
      this.react(wonder, 'feet');
    });
    this.touch(head, (touch) => {
      this.right(touch, 1.55);
      // It comes back from behind the tree.
      for (const thing of [ostrich, tree]) this.flash(thing, {});
      ostrich.picture = 'hiding';
      sandInFront.runIfIdle(pulse());
      lion.picture = 'puzzled';
      wonder.run('alone', wait(0.9), 'asking');
      // Its neck is long enough to come up again under the stone.
      periscope.run(wait(0.9), show());
      stone.run(wait(0.9), moveTo({ x: -176, y: -150 }, 0.15));
    });
  }
}
