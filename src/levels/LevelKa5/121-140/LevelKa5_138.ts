import {
  distance,
  held,
  hopTo,
  KaLevel,
  Label,
  label,
  layer,
  lengthOf,
  levelScene,
  moveBy,
  moveTo,
  type Node,
  type Point,
  picture,
  scaleTo,
  squash,
  together,
  turnBy,
  turnTo,
  wait,
  wobble,
} from '#kit';
import { HALF, middles, STEP } from './partyBoard';

const scene = levelScene('9秒之内，把彩球都送到右边的派对上', {
  park: picture('park', { y: -40 }),
  board: layer(
    {
      floor: picture('scenario'),
      balls: middles('b').map((place) =>
        picture(
          { round: 'bomb', burst: 'bomb_2', glad: 'ballGlad' },
          { ...place, springy: false },
          { time: label('9', { fontSize: 28 }) },
        ),
      ),
      party: picture('party', { x: 88, active: false }),
      monkey: picture(
        {
          sideways: 'role_1',
          ahead: 'role_2',
          cheering: 'monkeyCheering',
          puzzled: 'monkeyPuzzled',
          caked: 'monkeyCaked',
        },
        { ...middles('m')[0], anchorY: 0.34, springy: false },
      ),
    },
    { y: 122, scale: 1.22 },
  ),
  slippery: picture('slippery', { x: -20, y: 252, active: false }),
  tumbled: picture('tumbled', { x: -95, y: 265, active: false }),
  arrows: [
    { y: -215, rotation: 0 },
    { x: 125, y: -300, rotation: 90 },
    { x: -125, y: -300, rotation: -90 },
    { y: -385, rotation: 180 },
  ].map((place) => picture('arrow', place)),
});

/** The way of each arrow, in the order of `arrows`. */
const WAYS = [
  { x: 0, y: 1 },
  { x: 1, y: 0 },
  { x: -1, y: 0 },
  { x: 0, y: -1 },
];
const SECONDS = 9;
/** The seconds between two steps of the monkey while an arrow is held. */
const STEP_SECONDS = 0.22;
/** The x on the board at which the party is. */
const PARTY_X = 168;
/** The pull towards the phone's right edge that sets the balls rolling, in g. */
const STEEP = 0.6;
/** The units that a finger must cover to send the monkey on. */
const STROKE = 15;
/** The pull to either side from which they rock. */
const ROCKING = 0.3;

/**
 * "Get all balls to the party on the right within nine seconds." Turn the phone onto its right edge, and they roll. The
 * seconds run from the first touch. The monkey can push only one ball there: it can't get behind the two at the left
 * edge.
 */
