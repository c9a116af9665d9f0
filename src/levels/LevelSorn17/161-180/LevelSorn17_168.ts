/*
 * Moves a snail by a small simulation that two inputs steer. Accelerometer readings set
 * `#gravity`, a tap sets `#running`, and `update` combines the two: the snail walks while it
 * touches the ledge face that gravity presses it to, and otherwise falls. The inputs are
 * independent, so the phone may be turned before the tap or in the middle of a walk. Leaving the
 * bounds puts the snail back to wait for another tap, while meeting the coin starts the ending.
 */
import {
  area,
  eased,
  isTap,
  layer,
  levelScene,
  type Motion,
  meet,
  meetAlone,
  moveTo,
  picture,
  SornLevel,
  set,
  stir,
  upsideDown,
  wait,
  wobble,
} from '#kit';
import { onSideways } from '../onSideways';

/**
 * The edges are 10 wider than the drawn ledge. The two upper ledges, centred at -125 and 125, thus
 * have edges that overlap from x -5 to 5, and the snail crosses the joint without falling.
 */
const ledge = (x: number, y: number) =>
  picture(
    'ground',
    { x, y },
    {
      topEdge: area({ y: 25, width: 260, height: 10 }),
      bottomEdge: area({ y: -25, width: 260, height: 10 }),
    },
  );

/**
 * In the coordinates of `course`, which lies at y -260: 118 here is -142 in the scene.
 */
const START = { x: -168, y: 118 };

const scene = levelScene('让蜗牛拿到金币', {
  cave: picture('cave', { y: -40 }),
  bat: picture(
    { hanging: 'bat', cheering: 'batCheering', flooded: 'batFlooded' },
    { x: 20, y: 300, anchorY: 1, life: 'sway' },
  ),
  course: layer(
    {
      ledges: [ledge(-125, 30), ledge(-125, 580), ledge(125, 580)],

      coin: picture('coin', { x: 190, y: 500, life: 'flicker' }),
      snail: picture({ ready: 'snail1', stepping: 'snail2', rich: 'snailRich' }, { ...START, life: 'breathe' }),
    },
    { y: -260 },
  ),
  water: picture('water', { y: -382 }),
  splash: picture('splash', { x: 60, y: -300, active: false }),
  batTalk: picture(
    { nothing: null, asking: 'asking', welcome: 'welcome', flooded: 'flooded' },
    { x: 100, y: 30, life: 'float' },
  ),
  remark: picture(
    { start: 'start', wet: 'wet', clinging: 'clinging', stuck: 'stuck', byMyself: 'byMyself' },
    { x: -125, y: -101, anchorY: 0 },
  ),
});

/** The snail's speeds, in units a second. */
const WALK = 150;
const FALL = 200;
/** The y below which the snail is in the water. */
const LOWEST = -74;

/**
 * A reading such as y -0.5 fails this test, so a phone on its way back keeps the gravity it had.
 */
const upright = ({ y, z }: Motion) => y <= -0.7 && z >= -0.4 && z <= 0.3;

/**
 * "Let the snail get the coin." Turn the phone upside down and tap the snail: the ceiling has no gap. But the lake
 * falls up there too, into the home of the bat.
 */
export class LevelSorn17_168 extends SornLevel.on(scene) {
  /**
   * Only `#startAgain` clears this, so it stays set once the coin is taken and the snail ignores
   * further taps.
   */
  #running = false;
  /** The way that the snail falls: -1 down the screen, 1 up. */
  #gravity = -1;

  openTouch() {
    const { snail, coin, bat, remark } = this;
    this.setAccelerometerEnabled(true);
    stir(coin);
    stir(snail, 6);
    const complain = (words: 'stuck' | 'byMyself') => {
      if (this.#running || this.#gravity > 0) return;
      this.react(remark, words);
      snail.runIfIdle(wobble(2, 6));
    };
    onSideways(this, () => this.react(bat, 'cheering', 1));
    this.touch(coin, { on: 'lift', silent: true }, () => complain('stuck'));
    // A plain tap is left out because it sets the snail off; only a pull earns the complaint.
    this.touch(snail, { on: 'lift', silent: true }, (touch) => !isTap(touch.event) && complain('byMyself'));
    this.touch(snail, { when: () => !this.#running }, () => {
      this.#running = true;
      remark.active = false;
      snail.flip(['ready', 'stepping'], { fps: 10, times: Infinity });
    });
  }

  override onAccelerometerChange(reading: Motion) {
    if (upsideDown(reading)) {
      this.#gravity = 1;
      this.remark.picture = 'clinging';
    } else if (upright(reading) && this.#gravity === 1) {
      // Reached only on the change back from upside down. Without that condition, each upright
      // reading would replace "wet" or "stuck" with "start".
      this.#gravity = -1;
      this.remark.picture = 'start';
    }
    super.onAccelerometerChange(reading);
  }

  override update(seconds: number) {
    if (!this.#running || this.gameOver) return;
    const { ledges, snail, coin } = this;
    const ledge = ledges.find((one) => meetAlone(one, snail));
    // Turning the phone in mid-walk swaps the edge that counts. A snail on the ceiling no longer
    // meets the right one, so it drops on the next update.
    if (ledge && meet(snail, ledge.child(this.#gravity < 0 ? 'topEdge' : 'bottomEdge')!)) snail.x += WALK * seconds;
    else {
      snail.scaleY = -this.#gravity;
      snail.y += this.#gravity * FALL * seconds;
    }
    // The bounds are tested first, so a snail that is out of them can't win. Falling from 118 to
    // below -74 takes about a second.
    if (snail.y < LOWEST || Math.abs(snail.x) > this.node.width / 2 || snail.y > this.node.height / 2)
      this.#startAgain();
    else if (meet(snail, coin)) this.#takeCoin();
  }

  #startAgain() {
    const { snail, splash, remark, batTalk } = this;
    // `course` is shifted only in y, so the snail's x holds for the splash outside it too.
    splash.x = snail.x;
    this.showBriefly(splash, 0.7);
    this.#running = false;
    snail.picture = 'ready';
    snail.position = START;
    snail.scaleY = 1;
    remark.picture = 'wet';
    remark.active = true;
    batTalk.picture = 'asking';
    this.wrong();
  }

  #takeCoin() {
    const { course, snail, coin, bat, batTalk, water } = this;
    // The "rich" picture has a coin of its own.
    coin.active = false;
    snail.picture = 'rich';
    this.put(snail, { x: coin.x - 20 }, 0.4);
    this.right(undefined, 2.8);
    course.z = 1;
    water.run(wait(1), set({ scaleY: -1 }), eased(moveTo({ y: 303 }, 0.5), 'in'));
    // 1.5 seconds is the water's wait of 1 plus its rise of 0.5, so bat and bubble change as it
    // arrives. Change these times together.
    bat.run('cheering', wait(1.5), 'flooded', wobble());
    batTalk.run('welcome', wait(1.5), 'flooded');
  }
}
