/** Manners: the defaults that a series gives to the operations of its levels. Their values are in `series.ts`. */
import type { Sound } from '#level/level';

/**
 * The moment at which a thing answers a finger that came down on it.
 * - `'press'`: as the finger comes down.
 * - `'move'`: at each of its steps, over the thing or not.
 * - `'tap'`: when it lifts over the thing without having moved.
 * - `'release'`: when it lifts over the thing, moved or not.
 * - `'lift'`: when it lifts anywhere.
 * - `'taken'`: when the browser takes it away, as for a phone call. None of the three above follows then, so this is
 *   the place to end what the press or a move has begun.
 */
export type Moment = 'press' | 'move' | 'tap' | 'release' | 'lift' | 'taken';

/**
 * The result of a drop that is not right.
 * - `'lose'`: the thing goes home, with a cross and a loss.
 * - `'wrong'`: the thing stays where it was dropped, with a cross and a loss.
 * - `'home'`: the thing goes home, and nothing is lost.
 * - `'stay'`: the thing stays where it was dropped.
 */
export type Miss = 'lose' | 'wrong' | 'home' | 'stay';

/**
 * The result of a tap on a thing that can be dragged. Unless the tap is ignored or right, the thing hops, which shows
 * that it can be carried.
 * - `'wrong'`: a cross and a loss.
 * - `'drop'`: the tap is judged as a drop on the spot.
 * - `'offer'`: nothing is lost.
 * - `'nothing'`: the tap is ignored.
 */
export type DragTap = 'wrong' | 'drop' | 'offer' | 'nothing';

/** The part of a thing that must be on the screen: its middle, or the whole of it. */
export type Within = 'middle' | 'whole';

/** How fast `rubAway` wears a layer off. Opacity runs from 255 down to 0. */
export interface Wear {
  /** The opacity lost with each step of the finger that is longer than 7 units. Default: 2 in Sorn series, else 10. */
  readonly by: number;
  /** At or below this opacity, the next step removes the layer. Default: 119 in Sorn series, else 20. */
  readonly until: number;
}

/** The defaults of one series. A level departs from them through the options of each operation. */
export interface Manners {
  /** The moment at which `touch` and `decoy` answer. */
  readonly answers: Moment;
  /** The sound of an answered touch, of a wrong tap on a dragged thing, and of a finished `rub` or `hold`. */
  readonly sound?: Sound;
  /** The result of a tap on a thing that can be dragged. */
  readonly tap: DragTap;
  /** The result of a drop that is not right. */
  readonly miss: Miss;
  /** The sound that `reject`, and so a lost drop, plays as well as that of the cross. */
  readonly missSound?: Sound;
  /** The seconds in which `put` and `sendHome` move a thing; 0 is at once. */
  readonly seconds: number;
  /** How fast `rubAway` wears a layer off. */
  readonly wear: Wear;
  /** The seconds in which the rest of a rubbed layer fades; 0 is at once. */
  readonly fade: number;
  /** Whether `swipe` measures each single step of the finger. Default: the whole way from press to lift. */
  readonly quickSwipes?: boolean;
  /** Whether plus and minus of a counter count before the level's pictures have arrived. Default: they only click. */
  readonly countsEarly?: boolean;
  /** The sound of "确定" and "清除" under a counter or digits. An answer box has none. */
  readonly okSound?: Sound;
  /** Where the mark for an answer appears: on the input (its "确定" for a counter or digits), or at the finger. */
  readonly okMark: 'input' | 'finger';
  /** The seconds after which a wrong text is cleared from an answer box. */
  readonly clearSeconds: number;
}
