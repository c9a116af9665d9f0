/** The gestures beyond touching and dragging (rub, swipe, hold, turn, pinch, tilt), and entered answers. */
import { fadeTo } from '#engine/actions';
import { isTap } from '#engine/fingers';
import type { Point } from '#engine/geometry';
import type { Motion } from '#engine/motion';
import type { Node } from '#engine/node';
import { AnswerInput, Stepper } from '#level/scene/levelScene';
import { turned, withinTurn } from '../core/angles';
import { furthest } from '../core/bounds';
import { TAP_PAUSE, TOGETHER } from '../core/hands';
import { FingerLock, held } from '../core/holding';
import { meet } from '../core/overlap';
import { scaleWithin } from '../core/pinching';
import type { Pose } from '../core/poses';
import { reportHold } from '../core/progress';
import { forgetStrokes, Strokes, wears, wornShare } from '../core/rubbing';
import type {
  HoldOptions,
  PinchOptions,
  QuickTapsOptions,
  RubAwayOptions,
  RubOptions,
  TiltOptions,
  TouchTogetherOptions,
  TurnOptions,
} from './gestureOptions';
import { TouchLevel } from './touchLevel';
import { type CallbackArgs, type OneOrMany, splitArgs, type TouchCallback, type TouchOptions } from './touchOptions';

/** The options of `answer`. */
export interface AnswerOptions {
  /** Seconds from the right answer to the result dialog. Default: 1.15. */
  readonly delay?: number;
  /** Even the right answer is wrong while this returns false. Default: always true. */
  readonly fits?: () => boolean;
  /** Called once, after the right answer has won the level: the place to change the picture. */
  readonly solved?: () => void;
  /** Called after the cross of a wrong answer: the place for the mistake's joke. */
  readonly missed?: () => void;
}

/** The direction of a swipe. `'x'` is left or right, `'y'` is up or down, and `'any'` is any of the four. */
export type SwipeDirection = 'left' | 'right' | 'up' | 'down' | 'x' | 'y' | 'any';

/** The right answer: a number (8 also accepts "08"), an exact text, a list of either, or a test of the entered text. */
export type RightAnswer = number | string | readonly (number | string)[] | ((text: string) => boolean);

/**
 * The operations of all levels that don't use `WriteLevel`. A level extends the class of its series, from `series.ts`.
 * A gesture calls back when it succeeds, and the callback decides whether that wins. Except in `quickTaps`, a gesture
 * that fails is not wrong by itself: add a `decoy` for that.
 */
export abstract class TrickLevel extends TouchLevel {
  /** The poses that `tilt` is waiting for. */
  readonly #poses: { readonly pose: Pose; readonly options: TiltOptions; readonly callback: () => void }[] = [];

  /** Makes every entered answer wrong until `answer` names the right one. An override must call `super.onLoad()`. */
  override onLoad(): void {
    for (const part of Object.values(this)) {
      if (part instanceof AnswerInput) this.answer(part, []);
      if (part instanceof Stepper && this.manners.countsEarly) part.allowsStep = () => true;
    }
  }

  /**
   * Vibrates and calls back when a finger that came down on `thing` has rubbed to and fro. A lift of more than half a
   * second forgets the strokes. A second finger that rests on the thing changes nothing.
   * @param strokes The strokes needed, in any direction: the first movement of each touch is one, and each turn back is
   * one more.
   * @example
   * this.rub(lamp, 6, (touch) => this.right(touch));
   * this.rub(cloth, 6, { over: face, progress: (share) => (foam.scale = share) }, done); // after `this.drag(cloth)`
   * this.rub(this.node, 6, { over: face }, done); // the finger may come down anywhere
   */
  rub(thing: Node, strokes: number, ...args: CallbackArgs<RubOptions, TouchCallback>): void {
    const [options = {}, callback] = splitArgs(args);
    const { over, progress } = options;
    const rubbed = new Strokes(options.axis, options.longer);
    forgetStrokes(this, thing, rubbed, strokes, progress);
    this.touch(thing, 'move', (touch) => {
      const rubs = !over || (thing === this.node ? touch.over(over) : meet(thing, over));
      if (!rubs || options.when?.() === false || rubbed.count >= strokes || !rubbed.add(touch.event)) return;
      progress?.(Math.min(1, rubbed.count / strokes));
      if (rubbed.count < strokes) return;
      if (!options.silent) this.vibrate();
      this.finishGesture(touch, thing, callback, options.silent ? undefined : this.manners.sound);
    });
  }

