/** The gestures beyond touching and dragging (rub, swipe, hold, turn, tilt), entered answers, and `flash`. */
import { fadeTo, wait } from '#engine/actions';
import { isTap } from '#engine/fingers';
import type { Point } from '#engine/geometry';
import type { Motion } from '#engine/motion';
import type { Node } from '#engine/node';
import { AnswerInput } from '#level/scene/levelScene';
import { furthest } from '../core/bounds';
import { FingerLock, lengthOf, Strokes, turned, withinTurn } from '../core/gestures';
import type { Pose } from '../core/poses';
import type { Wear } from './manners';
import {
  type CallbackArgs,
  type OneOrMany,
  splitArgs,
  type Touch,
  type TouchCallback,
  TouchLevel,
  type TouchOptions,
} from './touchLevel';

/** The options of `rub`. */
export interface RubOptions {
  /** The axis along which strokes count. Default: `'x'`. */
  readonly axis?: 'x' | 'y';
  /** Only steps of the finger longer than this along the axis count, in units. Default: 0. */
  readonly longer?: number;
  /** Strokes count only while this returns true. Default: always. */
  readonly when?: () => boolean;
  /** Leaves out the vibration and the series' sound at the last stroke. Default: false. */
  readonly silent?: boolean;
}

/** The options of `rubAway`. */
export interface RubAwayOptions extends Partial<Wear> {
  /** The node or nodes on which the finger must come down. Default: the layer itself. */
  readonly where?: OneOrMany;
  /** The layer wears down to `until` only while this returns true; the last step ignores it. Default: always. */
  readonly when?: () => boolean;
}

/** The options of `hold`. */
export interface HoldOptions {
  /** Leaves out the series' sound when the time is up. Default: false. */
  readonly silent?: boolean;
}

/** The options of `turn`. */
export interface TurnOptions {
  /** The thing turns only while this returns true. Default: always. */
  readonly when?: () => boolean;
  /** Whether the thing may turn to `angle`: degrees clockwise, -180 to 180. A step ends at the bound. Default: all. */
  readonly within?: (angle: number) => boolean;
  /** Called for each step of the finger that would turn the thing beyond `within`, until the level is over. */
  readonly blocked?: TouchCallback;
  /** Called after each step of the thing. `by` is that step in degrees clockwise. */
  readonly turned?: (by: number, touch: Touch) => void;
}

/** The options of `tilt`. */
export interface TiltOptions {
  /** The pose counts only while this returns true. Default: always. */
  readonly when?: () => boolean;
  /** Leaves out the vibration when the pose is reached. Default: false. */
  readonly silent?: boolean;
}

/** The options of `answer`. */
export interface AnswerOptions {
  /** Seconds from the right answer to the result dialog. Default: 1.15. */
  readonly delay?: number;
  /** Even the right answer is wrong while this returns false. Default: always true. */
  readonly fits?: () => boolean;
  /** Called after the right answer has won the level: the place to change the picture. */
  readonly solved?: () => void;
}

/** The direction of a swipe. `'x'` is left or right, `'y'` is up or down, and `'any'` is any of the four. */
export type SwipeDirection = 'left' | 'right' | 'up' | 'down' | 'x' | 'y' | 'any';

/** The right answer: a number (8 also accepts "08"), an exact text, a list of either, or a test of the entered text. */
export type RightAnswer = number | string | readonly (number | string)[] | ((text: string) => boolean);

/**
 * The operations of all levels that don't use `WriteLevel`. A level extends the class of its series, from `series.ts`.
 * A gesture calls back when it succeeds, and the callback decides whether that wins. A gesture that fails is not
 * wrong by itself, except in `quickTaps`: add a `decoy` for that.
 */
export abstract class TrickLevel extends TouchLevel {
  /** The poses that `tilt` is waiting for. */
  readonly #poses: { readonly pose: Pose; readonly options: TiltOptions; readonly callback: () => void }[] = [];

  /** Makes every entered answer wrong until `answer` names the right one. An override must call `super.onLoad()`. */
  override onLoad(): void {
    for (const part of Object.values(this)) if (part instanceof AnswerInput) this.answer(part, []);
  }

  /**
   * Vibrates and calls back when a finger that came down on `thing` has rubbed to and fro. Each press counts anew.
   * @param strokes The strokes needed: the first movement is one, and each change of direction is one more.
   * @example
   * this.rub(lamp, 6, (touch) => this.right(touch));
   */
  rub(thing: Node, strokes: number, ...args: CallbackArgs<RubOptions, TouchCallback>): void {
    const [options = {}, callback] = splitArgs(args);
    const rubbed = new Strokes(options.axis, options.longer);
    this.touch(thing, { on: 'press', silent: true }, () => rubbed.reset());
    this.touch(thing, 'move', (touch) => {
      if (options.when?.() === false || !rubbed.add(touch.step) || rubbed.count !== strokes) return;
      if (!options.silent) this.vibrate();
      this.finishGesture(touch, thing, callback, options.silent ? undefined : this.manners.sound);
    });
  }

