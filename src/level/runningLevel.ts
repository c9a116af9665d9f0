import type { Component } from '#engine/component';
import { engine } from '#engine/engine';

/** The state of a level. Only in `Playing` does the next win or loss count. */
export type LevelPlayedResultType = 'Playing' | 'Lose' | 'Win';

/** What overlays and result dialogs may know of the level beneath them. `Level` implements it. */
export interface RunningLevel extends Component {
  readonly levelIndex: number;
  readonly playedResultType: LevelPlayedResultType;
  readonly gameOver: boolean;
  readonly loseTime: number;
  win(delay?: number): void;
  startRecord(): void;
}

/** The level on the screen, or undefined in any other scene. */
export const runningLevel = (): RunningLevel | undefined =>
  engine.root?.components.find((one): one is RunningLevel => 'playedResultType' in one);
