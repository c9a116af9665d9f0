import {
  area,
  hide,
  hopTo,
  levelScene,
  meet,
  moveTo,
  picture,
  SornLevel,
  scaleTo,
  show,
  together,
  turnBy,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('', {
  restOfQuestion: picture('title2', { x: 18, y: 430 }),
  playground: picture('playground', { y: -40 }),
  goal: picture('goal', { x: 125, y: 20 }),
  handball: picture('handball', { x: 60, y: 150, active: false }),
  chest: area({ x: -92, y: -155, width: 115, height: 120 }),
  snake: picture(
    { hopeful: 'girl1', dizzy: 'girl2', slipping: 'girlSlipping', chewing: 'girlChewing', kicking: 'girlKicking' },
    { x: -105, y: -115, life: 'breathe' },
  ),
  ball: picture('ball', { x: 66, y: -215 }),
  banana: picture('banana', { x: -120, y: -372 }),
  hotdog: picture('hotdog', { x: 110, y: -372 }),
  worm: picture('worm', { x: 0, y: -340, scale: 0, active: false, life: 'breathe' }),
  whereIsMyFoot: picture('whereIsMyFoot', { x: 116, y: -212, active: false }),
  feetWord: picture('title1', { x: -202, y: 430, springy: false }),
});

/**
 * "Without feet, how is the little snake to play football?" Drag the word "feet" from the question to it: nothing else
 * in sight is a foot, and a ball pushed by hand rolls back. In the end a worm has found a shoe.
 */
export class LevelSorn5_28 extends SornLevel.on(scene) {
  openTouch() {
    const { goal, handball, ball, chest, snake, banana, hotdog, worm, whereIsMyFoot, feetWord } = this;
    const kick = () => {
      this.right(snake, 2.8);
      feetWord.run(moveTo(chest, 0.2), hide());
      snake.run(wait(0.2), 'kicking');
      const intoGoal = hopTo({ x: goal.x + 10, y: goal.y - 58 }, 0.6, { height: 70 });
      ball.run(wait(0.2), together(intoGoal, scaleTo(0.6, 0.6), turnBy(540, 0.6)));
      // News of feet travels fast, also under the ground.
      worm.run(wait(1.2), show(), scaleTo(1, 0.3));
      whereIsMyFoot.run(wait(1.5), show());
    };

    const rollBack = () => {
      this.showBriefly(handball);
      ball.runUntouched(together(moveTo(ball.startPos, 0.5), turnBy(-360, 0.5)));
      snake.runIfIdle(wobble(1));
    };
    this.drag(ball, { tap: 'nothing', miss: 'stay', missed: rollBack });
    this.decoy(snake, () => {
      if (snake.picture !== 'dizzy') this.react(snake, 'dizzy', 0.7);
      snake.runIfIdle(wobble(1));
    });
    this.drag([banana, hotdog], {
      missSound: 'click',
      missed: (_touch, snack) => {
        if (meet(snack, snake)) this.react(snake, snack === banana ? 'slipping' : 'chewing');
      },
    });
    const bump = () => meet(feetWord, snake) && this.react(snake, 'dizzy', 0.7);
    this.drag(feetWord, { to: chest, tap: 'offer', miss: 'home', missed: bump, hit: kick });
  }
}
