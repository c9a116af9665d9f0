import type { Sound } from '#level/level';

/** When a thing answers a finger that came down on it. */
export type Moment =
  /** as it comes down */
  | 'press'
  /** at each of its moves, until the level is over */
  | 'move'
  /** when it lifts over the thing without having moved */
  | 'tap'
  /** when it lifts over the thing */
  | 'release'
  /** when it lifts, wherever */
  | 'lift';

/** A drop that is not right: back and lost, back for free, or left where it is. */
export type Miss = 'lose' | 'home' | 'stay';
/** A tap on a thing that can be dragged: wrong, judged like a drop, or nothing. */
export type DragTap = 'wrong' | 'drop' | 'nothing';
/** A thing stays on the screen with its middle, or as a whole. */
export type Within = 'middle' | 'whole';

/** How a layer wears off: each step longer than 7 takes `by`; from `until` on, the next step rubs it through. */
export interface Wear {
  readonly by: number;
  readonly until: number;
}

/** What the levels of a series do where they do not say otherwise. */
export interface Manners {
  /** When a touched thing answers, and the sound before it. */
  readonly answers: Moment;
  readonly sound?: Sound;
  /** Things that are dragged. */
  readonly tap: DragTap;
  readonly miss: Miss;
  readonly missSound?: Sound;
  /** How long a thing takes home, or to where it is put. */
  readonly seconds: number;
  /** Whether things stay loose after the win. */
  readonly afterWin: boolean;
  /** How a layer is rubbed away, and the seconds in which the rest fades. */
  readonly wear: Wear;
  readonly fade: number;
  /** A swipe is one quick move, not the way from the press to the lift. */
  readonly quickSwipes?: boolean;
  /** "确定": its sound, which "清除" has too, where the mark goes, and after how long a wrong text goes. */
  readonly okSound?: Sound;
  readonly okMark: 'entry' | 'finger';
  readonly clearSeconds: number;
}
