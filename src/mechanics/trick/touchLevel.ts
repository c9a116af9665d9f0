/** `touch`, `decoy` and `drag`: the operations that most rules are made of, and that the other gestures build on. */
import { engine } from '#engine/engine';
import { type FingerEvent, isTap, type Phase, phases } from '#engine/fingers';
import { holds, type Point } from '#engine/geometry';
import { deepBox, Node } from '#engine/node';
import type { Sound } from '#level/level';
import { bringHome, wayFromHome } from '../core/bringHome';
import { followFinger, glide } from '../core/carrying';
import { FingerLock, fingersOn } from '../core/holding';
import { JudgedLevel } from '../core/judgedLevel';
import { meet, meetAlone } from '../core/overlap';
import { spread } from '../core/pinching';
import { offer } from '../core/rewards';
import { onceGivenUp } from '../core/rubbing';
import type { Manners, Moment, Within } from './manners';
import {
  type CallbackArgs,
  type DragOptions,
  type OneOrMany,
  splitArgs,
  type Touch,
  type TouchCallback,
  type TouchOptions,
  toList,
} from './touchOptions';

/** Things that the player may carry beside whatever else their touches do, and who takes them. */
interface Loan<T extends Node> extends Pick<DragOptions, 'axis' | 'oneFinger'> {
  readonly takers: readonly T[];
  /** Whether the taker can be brought something now. */
  readonly waits: (taker: T) => boolean;
  /** Whether a gift that is dropped where it is now is right for the taker. */
  readonly takes: (taker: T, gift: Node) => boolean;
  readonly given: (touch: Touch, gift: Node, taker: T) => void;
}

const phasesOf: Readonly<Record<Moment, readonly Phase[]>> = {
  press: ['start'],
  move: ['move'],
  tap: ['end'],
  release: ['end'],
  lift: ['end', 'cancel'],
  taken: ['cancel'],
};

/**
 * Whether an event is the moment at which a thing answers. A finger that rests while another one moves touches nothing.
 */
function isMoment(on: Moment, event: FingerEvent): boolean {
  if (!phasesOf[on].includes(event.phase) || event.taken !== (on === 'taken')) return false;
  return on === 'tap' ? isTap(event) && !event.finger.rests : on !== 'release' || !event.finger.rests;
}

/** The part of `TrickLevel` that touches, drags and places things. */
export abstract class TouchLevel extends JudgedLevel {
  /** The defaults of the level's series, set by the classes in `series.ts`. */
  protected abstract readonly manners: Manners;

  /** The lock that all things dragged with `oneFinger` share. */
  readonly #dragLock = new FingerLock();
  /** The things that have a `drag` of their own. */
  readonly #dragged = new Set<Node>();

