import { LevelOrderManager } from '#progression/levelOrderManager';
import { levelCount } from '#shell/byOrder';
import { levelLook } from './picker';
import type { ButtonLook } from './selector';

/** What the buttons of `LevelOrderSelectSceneV2` show. None is locked. */
export const LevelOrderSelectSceneV2Style = {
  /** Returns the look of a level order's button. */
  onAddedLevelOrderItem: (order: number): ButtonLook => ({
    look: 'open',
    title: LevelOrderManager.titles[order] ?? '无标题',
    describe: `1 ~ ${levelCount(order)}`,
  }),
  /** Returns the look of a level's button. */
  onAddedLevelItem: (level: number): ButtonLook => levelLook(level, 'open'),
};
