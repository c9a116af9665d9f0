import {
  area,
  bob,
  hopTo,
  levelScene,
  meet,
  type Node,
  picture,
  place,
  SornLevel,
  set,
  show,
  turnTo,
  wait,
} from '#kit';

const scene = levelScene('帮小企鹅堆一个大雪人', {
  snow: picture('snow', { y: -40 }),
  ground: picture('ground', { y: -345 }),
  circle: picture('circle', { x: 60, y: 25 }),
  bodyPlace: area({ x: 60, y: -45, width: 160, height: 130 }),
  headPlace: area({ x: 60, y: 130, width: 130, height: 130 }),
  penguin: picture(
    { waiting: 'penguin', sad: 'penguinSad', cheering: 'penguinCheering', home: 'penguinHome' },
    { x: -140, y: -130, life: 'breathe' },
  ),
  body: picture('snow1', { x: -130, y: -325, scale: 0.7 }),
  head: picture('snow2', { x: 140, y: -343, scale: 0.8 }),
  trimmings: picture('trimmings', { x: 60, y: 80, active: false, life: 'breathe' }),
  remark: picture({ none: null, small: 'small', growing: 'growing', ready: 'ready' }, { x: -135, y: 35 }),
  greeting: picture({ dizzy: 'greeting', home: 'movedIn' }, { x: -140, y: 215, active: false }),
});

/** The units that a ball must roll in a tick to gather snow, and the scale that it gains by it, up to 1. */
const QUICK_ROLL = 10;
const GROWTH = 0.01;
/** How far from the middle the balls can roll, in units. */
const EDGE = 248;
/** The scale from which a ball can be lifted. */
const BIG_ENOUGH = 0.9;

/**
 * "Help the penguin to build a big snowman." Roll both balls to and fro until they are big, then stack them. It is big
 * enough to live in.
 */
export class LevelSorn17_177 extends SornLevel.on(scene) {
  /** How far a ball has rolled in this tick: a quick screen reports it in several steps. */
  #rolled = 0;

  openTouch() {
    const { circle, bodyPlace, headPlace, penguin, body, head, trimmings, remark, greeting } = this;
    const placeOf = (ball: Node) => (ball === body ? bodyPlace : headPlace);
    const placed = new Set<Node>();
    const say = (words: typeof remark.picture) => this.react(remark, words);
    const comeAlive = () => {
      this.right(undefined, 3.2);
      circle.active = false;
      for (const ball of [body, head]) {
        // Another finger may be carrying the first ball away.
        this.put(ball, placeOf(ball));
        ball.run(wait(0.2), set({ scale: 1 }));
      }
      trimmings.run(wait(0.2), show());
      greeting.run(wait(0.2), show(), wait(1.5), 'home', place({ x: -130, y: -85 }));
      // The penguin slips in from behind, and opens the door.
      penguin.run('cheering', bob(), wait(0.5), hopTo({ x: 60, y: -75 }, 0.5, { height: 60 }), 'home', set({ z: 1 }));
    };

    this.drag([body, head], {
      within: ({ x, y }, ball) => {
        const room = EDGE - (ball.width * ball.scale) / 2;
        return Math.abs(y) <= 400 && Math.abs(x) <= Math.max(room, Math.abs(ball.x));
      },
      moved: ({ step }, ball) => {
        const small = ball.scale < BIG_ENOUGH;
        if (small) {
          ball.y = ball.startPos.y;
          ball.rotation = (ball.rotation + step.x) % 360;
        }
        this.#rolled += Math.abs(step.x);
        if (this.#rolled > QUICK_ROLL) {
          this.#rolled = 0;
          ball.scale = Math.min(1, ball.scale + GROWTH);
          if (small) say('growing');
        }
        if (ball.scale < BIG_ENOUGH) return;
        say('ready');
        if (small) ball.run(turnTo(0, 0.2));
      },
      fits: (ball) => meet(ball, placeOf(ball)),
      miss: 'wrong',
      missed: (_touch, ball) => {
        placed.delete(ball);
        this.react(penguin, 'sad', 1.8);
        say(ball.scale < BIG_ENOUGH ? 'small' : 'ready');
      },
      hit: (_touch, ball) => {
        placed.add(ball);
        this.put(ball, placeOf(ball));
        if (placed.size === 2) comeAlive();
      },
    });
  }

  override update() {
    this.#rolled = 0;
  }
}