  /**
   * Lets the player wear `layer` off, in one touch or several: it loses opacity at each step of the finger that is
   * longer than 7 units. Calls back once, when the rest of it goes. The layer then stays active with opacity 0, and has
   * `ignoresTouches` set.
   * @example
   * this.rubAway(dirt, (touch) => this.right(touch));
   * this.rubAway(typo, { tool: eraser }, (touch) => this.right(touch)); // after `this.drag(eraser)`
   */
  rubAway(layer: Node, ...args: CallbackArgs<RubAwayOptions, TouchCallback>): void {
    const [options = {}, callback] = splitArgs(args);
    const { by, until, tool, where = tool ?? layer, progress } = { ...this.manners.wear, ...options };
    let gone = false;
    this.touch(where, 'move', (touch) => {
      if (gone || options.when?.() === false) return;
      if (layer.opacity <= until) {
        gone = true;
        layer.ignoresTouches = true;
        if (this.manners.fade) layer.run(fadeTo(0, this.manners.fade));
        else layer.opacity = 0;
        this.finishGesture(touch, layer, callback);
      } else if (wears(touch.event) && (!tool || meet(tool, layer))) {
        touch.event.finger.rubs = true;
        layer.opacity -= by;
        progress?.(wornShare(layer, until));
      }
    });
  }

  /**
   * Calls back when a finger swipes from one of `things`, which does not follow it. The Sorn series measure the way
   * from press to lift. All others measure single steps, and call back at a finger's first long one.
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
      if (swiped && !touch.event.finger.finished) this.finishGesture(touch, thing, callback);
    });
  }

  /**
   * Calls back `seconds` after a press on `thing`, if that finger is still down and over the thing then. A second
   * finger that comes down meanwhile changes nothing.
   * @example
   * this.hold(bell, 2, (touch) => this.right(touch));
   * this.hold(pump, 2, { progress: (share) => (balloon.scale = 1 + share) }, () => this.right(balloon));
   */
  hold(thing: Node, seconds: number, ...args: CallbackArgs<HoldOptions, TouchCallback>): void {
    const [options = {}, callback] = splitArgs(args);
    let cancelTimer = () => {};
    let endReport = (_held: boolean) => {};
    let holding = () => false;
    this.touch(thing, { on: 'press', silent: true }, (touch) => {
      if (holding()) return;
      holding = () => touch.event.finger.down && touch.over(thing);
      cancelTimer();
      endReport(false);
      endReport = reportHold(this, touch.event.finger, seconds, options.progress);
      cancelTimer = this.after(seconds, () => {
        const held = holding();
        endReport(held);
        if (held) this.finishGesture(touch, thing, callback, options.silent ? undefined : this.manners.sound);
      });
    });
  }

  /**
   * Calls back once, when one of `things` has been tapped `times` times in quick succession. A pause of more than 0.35
   * s before that is a mistake, and the count begins anew.
   * @example
   * this.quickTaps(egg, 5, (touch) => this.right(touch));
   * this.quickTaps(egg, 5, { progress: (share) => (crack.opacity = 255 * share) }, () => this.right(egg));
   */
  quickTaps<T extends Node>(
    things: OneOrMany<T>,
    times: number,
    ...args: CallbackArgs<QuickTapsOptions<T>, TouchCallback<T>>
  ): void {
    const [{ progress } = {}, callback] = splitArgs(args);
    const counts = new Map<T, number>();
    let done = false;
    let cancelTimer = () => {};
    this.touch(things, { on: 'release', when: () => !done }, (touch, thing) => {
      const count = (counts.get(thing) ?? 0) + 1;
      counts.set(thing, count);
      cancelTimer();
      progress?.(count / times, thing);
      done = count === times;
      if (done) this.finishGesture(touch, thing, callback);
      else
        cancelTimer = this.after(TAP_PAUSE, () => {
          if (this.gameOver) return;
          for (const tapped of counts.keys()) progress?.(0, tapped);
          counts.clear();
          this.wrong(touch);
        });
    });
  }

  /**
   * Lets one finger turn `thing` about its anchor until the level is over. Its `rotation` is kept from 0 to 360.
   * @example
   * this.turn(arrow, { turned: (_by, touch) => pointsAt(arrow, 180, 20) && this.right(touch) });
   */
  turn(thing: Node, options: TurnOptions = {}): void {
    const lock = new FingerLock();
    this.touch(thing, { on: 'press', silent: true }, ({ event }) => lock.take(event));
    this.touch(thing, 'move', (touch) => {
      if (!lock.isHeldBy(touch.event) || options.when?.() === false) return;
      const from = thing.rotation;
      const wanted = from + turned(thing.position, touch.event, thing.parent);
      const to = furthest(from, wanted, (angle) => options.within?.(180 - withinTurn(180 - angle)) ?? true);
      if (to === wanted || to !== from) {
        thing.rotation = withinTurn(to);
        options.turned?.(to - from, touch);
      }
      if (to !== wanted && !this.gameOver) options.blocked?.(touch, thing);
    });
  }

