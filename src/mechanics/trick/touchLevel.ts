/** `touch`, `decoy` and `drag`: the operations that most rules are made of, and that the other gestures build on. */
import type { FingerEvent, Phase } from '#engine/fingers';
import { isTap, phases } from '#engine/fingers';
import { type Box, holds, type Point } from '#engine/geometry';
import { deepBox, Node } from '#engine/node';
import type { Sound } from '#level/level';
import { bringHome, wayFromHome } from '../core/bringHome';
import { followFinger, glide } from '../core/carrying';
import { FingerLock, fingersOn } from '../core/holding';
import { JudgedLevel } from '../core/judgedLevel';
import { heavyShare } from '../core/loneFinger';
import { meet, meetAlone } from '../core/overlap';
import { spread } from '../core/pinching';
import { isPull, noteFollower, tapWorked } from '../core/pulls';
import { offer } from '../core/rewards';
import { onceGivenUp } from '../core/rubbing';
import type { DragTap, Manners, Miss, Moment, Within } from './manners';

/** One node, or a list of nodes that are all treated alike. */
export type OneOrMany<T extends Node = Node> = T | readonly T[];
export const toList = <T extends Node>(things: OneOrMany<T>): readonly T[] =>
  things instanceof Node ? [things] : things;

/** A touch as a level's callbacks receive it. `x` and `y` are in the level's space, and stay valid if it is kept. */
export interface Touch extends Point {
  /** The finger's latest movement, in units. */
  readonly step: Point;
  /** The finger's whole movement since it came down, in units. */
  readonly way: Point;
  /**
   * The factor by which the distance between two fingers has grown in this step: above 1 a spread, below 1 a pinch.
   * It is 1 for one finger, and for two that were at one point.
   */
  readonly spread: number;
  /** Whether the finger is now over the box of `thing` and its active children. False for a hidden thing. */
  over(thing: Node): boolean;
  /** The engine's event behind this touch, with points in world space. */
  readonly event: FingerEvent;
}

/** A level's answer to a touch. `thing` is the one that was touched, which matters where a list was given. */
export type TouchCallback<T extends Node = Node> = (touch: Touch, thing: T) => void;

/** The options of `touch` and `decoy`. */
export interface TouchOptions<T extends Node = Node> {
  /**
   * The moment at which the touch is answered: as the finger comes down (`'press'`), at each step (`'move'`), or when
   * it lifts: unmoved (`'tap'`), over the thing (`'release'`) or anywhere (`'lift'`). Or when the browser takes it away
   * (`'taken'`). Default: `manners.answers`.
   */
  readonly on?: Moment;
  /** While this returns false, the thing ignores touches and lets them bubble to its parents. Default: always true. */
  readonly when?: (thing: T) => boolean;
  /**
   * Whether a short pull at a thing that can't follow the finger is as good as a tap, or as a release over it. Never on a
   * button. Default: true for `touch`, and false for `decoy`: pulling at it only shows its joke.
   */
  readonly orPull?: boolean;
  /** Leaves out the series' touch sound. A `'move'` and a `'taken'` never have one. Default: false. */
  readonly silent?: boolean;
  /** Lets an answered touch bubble to the thing's parents too; never to things behind it. Default: false. */
  readonly pass?: boolean;
  /** Whether the thing still answers when the level is over. Default: false. */
  readonly afterWin?: boolean;
  /**
   * What the player may bring to the thing in place of a touch. Dropped on it, this glides home and the callback follows;
   * dropped elsewhere, it goes home for free. Its own touches stay what they were, and a `drag` of its own comes first.
   * @example
   * this.touch(door, { orBring: parcel }, (touch) => this.right(touch));
   */
  readonly orBring?: OneOrMany;
}

