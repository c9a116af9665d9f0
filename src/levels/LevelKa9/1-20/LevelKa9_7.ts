import { hopBy, KaLevel, levelScene, moveBy, picture, wait } from '#kit';

/** How far a hat is lifted. */
const LIFT = 100;
/** How far a hat rises to sit on the head of whoever is under it. */
const WORN = 84;
/** The seconds that a hat takes to rise, and to sink. */
const LIFT_SECONDS = 0.2;

const scene = levelScene('猜猜看，小红球藏在哪儿？', {
  stage: picture('stage', { y: -40 }),
  clown: picture({ smiling: 'role', gloating: 'clownGloating', sneezing: 'clownCaught' }, { y: -50 }),
  desk: picture('desk', { y: -335 }),
  rabbit: picture('rabbit', { x: -155, y: -250 }),
  frog: picture('frog', { y: -260 }),
  chick: picture('chick', { x: 155, y: -257 }),
  hats: [-155, 0, 155].map((x) => picture('hat', { x, y: -245, life: 'breathe', emptyCorners: { upper: [25, 110] } })),
  ball: picture('ball', { y: 84 }),
  remark: picture({ none: null, atishoo: 'sneeze', caught: 'caught' }, { x: 160, y: 225 }),
});

/** "Guess where the little red ball is." Under none of the hats: the clown wears it as his nose. */
export class LevelKa9_7 extends KaLevel.on(scene) {
  openTouch() {
    const { clown, hats, ball, remark } = this;
    this.touch(hats, { when: () => !hats.some((hat) => hat.busy) }, (touch, hat) => {
      const miss = () => {
        this.wrong(touch);
        this.react(clown, 'gloating');
      };
      hat.run(moveBy({ y: LIFT }, LIFT_SECONDS), miss, moveBy({ y: -LIFT }, LIFT_SECONDS));
    });
    this.touch(clown, () => this.react(clown, 'gloating'));
    this.touch(ball, () => {
      this.right(ball, 2);
      clown.run('sneezing', wait(0.9), 'gloating');
      remark.run('atishoo', wait(0.9), 'caught');
      for (const hat of hats) hat.run(wait(0.3), moveBy({ y: WORN }, LIFT_SECONDS));
      // However hard he sneezes, the ball comes back to his nose.
      ball.run(hopBy({}, 0.9, { height: 110 }));
    });
  }
}