  /**
   * Lets the player wear `layer` off, in one touch or several: it loses opacity as the finger moves. Calls back once,
   * when the rest of it goes. The layer stays active with opacity 0, so it still takes touches.
   * @example
   * this.rubAway(dirt, (touch) => this.right(touch));
   */
  rubAway(layer: Node, ...args: CallbackArgs<RubAwayOptions, TouchCallback>): void {
    const [options = {}, callback] = splitArgs(args);
    const { by, until } = { ...this.manners.wear, ...options };
    this.touch(options.where ?? layer, 'move', (touch) => {
      if (layer.busy || layer.opacity === 0) return;
      if (layer.opacity <= until) {
        if (this.manners.fade) layer.run(fadeTo(0, this.manners.fade));
        else layer.opacity = 0;
        this.finishGesture(touch, layer, callback);
      } else if (lengthOf(touch.step) > 7 && options.when?.() !== false) layer.opacity -= by;
    });
  }

  /**
   * Calls back when a finger swipes from one of `things`, which does not follow it. The Sorn series measure the way
   * from press to lift. All others measure single steps, and call back at each long one until the level is over.
   * @param distance The units that the way must reach, or a single step must exceed, in `direction`.
   * @example
   * this.swipe(curtain, 'left', 25, (touch) => this.right(touch));
   */
  swipe<T extends Node>(
    things: OneOrMany<T>,
    direction: SwipeDirection,
    distance: number,
    callback: TouchCallback<T>,
  ): void {
    const quick = this.manners.quickSwipes;
    this.touch(things, { on: quick ? 'move' : 'lift', silent: true }, (touch, thing) => {
      const swiped = quick
        ? along(touch.step, direction) > distance
        : along(touch.way, direction) >= distance && !isTap(touch.event);
      if (swiped) this.finishGesture(touch, thing, callback);
    });
  }

  /**
   * Calls back `seconds` after a press on `thing`, if that finger is still down and over the thing then.
   * @example
   * this.hold(bell, 2, (touch) => this.right(touch));
   */
  hold(thing: Node, seconds: number, ...args: CallbackArgs<HoldOptions, TouchCallback>): void {
    const [options = {}, callback] = splitArgs(args);
    let cancelTimer = () => {};
    this.touch(thing, { on: 'press', silent: true }, (touch) => {
      cancelTimer();
      cancelTimer = this.after(seconds, () => {
        if (!touch.event.finger.down || !touch.over(thing)) return;
        this.finishGesture(touch, thing, callback, options.silent ? undefined : this.manners.sound);
      });
    });
  }

  /**
   * Calls back once, when one of `things` has been tapped `times` times in quick succession.
   * A pause of 0.22 s before that is wrong (a cross and a loss), and the count begins anew.
   * @example
   * this.quickTaps(egg, 5, (touch) => this.right(touch));
   */
  quickTaps<T extends Node>(things: OneOrMany<T>, times: number, callback: TouchCallback<T>): void {
    const counts = new Map<Node, number>();
    let done = false;
    let cancelTimer = () => {};
    this.touch(things, { on: 'release', when: () => !done }, (touch, thing) => {
      const count = (counts.get(thing) ?? 0) + 1;
      counts.set(thing, count);
      cancelTimer();
      if (count >= times && !this.gameOver) {
        done = true;
        this.finishGesture(touch, thing, callback);
        return;
      }
      cancelTimer = this.after(0.22, () => {
        counts.clear();
        this.wrong(touch);
      });
    });
  }

  /**
   * Lets one finger turn `thing` about its anchor until the level is over. Its `rotation` is kept from 0 to 360.
   * @example
   * this.turn(arrow, { turned: (_by, touch) => Math.abs(arrow.rotation - 180) < 20 && this.right(touch) });
   */
  turn(thing: Node, options: TurnOptions = {}): void {
    const lock = new FingerLock();
    this.touch(thing, { on: 'press', silent: true }, ({ event }) => lock.take(event));
    this.touch(thing, 'move', (touch) => {
      if (!lock.isHeldBy(touch.event) || options.when?.() === false) return;
      const from = thing.rotation;
      const wanted = from + turned(thing.toWorld({ x: 0, y: 0 }), touch.event);
      const to = furthest(from, wanted, (angle) => options.within?.(180 - withinTurn(180 - angle)) ?? true);
      if (to === wanted || to !== from) {
        thing.rotation = withinTurn(to);
        options.turned?.(to - from, touch);
      }
      if (to !== wanted && !this.gameOver) options.blocked?.(touch, thing);
    });
  }

