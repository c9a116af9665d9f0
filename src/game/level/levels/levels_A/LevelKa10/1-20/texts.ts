import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa10_11: [
    '帽子真的不见了，兔子也露馅了！',
    '帽子还在台上，观众都等急了',
    '舞台上藏不住，舞台两边的外面呢？',
    '把帽子向左或向右，一口气拖出屏幕',
  ],
};
