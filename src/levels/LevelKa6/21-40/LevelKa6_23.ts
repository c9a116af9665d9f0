import {
  bob,
  hopTo,
  KaLevel,
  levelScene,
  type Outline,
  outlinesMeet,
  picture,
  place,
  scaleTo,
  set,
  show,
  together,
  wait,
  wobble,
} from '#kit';

/** The cabin, without the air beside its roof. */
const CABIN: Outline = [
  [-100, 0],
  [-122, 120],
  [0, 200],
  [122, 120],
  [100, 0],
];

const scene = levelScene('小蛇占了帐篷，怎么请它搬走？', {
  camp: picture('camp', { y: -40 }),
  camper: picture(
    { sleepy: 'camper', happy: 'camperHappy', startled: 'camperStartled', asleep: 'camperSleeps' },
    { x: -160, y: -95, life: 'breathe' },
  ),
  snake: picture(
    { cosy: 'snake', smug: 'snakeSmug', curious: 'snakeCurious', moving: 'snakeMoving' },
    { x: 115, y: -105, life: 'breathe' },
  ),
  snore: picture('snore', { x: 175, y: 75, active: false, life: 'float' }),
  cabin: picture('fire', { x: -75, y: -325, anchorY: 0, scale: 0.45, outline: CABIN }),
  remark: picture(
    { tooSmall: 'tooSmall', notThat: 'notThat', better: 'better', home: 'home', lucky: 'lucky' },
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
 * become too small for it. From there it hears the camper snore.
 */
export class LevelKa6_23 extends KaLevel.on(scene) {
  openTouch() {
    const { camper, snake, snore, cabin, remark, stone, hammer, woods } = this;
    const mock = () => {
      this.react(snake, 'smug');
      this.react(remark, 'notThat');
      snake.runIfIdle(wobble());
    };
    let needed = woods.length;

    this.touch(camper, () => this.react(camper, 'startled', 1));
    this.decoy(snake, mock);
    this.decoy(cabin, () => cabin.runIfIdle(wobble()));
    this.drag([stone, hammer], { missed: mock });
    this.drag(woods, {
      to: cabin,
      fits: (wood) => outlinesMeet(wood, cabin),
      missed: mock,
      hit: (touch, wood) => {
        needed -= 1;
        wood.active = false;
        cabin.run(scaleTo(CABIN_SCALES[needed]!, 0.2));
        if (needed > 0) {
          this.react(snake, 'curious');
          this.react(remark, 'better');
          return snake.run(bob(1));
        }
        this.right(touch, 2.8);
        for (const thing of [stone, hammer]) thing.active = false;
        snake.run('moving', set({ z: 1 }), together(hopTo(AT_THE_DOOR, 0.7, { height: 40 }), scaleTo(0.75, 0.7)));
        snake.run(wait(1.4), 'smug', bob(1));
        camper.run('happy', wait(0.4), hopTo(IN_THE_TENT, 0.7, { height: 60 }), wait(0.3), 'asleep');
        snore.run(wait(1.4), show());
        remark.run('home', wait(1.4), place({ x: -75, y: 0 }), 'lucky');
      },
    });
  }
}
