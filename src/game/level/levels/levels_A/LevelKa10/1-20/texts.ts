import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa10_11: [
    '帽子真的不见了，兔子也露馅了！',
    '帽子晃了晃，还好好地戴在头上',
    '不用念咒语，看不见就是消失了',
    '把帽子一口气拖到屏幕外面',
  ],
};