  /**
   * Pans a wide `scene` sideways with any finger whose touch no thing keeps for itself.
   * Its `x` stays from `minX` to `maxX`; a step that would leave that range ends at its edge.
   * @example
   * this.scroll(street, -400, 0); // 400 more units of the street lie to the right
   */
  scroll(scene: Node, minX: number, maxX: number, options: Pick<TouchOptions, 'when' | 'afterWin'> = {}): void {
    this.touch(this.node, { on: 'move', ...options }, ({ step }) => {
      scene.x = furthest(scene.x, scene.x + step.x, (x) => x >= minX && x <= maxX);
    });
  }

  /**
   * Vibrates and calls back once, when the phone is in `pose`: `onSide(…)`, `upsideDown`, `faceDown` or `shaken()`.
   * If a level waits for several poses, the first one that is reached ends the wait for all.
   * @example
   * this.tilt(upsideDown, () => this.right(bottle));
   * this.tilt(shaken(), { when: () => !lid.active }, () => this.right(bottle));
   */
  tilt(pose: Pose, ...args: CallbackArgs<TiltOptions, () => void>): void {
    const [options = {}, callback] = splitArgs(args);
    this.#poses.push({ pose, options, callback });
    this.setAccelerometerEnabled(true);
  }

  /** Tests a reading of the motion sensor against the poses of `tilt`. An override must call `super` to keep `tilt`. */
  override onAccelerometerChange(reading: Motion): void {
    if (this.gameOver) return;
    const reached = this.#poses.find(({ pose, options }) => options.when?.() !== false && pose(reading));
    if (!reached) return;
    this.#poses.length = 0;
    this.setAccelerometerEnabled(false);
    if (!reached.options.silent) this.vibrate();
    reached.callback();
  }

  /**
   * Names the right answer of a `counter`, `digits` or `answerBox`. Its "确定" then wins with that answer and is wrong
   * with any other; a wrong text is cleared from an answer box. A later call replaces an earlier one.
   * @param right A number (8 also accepts "08"), an exact text, a list of either, or a test of the entered text.
   * @example
   * this.answer(input, 6);
   * this.answer(input, ['门', '大门'], { solved: () => door.run(fadeTo(0, 0.3)) });
   */
  answer(input: AnswerInput, right: RightAnswer, options: AnswerOptions = {}): void {
    const { okSound, okMark, clearSeconds } = this.manners;
    const box = input.kind === 'box';
    input.onClear = () => this.playIfAny(okSound);
    input.onOk = (event) => {
      if (this.hasDragged(event)) return;
      if (!box) this.playIfAny(okSound);
      const at = okMark === 'finger' ? this.touchOf(event) : box ? input : input.ok;
      if (matches(input.value, right) && options.fits?.() !== false) {
        this.right(at, options.delay);
        options.solved?.();
        return;
      }
      this.wrong(at);
      if (box) this.after(clearSeconds, () => input.clear());
    };
  }

  /**
   * Gives `thing` other property values for `seconds`, then restores those that the level has not changed meanwhile.
   * Does nothing while the thing is `busy`: during any of its actions, an endless one or an earlier flash included.
   * @param values The properties to set, such as `picture`, `active` or `opacity`.
   * @example
   * this.flash(boy, { picture: 'angry' }, 0.5);
   */
  flash<T extends Node>(thing: T, values: Partial<T>, seconds: number): void {
    if (thing.busy) return;
    const keys = Object.keys(values) as (keyof T)[];
    const before = keys.map((key) => thing[key]);
    Object.assign(thing, values);
    thing.run(wait(seconds), () => {
      for (const [i, key] of keys.entries()) if (thing[key] === values[key]) thing[key] = before[i] as T[keyof T];
    });
  }
}

/** How far a movement goes in `direction`; negative if it goes the opposite way. */
function along({ x, y }: Point, direction: SwipeDirection): number {
  const [dx, dy] = [Math.abs(x), Math.abs(y)];
  return { left: -x, right: x, up: y, down: -y, x: dx, y: dy, any: Math.max(dx, dy) }[direction];
}

function matches(text: string, right: RightAnswer): boolean {
  if (typeof right === 'function') return right(text);
  // Chinese keyboards may write full-width digits.
  if (typeof right === 'number') return text.trim() !== '' && Number(text.normalize('NFKC')) === right;
  return typeof right === 'string' ? text === right : right.some((one) => matches(text, one));
}
