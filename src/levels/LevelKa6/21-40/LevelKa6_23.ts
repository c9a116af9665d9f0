import {
  bob,
  firstMet,
  hopTo,
  KaLevel,
  levelScene,
  middleOf,
  type Node,
  picture,
  scaleTo,
  type Touch,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('小蛇占了帐篷，怎么请它搬走？', {
  camp: picture('camp', { y: -40 }),
  camper: picture(
    { sleepy: 'camper', happy: 'camperHappy', startled: 'camperStartled' },
    { x: -160, y: -95, life: 'breathe' },
  ),
  snake: picture(
    { cosy: 'snake', smug: 'snakeSmug', curious: 'snakeCurious', moving: 'snakeMoving' },
    { x: 115, y: -105, life: 'breathe' },
  ),
  tail: picture('tail', { x: 75, y: -235, active: false, life: 'sway' }),
  cabin: picture('fire', { x: -75, y: -325, anchorY: 0, scale: 0.45 }),
  remark: picture(
    { tooSmall: 'tooSmall', notThat: 'notThat', better: 'better', home: 'home', tail: 'tailWords' },
    { x: 90, y: 200 },
  ),
  stone: picture('stone', { x: -205, y: -300 }),
  hammer: picture('hammer', { x: 190, y: -315 }),
  woods: [-140, 0, 140].map((x) => picture('wood', { x, y: -395 })),
});

/** The cabin's scale by the number of logs that it still needs. */
const CABIN_SCALES = [1.2, 0.8, 0.6] as const;

/** Where the snake and the camper end. */
const AT_THE_DOOR = { x: -75, y: -262 };
const IN_THE_TENT = { x: 135, y: -100 };

/**
 * "A snake has taken the tent. How do you get it to move out?" Build all three logs into its own cabin, which has
 * become too small for it, with or without the hammer. Its tail stays in the tent for another day.
 */
export class LevelKa6_23 extends KaLevel.on(scene) {
  openTouch() {
    const { camper, snake, tail, cabin, remark, stone, hammer, woods } = this;
    const mock = () => {
      this.react(snake, 'smug');
      this.react(remark, 'notThat');
      snake.runIfIdle(wobble());
    };
    let needed = woods.length;

    const moveOut = (at: Touch | Node) => {
      this.right(at, 2.8);
      for (const thing of [stone, hammer, ...woods]) thing.active = false;
      cabin.run(scaleTo(CABIN_SCALES[0], 0.2));
      snake.z = 1;
      snake.picture = 'moving';
      snake.run(together(hopTo(AT_THE_DOOR, 0.7, { height: 40 }), scaleTo(0.75, 0.7)));
      remark.picture = 'home';
      camper.picture = 'happy';
      camper.run(wait(0.4), hopTo(IN_THE_TENT, 0.7, { height: 60 }));
      // A snake is long, and moves house in parts.
      this.after(1.6, () => {
        tail.active = true;
        tail.run(wobble(2, 4));
        camper.picture = 'startled';
        remark.picture = 'tail';
        remark.position = { x: -95, y: 0 };
      });
    };

    this.decoy(snake, mock);
    this.decoy(cabin, () => cabin.runIfIdle(wobble()));
    const build = (touch: Touch, wood: Node) => {
      needed -= 1;
      wood.active = false;
      if (needed === 0) return moveOut(touch);
      cabin.run(scaleTo(Math.max(cabin.scale, CABIN_SCALES[needed]!), 0.2));
      this.react(snake, 'curious', 2);
      this.react(remark, 'better', 2);
      snake.run(bob(1));
    };
    this.drag(stone, { missed: mock });
    // The hammer builds a log in with each blow, at the cabin or on the logs.
    this.drag(hammer, {
      to: [cabin, ...woods],
      by: () => middleOf(hammer, 0.5),
      hit: (touch) => {
        const wood = firstMet(hammer, woods) ?? woods.find((one) => one.active);
        this.sendHome(hammer);
        if (wood) build(touch, wood);
      },
      missed: mock,
    });
    this.drag(woods, {
      to: cabin,
      hit: build,
      missed: mock,
    });
  }
}