  /**
   * Lets two fingers scale `thing` until the level is over: a pinch to half their distance makes it a quarter as wide,
   * or half as wide if one finger lies still, and a spread enlarges it.
   * @example
   * this.pinch(girl, { min: 0.15, max: 1, scaled: (scale) => scale <= 0.25 && this.right(girl) });
   */
  pinch(thing: Node, { where = thing, min, max, axis, when, scaled }: PinchOptions): void {
    this.touch(where, 'move', (touch) => {
      if (touch.event.fingers.length < 2 || when?.(touch) === false) return;
      const scale = scaleWithin(thing, touch.event, min, max, axis);
      scaled?.(scale, touch);
    });
  }

  /**
   * Calls back as soon as all `things` are held at once, by fingers that have come down within 0.3 s.
   * @example
   * this.touchTogether(palms, { alone: (touch) => this.wrong(touch) }, () => this.right());
   */
  touchTogether<T extends Node>(
    things: readonly T[],
    ...args: CallbackArgs<TouchTogetherOptions<T>, () => void>
  ): void {
    const [{ alone } = {}, callback] = splitArgs(args);
    const pressed = new Set<T>();
    let cancelTimer = () => {};
    this.touch(things, { on: 'press', silent: true }, (touch, thing) => {
      if (pressed.size === 0)
        cancelTimer = this.after(TOGETHER, () => {
          if (pressed.size > 0 && !this.gameOver) alone?.(touch, thing);
          pressed.clear();
        });
      pressed.add(thing);
      if (!things.every((one) => pressed.has(one) && held(one))) return;
      cancelTimer();
      pressed.clear();
      callback();
    });
    this.touch(things, 'taken', (_touch, thing) => pressed.delete(thing));
  }

  /**
   * Pans a wide `scene` sideways with any finger whose touch no thing keeps for itself. Its `x` stays from `minX` to
   * `maxX`; a step that would leave that range ends at its edge.
   * @example
   * this.scroll(street, -400, 0); // 400 more units of the street lie to the right
   */
  scroll(scene: Node, minX: number, maxX: number, options: Pick<TouchOptions, 'when'> = {}): void {
    this.touch(this.node, { on: 'move', ...options }, ({ step }) => {
      scene.x = furthest(scene.x, scene.x + step.x, (x) => x >= minX && x <= maxX);
    });
  }

  /**
   * Vibrates and calls back once, when the phone is in `pose`, such as `onSide(…)`, `upsideDown` or `shaken()`. If a
   * level waits for several poses, the first one that is reached ends the wait for all.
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
   * Names the right answer of a `counter`, `digits`, `answerBox` or `keypad`. Its "确定" then wins with that answer and
   * is wrong with any other; a box or a keypad is then cleared, unless it `keepsText`. A later call replaces an
   * earlier.
   * @param right A number (8 also accepts "08"), an exact text, a list of either, or a test of the entered text.
   * @example
   * this.answer(input, 6);
   * this.answer(input, ['门', '大门'], { solved: () => door.run(fadeTo(0, 0.3)) });
   */
  answer(input: AnswerInput, right: RightAnswer, options: AnswerOptions = {}): void {
    const { okSound, okMark, clearSeconds } = this.manners;
    const counter = input.kind === 'counter';
    if (counter) input.onClear = () => this.playIfAny(okSound);
    const clear = () => {
      if (this.playedResultType !== 'Win') input.clear();
    };
    input.onOk = (event) => {
      if (this.gameOver || event.finger.dragged) return;
      if (counter) this.playIfAny(okSound);
      const at = okMark === 'finger' ? this.touchOf(event) : counter ? input.ok : input;
      if (matches(input.value, right) && options.fits?.() !== false) {
        this.right(at, options.delay);
        options.solved?.();
        return;
      }
      this.wrong(at);
      options.missed?.();
      if (input.clearsWhenWrong) this.after(clearSeconds, clear);
    };
  }
}

/** How far a movement goes in `direction`; negative if it goes the opposite way. */
function along({ x, y }: Point, direction: SwipeDirection): number {
  const [dx, dy] = [Math.abs(x), Math.abs(y)];
  return { left: -x, right: x, up: y, down: -y, x: dx, y: dy, any: Math.max(dx, dy) }[direction];
}

function matches(text: string, right: RightAnswer): boolean {
  if (typeof right === 'function') return right(text);
  // Chinese keyboards may write full-width digits and letters.
  const halfWidth = text.normalize('NFKC');
  if (typeof right === 'number') return text.trim() !== '' && Number(halfWidth) === right;
  if (typeof right === 'string') return text === right || halfWidth === right;
  return right.some((one) => matches(text, one));
}
