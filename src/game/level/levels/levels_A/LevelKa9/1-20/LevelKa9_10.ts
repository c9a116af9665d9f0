import { inTurn, KaLevel, layer, levelScene, moveBy, picture, times } from '#kit';

const scene = levelScene('小狗想睡觉，怎么办？', {
  room: picture('room', { y: -20 }),
  sunbeam: picture('sunbeam', { x: -60, y: -130 }),
  sun: picture('sun', { x: -88, y: 130 }),
  rightCurtain: picture('curtain', { x: 118, y: 105 }),
  // The left curtain is anchored at its free edge, so its x tells how far it is drawn.
  track: layer({ leftCurtain: picture('curtain', { x: -285, y: 105, anchorX: 1 }) }, { x: 115 }),
  rod: picture('line', { y: 275 }),
  darkness: picture('darkness', { y: -20, active: false }),
  dog: picture({ awake: 'dog', asleep: 'dogAsleep' }, { y: -205 }),
});

/** The x in the track at which the left curtain's fixed edge hangs. */
const FIXED_EDGE_X = -350;
/** The x in the track between which the free edge can be pulled. */
const FREE_EDGE_X = { min: -300, max: -100 };
/** The x in the track beyond which the free edge hides the sun. */
const SUN_HIDDEN_X = -130;
/** The x in the track at which the two curtains meet. */
const CLOSED_X = -115;

/** "The puppy wants to sleep. What now?" Draw the left curtain: the sun can't be put out, but it can be shut out. */
export class LevelKa9_10 extends KaLevel.on(scene) {
  openTouch() {
    const { sun, sunbeam, leftCurtain, rightCurtain, darkness, dog } = this;
    const stretchCurtain = () => {
      leftCurtain.width = leftCurtain.x - FIXED_EDGE_X;
    };
    leftCurtain.slices = { left: 8, right: 8, top: 0, bottom: 0 };
    stretchCurtain();

    this.decoy([dog, sun]);
    this.drag(leftCurtain, {
      axis: 'x',
      within: ({ x }) => x > FREE_EDGE_X.min && x < FREE_EDGE_X.max,
      moved: (touch) => {
        stretchCurtain();
        if (leftCurtain.x <= SUN_HIDDEN_X) return;
        this.put(leftCurtain, { x: CLOSED_X });
        stretchCurtain();
        sunbeam.active = false;
        darkness.active = true;
        dog.picture = 'asleep';
        this.right(touch, 1.55);
      },
      miss: 'stay',
    });
    // The right curtain is drawn already, and only sways.
    this.touch(rightCurtain, { when: () => !rightCurtain.busy }, () => {
      rightCurtain.run(times(2, inTurn(moveBy({ x: 5 }, 0.05), moveBy({ x: -5 }, 0.05))));
    });
  }
}
