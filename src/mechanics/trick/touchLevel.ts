import type { FingerEvent, Phase } from '#engine/fingers';
import { isTap, phases } from '#engine/fingers';
import { holds, type Point } from '#engine/geometry';
import { deepBox, Node } from '#engine/node';
import type { Sound } from '#level/level';
import { carry, glide, OneFinger, spread } from '../core/gestures';
import { JudgedLevel } from '../core/judgedLevel';
import { meet } from '../core/overlap';
import type { DragTap, Manners, Miss, Moment, Within } from './manners';

/** One thing or several alike. */
export type Some<T extends Node = Node> = T | readonly T[];
export const many = <T extends Node>(things: Some<T>): readonly T[] => (things instanceof Node ? [things] : things);

/** A touch as the levels see it: a point in the level's space, which may be kept. */
export interface Touch extends Point {
  /** The latest step of the finger, and the way from where it came down. */
  readonly step: Point;
  readonly way: Point;
  /** By what factor two fingers went apart in this step: 1 for not at all, and for one finger alone. */
  readonly spread: number;
  /** Whether the finger is over this now. */
  over(thing: Node): boolean;
  readonly event: FingerEvent;
}
export type Act<T extends Node = Node> = (touch: Touch, thing: T) => void;

export interface TouchOptions<T extends Node = Node> {
  readonly on?: Moment;
  /** Otherwise the touch is not answered. */
  readonly when?: (thing: T) => boolean;
  /** Without the sound of the series. */
  readonly silent?: boolean;
  /** The touch also goes on to what the thing lies in. */
  readonly pass?: boolean;
  /** Whether a move or a lift is answered after the win too. */
  readonly afterWin?: boolean;
}

export interface DragOptions<T extends Node = Node> {
  /** Right when dropped on this, or on one of these. */
  readonly to?: Some;
  /** Right when dropped clear of this, or of all these. */
  readonly from?: Some;
  /** Right only if this holds too; alone, it is the whole test. */
  readonly fits?: (thing: T) => boolean;
  readonly hit?: (touch: Touch, thing: T, target: Node) => void;
  readonly miss?: Miss | Act<T>;
  /** The level judges each drop itself, in place of all the above. */
  readonly drop?: Act<T>;
  readonly tap?: DragTap | Act<T>;

  readonly picked?: Act<T>;
  /** After each step that was taken, until the level is over. */
  readonly moved?: Act<T>;
  readonly axis?: 'x' | 'y';
  /** Steps to places outside are not taken. */
  readonly within?: Within | ((place: Point, thing: T) => boolean);
  /** Whether it moves now. */
  readonly moves?: (thing: T) => boolean;
  /** Whether it answers at all now. */
  readonly when?: (thing: T) => boolean;
  /** Whether it stays loose after the win. */
  readonly afterWin?: boolean;
  /** All things of the level with this mark follow one finger at a time. */
  readonly oneFinger?: boolean;
  /** Its touches also go on to what it lies in. */
  readonly pass?: boolean;
}

/** What follows the thing: what is to be done, and before it, if need be, how. */
export type Rest<How, Do> = readonly [act: Do] | readonly [options: How, act: Do];
export const split = <How, Do>(rest: Rest<How, Do>): readonly [How | undefined, Do] =>
  rest.length === 1 ? [undefined, rest[0]] : rest;

const phasesOf: Readonly<Record<Moment, readonly Phase[]>> = {
  press: ['start'],
  move: ['move'],
  tap: ['end'],
  release: ['end'],
  lift: ['end', 'cancel'],
};

/** The two ways to touch a thing: on the spot, and by dragging it. */
export abstract class TouchLevel extends JudgedLevel {
  protected abstract readonly manners: Manners;

  /** What the series does with a drop that is wrong. */
  reject(touch: Touch, thing: Node, sound: Sound | undefined = this.manners.missSound): void {
    this.sendHome(thing);
    this.wrong(touch, sound);
  }

  // --- touching

