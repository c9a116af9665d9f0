import {
  area,
  bob,
  levelScene,
  meet,
  moveBy,
  moveTo,
  type Node,
  picture,
  SornLevel,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('帮小企鹅堆一个大雪人', {
  snow: picture('snow', { y: -40 }),
  ground: picture('ground', { y: -345 }),
  circle: picture('circle', { x: 60, y: 25 }),
  bodyPlace: area({ x: 60, y: -45, width: 160, height: 130 }),
  headPlace: area({ x: 60, y: 130, width: 130, height: 130 }),
  penguin: picture(
    { waiting: 'penguin', sad: 'penguinSad', cheering: 'penguinCheering', propping: 'penguinPropping' },
    { x: -140, y: -130, life: 'breathe' },
  ),
  body: picture('snow1', { x: -130, y: -325, scale: 0.7 }),
  head: picture('snow2', { x: 140, y: -343, scale: 0.8 }),
  trimmings: picture('trimmings', { x: 60, y: 80, active: false, life: 'breathe' }),
  remark: picture({ none: null, small: 'small', growing: 'growing', ready: 'ready' }, { x: -145, y: 35 }),
  greeting: picture('greeting', { x: -140, y: 215, active: false }),
});

/** The scale that a ball gains with each unit that it rolls, up to 1. */
const GROWTH = 0.1 / 300;
/** How far from the middle the balls can roll, in units. */
const EDGE = 248;
/** How far the dizzy snowman leans over in the end, in degrees, and the foot about which it turns. */
const LEAN = 15;
const FOOT = { x: 20, y: -150 };
/** Where `thing` is once the snowman leans. */
const leaning = ({ x, y }: Node) => {
  const angle = (LEAN * Math.PI) / 180;
  const [dx, dy] = [x - FOOT.x, y - FOOT.y];
  return {
    x: FOOT.x + dx * Math.cos(angle) - dy * Math.sin(angle),
    y: FOOT.y + dx * Math.sin(angle) + dy * Math.cos(angle),
  };
};
/** The scale from which a ball can be lifted. */
const BIG_ENOUGH = 0.9;

/**
 * "Help the penguin to build a big snowman." Roll both balls to and fro until they are big, then stack them. One rolls
 * the other along.
 */
export class LevelSorn17_177 extends SornLevel.on(scene) {
  openTouch() {
    const { ground, circle, bodyPlace, headPlace, penguin, body, head, trimmings, remark, greeting } = this;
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
      // The dizzy snowman topples over, and the penguin has to hold it up.
      this.after(1.1, () => {
        for (const part of [body, head, trimmings])
          part.run(together(moveTo(leaning(part), 0.35), turnTo(-LEAN, 0.35)));
        greeting.run(moveBy({ x: -25, y: -35 }, 0.35));
        penguin.picture = 'propping';
        penguin.run(wait(0.3), wobble(3, 4));
      });
    };

    const reach = (ball: Node) => (ball.width * ball.scale) / 2;
    const roll = (ball: Node, way: number) => {
      if (ball.scale < BIG_ENOUGH) ball.rotation = (ball.rotation + way) % 360;
      ball.scale = Math.min(1, ball.scale + Math.abs(way) * GROWTH);
      if (ball.scale >= BIG_ENOUGH && ball.rotation !== 0) ball.runAs('upright', turnTo(0, 0.2));
    };
    /** The ball that is in the way of `ball` on the snow. */
    const neighbour = (ball: Node) => {
      const other = ball === body ? head : body;
      return !placed.has(other) && Math.abs(ball.y - other.y) < 100 ? other : undefined;
    };

    this.drag([body, head], {
      within: ({ x, y }, ball) => {
        const other = neighbour(ball);
        const room = (side: number) =>
          EDGE - reach(ball) - (other && (other.x - ball.x) * side > 0 ? 2 * reach(other) : 0);
        return Math.abs(y) <= 400 && x <= Math.max(room(1), ball.x) && x >= Math.min(-room(-1), ball.x);
      },
      moved: ({ step }, ball) => {
        const rolling = Math.abs(step.x) > Math.abs(step.y);
        if (ball.scale < BIG_ENOUGH) ball.y = ball.startPos.y;
        const other = neighbour(ball);
        roll(ball, step.x);
        if (other) {
          const side = Math.sign(other.x - (ball.x - step.x));
          const pushed = (ball.x - other.x) * side + reach(ball) + reach(other);
          if (pushed > 0) {
            other.x += pushed * side;
            roll(other, pushed * side);
          }
        }
        if (ball.scale >= BIG_ENOUGH) say('ready');
        else if (rolling) say('growing');
      },
      drop: (touch, ball) => {
        const place = ball === body ? bodyPlace : headPlace;
        if (meet(ball, place)) {
          placed.add(ball);
          this.put(ball, place);
          if (placed.size < 2) return;
          this.right(undefined, 2.4);
          return comeAlive();
        }
        // Whoever rests from rolling has made no mistake.
        if (touch.over(ground) && !placed.has(ball)) return;
        placed.delete(ball);
        this.wrong(touch);
        if (ball.scale >= BIG_ENOUGH) return;
        this.react(penguin, 'sad', 1.8);
        say('small');
      },
    });
  }
}
