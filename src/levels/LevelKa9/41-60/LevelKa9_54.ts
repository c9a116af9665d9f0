import {
  area,
  bob,
  eased,
  hopBy,
  KaLevel,
  leaning,
  levelScene,
  type Motion,
  moveTo,
  type Node,
  picture,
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
/** The degrees by which the log can be tipped, and those at which the shell rolls off. */
const TIPPED = { most: 13, steep: 9 };
/** Half the log's length in units: the end that isn't lifted stays on the ground. */
const HALF_LOG = 235;
/** How far a finger has to push the shell to set it rolling, in units. */
const PUSH = 60;
/** How far `thing` is turned, in degrees clockwise from -180 to 180. */
const angleOf = ({ rotation }: Node) => (rotation > 180 ? rotation - 360 : rotation);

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
          front: area({ x: -25, width: 220, height: 200 }),
          tail: area({ x: 125, y: -50, width: 76, height: 76 }),
        },
      ),
    },
  ),
  remark: picture({ slow: 'slow', level: 'level', sticky: 'sticky', none: null }, { x: -95, y: 0 }),
  rooster: picture(
    { flying: 'rooster', flapping: 'roosterFlapping', crashed: 'roosterCrashed' },
    { x: 110, y: 190, life: 'float' },
  ),
  champion: picture('champion', { y: 310, active: false, life: 'breathe' }),
  farewell: picture('farewell', { y: 40, active: false }),
});

/**
 * "The rooster is coming. Help the snail get away fast." Tap it into its round shell, then tip the phone, lift an end
 * of the log, or give the shell a push: it rolls.
 */
export class LevelKa9_54 extends KaLevel.on(scene) {
  openTouch() {
    const { trunk, snail, front, tail, remark, rooster, champion, farewell } = this;
    rooster.flip(['flying', 'flapping'], { fps: 4, times: Infinity });
    this.touch(rooster, () => rooster.runIfIdle(bob(1, -50)));
    const tip = (angle: number) => {
      trunk.rotation = angle;
      trunk.y = trunk.startPos.y + HALF_LOG * Math.sin((Math.abs(angle) * Math.PI) / 180);
    };
    const fallFlat = () => trunk.run(together(turnTo(0, 0.12), moveTo(trunk.startPos, 0.12)));
    const rollIfSteep = () => {
      const angle = angleOf(trunk);
      if (snail.picture === 'rolledUp' && Math.abs(angle) >= TIPPED.steep) rollAway(angle > 0 ? 1 : -1)();
    };
    this.touch(front, () => {
      snail.picture = 'rolledUp';
      remark.picture = 'level';
      snail.runIfIdle(wobble(2, 14));
      rollIfSteep();
    });
    // Only a shell that lies there rolled up can be pushed.
    let lies = false;
    this.touch(front, { on: 'lift', silent: true }, () => {
      lies = true;
    });
    this.touch(front, 'move', ({ way }) => {
      if (lies && Math.abs(way.x) >= PUSH) rollAway(way.x > 0 ? 1 : -1)();
    });
    this.touch(tail, () => {
      lies = false;
      snail.picture = 'crawling';
      remark.picture = 'slow';
    });

    const rollAway = (direction: 1 | -1) => () => {
      this.right(snail, 2);
      tip(direction * TIPPED.most);
      snail.run(
        together(moveTo({ x: direction * OFF_SCREEN }, 0.55), turnBy(direction * 540, 0.55)),
        () => {
          this.node.adopt(snail);
          Object.assign(snail, WALL);
        },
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
        fallFlat();
        rooster.life = 'breathe';
        farewell.active = true;
      });
    };
    this.turn(trunk, {
      within: (angle) => Math.abs(angle) <= TIPPED.most,
      turned: () => {
        tip(angleOf(trunk));
        rollIfSteep();
      },
    });
    this.touch(trunk, { on: 'lift', silent: true }, () => {
      if (trunk.rotation === 0) return;
      fallFlat();
      snail.runIfIdle(hopBy({}, 0.3, { height: 30 }));
      this.#stick();
    });
    this.touch(trunk, 'taken', fallFlat);
    const rolledUp = { when: () => snail.picture === 'rolledUp' };
    this.tilt(leaning('right'), rolledUp, rollAway(1));
    this.tilt(leaning('left'), rolledUp, rollAway(-1));
  }

  /** A crawling snail says why it doesn't slide off. */
  #stick() {
    if (this.snail.picture === 'crawling') this.react(this.remark, 'sticky');
  }

  /** Until it rolls up, the snail only clings to the tilted log. */
  override onAccelerometerChange(reading: Motion) {
    super.onAccelerometerChange(reading);
    if (this.gameOver || Math.abs(reading.x) < SIDEWAYS) return;
    this.snail.runIfIdle(wobble(2, 8));
    this.#stick();
  }
}
