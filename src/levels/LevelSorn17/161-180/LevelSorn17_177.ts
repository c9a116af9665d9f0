import { area, bob, levelScene, meet, type Node, picture, SornLevel, turnTo } from '#kit';

const scene = levelScene('帮小企鹅堆一个大雪人', {
  snow: picture('snow', { y: -40 }),
  ground: picture('ground', { y: -345 }),
  circle: picture('circle', { x: 60, y: 25 }),
  bodyPlace: area({ x: 60, y: -45, width: 160, height: 130 }),
  headPlace: area({ x: 60, y: 130, width: 130, height: 130 }),
  penguin: picture(
    { waiting: 'penguin', sad: 'penguinSad', cheering: 'penguinCheering' },
    { x: -140, y: -130, life: 'breathe' },
  ),
  body: picture('snow1', { x: -130, y: -325, scale: 0.7 }),
  head: picture('snow2', { x: 140, y: -343, scale: 0.72 }),
  trimmings: picture('trimmings', { x: 60, y: 80, active: false, life: 'breathe' }),
  remark: picture(
    { none: null, small: 'small', faster: 'faster', growing: 'growing', ready: 'ready' },
    { x: -145, y: 35 },
  ),
  greeting: picture('greeting', { x: -140, y: 215, active: false }),
});

/** A sideways step of the finger must be longer than this to pick up snow. */
const ROLLING_STEP = 10;
/** The scale that a ball gains with each such step, up to 1. */
const GROWTH = 0.01;
/** The scale from which a ball can be lifted. */
const BIG_ENOUGH = 0.9;

/** "Help the penguin to build a big snowman." Roll both balls to and fro until they are big, then stack them. */
export class LevelSorn17_177 extends SornLevel.on(scene) {
  openTouch() {
    const { circle, bodyPlace, headPlace, penguin, body, head, trimmings, remark, greeting } = this;
    const placed = new Set<Node>();
    const say = (words: typeof remark.picture) => this.react(remark, words);
    const comeAlive = () => {
      // Another finger may be carrying the first ball away.
      this.put(body, bodyPlace);
      this.put(head, headPlace);
      circle.active = false;
      penguin.picture = 'cheering';
      penguin.run(bob());
      this.after(0.2, () => {
        for (const ball of [body, head]) ball.scale = 1;
        trimmings.active = true;
        greeting.active = true;
      });
    };

    this.drag([body, head], {
      within: 'middle',
      moved: ({ step }, ball) => {
        const small = ball.scale < BIG_ENOUGH;
        if (small) {
          ball.y = ball.startPos.y;
          ball.rotation = (ball.rotation + step.x) % 360;
        }
        if (Math.abs(step.x) <= ROLLING_STEP) return;
        ball.scale = Math.min(1, ball.scale + GROWTH);
        if (ball.scale < BIG_ENOUGH) return say('growing');
        if (small) ball.run(turnTo(0, 0.2));
        say('ready');
      },
      drop: (touch, ball) => {
        const place = ball === body ? bodyPlace : headPlace;
        if (meet(ball, place)) {
          placed.add(ball);
          this.put(ball, place);
          if (placed.size < 2) return;
          this.right();
          return comeAlive();
        }
        placed.delete(ball);
        this.wrong(touch);
        if (ball.scale >= BIG_ENOUGH) return;
        this.react(penguin, 'sad', 1.8);
        say(Math.abs(touch.way.x) > Math.abs(touch.way.y) ? 'faster' : 'small');
      },
    });
  }
}
