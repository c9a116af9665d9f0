import { fadeTo, wait } from '#engine/actions';
import { isTap } from '#engine/fingers';
import type { Point } from '#engine/geometry';
import type { Motion } from '#engine/motion';
import type { Node } from '#engine/node';
import { Entry } from '#level/scene/levelScene';
import { lengthOf, OneFinger, Strokes, turned } from '../core/gestures';
import type { Pose } from '../core/poses';
import type { Wear } from './manners';
import { type Act, type Rest, type Some, split, type Touch, TouchLevel, type TouchOptions } from './touchLevel';

export interface RubOptions {
  readonly axis?: 'x' | 'y';
  /** Only steps longer than this count. */
  readonly longer?: number;
  readonly when?: () => boolean;
  readonly silent?: boolean;
}
export interface RubAwayOptions extends Partial<Wear> {
  /** What is rubbed, if not the layer itself. */
  readonly where?: Some;
  /** Otherwise nothing wears off. */
  readonly when?: () => boolean;
}
export interface TurnOptions {
  readonly when?: () => boolean;
  /** Angles from -180 to 180, clockwise; steps to others are not taken. */
  readonly within?: (angle: number) => boolean;
  readonly turned?: (by: number, touch: Touch) => void;
}
export interface TiltOptions {
  readonly when?: () => boolean;
  readonly silent?: boolean;
}
export interface AnswerOptions {
  readonly delay?: number;
  /** Right only if this holds too. */
  readonly fits?: () => boolean;
  readonly solved?: () => void;
}
export type Way = 'left' | 'right' | 'up' | 'down' | 'x' | 'y' | 'any';
/** What an entry takes: a number (so "08" is 8), a text to the letter, several, or a test of the text. */
export type Right = number | string | readonly (number | string)[] | ((text: string) => boolean);

/**
 * The hand-written levels. How a series answers where its levels do not say otherwise stands in `series.ts`.
 * Each gesture judges its own success; what else is wrong there is said by a `decoy`.
 */
export abstract class TrickLevel extends TouchLevel {
  // --- gestures

  /** Rubbed to and fro without lifting: the first stroke counts, and each change of direction. */
  rub(thing: Node, strokes: number, ...rest: Rest<RubOptions, Act>): void {
    const [options = {}, act] = split(rest);
    const rubbed = new Strokes(options.axis, options.longer);
    this.touch(thing, { on: 'press', silent: true }, () => rubbed.reset());
    this.touch(thing, 'move', (touch) => {
      if (options.when?.() === false || !rubbed.add(touch.step) || rubbed.count !== strokes) return;
      if (!options.silent) this.vibrate();
      this.succeed(touch, thing, act, options.silent ? undefined : this.manners.sound);
    });
  }

  /** A layer that wears off under the finger, also over several touches. */
  rubAway(layer: Node, ...rest: Rest<RubAwayOptions, Act>): void {
    const [options = {}, act] = split(rest);
    const { by, until } = { ...this.manners.wear, ...options };
    this.touch(options.where ?? layer, 'move', (touch) => {
      if (layer.busy || layer.opacity === 0) return;
      if (layer.opacity <= until) {
        if (this.manners.fade) layer.run(fadeTo(0, this.manners.fade));
        else layer.opacity = 0;
        this.succeed(touch, layer, act);
      } else if (lengthOf(touch.step) > 7 && options.when?.() !== false) layer.opacity -= by;
    });
  }

  /** Swept this way at least so far; it does not follow. In the Ka levels one quick move does it. */
  swipe<T extends Node>(things: Some<T>, way: Way, far: number, act: Act<T>): void {
    const quick = this.manners.quickSwipes;
    this.touch(things, { on: quick ? 'move' : 'lift', silent: true }, (touch, thing) => {
      const swept = quick ? along(touch.step, way) > far : along(touch.way, way) >= far && !isTap(touch.event);
      if (swept) this.succeed(touch, thing, act);
    });
  }

  /** Held for so long, with the finger still on it at the end. */
  hold(thing: Node, seconds: number, ...rest: Rest<{ readonly silent?: boolean }, Act>): void {
    const [options = {}, act] = split(rest);
    let stop = () => {};
    this.touch(thing, { on: 'press', silent: true }, (touch) => {
      stop();
      stop = this.after(seconds, () => {
        if (!touch.event.finger.down || !touch.over(thing)) return;
        this.succeed(touch, thing, act, options.silent ? undefined : this.manners.sound);
      });
    });
  }

