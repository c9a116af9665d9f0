import {
  hide,
  isTap,
  lengthOf,
  levelScene,
  moveBy,
  type Point,
  picture,
  SornLevel,
  shaken,
  show,
  stir,
  stretch,
  wait,
} from '#kit';

const scene = levelScene('青蛙饿了，帮它吃到蚊子', {
  pond: picture('pond', { y: -40 }),
  frog: picture(
    { searching: 'frog', hungry: 'frogHungry', squinting: 'frogSquinting', full: 'frogFull', gone: 'lilyPad' },
    { y: -215, life: 'breathe' },
  ),
  tongue: picture('tongue', { fill: 'right', share: 0 }),
  mosquito: picture({ still: 'mosquito', smug: 'mosquitoSmug', startled: 'mosquitoStartled' }, { x: 92, y: 62 }),
  remark: picture({ where: 'where', slow: 'slow', still: 'nothingMoves' }, { x: -114, y: 75, life: 'float' }),
  flyer: picture('frogFlies', { y: -215, active: false, life: 'shiver' }),
  buzz: picture('buzz', { x: -150, y: 235, active: false }),
  burp: picture('burp', { x: -60, y: 75, active: false }),
});

/** How far a finger moves in a tick, in units, for the frog to see it. */
const QUICK_STEP = Math.sqrt(130);
/** The least and the most that the mosquito darts along each axis. */
const DART = { min: 20, max: 30 };
/** How often a second the tongue could cover its length. */
const TONGUE_SPEED = 10;
const MOUTH = { x: 0, y: -178 };

const dart = (step: number) => (step < 0 ? -1 : 1) * Math.min(DART.max, Math.max(DART.min, Math.abs(step)));

/**
 * "The frog is hungry. Help it to catch the mosquito." It naps on the frog's own head. Flick it, or shake the phone: a
 * frog sees only what moves fast. The mosquito flies on inside it.
 */
export class LevelSorn17_171 extends SornLevel.on(scene) {
  /** 1 while the tongue shoots out, -1 while it comes back, 0 at rest. */
  #tongueWay = 0;
  /** How far the finger has moved in this tick: a quick screen reports it in several steps. */
  #moved: Point = { x: 0, y: 0 };

  openTouch() {
    const { frog, tongue, mosquito, remark } = this;
    const complain = (words: typeof remark.picture) => {
      this.react(frog, words === 'slow' ? 'squinting' : 'hungry');
      this.react(remark, words);
    };

    stir(frog);
    stir(mosquito);
    this.touch(frog, { on: 'lift', silent: true }, () => complain('still'));
    const startle = (step: Point) => {
      mosquito.position = { x: mosquito.x + dart(step.x), y: mosquito.y + dart(step.y) };
      mosquito.picture = 'startled';
      remark.active = false;
      stretch(tongue, MOUTH, mosquito);
      this.#tongueWay = 1;
      this.win(3);
    };
    this.touch(mosquito, 'move', ({ step }) => {
      this.#moved = { x: this.#moved.x + step.x, y: this.#moved.y + step.y };
      if (lengthOf(this.#moved) >= QUICK_STEP) startle(this.#moved);
    });
    this.tilt(shaken(), () => startle({ x: DART.max, y: DART.max }));
    this.touch(mosquito, { on: 'lift', silent: true }, (touch) => {
      const tapped = isTap(touch.event);
      this.wrong(touch, tapped ? 'click' : undefined);
      this.react(mosquito, 'smug', 1.6);
      complain(tapped ? 'still' : 'slow');
    });
  }

  override update(seconds: number) {
    const { frog, tongue, mosquito, burp, flyer, buzz } = this;
    this.#moved = { x: 0, y: 0 };
    if (this.#tongueWay === 0) return;
    tongue.share = Math.min(1, Math.max(0, tongue.share + this.#tongueWay * TONGUE_SPEED * seconds));
    if (tongue.share === 1) {
      this.#tongueWay = -1;
      mosquito.active = false;
    } else if (tongue.share === 0) {
      this.#tongueWay = 0;
      this.showTick(mosquito);
      frog.run('full', wait(1.1), 'gone');
      burp.run(show(), wait(1.1), hide());
      flyer.run(wait(1.1), show(), moveBy({ y: 170 }, 0.7));
      buzz.run(wait(1.8), show());
    }
  }
}
