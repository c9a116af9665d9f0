import {
  area,
  bob,
  eased,
  hide,
  KaLevel,
  leaning,
  levelScene,
  type Motion,
  moveTo,
  picture,
  set,
  show,
  together,
  turnBy,
  turnTo,
  wait,
  wobble,
} from '#kit';

/** How far out the shell rolls, off any screen, in units. */
const OFF_SCREEN = 550;
/** Where it comes back, further off, on top of the wall. */
const WALL = { y: 305, scale: 0.5 };
/** How a tipped log lies: its degrees, and how much higher its middle is, in units. */
const TIPPED = { degrees: 13, rise: 53 };

/** The pull to either side from which a tilted phone is answered, in g. */
const SIDEWAYS = 0.5;

const scene = levelScene('公鸡来了，帮蜗牛飞快地逃走', {
  yard: picture('yard', { y: -40 }),
  trunk: picture(
    'tree',
    { y: -290, springy: false },
    {
      snail: picture(
        { crawling: 'snail_1', rolledUp: 'snail_3' },
        { y: 132, life: 'breathe' },
        {
          front: area({ x: -15, width: 240, height: 200 }),
          tail: area({ x: 110, y: -65, width: 50, height: 60 }),
        },
      ),
    },
  ),
  remark: picture({ slow: 'slow', level: 'level', sticky: 'sticky', none: null }, { x: -95, y: 0 }),
  rooster: picture(
    { flying: 'rooster', flapping: 'roosterFlapping', crashed: 'roosterCrashed' },
    { x: 110, y: 190, life: 'float' },
  ),
  headStart: picture('headStart', { x: -105, y: 250, active: false }),
  champion: picture('champion', { y: 310, active: false, life: 'breathe' }),
  farewell: picture('farewell', { y: 40, active: false }),
});

/** "The rooster is coming. Help the snail get away fast." Tap it into its round shell, then tip the phone: it rolls. */
export class LevelKa9_54 extends KaLevel.on(scene) {
  openTouch() {
    const { trunk, snail, front, tail, remark, rooster, headStart, champion, farewell } = this;
    rooster.flip(['flying', 'flapping'], { fps: 4, times: Infinity });
    this.touch(rooster, () => {
      this.showBriefly(headStart);
      rooster.runIfIdle(bob(1, -50));
    });
    const rolledUp = () => snail.picture === 'rolledUp';
    const rollAway = (direction: 1 | -1) => () => {
      this.right(snail, 2.2);
      const fallFlat = together(turnTo(0, 0.12), moveTo(trunk.position, 0.12));
      Object.assign(trunk, { rotation: direction * TIPPED.degrees, y: trunk.y + TIPPED.rise });
      trunk.run(wait(0.6), fallFlat);
      snail.run(
        together(moveTo({ x: direction * OFF_SCREEN }, 0.55), turnBy(direction * 540, 0.55)),
        () => {
          this.node.adopt(snail);
          Object.assign(snail, WALL);
        },
        together(eased(moveTo({ x: direction * 60 }, 0.65), 'out'), turnBy(-direction * 900, 0.65)),
        hide(),
      );
      champion.run(wait(1.2), set({ x: direction * 60, active: true }));
      remark.picture = 'none';
      rooster.run(wait(0.1), moveTo({ x: 0, y: -135 }, 0.5), 'crashed', set({ life: 'breathe' }));
      farewell.run(wait(0.6), show());
    };
    this.tilt(leaning('right'), { when: rolledUp }, rollAway(1));
    this.tilt(leaning('left'), { when: rolledUp }, rollAway(-1));

    this.touch(front, () => {
      snail.picture = 'rolledUp';
      remark.picture = 'level';
      snail.runIfIdle(wobble(2, 14));
    });
    this.touch(tail, () => {
      snail.picture = 'crawling';
      remark.picture = 'slow';
    });
    this.touch(trunk, 'move', () => this.#cling());
  }

  /** A crawling snail doesn't slide off, and says why. */
  #cling() {
    this.snail.runIfIdle(wobble(2, 8));
    if (this.snail.picture === 'crawling') this.react(this.remark, 'sticky');
  }

  override onAccelerometerChange(reading: Motion) {
    super.onAccelerometerChange(reading);
    if (!this.gameOver && Math.abs(reading.x) >= SIDEWAYS) this.#cling();
  }
}
