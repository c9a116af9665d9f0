/** The view that overlays and result dialogs have of their level, so that they need not import `Level`. */
import type { Component } from '#engine/component';
import { engine } from '#engine/engine';
import type { PrefabNode } from '#engine/loader';

/** The state of a level. Only in `Playing` does the next win or loss count. */
export type LevelPlayedResultType = 'Playing' | 'Lose' | 'Win';

/** The members of a level that overlays and result dialogs may use. `Level` implements it. */
export interface RunningLevel extends Component {
  /** The level's number in the current level order, from 1; -1 if it is not in that order. */
  readonly levelIndex: number;
  /** `'Playing'` until the level is won, or lost for good. */
  readonly playedResultType: LevelPlayedResultType;
  /** True from a win or a final loss on, and while the level pauses its own gestures. */
  readonly gameOver: boolean;
  /** The number of losses so far. */
  readonly loseTime: number;
  /** Whether all pictures have arrived and the level has become ready. */
  isAllUsefulResHasData(): boolean;
  /** Wins the level. The result dialog opens after `delay` seconds; default: 1.15. */
  win(delay?: number): void;
  /** Fills a result dialog, which lies in the level already, and shows it after `delay` seconds. */
  setResultNode(node: PrefabNode<'levels/LevelPlayedResult'>, type: LevelPlayedResultType, delay: number): void;
  /** Starts the screen recording, on hosts that have one. */
  startRecord(): void;
}

/** The level on the screen, or undefined in any other scene. */
export const runningLevel = (): RunningLevel | undefined =>
  engine.root?.components.find((one): one is RunningLevel => 'playedResultType' in one);