/** The options of `drag`. A drop is right if all hold that are given of `to`, `from` and `fits`. */
export interface DragOptions<T extends Node = Node> {
  /** A right drop overlaps this node, or one of these other than the dragged thing. The test is `meet`. */
  readonly to?: OneOrMany;
  /** A right drop is clear of this node, or of all these. The test is `meet`. */
  readonly from?: OneOrMany;
  /**
   * The part of the thing that `to` and `from` test, such as its tip: a node, or a function that finds a node or a box
   * for each thing. Default: the whole thing.
   * @example
   * this.drag(needle, { by: tip, to: balloon, hit });
   * this.drag(pieces, { by: (piece) => middleOf(piece, 0.3), to: gap, hit });
   */
  readonly by?: Node | ((thing: T) => Node | Box);
  /**
   * What the player may bring to the thing, the other way round: a node of `to`, or one that such a node lies in. After a
   * right drop both glide to where it stood, and `hit` follows; dropped elsewhere, it goes home for free. Its own touches
   * stay what they were, and a `drag` of its own comes first. Not for a thing that has yet to be found.
   * @example
   * this.drag(bone, { to: dog, orBring: dog, hit });
   * this.drag(cake, { to: mouth, orBring: girl, hit });
   */
  readonly orBring?: OneOrMany;
  /** Makes `to` and `from` test by `meetAlone`: each node's own box, without its children. Default: false. */
  readonly alone?: boolean;
  /** A drop is right only if this returns true. Without `to` and `from` it is the whole test. */
  readonly fits?: (thing: T) => boolean;
  /**
   * Called after a right drop. The thing stays where it was dropped, and nothing is won until this calls `right`.
   * `target` is the node of `to` that was hit; without `to`, the dragged thing.
   */
  readonly hit?: (touch: Touch, thing: T, target: Node) => void;
  /**
   * The result of a drop that is not right: home with a cross and a loss (`'lose'`), the same without the way home
   * (`'wrong'`), home for free (`'home'`), or nothing (`'stay'`). Default: `manners.miss`.
   */
  readonly miss?: Miss;
  /** The sound of a drop that loses, as well as that of the cross. Default: `manners.missSound`. */
  readonly missSound?: Sound;
  /**
   * Called for each drop that is not right, just before its result: the thing still lies where it was dropped, so the
   * joke can depend on what it overlaps.
   * @example
   * this.drag([spanner, hammer], { missed: () => this.react(driver, 'stumped') });
   * this.drag(fish, { to: pan, hit, missed: () => meet(fish, cat) && this.react(cat, 'chewing') });
   */
  readonly missed?: TouchCallback<T>;
  /** Called for every drop, for a level that judges drops itself. Replaces all the options above. */
  readonly drop?: TouchCallback<T>;
  /**
   * The result of a tap on the thing: a cross and a loss (`'wrong'`), judged as a drop (`'drop'`), a hop that costs
   * nothing (`'offer'`), `'nothing'`, or a callback in their place. Default: `manners.tap`, but never a cross for a thing
   * with `hit`, which hops.
   */
  readonly tap?: DragTap | TouchCallback<T>;

  /** Called when a finger comes down on the thing. */
  readonly picked?: TouchCallback<T>;
  /**
   * Called after each step of the thing until the level is over. Also called when it has come back into reach, and
   * when it is put back because the browser took its finger away.
   */
  readonly moved?: TouchCallback<T>;
  /** The only axis along which the thing moves. Default: both. */
  readonly axis?: 'x' | 'y';
  /**
   * The bounds of the thing: its `'middle'` or the `'whole'` of it stays on the screen, or a test of the place that it
   * would move to, in its parent's space. A step that would cross a bound ends there. Default: no bounds.
   */
  readonly within?: Within | ((place: Point, thing: T) => boolean);
  /** Called, until the level is over, for each step of the finger that would take the thing beyond `within`. */
  readonly blocked?: TouchCallback<T>;
  /**
   * Lets the thing lie where it is dropped, even off the screen or under the top bar. Default: false, and it glides
   * back into reach unless the level moves it or is over. While it is hidden, or off by `when` or `movable`, it waits.
   */
  readonly staysOutOfReach?: boolean;
  /** While this returns false the thing stands still, but its taps and drops are judged. Default: always true. */
  readonly movable?: (thing: T) => boolean;
  /** While this returns false, the thing ignores touches and lets them bubble to its parents. Default: always true. */
  readonly when?: (thing: T) => boolean;
  /** With 2, the thing moves only while a second finger is down, on it or anywhere. It follows the first. Default: 1. */
  readonly fingers?: 1 | 2;
  /** With `fingers: 2`: one finger alone moves the thing too, but only by 60 % of its way. Default: false. */
  readonly heavy?: boolean;
  /** Of all the level's things with this option, only one is dragged at a time, by one finger. Default: false. */
  readonly oneFinger?: boolean;
}

