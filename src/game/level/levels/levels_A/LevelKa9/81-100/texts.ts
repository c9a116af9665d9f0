import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa9_83: [
    '火了火了！连天鹅都来要签名',
    '还是没人认得它，小鸭叹了口气',
    '想火，总得离火近一点吧',
    '把丑小鸭拖到火堆旁边',
  ],
};