  /**
   * Calls back when one of `things` is touched. The series says at which moment and with which sound, unless a moment
   * or options come before the callback. Only the front-most thing that listens gets a touch.
   * @example
   * this.touch(lamp, (touch) => this.right(touch));
   * this.touch(hats, { on: 'tap', when: () => !boy.busy }, (_touch, hat) => hat.run(fadeTo(0, 0.3)));
   */
  touch<T extends Node>(things: OneOrMany<T>, ...args: CallbackArgs<Moment | TouchOptions<T>, TouchCallback<T>>): void {
    const [given = {}, callback] = splitArgs(args);
    const options: TouchOptions<T> = typeof given === 'string' ? { on: given } : given;
    const { on = this.manners.answers } = options;
    const clicks = !options.silent && on !== 'move' && on !== 'taken';
    const answers = (thing: T) => (options.afterWin || !this.gameOver) && (options.when?.(thing) ?? true);
    const answer = (event: FingerEvent, thing: T) => {
      if (on === 'move' || on === 'lift') event.finger.answered = true;
      if (clicks) this.playIfAny(this.manners.sound);
      this.#callBack(event, thing, callback);
    };
    for (const thing of toList(things)) {
      if (on !== 'taken') this.#keep(thing, () => !options.pass && answers(thing));
      thing.on(phasesOf[on], (event) => {
        if (!answers(thing) || !isMoment(on, event)) return;
        const { finished, carriedOff } = event.finger;
        if (on === 'press' || on === 'move' || on === 'taken') answer(event, thing);
        else if (!finished && !(carriedOff && on === 'release'))
          onceGivenUp(this, thing, event, () => answer(event, thing));
      });
    }
    if (!options.orBring) return;
    this.#lendGrip(options.orBring, {
      takers: toList(things),
      waits: (thing) => options.when?.(thing) ?? true,
      takes: meet,
      given: ({ event }, gift, thing) =>
        bringHome(this, gift, undefined, event, () => answers(thing) && answer(event, thing)),
    });
  }

  /**
   * Makes touching any of `things` a mistake: a cross at the finger, and a loss. The options are those of `touch`. A
   * callback at the end plays the mistake's joke, also for a finger that pulls at the thing in vain, which costs
   * nothing.
   * @example
   * this.decoy([boy, girl]);
   * this.decoy(lamp, 'tap'); // a tap is wrong, but the lamp may be rubbed
   * this.decoy(cat, () => this.react(cat, 'hissing'));
   */
  decoy<T extends Node>(
    things: OneOrMany<T>,
    ...args: readonly [options?: Moment | TouchOptions<T>] | CallbackArgs<Moment | TouchOptions<T>, TouchCallback<T>>
  ): void {
    const [first, second] = args;
    const [given = {}, joke] = typeof first === 'function' ? [undefined, first] : [first, second];
    const options: TouchOptions<T> = typeof given === 'string' ? { on: given } : given;
    const { on = this.manners.answers } = options;
    this.touch(things, options, (touch, thing) => {
      this.wrong(touch);
      joke?.(touch, thing);
    });
    if (!joke || (on !== 'tap' && on !== 'release')) return;
    for (const thing of toList(things))
      thing.on(phasesOf.lift, (event) => {
        // The joke of a mistake that ends the level would leave it half ended.
        if (isMoment(on, event) || event.taken || event.finger.rests || !this.hasMoreOpportunitiesPlay) return;
        // By the next tick, whatever else answers a pull at the thing has done so.
        this.after(0, () => {
          if (this.gameOver || event.finger.answered || options.when?.(thing) === false) return;
          joke(this.touchOf(event), thing);
        });
      });
  }

  /**
   * Makes touching `things` a mistake as `decoy` does, but judges them as one thing: a finger may come down on one of
   * them and lift over another.
   * @example
   * this.decoyAsOne([basket, cat], () => this.react(cat, 'hissing'));
   */
  decoyAsOne<T extends Node>(things: readonly T[], joke?: TouchCallback<T>): void {
    this.touch(things, { on: 'lift', silent: true }, (touch, thing) => {
      if (things.some((one) => touch.over(one))) this.wrong(touch, this.manners.sound);
      joke?.(touch, thing);
    });
  }

  /**
   * Makes `things` follow the finger, and judges each drop. Without `to`, `from` and `fits` every drop is a miss. The
   * place where a thing stands at this call becomes its home, `startPos`.
   * @example
   * this.drag(key, { to: door, hit: (touch) => this.right(touch) });
   * this.drag(stone, { axis: 'x', tap: 'nothing', miss: 'stay' }); // only in the way
   */
  drag<T extends Node>(things: OneOrMany<T>, options: DragOptions<T> = {}): void {
    for (const thing of toList(things)) this.#dragged.add(thing);
    this.#follow(things, options.orBring ? this.#bothWays(toList(things), options.orBring, options) : options);
  }

  /** @param lent Whether the things have this grip beside their own touches, which come first unless it succeeds. */
  #follow<T extends Node>(things: OneOrMany<T>, options: DragOptions<T>, lent = false): void {
    const { within, fingers = 1 } = options;
    for (const thing of toList(things)) {
      const answers = () => !this.gameOver && (options.when?.(thing) ?? true);
      const movable = () => options.movable?.(thing) ?? true;
      this.#keep(thing, lent ? ({ finger }) => finger.dragged === true : answers);
      followFinger(this, thing, {
        capture: lent,
        lock: options.oneFinger ? this.#dragLock : fingers === 2 ? new FingerLock() : undefined,
        axis: options.axis,
        follows: (event) => answers() && movable() && (event.taken || event.fingers.length >= fingers),
        within: (place) =>
          typeof within === 'function' ? within(place, thing) : !within || this.onScreen(thing, within, place),
        picked: (event) => {
          if (answers()) this.#callBack(event, thing, options.picked);
        },
        moved: (event) => {
          event.finger.dragged = true;
          event.finger.answered = true;
          event.finger.letGo = this.#letGo(thing, options);
          if (!this.gameOver) this.#callBack(event, thing, options.moved);
        },
        blocked: (event) => {
          if (!this.gameOver) this.#callBack(event, thing, options.blocked);
        },
        dropped: (event) => {
          if (answers()) this.#judgeDrop(this.touchOf(event), thing, options);
        },
        comesBack: () => !options.staysOutOfReach && answers() && movable(),
      });
    }
  }

  /** Lets the player carry `gifts` to one of some takers. That costs nothing, and a tap on a gift stays what it was. */
  #lendGrip<T extends Node>(gifts: OneOrMany, { takers, waits, takes, given, ...grip }: Loan<T>): void {
    const takerOf = (gift: Node) => takers.find((taker) => taker.inPlay && waits(taker) && takes(taker, gift));
    const options: DragOptions = {
      ...grip,
      miss: 'home',
      tap: 'nothing',
      when: (gift) => !this.#dragged.has(gift) && takers.some(waits),
      picked: (_touch, gift) => {
        // The level may have moved it since.
        if (!gift.busy && fingersOn(gift) === 1) gift.startPos = gift.position;
      },
      fits: (gift) => takerOf(gift) !== undefined,
      hit: (touch, gift) => {
        const taker = takerOf(gift);
        touch.event.finger.finished = true;
        if (taker) given(touch, gift, taker);
      },
      missed: ({ event }, gift) => {
        // Where the gift has not left the finger's place, its own touches judge the lift as they did without the grip.
        const { x, y } = wayFromHome(gift);
        if (!gift.covers({ x: event.point.x + x, y: event.point.y + y })) event.finger.carriedOff = true;
      },
    };
    this.#follow(gifts, options, true);
  }

  /**
   * Lets the player bring `gifts`, which are or hold the targets, to `things`. Returns the options of the usual way.
   */
  #bothWays<T extends Node>(things: readonly T[], gifts: OneOrMany, options: DragOptions<T>): DragOptions<T> {
    const { to = [], axis, oneFinger } = options;
    const targetIn = (gift: Node, thing: T) =>
      targetOf(thing, { ...options, to: toList(to).filter((target) => liesIn(target, gift)) });
    const hitAtHome = ({ event }: Touch, gift: Node, thing: T, target: Node) =>
      bringHome(this, gift, thing, event, (atHome) => options.hit?.(this.touchOf(atHome), thing, target));
    this.#lendGrip(gifts, {
      ...(axis && { axis }),
      ...(oneFinger && { oneFinger }),
      takers: things,
      waits: (thing) => options.when?.(thing) !== false && options.movable?.(thing) !== false,
      takes: (thing, gift) => fingersOn(thing) === 0 && targetIn(gift, thing) !== undefined,
      given: (touch, gift, thing) => {
        const target = targetIn(gift, thing);
        if (target) hitAtHome(touch, gift, thing, target);
      },
    });
    return {
      ...options,
      hit: (touch, thing, target) => {
        const held = toList(gifts).find((gift) => liesIn(target, gift) && fingersOn(gift) > 0);
        if (held) hitAtHome(touch, held, thing, target);
        else options.hit?.(touch, thing, target);
      },
    };
  }

  /** Also sends home what another finger is still carrying about, so that it doesn't hang in the result's photo. */
  override win(delay?: number): void {
    super.win(delay);
    // The ending is set after the win, and may move the thing itself.
    for (const finger of engine.fingers.down)
      this.after(0, () => {
        if (finger.down && !finger.finished) finger.letGo?.();
      });
  }

  /**
   * Treats a drop as wrong: sends `thing` home, shows the cross at `touch` and counts a loss.
   * @param sound A sound to play as well as that of the cross. Default: `manners.missSound`.
   */
  reject(touch: Touch, thing: Node, sound: Sound | undefined = this.manners.missSound): void {
    this.sendHome(thing);
    this.wrong(touch, sound);
  }

  /**
   * Moves `thing` in a straight line. A finger that drags it on the way ends the move.
   * @param place Another node, in any parent, or a point in the space of the thing's parent; `x` or `y` alone will do.
   * @param seconds The duration; 0 is at once. Default: `manners.seconds`.
   */
  put(thing: Node, place: Node | Partial<Point>, seconds: number = this.manners.seconds): void {
    glide(thing, place instanceof Node ? place.placeIn(thing.parent ?? thing) : place, seconds);
  }

  /**
   * Moves `thing` back to its `startPos`, without a mark or a loss.
   * @param seconds The duration; 0 is at once. Default: `manners.seconds`.
   */
  sendHome(thing: Node, seconds?: number): void {
    this.put(thing, thing.startPos, seconds);
  }

  /**
   * Whether `thing` is on the screen. Its parent is taken to lie unscaled in the middle of the screen.
   * @param within The part that must be on the screen. Default: `'middle'`.
   * @param place The position to test. Default: where the thing is now.
   */
  onScreen(thing: Node, within: Within = 'middle', place: Point = thing.position): boolean {
    const part = within === 'whole' ? 1 : 0;
    const [width, height] = [part * thing.width * Math.abs(thing.scaleX), part * thing.height * Math.abs(thing.scaleY)];
    return Math.abs(place.x) <= (this.node.width - width) / 2 && Math.abs(place.y) <= (this.node.height - height) / 2;
  }

  /** Converts an event of the engine into the `Touch` that a level's callbacks receive. */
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

  /** Plays `sound` unless it is undefined, as the sounds of `manners` may be. */
  protected playIfAny(sound: Sound | undefined): void {
    if (sound) this.play(sound);
  }

  /** Ends a successful gesture: plays `sound` and calls back. The finger's lift is then no touch and no wrong tap. */
  protected finishGesture<T extends Node>(touch: Touch, thing: T, callback: TouchCallback<T>, sound?: Sound): void {
    touch.event.finger.finished = true;
    this.playIfAny(sound);
    callback(touch, thing);
  }

  #judgeDrop<T extends Node>(touch: Touch, thing: T, options: DragOptions<T>): void {
    const { tap = this.manners.tap, miss = this.manners.miss, missSound = this.manners.missSound } = options;
    const tapped = isTap(touch.event);
    const { finished, rests } = touch.event.finger;
    if (tapped && (finished || rests || tap === 'nothing')) return;
    if (tapped && typeof tap === 'function') {
      tap(touch, thing);
      return;
    }
    if (tapped && tap !== 'drop') {
      if (tap === 'wrong') this.wrong(touch, this.manners.sound);
      else this.playIfAny(this.manners.sound);
      offer(thing);
      return;
    }
    if (options.drop) {
      options.drop(touch, thing);
      return;
    }
    const target = targetOf(thing, options);
    if (target) {
      options.hit?.(touch, thing, target);
      return;
    }
    onceGivenUp(this, thing, touch.event, () => {
      options.missed?.(touch, thing);
      if (miss === 'home') this.sendHome(thing);
      else if (miss === 'lose') this.reject(touch, thing, missSound);
      else if (miss === 'wrong') this.wrong(touch, missSound);
      if (tapped) offer(thing);
    });
  }

  /** Returns a function that sends `thing` home if it still hangs where it is now, and a drop there would do so. */
  #letGo<T extends Node>(thing: T, options: DragOptions<T>): () => void {
    const { x, y } = thing;
    const { miss = this.manners.miss } = options;
    const goesHome = !options.drop && !options.moved && (miss === 'lose' || miss === 'home');
    return () => {
      const hangs = !thing.busy && thing.x === x && thing.y === y && options.when?.(thing) !== false;
      if (goesHome && hangs && !targetOf(thing, options)) this.sendHome(thing, 0.2);
    };
  }

  /** Calls the level's callback. If that ends the level, the finger is not judged again. */
  #callBack<T extends Node>(event: FingerEvent, thing: T, callback: TouchCallback<T> | undefined): void {
    const wasPlaying = !this.gameOver;
    callback?.(this.touchOf(event), thing);
    if (wasPlaying && this.gameOver) event.finger.finished = true;
  }

  /** Keeps a finger's events from the thing's parents, from the first one at which `test` holds until it lifts. */
  #keep(thing: Node, test: (event: FingerEvent) => boolean): void {
    thing.on(phases, (event) => {
      if (test(event)) event.finger.keeper = thing;
      if (event.finger.keeper === thing) event.stop();
    });
  }
}

/** Whether `thing` is `place`, or lies in it. */
function liesIn(thing: Node | undefined, place: Node): boolean {
  return thing === place || (thing !== undefined && liesIn(thing.parent, place));
}

/** What a drop of `thing` would hit where it is now: a node of `to`, or without `to` the thing. For a miss, nothing. */
function targetOf<T extends Node>(thing: T, { to, from, fits, alone, by = thing }: DragOptions<T>): Node | undefined {
  const tested = typeof by === 'function' ? by(thing) : by;
  const overlaps = (other: Node) => other !== thing && (alone ? meetAlone : meet)(tested, other);
  const target = to ? toList(to).find(overlaps) : thing;
  const clear = !from || !toList(from).some(overlaps);
  return (to || from || fits) && target && clear && (fits?.(thing) ?? true) ? target : undefined;
}
