import { levelScene, meet, middleOf, type Point, picture, pulse, SornLevel, type Touch, wobble } from '#kit';

const scene = levelScene('把球投进篮筐里', {
  gym: picture('gym', { y: -40 }),
  score: picture('score', { x: 182, y: 33, active: false }),
  basket: picture('basket', { x: -84, y: 90 }),
  body: picture({ posing: 'body', cheering: 'bodyCheering' }, { x: 138, y: -262, springy: false }),
  ball: picture(
    { smiling: 'circle', shocked: 'circleShocked', glad: 'circleGlad' },
    { x: 138, y: -166, springy: false },
  ),
  basketFront: picture('basketFront', { x: -84, y: 90 }),
});

/** Where the ball hangs in the net. */
const IN_BASKET = { x: -84, y: 35 };

/** The least throw towards the basket that goes in, in units, and the cosine of how far off its aim may be. */
const THROW = { length: 110, aim: 0.93 };

/** "Put the ball into the basket." It sits on the mascot's shoulders: the ball is its head. A throw goes in too. */
export class LevelSorn18_10 extends SornLevel.on(scene) {
  openTouch() {
    const { score, basket, basketFront, body, ball } = this;
    const thrownAt = (to: Point) => {
      const [x, y] = [ball.x - ball.startPos.x, ball.y - ball.startPos.y];
      const [toX, toY] = [to.x - ball.startPos.x, to.y - ball.startPos.y];
      const length = Math.hypot(x, y);
      return length >= THROW.length && x * toX + y * toY >= THROW.aim * length * Math.hypot(toX, toY);
    };
    this.decoy(basket, () => {
      for (const layer of [basket, basketFront]) layer.runIfIdle(wobble());
      this.react(ball, 'shocked');
    });
    const goal = (touch: Touch) => {
      this.right(touch);
      this.put(ball, IN_BASKET);
      ball.picture = 'glad';
      body.picture = 'cheering';
      score.active = true;
      score.run(pulse());
    };
    // The mascot may be lifted up to the basket, for a dunk.
    this.drag(body, {
      miss: 'home',
      tap: (touch) => {
        this.wrong(touch, 'click');
        this.react(ball, 'shocked');
      },
      moved: () => {
        ball.position = {
          x: ball.startPos.x + body.x - body.startPos.x,
          y: ball.startPos.y + body.y - body.startPos.y,
        };
      },
      fits: () => meet(ball, basket),
      hit: (touch) => {
        goal(touch);
        this.sendHome(body, 0.4);
      },
      missed: () => this.sendHome(ball, 0.2),
    });
    this.drag(ball, {
      fits: () => meet(middleOf(ball, 0.3), basket) || thrownAt(basket),
      hit: goal,
    });
  }
}
