import {
  area,
  bob,
  eased,
  KaLevel,
  leaning,
  levelScene,
  moveTo,
  picture,
  stir,
  together,
  turnBy,
  wait,
  wobble,
} from '#kit';

/** How far out the shell rolls, off any screen, in units. */
const OFF_SCREEN = 550;
/** Where it comes back, further off, on top of the wall. */
const WALL = { y: 305, scale: 0.5 };

const scene = levelScene('公鸡来了，帮蜗牛飞快地逃走', {
  yard: picture('yard', { y: -40 }),
  trunk: picture('tree', { y: -290 }),
  snail: picture(
    { crawling: 'snail_1', rolledUp: 'snail_3' },
    { y: -158, life: 'breathe' },
    {
      front: area({ x: -25, width: 220, height: 200 }),
      tail: area({ x: 125, y: -50, width: 76, height: 76 }),
    },
  ),
  remark: picture({ slow: 'slow', level: 'level', none: null }, { x: -95, y: 0 }),
  rooster: picture(
    { flying: 'rooster', flapping: 'roosterFlapping', crashed: 'roosterCrashed' },
    { x: 110, y: 190, life: 'float' },
  ),
  champion: picture('champion', { y: 310, active: false, life: 'breathe' }),
  farewell: picture('farewell', { y: 40, active: false }),
});

/** "The rooster is coming. Help the snail get away fast." Tap it into its round shell, then tip the phone: it rolls. */
export class LevelKa9_54 extends KaLevel.on(scene) {
  openTouch() {
    const { trunk, snail, front, tail, remark, rooster, champion, farewell } = this;
    rooster.flip(['flying', 'flapping'], { fps: 4, times: Infinity });
    stir(trunk, 6);
    this.touch(rooster, () => rooster.runIfIdle(bob(1, -50)));
    this.touch(front, () => {
      snail.picture = 'rolledUp';
      remark.picture = 'level';
      snail.runIfIdle(wobble(2, 14));
    });
    this.touch(tail, () => {
      snail.picture = 'crawling';
      remark.picture = 'slow';
    });

    const rollAway = (direction: 1 | -1) => () => {
      this.right(snail, 2);
      snail.run(
        together(moveTo({ x: direction * OFF_SCREEN }, 0.55), turnBy(direction * 540, 0.55)),
        () => Object.assign(snail, WALL),
        together(eased(moveTo({ x: direction * 60 }, 0.65), 'out'), turnBy(-direction * 900, 0.65)),
        () => {
          snail.active = false;
          champion.x = snail.x;
          champion.active = true;
        },
      );
      remark.picture = 'none';
      rooster.run(wait(0.1), moveTo({ x: 0, y: -135 }, 0.5), () => {
        rooster.picture = 'crashed';
        rooster.life = 'breathe';
        farewell.active = true;
      });
    };
    const rolledUp = { when: () => snail.picture === 'rolledUp' };
    this.tilt(leaning('right'), rolledUp, rollAway(1));
    this.tilt(leaning('left'), rolledUp, rollAway(-1));
  }
}
