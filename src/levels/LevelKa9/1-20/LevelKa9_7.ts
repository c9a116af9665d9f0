import { hopTo, KaLevel, levelScene, moveBy, picture, wait } from '#kit';

/** How far a hat is lifted. */
const LIFT = 100;
/** The seconds that a hat takes to rise, and to sink. */
const LIFT_SECONDS = 0.2;

const scene = levelScene('猜猜看，小红球藏在哪儿？', {
  stage: picture('stage', { y: -40 }),
  clown: picture({ smiling: 'role', gloating: 'clownGloating', sneezing: 'clownCaught' }, { y: -50 }),
  desk: picture('desk', { y: -335 }),
  rabbit: picture('rabbit', { x: -155, y: -250 }),
  frog: picture('frog', { y: -260 }),
  chick: picture('chick', { x: 155, y: -257 }),
  hats: [-155, 0, 155].map((x) => picture('hat', { x, y: -245, life: 'breathe' })),
  ball: picture('ball', { y: 84 }),
  sneeze: picture('sneeze', { x: 165, y: 225, active: false }),
});

/** "Guess where the little red ball is." Under none of the hats: the clown wears it as his nose. */
export class LevelKa9_7 extends KaLevel.on(scene) {
  openTouch() {
    const { clown, hats, ball, sneeze } = this;
    this.touch(hats, { when: () => !hats.some((hat) => hat.busy) }, (touch, hat) => {
      const miss = () => {
        this.wrong(touch);
        this.react(clown, 'gloating');
      };
      hat.run(moveBy({ y: LIFT }, LIFT_SECONDS), miss, moveBy({ y: -LIFT }, LIFT_SECONDS));
    });
    this.touch(clown, () => this.react(clown, 'gloating'));
    this.touch(ball, () => {
      this.right(ball, 1.55);
      clown.picture = 'sneezing';
      sneeze.active = true;
      ball.run(hopTo({ x: 78, y: -285 }, 0.9, { height: 110, hops: 2 }));
      for (const hat of hats) hat.run(wait(0.3), moveBy({ y: LIFT }, LIFT_SECONDS));
    });
  }
}
