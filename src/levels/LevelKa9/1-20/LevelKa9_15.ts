import { area, bob, eased, hopBy, hopTo, KaLevel, levelScene, moveTo, picture, place, type Touch, wait } from '#kit';

/** How far the pictures of the hoop lie above the y by which it is judged, in units. */
const RISE = 62;
/** The y at which the hoop starts. */
const START_Y = 170;

const scene = levelScene('帮小明投进一个球', {
  yard: picture('yard', { y: -40 }),
  pole: picture('ball_box_4', { x: 90, y: -85 }),
  hoop: area(
    {
      x: 90,
      y: START_Y,
      width: 240,
      height: 300,
      anchorY: 0.38,
      // Beside the sleeve, below the board.
      emptyCorners: { lowerLeft: [90, 150], lowerRight: [90, 150] },
    },
    { sleeve: picture('ball_box_1', { y: -55 }), board: picture('ball_box_2', { y: RISE }) },
  ),
  boy: picture(
    { doubtful: 'role_1', sure: 'boySure', throwing: 'role_3', cheering: 'boyCheering' },
    { x: -108, y: -255, life: 'breathe' },
  ),
  // Behind the net, in which it ends up.
  cat: picture(
    { asleep: 'catAsleep', startled: 'catStartled', inNet: 'catInNet' },
    { x: 170, y: -370, life: 'breathe' },
  ),
  ball: picture('ball', { x: -108, y: -320 }),
  // The net is no part of the hoop, so that the ball can pass between them.
  net: picture('ball_box_3', { x: 90, y: START_Y + RISE }),
});

/** The y between which the hoop slides on its pole. */
const HOOP_Y = { min: -60, max: 214 };
/** The y below which the hoop is within the boy's reach. */
const REACH_Y = -50;
/** Where a throw begins, and where it ends: in the lowered ring, or clearly short of a ring at any other height. */
const THROW = { from: { x: -100, y: -140 }, ring: { x: 90, y: -15 }, short: { x: 20, y: -170 } };
/** Where the cat sits in the lowered net. */
const HAMMOCK = { x: 90, y: 0 };
/** The y of a ball that lies on the ground. */
const GROUND_Y = -385;

/** "Help Xiaoming score a basket." Pull the hoop all the way down, then tap the boy: he can't throw any higher. */
export class LevelKa9_15 extends KaLevel.on(scene) {
  openTouch() {
    const { hoop, net, boy, ball, cat } = this;
    let throwing = false;
    const inReach = () => hoop.y < REACH_Y;
    const startleCat = () => {
      this.react(cat, 'startled', 1);
      cat.run(bob(1, 70));
    };
    const score = (touch: Touch) => {
      this.right(touch, 1.55);
      boy.picture = 'cheering';
      boy.run(bob(4));
      net.run(bob(1, -12));
      const fall = eased(moveTo({ y: GROUND_Y }, 0.4), 'in');
      ball.runAs('flight', moveTo({ y: -80 }, 0.35), fall, hopBy({ x: -60 }, 0.7, { height: 70, hops: 2 }));
      // So low a net is a hammock.
      cat.run(wait(0.6), 'inNet', hopTo(HAMMOCK, 0.5, { height: 130 }), () => net.run(bob(2, -10)));
    };
    const fallShort = (touch: Touch) => {
      this.wrong(touch);
      throwing = false;
      boy.picture = 'doubtful';
      const ontoCat = moveTo({ x: cat.x - 40, y: cat.y + 70 }, 0.4);
      ball.runAs('flight', ontoCat, startleCat, hopTo(ball.startPos, 0.5, { height: 110 }));
    };

    this.touch(cat, { when: () => !cat.busy }, startleCat);
    this.drag(hoop, {
      when: () => !throwing,
      axis: 'y',
      within: ({ y }) => y > HOOP_Y.min && y < HOOP_Y.max,
      miss: 'stay',
      moved: () => {
        net.y = hoop.y + RISE;
        boy.picture = inReach() ? 'sure' : 'doubtful';
      },
    });
    this.touch(boy, { when: () => !throwing }, (touch) => {
      throwing = true;
      boy.picture = 'throwing';
      const [end, land] = inReach() ? [THROW.ring, score] : [THROW.short, fallShort];
      ball.runAs('flight', place(THROW.from), hopTo(end, 1, { height: 200 }), () => land(touch));
    });
  }
}