  touch<T extends Node>(things: Some<T>, ...rest: Rest<Moment | TouchOptions<T>, Act<T>>): void {
    const [given = {}, act] = split(rest);
    const options: TouchOptions<T> = typeof given === 'string' ? { on: given } : given;
    const on = options.on ?? this.manners.answers;
    const lifts = on !== 'press' && on !== 'move';
    const afterWin = options.afterWin ?? (on === 'lift' ? this.manners.afterWin : on !== 'move');
    for (const thing of many(things)) {
      const answers = () => (afterWin || !this.gameOver) && (options.when?.(thing) ?? true);
      this.#keep(thing, () => !options.pass && answers());
      thing.on(phasesOf[on], (event) => {
        if (!answers() || event.taken || (on === 'tap' && !isTap(event))) return;
        if (lifts && this.#done.has(event.finger)) return;
        if (on !== 'move' && !options.silent) this.playIfAny(this.manners.sound);
        this.#tell(event, thing, act);
      });
    }
  }

  /** Touching these is wrong. */
  decoy<T extends Node>(things: Some<T>, options: Moment | TouchOptions<T> = {}): void {
    this.touch(things, options, (touch) => this.wrong(touch));
  }

  /** These follow the finger. Without `to`, `from` and `fits` no drop is ever right. */
  drag<T extends Node>(things: Some<T>, options: DragOptions<T> = {}): void {
    const { within, afterWin = this.manners.afterWin } = options;
    for (const thing of many(things)) {
      const answers = () => (afterWin || !this.gameOver) && (options.when?.(thing) ?? true);
      const mayStand = (place: Point) =>
        typeof within === 'function' ? within(place, thing) : !within || this.onScreen(thing, within, place);
      // The finger that has won lets go of everything.
      const follows = (event: FingerEvent) => answers() && !(this.gameOver && this.#done.has(event.finger));
      this.#keep(thing, () => !options.pass && answers());
      carry(thing, {
        only: options.oneFinger ? this.#oneFinger : undefined,
        axis: options.axis,
        takes: (place, event) => follows(event) && (options.moves?.(thing) ?? true) && mayStand(place),
        picked: (event) => {
          if (answers()) this.#tell(event, thing, options.picked);
        },
        moved: (event) => {
          this.#carried.add(event.finger);
          if (!this.gameOver) this.#tell(event, thing, options.moved);
        },
        dropped: (event) => {
          if (follows(event)) this.#judge(this.touchOf(event), thing, options);
        },
      });
    }
  }

  #judge<T extends Node>(touch: Touch, thing: T, options: DragOptions<T>): void {
    const { tap = this.manners.tap, miss = this.manners.miss, to, from, fits } = options;
    if (tap !== 'drop' && isTap(touch.event)) {
      if (this.#done.has(touch.event.finger)) return;
      if (typeof tap === 'function') tap(touch, thing);
      else if (tap === 'wrong') this.wrong(touch, this.manners.sound);
      return;
    }
    if (options.drop) {
      options.drop(touch, thing);
      return;
    }
    const target = to ? many(to).find((one) => meet(thing, one)) : thing;
    const clear = !from || !many(from).some((one) => meet(thing, one));
    if ((to || from || fits) && target && clear && (fits?.(thing) ?? true)) options.hit?.(touch, thing, target);
    else if (typeof miss === 'function') miss(touch, thing);
    else if (miss === 'lose') this.reject(touch, thing);
    else if (miss === 'home') this.sendHome(thing);
  }

  // --- places

  /** Moves it to a place, or onto a thing wherever that lies, in the time of the series. */
  put(thing: Node, place: Node | Partial<Point>, seconds: number = this.manners.seconds): void {
    glide(thing, place instanceof Node ? place.placeIn(thing.parent ?? thing) : place, seconds);
  }
  /** Back to its `startPos`. */
  sendHome(thing: Node, seconds?: number): void {
    this.put(thing, thing.startPos, seconds);
  }
  /** Whether its middle, or the whole of it, is on the screen, or would be at a place. */
  onScreen(thing: Node, within: Within = 'middle', place: Point = thing.position): boolean {
    const part = within === 'whole' ? 1 : 0;
    const [width, height] = [part * thing.width * Math.abs(thing.scaleX), part * thing.height * Math.abs(thing.scaleY)];
    return Math.abs(place.x) <= (this.node.width - width) / 2 && Math.abs(place.y) <= (this.node.height - height) / 2;
  }

  // --- for the operations built on these

  readonly #oneFinger = new OneFinger();
  readonly #kept = new Map<Node, (() => boolean)[]>();
  /** Fingers whose gesture has succeeded, so that their lift says nothing; and those that have moved a thing. */
  readonly #done = new WeakSet<object>();
  readonly #carried = new WeakSet<object>();

  protected touchOf(event: FingerEvent): Touch {
    const { point, start, step, finger } = event;
    return {
      ...this.node.fromWorld(point),
      step,
      way: { x: point.x - start.x, y: point.y - start.y },
      spread: spread(event),
      over: (thing) => thing.inPlay && holds(deepBox(thing), finger.point),
      event,
    };
  }
  protected playIfAny(sound: Sound | undefined): void {
    if (sound) this.play(sound);
  }
  /** A gesture has come to its end: whatever else the finger does counts no more. */
  protected succeed<T extends Node>(touch: Touch, thing: T, act: Act<T>, sound?: Sound): void {
    this.#done.add(touch.event.finger);
    this.playIfAny(sound);
    act(touch, thing);
  }
  /** Whether this finger has moved a thing since it came down. */
  protected hasCarried({ finger }: FingerEvent): boolean {
    return this.#carried.has(finger);
  }

  /** The level answers. If it is decided by that, the finger is not judged again. */
  #tell<T extends Node>(event: FingerEvent, thing: T, act: Act<T> | undefined): void {
    const open = !this.gameOver;
    act?.(this.touchOf(event), thing);
    if (open && this.gameOver) this.#done.add(event.finger);
  }
  /** A thing keeps the touches that it answers, to their end; the others go on to what it lies in. */
  #keep(thing: Node, answers: () => boolean): void {
    const known = this.#kept.get(thing);
    if (known) {
      known.push(answers);
      return;
    }
    const all = [answers];
    const own = new WeakSet<object>();
    this.#kept.set(thing, all);
    thing.on(phases, (event) => {
      if (all.some((one) => one())) own.add(event.finger);
      if (own.has(event.finger)) event.stop();
    });
  }
}