/** Things that the player may carry beside whatever else their touches do, and who takes them. */
interface Loan<T extends Node> extends Pick<DragOptions, 'axis' | 'oneFinger'> {
  readonly takers: readonly T[];
  /** Whether the taker can be brought something now. */
  readonly waits: (taker: T) => boolean;
  /** Whether a gift that is dropped where it is now is right for the taker. */
  readonly takes: (taker: T, gift: Node) => boolean;
  readonly given: (touch: Touch, gift: Node, taker: T) => void;
}

/** The last arguments of an operation: a callback, with or without options before it. */
export type CallbackArgs<Options, Callback> =
  readonly [callback: Callback] | readonly [options: Options, callback: Callback];

/** Returns `[options, callback]` for either form of `CallbackArgs`. */
export const splitArgs = <Options, Callback>(
  args: CallbackArgs<Options, Callback>,
): readonly [Options | undefined, Callback] => (args.length === 1 ? [undefined, args[0]] : args);

const phasesOf: Readonly<Record<Moment, readonly Phase[]>> = {
  press: ['start'],
  move: ['move'],
  tap: ['end'],
  release: ['end'],
  lift: ['end', 'cancel'],
  taken: ['cancel'],
};

/** The part of `TrickLevel` that touches, drags and places things. */
export abstract class TouchLevel extends JudgedLevel {
  /** The defaults of the level's series, set by the classes in `series.ts`. */
  protected abstract readonly manners: Manners;

  /** The lock that all things dragged with `oneFinger` share. */
  readonly #dragLock = new FingerLock();
  /** For each thing, one test per operation on it: whether that operation keeps a touch from bubbling now. */
  readonly #bubbleTests = new Map<Node, ((event: FingerEvent) => boolean)[]>();
  /** Fingers that have finished a gesture or ended the level. Their lift is not judged as a touch or a tap. */
  readonly #finishedFingers = new WeakSet<object>();
  /** Fingers that have moved a thing. */
  readonly #draggingFingers = new WeakSet<object>();
  /** Fingers that have carried a thing off by a grip that is only lent. Their lift over it is no touch of it. */
  readonly #carriedOff = new WeakSet<object>();
  /** The things that have a `drag` of their own. */
  readonly #dragged = new Set<Node>();
  /** The things in a finger's hold that the win may send home, each with the test of whether it does. */
  readonly #strays = new Map<Node, () => boolean>();

  /**
   * Calls back when one of `things` is touched. The series says at which moment and with which sound, unless a
   * moment or options come before the callback. Only the front-most thing that listens gets a touch.
   * @example
   * this.touch(lamp, (touch) => this.right(touch));
   * this.touch(hats, { on: 'tap', when: () => !boy.busy }, (_touch, hat) => hat.run(fadeTo(0, 0.3)));
   */
  touch<T extends Node>(things: OneOrMany<T>, ...args: CallbackArgs<Moment | TouchOptions<T>, TouchCallback<T>>): void {
    const [given = {}, callback] = splitArgs(args);
    this.#answerTo(things, typeof given === 'string' ? { on: given } : given, callback);
  }

