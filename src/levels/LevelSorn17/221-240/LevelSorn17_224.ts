import {
  eased,
  fadeTo,
  hopTo,
  layer,
  levelScene,
  type Motion,
  moveTo,
  type Pose,
  picture,
  SornLevel,
  set,
  show,
  stir,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('果汁要洒了，快把杯子摆正！', {
  sea: picture('sea', { y: -40 }),
  ship: layer(
    {
      penguin: picture(
        { seasick: 'penguinSeasick', cheering: 'penguinCheering', bathing: 'penguinBathing' },
        { x: -115, y: 118, life: 'shiver' },
      ),
      cup: picture(
        {
          slopping: 'cup',
          swaying: 'cupSwaying',
          overshot: 'cupOvershot',
          clinging: 'cupClinging',
          level: 'cupLevel',
          brimful: 'cupBrimful',
        },
        { x: 70, y: 178, emptyCorners: { upperLeft: [160, 55], lower: [25, 240] } },
      ),
      boat: picture('boat'),
    },
    { x: 30, y: -130, rotation: -50 },
  ),
  wave: picture('wave', { y: -40 }),
  remark: picture({ none: null, stuck: 'stuck', allTogether: 'allTogether' }, { y: 215 }),
  pool: picture('pool', { x: -50, y: 105, active: false }),
  advice: picture(
    { none: null, wrongWay: 'wrongWay', nearly: 'nearly', tooFar: 'tooFar', tooFlat: 'tooFlat' },
    { y: 215 },
  ),
});

/** The bounds of the winning reading of the motion sensor, in g. */
const LEAST = { x: 0.72, y: -0.77 };
const MOST = { x: 0.82, y: -0.5 };

/** The phone is turned clockwise by about 50 degrees, as far as the cup leans the other way. */
const cupUpright: Pose = ({ x, y }) => x >= LEAST.x && x <= MOST.x && y >= LEAST.y && y <= MOST.y;

/** The sideways pull, in g, from which the phone is plainly being turned. */
const TURNED = 0.4;
/** A phone with less pull than this along its screen, in g, lies too flat to reach `cupUpright`. */
const STANDING = 0.88;

/** The seconds for which the last advice stays when the phone is upright again. */
const READING_TIME = 2;

/** What the cup calls out to a player who is turning the phone. */
function adviceFor({ x, y }: Motion) {
  if (Math.abs(x) < TURNED) return 'none';
  if (x < 0) return 'wrongWay';
  if (Math.hypot(x, y) < STANDING) return 'tooFlat';
  return x > MOST.x || y > MOST.y ? 'tooFar' : 'nearly';
}

/** "The juice is about to spill. Set the cup straight!" Tilt the phone to the right until the cup stands upright. */
export class LevelSorn17_224 extends SornLevel.on(scene) {
  /** What the last reading calls for. */
  #call: ReturnType<typeof adviceFor> = 'none';
  /** Stops the next change of the advice. */
  #keepAdvice = () => {};

  openTouch() {
    const { sea, ship, penguin, cup, boat, wave, remark, advice, pool } = this;
    stir(cup, 6);
    this.decoy(cup, 'tap');
    this.touch(cup, { on: 'lift', silent: true }, () => {
      this.react(cup, 'clinging');
      this.react(remark, 'stuck');
      penguin.run(wobble(3, 14));
    });
    this.touch([sea, boat, penguin], { on: 'press', silent: true }, () => {
      this.react(cup, 'clinging', 1);
      this.react(remark, 'allTogether');
    });
    this.tilt(cupUpright, () => {
      this.right(undefined, 3);
      advice.active = false;
      // The wave passes while the player turns the phone back.
      wave.run(wait(0.5), fadeTo(0, 0.5));
      ship.run(wait(0.5), together(eased(turnTo(0, 0.6), 'out'), moveTo({ x: 0, y: -260 }, 0.6)));
      // A cup that stands straight is as good as a pool.
      penguin.run(
        'cheering',
        set({ life: 'breathe' }),
        wait(1.3),
        hopTo({ x: 62, y: 288 }, 0.5, { height: 90 }),
        'bathing',
      );
      cup.run('level', wait(1.8), 'brimful', wobble());
      pool.run(wait(1.8), show());
    });
  }

  override onAccelerometerChange(reading: Motion) {
    const call = adviceFor(reading);
    if (call !== this.#call) {
      this.#call = call;
      // The juice stays level while the cup turns with the phone.
      if (this.playedResultType !== 'Win')
        this.cup.picture = call === 'tooFar' ? 'overshot' : reading.x < TURNED ? 'slopping' : 'swaying';
      this.#keepAdvice();
      this.#keepAdvice = this.after(call === 'none' ? READING_TIME : 0, () => {
        this.advice.picture = call;
      });
    }
    super.onAccelerometerChange(reading);
  }
}
