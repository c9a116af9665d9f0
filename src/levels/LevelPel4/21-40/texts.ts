import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelPel4_27: [
    '妈妈问了半天路，问的就是女儿',
    '后台就这么大，女儿能去哪儿呢',
    '那位威风的大将军，卸了妆会是谁呢？',
    '手指别松开，在花脸上来回擦六七下',
    '妈妈站在我面前，却没认出我来！',
  ],
};
