import { hopTo, KaLevel, levelScene, picture, pulse, show, snapshot, together, turnBy, wait, wobble } from '#kit';
import { onSideways } from '../../LevelSorn17/onSideways';

/** The degrees to either side within which the hoop turns, and within which it counts as upright. */
const TILT = { most: 60, upright: 10 };
/** Where the ball comes down through the hoop, and where it flies off the rim. */
const BALL_END = { scored: { x: -50, y: -200 }, missed: { x: -300, y: 450 } };

/** Where the penguin dunks the ball and itself: behind the net. */
const IN_NET = { x: -25, y: 22 };
const IN_HOOP = { x: -25, y: 135 };

const HOOP_PLACE = { x: -25, y: 125, rotation: 28, springy: false };

const scene = levelScene('点一下篮球，把它投进去', {
  gym: picture('gym', { y: -40 }),
  score: picture({ two: 'score', four: 'scoreFour' }, { x: 183, y: 31, active: false }),
  hoop: picture('ball_box', HOOP_PLACE),
  penguin: picture(
    { bored: 'penguin', laughing: 'penguinLaughing', balancing: 'penguinBalancing', dunked: 'penguinDunked' },
    { x: -50, y: -325, life: 'breathe' },
  ),
  player: picture(
    {
      aiming: 'player',
      sure: 'playerSure',
      throwing: 'playerThrowing',
      ashamed: 'playerAshamed',
      cheering: 'playerCheering',
    },
    { x: 145, y: -225, life: 'breathe' },
  ),
  ball: picture('ball', { x: 145, y: -265 }),
  net: picture('hoopFront', HOOP_PLACE),
});

/**
 * "Touch the ball to score." First turn the crooked hoop upright: it isn't her aim that is off. The penguin then dunks
 * it once more, and itself as well.
 */
export class LevelKa10_7 extends KaLevel.on(scene) {
  openTouch() {
    const { score, hoop, net, penguin, player, ball } = this;
    const fetchBall = snapshot(ball);
    let upright = false;
    const takeAim = () => {
      player.picture = upright ? 'sure' : 'aiming';
    };
    this.turn(hoop, {
      when: () => !ball.busy,
      within: (angle) => Math.abs(angle) < TILT.most,
      turned: () => {
        net.rotation = hoop.rotation;
        upright = Math.min(hoop.rotation, 360 - hoop.rotation) < TILT.upright;
        takeAim();
      },
    });
    // Knocked on or tilted, it rattles: it isn't screwed tight.
    const rattle = () => {
      for (const part of [hoop, net]) part.runIfIdle(wobble(2, 4));
    };
    this.touch(hoop, { on: 'tap', when: () => !ball.busy }, rattle);
    onSideways(this, rattle);
    this.touch(penguin, () => this.react(penguin, 'laughing', 1));
    this.touch(player, () => player.runIfIdle(wobble(2, 4)));
    this.touch(ball, { when: () => !ball.busy }, () => {
      player.picture = 'throwing';
      if (upright) {
        ball.run(together(hopTo(BALL_END.scored, 1, { height: 500 }), turnBy(-360, 1)), () => {
          this.right(ball, 3);
          player.picture = 'cheering';
          ball.run(turnBy(-1440, 1.7));
          ball.run(wait(0.9), hopTo(IN_NET, 0.8, { height: 200 }));
          penguin.run('balancing', wait(0.9), hopTo(IN_HOOP, 0.8, { height: 200 }), 'dunked');
          score.run(show(), pulse(), wait(1.4), 'four', pulse());
        });
        return;
      }
      ball.run(together(hopTo(BALL_END.missed, 2, { height: 300, hops: 2 }), turnBy(-720, 2)), () => {
        fetchBall();
        takeAim();
        this.wrong(ball);
        this.react(player, 'ashamed');
        this.react(penguin, 'laughing');
      });
    });
  }
}