  /** Tapped so often, each time within 0.22 s of the last; a longer pause is wrong. */
  quickTaps<T extends Node>(things: Some<T>, times: number, act: Act<T>): void {
    const counts = new Map<Node, number>();
    let done = false;
    let stop = () => {};
    this.touch(things, { on: 'release', when: () => !done }, (touch, thing) => {
      const count = (counts.get(thing) ?? 0) + 1;
      counts.set(thing, count);
      stop();
      if (count >= times && !this.gameOver) {
        done = true;
        this.succeed(touch, thing, act);
        return;
      }
      stop = this.after(0.22, () => {
        counts.clear();
        this.wrong(touch);
      });
    });
  }

  /** Turned about its anchor by one finger. */
  turn(thing: Node, options: TurnOptions = {}): void {
    const finger = new OneFinger();
    this.touch(thing, { on: 'press', silent: true }, ({ event }) => finger.take(event));
    this.touch(thing, 'move', (touch) => {
      if (!finger.holds(touch.event) || options.when?.() === false) return;
      const by = turned(thing.toWorld({ x: 0, y: 0 }), touch.event);
      const angle = (((thing.rotation + by) % 360) + 360) % 360;
      if (options.within?.(angle > 180 ? angle - 360 : angle) === false) return;
      thing.rotation = angle;
      options.turned?.(by, touch);
    });
  }

  /** A wide scene that follows a finger anywhere, sideways, as far as these places. */
  scroll(scene: Node, left: number, right: number, options: Pick<TouchOptions, 'when' | 'afterWin'> = {}): void {
    this.touch(this.node, { on: 'move', ...options }, ({ step }) => {
      const x = scene.x + step.x;
      if (x >= left && x <= right) scene.x = x;
    });
  }

  /** The phone is held or shaken like this. The first pose that comes is the last. */
  tilt(pose: Pose, ...rest: Rest<TiltOptions, () => void>): void {
    const [options = {}, act] = split(rest);
    this.#poses.push({ pose, options, act });
    this.setAccelerometerEnabled(true);
  }
  override onAccelerometerChange(reading: Motion): void {
    if (this.gameOver) return;
    const come = this.#poses.find(({ pose, options }) => options.when?.() !== false && pose(reading));
    if (!come) return;
    this.#poses.length = 0;
    this.setAccelerometerEnabled(false);
    if (!come.options.silent) this.vibrate();
    come.act();
  }
  readonly #poses: { readonly pose: Pose; readonly options: TiltOptions; readonly act: () => void }[] = [];

  // --- answers

  /** Until the level says what is right, every answer is wrong. */
  override onLoad(): void {
    for (const part of Object.values(this)) if (part instanceof Entry) this.answer(part, []);
  }

  /** What the entry must read when "确定" is pressed. */
  answer(entry: Entry, right: Right, options: AnswerOptions = {}): void {
    const { okSound, okMark, clearSeconds } = this.manners;
    const box = entry.kind === 'box';
    entry.onClear = () => this.playIfAny(okSound);
    entry.onOk = (event) => {
      if (this.hasCarried(event)) return;
      if (!box) this.playIfAny(okSound);
      const at = okMark === 'finger' ? this.touchOf(event) : box ? entry : entry.ok;
      if (reads(entry.value, right) && options.fits?.() !== false) {
        this.right(at, options.delay);
        options.solved?.();
        return;
      }
      this.wrong(at);
      if (box) this.after(clearSeconds, () => entry.clear());
    };
  }

  // --- effects

  /**
   * With other values (`active`, `opacity`, `picture`) for a moment, then as before; nothing while it is still busy.
   * What the level changes in that moment stays.
   */
  flash<T extends Node>(thing: T, other: Partial<T>, seconds: number): void {
    if (thing.busy) return;
    const keys = Object.keys(other) as (keyof T)[];
    const before = keys.map((key) => thing[key]);
    Object.assign(thing, other);
    thing.run(wait(seconds), () => {
      for (const [i, key] of keys.entries()) if (thing[key] === other[key]) thing[key] = before[i] as T[keyof T];
    });
  }
}

/** How far a step goes this way. */
function along({ x, y }: Point, way: Way): number {
  const [dx, dy] = [Math.abs(x), Math.abs(y)];
  return { left: -x, right: x, up: y, down: -y, x: dx, y: dy, any: Math.max(dx, dy) }[way];
}

function reads(text: string, right: Right): boolean {
  if (typeof right === 'function') return right(text);
  // Chinese keyboards may write wide digits.
  if (typeof right === 'number') return text.trim() !== '' && Number(text.normalize('NFKC')) === right;
  return typeof right === 'string' ? text === right : right.some((one) => reads(text, one));
}