  /** @param reach The most units of a pull that is as good as a tap. Default: 150. */
  #answerTo<T extends Node>(
    things: OneOrMany<T>,
    options: TouchOptions<T>,
    callback: TouchCallback<T>,
    reach?: number,
  ): void {
    const on = options.on ?? this.manners.answers;
    const taken = on === 'taken';
    const lifts = on !== 'press' && on !== 'move' && !taken;
    const pulls = (on === 'tap' || on === 'release') && (options.orPull ?? true);
    const isMoment = (event: FingerEvent, thing: T) =>
      (phasesOf[on].includes(event.phase) && (on !== 'tap' || isTap(event))) || (pulls && isPull(event, thing, reach));
    const answers = (thing: T) => (options.afterWin || !this.gameOver) && (options.when?.(thing) ?? true);
    const answer = (event: FingerEvent, thing: T) => {
      if (on !== 'move' && !taken && !options.silent) this.playIfAny(this.manners.sound);
      this.#callBack(event, thing, callback);
    };
    for (const thing of toList(things)) {
      if (!taken) this.#stopBubbling(thing, () => !options.pass && answers(thing));
      if (on === 'move' || on === 'lift') noteFollower(thing);
      thing.on(pulls ? phasesOf.lift : phasesOf[on], (event) => {
        if (!answers(thing) || event.taken !== taken || !isMoment(event, thing)) return;
        if (lifts && this.#finishedFingers.has(event.finger)) return;
        if (on === 'release' && this.#carriedOff.has(event.finger)) return;
        if (lifts) onceGivenUp(this, thing, event, () => answer(event, thing));
        else answer(event, thing);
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
   * callback at the end plays the mistake's joke.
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
    const [options = {}, joke] = typeof first === 'function' ? [undefined, first] : [first, second];
    const given = typeof options === 'string' ? { on: options } : options;
    const { on = this.manners.answers, orPull } = given;
    const answer: TouchCallback<T> = (touch, thing) => {
      const pulled = on === 'tap' ? !isTap(touch.event) : on === 'release' && touch.event.phase === 'cancel';
      if (pulled && orPull === undefined) {
        // The joke of a mistake that ends the level would leave it half ended.
        if (!this.hasMoreOpportunitiesPlay) return;
      } else if (!isTap(touch.event) || !tapWorked(thing, touch.event)) this.wrong(touch);
      joke?.(touch, thing);
    };
    const reach = orPull === undefined ? Infinity : undefined;
    this.#answerTo(things, { ...given, orPull: orPull ?? joke !== undefined }, answer, reach);
  }

  /**
   * Makes `things` follow the finger, and judges each drop. Without `to`, `from` and `fits` every drop is a miss.
   * The place where a thing stands at this call becomes its home, `startPos`.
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
    const { within, fingers = 1, miss = this.manners.miss } = options;
    const winSendsHome = !options.drop && !options.moved && (miss === 'lose' || miss === 'home');
    for (const thing of toList(things)) {
      const answers = () => !this.gameOver && (options.when?.(thing) ?? true);
      const movable = () => options.movable?.(thing) ?? true;
      const isFirm = (event: FingerEvent) => fingers === 1 || options.heavy || event.fingers.length > 1;
      this.#stopBubbling(thing, lent ? (event) => this.hasDragged(event) : answers);
      followFinger(this, thing, {
        capture: lent,
        lock: options.oneFinger ? this.#dragLock : fingers === 2 ? new FingerLock() : undefined,
        axis: options.axis,
        follows: (event) => answers() && movable() && (event.taken || isFirm(event)),
        share: fingers === 2 ? heavyShare : undefined,
        within: (place) =>
          typeof within === 'function' ? within(place, thing) : !within || this.onScreen(thing, within, place),
        picked: (event) => {
          if (answers()) this.#callBack(event, thing, options.picked);
        },
        moved: (event) => {
          this.#draggingFingers.add(event.finger);
          if (winSendsHome) this.#noteStray(event, thing, options);
          if (!this.gameOver) this.#callBack(event, thing, options.moved);
        },
        blocked: (event) => {
          if (!this.gameOver) this.#callBack(event, thing, options.blocked);
        },
        dropped: (event) => {
          if (answers()) this.#judgeDrop(this.touchOf(event), thing, options);
          else this.#strays.delete(thing);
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
        this.#finishedFingers.add(touch.event.finger);
        if (taker) given(touch, gift, taker);
      },
      missed: ({ event }, gift) => {
        // Where the gift has not left the finger's place, its own touches judge the lift as they did without the grip.
        const { x, y } = wayFromHome(gift);
        if (!gift.covers({ x: event.point.x + x, y: event.point.y + y })) this.#carriedOff.add(event.finger);
      },
    };
    this.#follow(gifts, options, true);
  }

  /** Lets the player bring `gifts`, which are or hold the targets, to `things`. Returns the options of the usual way. */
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
    for (const [thing, isStray] of this.#strays) this.after(0, () => isStray() && this.sendHome(thing, 0.2));
    this.#strays.clear();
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
    this.#finishedFingers.add(touch.event.finger);
    this.playIfAny(sound);
    callback(touch, thing);
  }

  /** Whether the event's finger has moved a thing by `drag` since it came down. */
  protected hasDragged({ finger }: FingerEvent): boolean {
    return this.#draggingFingers.has(finger);
  }

  #judgeDrop<T extends Node>(touch: Touch, thing: T, options: DragOptions<T>): void {
    const { miss = this.manners.miss, missSound = this.manners.missSound } = options;
    const { tap = this.manners.tap } = options;
    /** Whoever taps what belongs somewhere has found it, and only has to carry it. */
    const found =
      isTap(touch.event) &&
      !options.tap &&
      (options.hit || options.moved || options.drop || miss === 'stay') &&
      options.movable?.(thing) !== false;
    if (tap !== 'drop' && isTap(touch.event)) {
      if (this.#finishedFingers.has(touch.event.finger)) return;
      if (typeof tap === 'function') tap(touch, thing);
      else if (tap === 'offer' || (tap === 'wrong' && found)) this.#offer(thing);
      else if (tap === 'wrong') this.wrong(touch, this.manners.sound);
      return;
    }
    if (options.drop) {
      options.drop(touch, thing);
      return;
    }
    const target = targetOf(thing, options);
    if (target) {
      this.#strays.delete(thing);
      options.hit?.(touch, thing, target);
      return;
    }
    onceGivenUp(this, thing, touch.event, () => {
      this.#strays.delete(thing);
      options.missed?.(touch, thing);
      if (miss === 'home' || (found && miss === 'lose')) this.sendHome(thing);
      if (found && (miss === 'lose' || miss === 'wrong')) this.#offer(thing);
      else if (miss === 'lose') this.reject(touch, thing, missSound);
      else if (miss === 'wrong') this.wrong(touch, missSound);
    });
  }

  /** Answers a tap on a thing that can be carried. */
  #offer(thing: Node): void {
    this.playIfAny(this.manners.sound);
    offer(thing);
  }

  /** Notes where a finger has carried `thing`, so that the win can tell whether it is left hanging there. */
  #noteStray<T extends Node>({ finger }: FingerEvent, thing: T, options: DragOptions<T>): void {
    const { x, y } = thing;
    const leftThere = () => !thing.busy && thing.x === x && thing.y === y && options.when?.(thing) !== false;
    const isStray = () => !this.#finishedFingers.has(finger) && leftThere() && !targetOf(thing, options);
    if (finger.down) this.#strays.set(thing, isStray);
    else this.#strays.delete(thing);
  }

  /** Calls the level's callback. If that ends the level, the finger is not judged again. */
  #callBack<T extends Node>(event: FingerEvent, thing: T, callback: TouchCallback<T> | undefined): void {
    const wasPlaying = !this.gameOver;
    callback?.(this.touchOf(event), thing);
    if (wasPlaying && this.gameOver) this.#finishedFingers.add(event.finger);
  }

  /** Keeps a finger's events from the thing's parents, from the first one at which `test` holds until it lifts. */
  #stopBubbling(thing: Node, test: (event: FingerEvent) => boolean): void {
    const known = this.#bubbleTests.get(thing);
    if (known) {
      known.push(test);
      return;
    }
    const tests = [test];
    const stopped = new WeakSet<object>();
    this.#bubbleTests.set(thing, tests);
    thing.on(phases, (event) => {
      if (tests.some((one) => one(event))) stopped.add(event.finger);
      if (stopped.has(event.finger)) event.stop();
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
