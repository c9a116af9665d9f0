import { ResRequirer } from '#shell/resRequirer';
import type { LevelPlayedResultType } from './level';

/** Closes a level. */
export class LevelPlayedResult extends ResRequirer {
  setLevelResult(_type: LevelPlayedResultType, _level: number): void {}
  showDelay(_seconds: number): void {}
}
