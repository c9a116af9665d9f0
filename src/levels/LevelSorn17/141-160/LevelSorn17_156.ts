import {
  bob,
  EarlySorn17Level,
  held,
  hide,
  hopTo,
  levelScene,
  type Motion,
  meet,
  picture,
  place,
  shaken,
  upsideDown,
  wait,
  wobble,
} from '#kit';

const BUCKET = { x: 140, y: -330 };
/** The y of the key at the bottom of the bucket, and when it has slid out. */
const KEY_Y = { low: BUCKET.y - 15, high: BUCKET.y + 120 };
/** The speed at which the key slides, in units a second. */
const KEY_SPEED = 200;

/** The pull towards a long edge of the phone from which on the key stirs, in g. */
const LEANING = 0.5;

/** Where the cage stands when the wolf is in it. */
const ROUND_WOLF = { x: 108, y: 0 };
const scene = levelScene('被大灰狼关起来了，怎么逃出去？', {
  cellar: picture('cellar', { y: -40 }),
  wolf: picture(
    { asleep: 'wolf', peeking: 'wolfPeeking', trapped: 'wolfTrapped' },
    { x: 145, y: -10, scale: 0.85, life: 'breathe' },
  ),
  snore: picture('snore', { x: 175, y: 100, life: 'float' }),
  sheep: picture({ sad: 'sheep', dizzy: 'sheepDizzy', free: 'sheepFree' }, { x: -105, y: -25, life: 'breathe' }),
  prison: picture({ shut: 'prison', open: 'prisonOpen' }, { x: -105, y: 0 }),
  lock: picture({ shut: 'lock', open: 'unlock' }, { x: -105, y: -130 }),
  cellKey: picture('key', { x: BUCKET.x, y: KEY_Y.low }),
  bucket: picture('bucket', BUCKET),
  waterPistol: picture('gun', { x: -165, y: -275 }),
  hammer: picture('hammer', { x: -108, y: -382 }),
  remark: picture(
    {
      none: null,
      nailedDown: 'nailedDown',
      slides: 'slides',
      backIn: 'backIn',
      onlyAToy: 'onlyAToy',
      sinks: 'sinks',
      goodbye: 'goodbye',
      yourTurn: 'yourTurn',
    },
    { x: -15, y: 222 },
  ),
});

const upright = ({ y, z }: Motion) => y <= -0.7 && z >= -0.4 && z <= 0.3;

/**
 * "The wolf has locked him up. How does he get out?" Hold the phone upside down, so that the key falls out of the
 * bucket, and drag it to the lock. Then the wolf moves in.
 */
export class LevelSorn17_156 extends EarlySorn17Level.on(scene) {
  /** Whether the phone was last seen upside down, rather than upright. */
  #turnedOver = false;

  openTouch() {
    const { wolf, snore, sheep, prison, lock, cellKey, bucket, waterPistol, hammer, remark } = this;
    const say = (words: 'nailedDown' | 'slides' | 'backIn' | 'onlyAToy' | 'sinks') => this.react(remark, words, 2);
    const breakOut = () => {
      this.right(lock, 3);
      cellKey.active = false;
      sheep.z = 1;
      sheep.run('free', hopTo({ x: 5, y: -265 }, 0.5, { height: 60 }), bob(2));
      lock.run('open', wait(1.1), hopTo({ x: ROUND_WOLF.x, y: lock.y }, 0.5, { height: 70 }), 'shut');
      prison.run('open', wait(1.1), hopTo(ROUND_WOLF, 0.5, { height: 70 }), 'shut');
      snore.run(wait(1.6), hide());
      wolf.run(wait(1.6), 'trapped', place({ x: ROUND_WOLF.x + 30 }), bob(1, 24));
      remark.run('goodbye', place({ x: -75, y: -88 }), wait(1.1), 'none', wait(0.5), 'yourTurn');
    };

    const rattle = (words: 'nailedDown' | 'slides') => {
      if (cellKey.y > KEY_Y.low) return;
      say(words);
      cellKey.runIfIdle(wobble());
    };
    const jolts = shaken({ progress: () => rattle('slides') });
    let leant = false;
    // A pose that is never reached, so that the readings go on.
    this.tilt(
      (reading) => {
        jolts(reading);
        const leans = Math.abs(reading.x) > LEANING;
        if (leans && !leant) rattle('slides');
        leant = leans;
        if (upsideDown(reading)) this.#turnedOver = true;
        else if (upright(reading)) {
          if (cellKey.y > BUCKET.y + 60) say('backIn');
          this.#turnedOver = false;
        }
        return false;
      },
      () => {},
    );
    this.decoy([prison, lock], 'tap', () => this.react(sheep, 'dizzy'));
    this.decoy(bucket, 'tap', () => rattle('nailedDown'));
    this.touch(wolf, { silent: true }, () => this.react(wolf, 'peeking'));
    this.drag([waterPistol, hammer], {
      miss: 'lose',
      missed: (_touch, tool) => {
        say(tool === waterPistol && meet(tool, bucket) ? 'sinks' : 'onlyAToy');
        this.react(sheep, 'dizzy');
        prison.run(wobble(2, 2));
        this.react(wolf, 'peeking');
      },
    });
    this.drag(cellKey, {
      when: () => !cellKey.busy,
      to: lock,
      hit: breakOut,
      miss: 'wrong',
      missed: () => this.put(cellKey, { x: BUCKET.x, y: KEY_Y.high }),
    });
  }

  override update(seconds: number) {
    const { cellKey } = this;
    if (this.gameOver || held(cellKey) || cellKey.busy) return;
    const y = cellKey.y + (this.#turnedOver ? KEY_SPEED : -KEY_SPEED) * seconds;
    cellKey.y = Math.max(KEY_Y.low, Math.min(KEY_Y.high, y));
  }
}
