/** The options of `touch`, `decoy` and `drag`, and what their callbacks receive. */
import type { FingerEvent } from '#engine/fingers';
import type { Box, Point } from '#engine/geometry';
import { Node } from '#engine/node';
import type { Sound } from '#level/level';
import type { DragTap, Miss, Moment, Within } from './manners';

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
   * The factor by which the distance between two fingers has grown in this step: above 1 a spread, below 1 a pinch. It
   * is 1 for one finger, and for two that were at one point.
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
  /** Leaves out the series' touch sound. A `'move'` and a `'taken'` never have one. Default: false. */
  readonly silent?: boolean;
  /** Lets an answered touch bubble to the thing's parents too; never to things behind it. Default: false. */
  readonly pass?: boolean;
  /** Whether the thing still answers when the level is over. Default: false. */
  readonly afterWin?: boolean;
  /**
   * What the player may bring to the thing in place of a touch. Dropped on it, this glides home and the callback
   * follows; dropped elsewhere, it goes home for free. Its own touches stay what they were, and a `drag` of its own
   * comes first.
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
   * What the player may bring to the thing, the other way round: a node of `to`, or one that such a node lies in. After
   * a right drop both glide to where it stood, and `hit` follows; dropped elsewhere, it goes home for free. Its own
   * touches stay what they were, and a `drag` of its own comes first. Not for a thing that has yet to be found.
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
   * The result of a tap on the thing: a cross and a loss (`'wrong'`), judged as a drop (`'drop'`), free (`'offer'`), or
   * nothing at all (`'nothing'`). In the first three the thing hops, unless the drop is right. A callback replaces all
   * that. Default: `manners.tap`.
   */
  readonly tap?: DragTap | TouchCallback<T>;

  /** Called when a finger comes down on the thing. */
  readonly picked?: TouchCallback<T>;
  /**
   * Called after each step of the thing until the level is over. Also called when it has come back into reach, and when
   * it is put back because the browser took its finger away.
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
  /**
   * With 2, the thing moves only while a second finger is down, on it or anywhere. It follows the first. Default: 1.
   */
  readonly fingers?: 1 | 2;
  /** Of all the level's things with this option, only one is dragged at a time, by one finger. Default: false. */
  readonly oneFinger?: boolean;
}

/** The last arguments of an operation: a callback, with or without options before it. */
export type CallbackArgs<Options, Callback> =
  readonly [callback: Callback] | readonly [options: Options, callback: Callback];

/** Returns `[options, callback]` for either form of `CallbackArgs`. */
export const splitArgs = <Options, Callback>(
  args: CallbackArgs<Options, Callback>,
): readonly [Options | undefined, Callback] => (args.length === 1 ? [undefined, args[0]] : args);
