import { levelScene, middleOf, picture, pulse, SornLevel, wobble } from '#kit';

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

/** "Put the ball into the basket." It sits on the mascot's shoulders: the ball is its head. */
export class LevelSorn18_10 extends SornLevel.on(scene) {
  openTouch() {
    const { score, basket, basketFront, body, ball } = this;
    this.decoy([basket, body], (_touch, thing) => {
      if (thing === basket) for (const layer of [basket, basketFront]) layer.runIfIdle(wobble());
      this.react(ball, 'shocked');
    });
    this.drag(ball, {
      to: basket,
      by: () => middleOf(ball, 0.3),
      hit: (touch) => {
        this.right(touch);
        this.put(ball, IN_BASKET);
        ball.picture = 'glad';
        body.picture = 'cheering';
        score.active = true;
        score.run(pulse());
      },
    });
  }
}
