import {
  hide,
  hopTo,
  levelScene,
  type Motion,
  moveTo,
  picture,
  SornLevel,
  scaleTo,
  show,
  together,
  turnTo,
  wait,
} from '#kit';

const scene = levelScene('怎样让蜡烛烧得更快？', {
  cellar: picture('cellar', { y: -40 }),
  bat: picture({ sly: 'bat', happy: 'batHappy' }, { x: -125, y: 370, anchorY: 1, life: 'sway' }),
  slow: picture('slow', { x: -150, y: 170 }),
  // Its foot sticks in the cake.
  candle: picture('candle', { x: 85, y: -355, anchorY: 0, emptyCorners: { lower: [300, 90] } }),
  cake: picture({ whole: 'cake', nibbled: 'cakeNibbled' }, { x: 85, y: -320 }),
  fire: picture({ calm: 'fire', wild: 'fireWild' }, { x: 85, y: -38, anchorY: 0, life: 'flicker' }),
  mouse: picture(
    {
      bored: 'mouse',
      puffing: 'mouseBlowing',
      eager: 'mouseEager',
      feasting: 'mouseFeasting',
      stuffed: 'mouseStuffed',
    },
    { x: -152, y: -340, life: 'breathe' },
  ),
  remark: picture({ waiting: 'waiting', noUse: 'noUse', again: 'again', burp: 'burp' }, { x: -110, y: -175 }),
});

/** The flame eats into the candle while it is turned at least this far, in degrees. */
const BURNING_ANGLE = 120;
/** A flame that leans further than this, in degrees, lies over the candle. */
const FURTHEST_LEAN = 45;
/** The units that burn away at each reading of the motion sensor. */
const BURNT_AT_ONCE = 5;
/** The height of a candle that has burnt down, in units. Most of it sticks in the cake. */
const STUB = 100;
const BESIDE_THE_BAT = { x: 50, y: 300 };

/** The rotation, in degrees clockwise, at which the flame points upwards in the player's room. */
function upwards({ x, y }: Motion): number {
  const lean = -90 * x;
  if (y < 0) return lean;
  return x <= 0 ? 180 - lean : -180 - lean;
}

/**
 * "How does the candle burn faster?" Hold the phone upside down, like the bat: the flame rises, straight into the wax.
 */
export class LevelSorn17_292 extends SornLevel.on(scene) {
  #onCeiling = false;

  openTouch() {
    const { bat, candle, fire, mouse, remark } = this;
    this.setAccelerometerEnabled(true);
    const puff = () => {
      if (fire.picture !== 'calm') return;
      this.react(mouse, 'puffing');
      this.react(remark, 'noUse');
    };
    this.decoy(candle, puff);
    this.touch(bat, { silent: true }, () => this.react(bat, 'happy'));
    this.touch([fire, mouse], { on: 'press', silent: true }, puff);
  }

  override onAccelerometerChange(reading: Motion) {
    const { candle, fire } = this;
    fire.rotation = upwards(reading);
    if (this.gameOver) return;
    const burning = Math.abs(fire.rotation) >= BURNING_ANGLE;
    fire.picture = burning ? 'wild' : 'calm';
    fire.ignoresTouches = Math.abs(fire.rotation) > FURTHEST_LEAN;
    if (burning !== this.#onCeiling) this.#tumble(burning);
    if (!burning) return;

    fire.y -= BURNT_AT_ONCE;
    candle.height -= BURNT_AT_ONCE;
    if (candle.height > STUB) return;
    this.right(candle, 1.6);
    this.#feast();
  }

  /** The mouse falls to the ceiling, beside the bat, and back. */
  #tumble(onCeiling: boolean) {
    const { mouse, remark } = this;
    this.#onCeiling = onCeiling;
    mouse.picture = onCeiling ? 'eager' : 'bored';
    remark.active = !onCeiling;
    remark.picture = 'again';
    const place = onCeiling ? BESIDE_THE_BAT : mouse.startPos;
    mouse.runAs('tumble', together(moveTo(place, 0.4), turnTo(onCeiling ? 180 : 0, 0.4)));
  }

  #feast() {
    const { cake, fire, mouse, bat, slow, remark } = this;
    bat.picture = 'happy';
    slow.active = false;
    fire.run('calm', scaleTo(0.5, 0.3), wait(0.2), hide());
    const home = together(hopTo({ x: -85, y: -322 }, 0.5, { height: 60 }), turnTo(0, 0.5));
    mouse.runAs('tumble', 'feasting', home, 'stuffed');
    cake.run(wait(0.5), 'nibbled');
    remark.run(hide(), wait(0.5), 'burp', show());
  }
}
