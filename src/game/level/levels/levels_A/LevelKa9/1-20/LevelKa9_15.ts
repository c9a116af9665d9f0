import { area, hopBy, hopTo, KaLevel, levelScene, picture, type Touch } from '#kit';

/** How far the net hangs below the middle of the backboard, in units. */
const NET_BELOW = 92;

const scene = levelScene('把球投进篮筐', {
  court: picture('court', { y: -20 }),
  pole: picture('ball_box_4', { x: 40, y: -70 }),
  hoop: area(
    { x: 40, y: 150, width: 200, height: 220, anchorY: 0.7 },
    { backboard: picture('ball_box_2'), farRim: picture('ball_box_1', { y: -48 }) },
  ),
  boy: picture({ ready: 'role_1', throwing: 'role_3', cheering: 'boyCheering' }, { x: -148, y: -200 }),
  // The net is no part of the hoop, so that this ball can lie between them.
  ballInNet: picture('ball', { x: 40, active: false }),
  net: picture('ball_box_3', { x: 40, y: 150 - NET_BELOW }),
  flyingBall: picture('ball', { x: -130, y: -10, active: false }),
});

/** The y between which the hoop slides on its pole. */
const HOOP_Y = { min: -60, max: 214 };
/** The y below which the hoop is within the boy's reach. */
const REACH_Y = -50;
/** Where a ball that falls short comes down. */
const GROUND = { x: 60, y: -280 };

/** "Throw the ball into the hoop." Pull the hoop all the way down, then tap the boy: he can't throw any higher. */
export class LevelKa9_15 extends KaLevel.on(scene) {
  openTouch() {
    const { hoop, net, boy, flyingBall, ballInNet } = this;
    let throwing = false;
    const score = (touch: Touch) => {
      boy.picture = 'cheering';
      ballInNet.active = true;
      ballInNet.y = net.y + 30;
      for (const thing of [ballInNet, net]) thing.run(hopBy({}, 0.4, { height: 12, hops: 2 }));
      this.right(touch, 1.55);
    };
    const fallShort = (touch: Touch) => {
      boy.picture = 'ready';
      throwing = false;
      this.wrong(touch);
    };

    this.drag(hoop, {
      when: () => !throwing,
      axis: 'y',
      within: ({ y }) => y > HOOP_Y.min && y < HOOP_Y.max,
      moved: () => {
        net.y = hoop.y - NET_BELOW;
      },
      miss: 'stay',
    });
    this.touch(boy, { when: () => !throwing }, (touch) => {
      throwing = true;
      boy.picture = 'throwing';
      flyingBall.active = true;
      const inReach = hoop.y < REACH_Y;
      flyingBall.run(hopTo(inReach ? net : GROUND, 1, { height: 200, hops: 1 }), () => {
        flyingBall.active = false;
        this.sendHome(flyingBall);
        if (inReach) score(touch);
        else fallShort(touch);
      });
    });
  }
}
