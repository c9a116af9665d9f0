import { area, hopTo, levelScene, meet, picture, SornLevel, stir, turnBy, wobble } from '#kit';

const scene = levelScene('', {
  title2: picture('title2', { x: 18, y: 430 }),
  playground: picture('playground', { y: -40 }),
  goal: picture('goal', { x: 125, y: 20 }),
  ball: picture('ball', { x: 66, y: -215 }),
  checkNode: area({ x: -110, y: -150, width: 250, height: 270 }),
  girl: picture(
    { hopeful: 'girl1', dizzy: 'girl2', slipping: 'girlSlipping', chewing: 'girlChewing', kicking: 'girlKicking' },
    { x: -105, y: -115, life: 'breathe' },
  ),
  banana: picture('banana', { x: -120, y: -372 }),
  hotdog: picture('hotdog', { x: 110, y: -372 }),
  title1: picture('title1', { x: -202, y: 430, springy: false }),
});

/**
 * "Without feet, how is the little snake to play football?" Drag the word "feet" from the question to it: nothing else
 * in sight is a foot.
 */
export class LevelSorn5_28 extends SornLevel.on(scene) {
  openTouch() {
    const { goal, ball, checkNode, girl, banana, hotdog, title1 } = this;
    const kick = () => {
      this.put(title1, checkNode);
      this.right(girl);
      this.after(0.2, () => {
        title1.active = false;
        girl.picture = 'kicking';
        ball.run(hopTo({ x: goal.x + 10, y: goal.y - 30 }, 0.6, { height: 70 }));
        ball.run(turnBy(540, 0.6));
      });
    };

    stir(ball);
    this.decoy(girl, { afterWin: false }, () => {
      if (girl.picture !== 'dizzy') this.react(girl, 'dizzy', 0.7);
      girl.runIfIdle(wobble(1));
    });
    this.drag([banana, hotdog], {
      afterWin: false,
      missSound: 'click',
      missed: (_touch, snack) => {
        if (meet(snack, girl)) this.react(girl, snack === banana ? 'slipping' : 'chewing');
      },
    });
    this.drag(title1, { to: checkNode, tap: 'nothing', miss: 'home', afterWin: false, hit: kick });
  }
}
