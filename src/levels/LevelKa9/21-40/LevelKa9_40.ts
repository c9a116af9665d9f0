import {
  eased,
  hopBy,
  KaLevel,
  levelScene,
  moveBy,
  moveTo,
  picture,
  scaleTo,
  show,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('四件商品，哪件最轻？', {
  shop: picture('shop', { y: -40 }),
  clerk: picture(
    { waiting: 'clerk', heaving: 'clerkHeaving', laughing: 'clerkLaughing', leaving: 'clerkLeaving' },
    { x: -130, y: -95, life: 'breathe' },
  ),
  ball: picture(
    'ball',
    { x: -62, y: -192, scale: 0.56, life: 'float' },
    { string: picture('string', { x: -16, y: -157, opacity: 0 }) },
  ),
  counter: picture('counter', { y: -310 }),
  remark: picture('remark', { x: 95, y: 8, active: false }),
  ballTag: picture('ballTag', { x: -62, y: -276 }),
  cherries: picture('fruit', { x: -183, y: -230 }),
  honey: picture('honey', { x: 62, y: -225 }),
  rice: picture('rice', { x: 180, y: -220 }),
});

/**
 * "Which of the four goods is the lightest?" Tap the iron ball, whatever is printed on it: it is a balloon. Its knot
 * hides behind the counter. As something else is put down hard, it hops, and its string comes out.
 */
export class LevelKa9_40 extends KaLevel.on(scene) {
  openTouch() {
    const { clerk, ball, string, ballTag, cherries, honey, rice, remark } = this;
    this.decoy([cherries, honey, rice], (_touch, product) => {
      product.runIfIdle(hopBy({}, 0.35, { height: 70 }), wobble(1));
      this.react(clerk, 'heaving');
      string.opacity = 255;
      ball.runIfIdle(wait(0.3), moveBy({ y: 45 }, 0.2), eased(moveBy({ y: -45 }, 1), 'out'));
    });
    this.touch(clerk, () => this.react(clerk, 'heaving', 1));
    this.touch([ball, ballTag], (touch) => {
      this.right(touch, 2.4);
      string.opacity = 255;
      ball.stopRuns();
      // It takes him along.
      ball.run(together(eased(moveTo({ x: 5, y: 250 }, 1.1), 'out'), scaleTo(1, 1.1)), moveTo({ x: 50, y: 240 }, 0.5));
      clerk.run('laughing', eased(moveBy({ x: 45, y: 125 }, 1.1), 'out'), 'leaving', moveBy({ y: 40 }, 0.5));
      remark.run(wait(1.2), show());
    });
  }
}