export class LevelKa5_138 extends KaLevel.on(scene) {
  openTouch() {
    const { balls, monkey, arrows, party, slippery, tumbled } = this;
    this.oneChance();
    /** The balls that the monkey has pushed to the party. Their time no longer runs. */
    const arrived = new Set<Node>();
    const beds = middles('#');
    const isWall = (place: Point) =>
      Math.abs(place.x) > HALF.x || Math.abs(place.y) > HALF.y || beds.some((bed) => distance(bed, place) < 1);
    const ballAt = (place: Point) => balls.find((ball) => distance(ball, place) < STEP / 2);
    const burst = (ball: (typeof balls)[number]) => {
      ball.picture = 'burst';
      writeTime(ball, 0);
      stopClock();
      this.wrong(ball);
    };

    let left = SECONDS;
    let running = false;
    let stopClock = () => {};
    const startClock = () => {
      if (running || this.gameOver) return;
      running = true;
      stopClock = this.every(1, () => {
        left -= 1;
        const late = balls.filter((ball) => !arrived.has(ball));
        for (const ball of late) writeTime(ball, left);
        if (left === 0 && late[0]) burst(late[0]);
      });
    };
    // Nobody has to read against the clock.
    this.touch([this.node, ...arrows], { on: 'press', silent: true }, startClock);

    /** Moves the monkey by a square. A step that only repeats itself, under a resting finger, never bursts a ball. */
    const step = (arrow: (typeof arrows)[number], repeated = false) => {
      const way = WAYS[arrows.indexOf(arrow)]!;
      const squareAt = (steps: number) => ({ x: monkey.x + way.x * STEP * steps, y: monkey.y + way.y * STEP * steps });
      const [ahead, behind] = [squareAt(1), squareAt(2)];
      monkey.picture = way.x === 0 ? 'ahead' : 'sideways';
      if (way.x !== 0) monkey.scaleX = way.x;
      if (isWall(ahead)) return;
      const ball = ballAt(ahead);
      if (ball && (isWall(behind) || ballAt(behind))) {
        if (arrived.has(ball)) ball.runIfIdle(wobble());
        else if (!repeated) burst(ball);
        return;
      }
      monkey.run(moveTo(ahead, 0.2));
      ball?.stopRuns();
      ball?.run(together(moveTo(behind, 0.2), turnTo(0, 0.2)), () => {
        if (behind.x < PARTY_X) return;
        arrived.add(ball);
        ball.picture = 'glad';
        writeTime(ball, 0);
      });
    };
    /** What quick taps have ordered while the monkey was on its way. */
    const orders: typeof arrows = [];
    let waited = 0;
    this.touch(arrows, 'press', (_touch, arrow) => {
      waited = 0;
      if (monkey.busy) orders.push(arrow);
      else step(arrow);
    });
    this.every(STEP_SECONDS, () => {
      waited += 1;
      if (this.gameOver || monkey.busy) return;
      const ordered = orders.shift();
      const resting = arrows.find((arrow) => held(arrow));
      if (ordered) step(ordered);
      else if (resting && waited > 2) step(resting, true);
    });

    // A stroke over the monkey sends it that way, as an arrow does.
    this.touch(monkey, { on: 'lift', silent: true, pass: true }, ({ way }) => {
      if (monkey.busy || lengthOf(way) < STROKE) return;
      const sideways = Math.abs(way.x) > Math.abs(way.y);
      const arrow = arrows[WAYS.findIndex(({ x, y }) => (sideways ? x * way.x : y * way.y) > 0)];
      if (arrow) step(arrow);
    });

    // A ball that is pulled rolls a little way and back, and the monkey wonders.
    this.touch(balls, 'move', (_touch, ball) => {
      if (this.gameOver || ball.busy || monkey.busy) return;
      ball.run(together(moveBy({ x: 12 }, 0.2), turnBy(60, 0.2)), together(moveBy({ x: -12 }, 0.3), turnBy(-60, 0.3)));
      this.react(monkey, 'puzzled', 1.5);
      this.showBriefly(slippery, 1.5);
    });

    /** A phone that is turned too little, or to the left, only makes the balls rock. */
    const rock = (pull: number) => {
      if (Math.abs(pull) < ROCKING || monkey.busy) return;
      for (const ball of balls) {
        if (ball.busy || arrived.has(ball)) continue;
        const x = Math.sign(pull) * 12;
        ball.run(
          together(moveBy({ x }, 0.2), turnBy(5 * x, 0.2)),
          together(moveBy({ x: -x }, 0.3), turnBy(-5 * x, 0.3)),
        );
      }
    };
    this.tilt(
      ({ x }) => {
        rock(x);
        return x > STEEP;
      },
      { silent: true },
      () => {
        this.win(3);
        stopClock();
        monkey.picture = 'cheering';
        monkey.scaleX = 1;
        monkey.z = 1;
        // On such a slope the monkey can't stay behind either, and lands in the cake.
        monkey.run(
          wait(1.1),
          together(hopTo({ x: 55, y: -50 }, 0.8, { height: 70 }), turnBy(720, 0.8), scaleTo(2.3, 0.8)),
          () => {
            monkey.picture = 'caked';
            tumbled.active = true;
          },
          squash(),
        );
        for (const ball of balls) {
          ball.stopRuns();
          ball.rotation = 0;
          ball.run(together(moveTo({ x: PARTY_X }, 1), turnBy(720, 1)), () => {
            ball.picture = 'glad';
            writeTime(ball, 0);
            party.active = true;
            this.showTick(ball);
          });
        }
      },
    );
  }
}

/** Writes the seconds that are left onto a ball; nothing for 0. */
function writeTime(ball: Node, seconds: number) {
  const time = ball.child('time');
  if (time instanceof Label) time.text = seconds > 0 ? String(seconds) : '';
}
