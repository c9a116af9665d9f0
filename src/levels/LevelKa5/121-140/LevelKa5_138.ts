import {
  distance,
  hopTo,
  KaLevel,
  Label,
  label,
  layer,
  levelScene,
  type Motion,
  moveBy,
  moveTo,
  type Node,
  type Point,
  picture,
  scaleTo,
  set,
  show,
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
/** The x on the board at which the party is. */
const PARTY_X = 168;
/** The pull towards the phone's right edge that sets the balls rolling, and the one to either side that rocks them. */
const STEEP = 0.8;
const ROCKING = 0.3;

/**
 * "Get all balls to the party on the right within nine seconds." Turn the phone onto its right edge, and they roll. The
 * monkey can push only one ball there: it can't get behind the two at the left edge.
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
      this.wrong(ball);
    };

    let left = SECONDS;
    this.every(1, () => {
      if (this.gameOver) return;
      left -= 1;
      const late = balls.filter((ball) => !arrived.has(ball));
      for (const ball of late) writeTime(ball, left);
      if (left === 0 && late[0]) burst(late[0]);
    });

    this.touch(arrows, 'release', (_touch, arrow) => {
      if (monkey.busy) return;
      const way = WAYS[arrows.indexOf(arrow)]!;
      const squareAt = (steps: number) => ({ x: monkey.x + way.x * STEP * steps, y: monkey.y + way.y * STEP * steps });
      const [ahead, behind] = [squareAt(1), squareAt(2)];
      monkey.picture = way.x === 0 ? 'ahead' : 'sideways';
      if (way.x !== 0) monkey.scaleX = way.x;
      if (isWall(ahead)) return;
      const ball = ballAt(ahead);
      if (ball && (isWall(behind) || ballAt(behind))) {
        if (arrived.has(ball)) ball.runIfIdle(wobble());
        else burst(ball);
        return;
      }
      monkey.run(moveTo(ahead, 0.2));
      ball?.stopRuns();
      ball?.run(together(moveTo(behind, 0.2), turnTo(0, 0.2)), () => {
        if (behind.x >= PARTY_X) arrived.add(ball);
      });
    });

    this.touch(monkey, () => this.react(monkey, 'puzzled'));
    /** Lets a ball roll a little way, to the right for 1 and to the left for -1, and back. */
    const rock = (ball: Node, side: number) => {
      if (ball.busy || monkey.busy || arrived.has(ball)) return;
      const roll = (x: number, seconds: number) => together(moveBy({ x }, seconds), turnBy(5 * x, seconds));
      ball.run(roll(12 * side, 0.2), roll(-12 * side, 0.3));
    };
    this.touch(balls, (_touch, ball) => {
      rock(ball, 1);
      this.react(monkey, 'puzzled');
      this.showBriefly(slippery);
    });
    const rolls = ({ x }: Motion) => {
      // A phone that is turned too little, or to the left, only makes the balls rock.
      if (Math.abs(x) >= ROCKING) for (const ball of balls) rock(ball, Math.sign(x));
      return x > STEEP;
    };
    this.tilt(rolls, { silent: true }, () => {
      this.win(3);
      // On such a slope the monkey can't stay behind either, and lands in the cake.
      monkey.scaleX = 1;
      monkey.z = 1;
      monkey.run(
        'cheering',
        wait(1.1),
        together(hopTo({ x: 55, y: -50 }, 0.8, { height: 70 }), turnBy(720, 0.8), scaleTo(2.3, 0.8)),
        'caked',
        set({ scale: 1 }),
        squash(),
      );
      tumbled.run(wait(1.9), show());
      party.run(wait(1), show());
      for (const ball of balls) {
        ball.stopRuns();
        ball.rotation = 0;
        ball.run(together(moveTo({ x: PARTY_X }, 1), turnBy(720, 1)), 'glad', () => {
          writeTime(ball, 0);
          this.showTick(ball);
        });
      }
    });
  }
}

/** Writes the seconds that are left onto a ball; nothing for 0. */
function writeTime(ball: Node, seconds: number) {
  const time = ball.child('time');
  if (time instanceof Label) time.text = seconds > 0 ? String(seconds) : '';
}
