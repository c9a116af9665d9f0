import {
  bob,
  KaLevel,
  levelScene,
  moveBy,
  moveTo,
  outlinesMeet,
  picture,
  pulse,
  scaleTo,
  show,
  together,
  wait,
  wobble,
} from '#kit';

/** The crown and the trunk of the apple tree. Beside the trunk one sees the garden. */
const TREE = [
  [-180, 150],
  [-110, 225],
  [110, 225],
  [180, 150],
  [180, -75],
  [95, -75],
  [95, -225],
  [-80, -225],
  [-80, -75],
  [-180, -75],
] as const;

/** The clipped crown and the tub of the little tree. */
const TUB_TREE = [
  [-35, 123],
  [35, 123],
  [68, 85],
  [90, 15],
  [85, -30],
  [65, -42],
  [50, -118],
  [-50, -118],
  [-65, -42],
  [-85, -30],
  [-90, 15],
  [-68, 85],
] as const;
/** The bird and its microphone, without the tail: who sees that much has found it. */
const SINGER = [
  [-35, 45],
  [15, 45],
  [20, -40],
  [-50, -40],
  [-50, -10],
] as const;

const scene = levelScene('小鸟不见了，帮他找出来', {
  garden: picture('garden', { y: -40 }),
  appleTree: picture('tree_1', { x: -70, y: 40, outline: TREE, exact: true }),
  owl: picture('owl', { x: -55, y: 180, active: false }),
  complaint: picture('complaint', { x: 95, y: 290, active: false }),
  perch: picture('perch', { x: 138, y: -338 }),
  bird: picture('bird', { x: 138, y: -268, life: 'breathe', outline: SINGER }),
  tail: picture('tail', { x: 196, y: -196, rotation: -38, active: false, life: 'sway' }),
  tubTree: picture('tree_2', { x: 138, y: -290, outline: TUB_TREE }),
  music: picture('music', { x: 70, y: -95, life: 'float' }),
  boy: picture({ sad: 'role_1', bumped: 'boyBumped', glad: 'role_2' }, { x: -145, y: -268, life: 'breathe' }),
});

/**
 * "His bird is gone. Find it." Carry the little tree in the tub aside: the song comes from there, not from the nest. A
 * tree that still covers the bird springs back, and bares its tail for a moment.
 */
export class LevelKa10_1 extends KaLevel.on(scene) {
  openTouch() {
    const { appleTree, owl, complaint, bird, tail, tubTree, music, boy } = this;
    this.decoy(boy, () => boy.runIfIdle(wobble()));
    this.decoy(appleTree, () => {
      appleTree.runIfIdle(wobble(2, 3));
      this.showBriefly(owl);
      this.react(boy, 'bumped');
    });
    const peep = () => {
      this.showBriefly(tail, 1.2);
      tubTree.runIfIdle(wobble(2, 4));
      music.runIfIdle(pulse(2));
    };
    this.touch(music, peep);
    this.drag(tubTree, {
      fits: () => !outlinesMeet(tubTree, bird),
      hit: () => {
        this.right(bird, 1.5);
        boy.picture = 'glad';
        tubTree.run(together(moveTo({ x: 25, y: -125 }, 0.3), scaleTo(0.8, 0.3)));
        music.run(moveTo({ x: 180, y: -115 }, 0.3));
        bird.run(together(scaleTo(1.5, 0.3), moveBy({ y: 20 }, 0.3)), bob(3));
        // Not everybody is up by day.
        for (const sleeper of [owl, complaint]) sleeper.run(wait(0.7), show(), pulse(2));
      },
      missed: peep,
    });
  }
}
