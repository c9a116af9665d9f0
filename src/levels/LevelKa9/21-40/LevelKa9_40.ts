import { eased, hopBy, KaLevel, levelScene, moveBy, moveTo, picture, show, wait, wobble } from '#kit';

const scene = levelScene('四件商品，哪件最轻？', {
  shop: picture('shop', { y: -40 }),
  clerk: picture(
    { waiting: 'clerk', heaving: 'clerkHeaving', laughing: 'clerkLaughing', leaving: 'clerkLeaving' },
    { x: -130, y: -15, life: 'breathe' },
  ),
  ball: picture(
    'ball',
    { x: 115, y: 20, life: 'float' },
    { string: picture('string', { x: -16, y: -157, opacity: 0 }) },
  ),
  stand: picture('stand', { x: 115, y: -135 }),
  counter: picture('counter', { y: -370 }),
  remark: picture('remark', { x: 95, y: -25, active: false }),
  cherries: picture('fruit', { x: -160, y: -290 }),
  honey: picture('honey', { y: -285 }),
  rice: picture('rice', { x: 160, y: -280 }),
});

/**
 * "Which of the four goods is the lightest?" Tap the iron ball, whatever is printed on it: it is a balloon. Its knot
 * hides behind the stand. As something else is put down hard, it hops, and its string comes out.
 */
export class LevelKa9_40 extends KaLevel.on(scene) {
  openTouch() {
    const { clerk, ball, string, cherries, honey, rice, remark } = this;
    this.decoy([cherries, honey, rice], (_touch, product) => {
      product.runIfIdle(hopBy({}, 0.35, { height: 70 }), wobble(1));
      this.react(clerk, 'heaving');
      string.opacity = 255;
      ball.runIfIdle(wait(0.3), moveBy({ y: 45 }, 0.2), eased(moveBy({ y: -45 }, 1), 'out'));
    });
    this.touch(clerk, () => this.react(clerk, 'heaving', 1));
    this.touch(ball, (touch) => {
      this.right(touch, 2.4);
      string.opacity = 255;
      ball.stopRuns();
      // It takes him along.
      ball.run(eased(moveTo({ x: 5, y: 250 }, 1.1), 'out'), moveTo({ x: 50, y: 240 }, 0.5));
      clerk.run('laughing', eased(moveBy({ x: 45, y: 45 }, 1.1), 'out'), 'leaving', moveBy({ y: 40 }, 0.5));
      remark.run(wait(1.2), show());
    });
  }
}
