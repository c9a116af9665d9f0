import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa10_11: [
    '帽子真的不见了，兔子也露馅了！',
    '帽子晃了晃，还好好地戴在头上',
    '舞台上藏不住，屏幕外面呢？',
    '把帽子一口气拖到屏幕外面',
  ],
};
