import { area, levelScene, moveBy, moveTo, picture, pulse, SornLevel, scaleTo, show, wait, wobble } from '#kit';

const scene = levelScene('把球投进篮筐里', {
  gym: picture('gym', { y: -40 }),
  score: picture('score', { x: 182, y: 33, active: false }),
  basket: picture('basket', { x: -98, y: 165 }),
  // What is drawn of the basket: there is only air on either side of the net.
  board: area({ x: -98, y: 207, width: 307, height: 204 }),
  net: area({ x: -98, y: 63, width: 120, height: 84 }),
  balloon: picture('balloon', { x: -140, y: -335, life: 'float' }),
  justAir: picture('justAir', { x: 120, y: -45, active: false }),
  body: picture(
    { posing: 'body', cheering: 'bodyCheering', flying: 'bodyFlying' },
    { x: 158, y: -262, springy: false },
  ),
  ball: picture(
    { smiling: 'circle', shocked: 'circleShocked', glad: 'circleGlad' },
    { x: 158, y: -166, springy: false },
  ),
  basketFront: picture('basketFront', { x: -98, y: 165 }),
  heights: picture('heights', { x: 76, y: -201, active: false }),
});

/** Where the ball hangs in the net. */
const IN_BASKET = { x: -98, y: 148 };

/** The y to which the balloon rises. */
const CEILING = 290;

/** Where the mascot holds the balloon, and the way on which it takes him along. */
const OVER_HANDS = { x: 158, y: 8 };
const FLIGHT = { x: -62, y: 276 };

/**
 * "Put the ball into the basket." It sits on the mascot's shoulders, as his head. What lies on the floor is a balloon.
 */
export class LevelSorn18_10 extends SornLevel.on(scene) {
  openTouch() {
    const { score, basket, basketFront, board, net, balloon, justAir, body, ball, heights } = this;
    this.decoy([board, net, body], (_touch, thing) => {
      for (const layer of thing === body ? [body] : [basket, basketFront]) layer.runIfIdle(wobble());
      this.react(ball, 'shocked');
    });
    // What lies on the floor like a ball flies out of every basket.
    const rise = () => {
      balloon.run(moveTo({ y: CEILING }, 0.8));
      // Up there it may hang before the basket.
      balloon.ignoresTouches = true;
      this.showBriefly(justAir, 2.4);
      this.react(ball, 'glad', 2.4);
    };
    this.drag(balloon, { within: 'middle', tap: rise, miss: 'stay', missed: rise });
    this.drag(ball, {
      to: [board, net],
      hit: (touch) => {
        this.right(touch, 2.9);
        this.put(ball, IN_BASKET);
        score.run(show(), pulse());
        // He takes the balloon for the next ball, and it takes him along.
        balloon.run(wait(0.8), moveTo(OVER_HANDS, 0.5), moveBy(FLIGHT, 0.9));
        body.run('cheering', wait(1.3), 'flying', moveBy(FLIGHT, 0.9));
        ball.run('glad', scaleTo(0.75, 0.2), wait(1.1), 'shocked');
        heights.run(wait(2.2), show());
      },
    });
  }
}
