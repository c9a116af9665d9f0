import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn1_83: [
    '小矮人说，难怪后背老是凉凉的',
    '花儿还渴着，水管好像有点短',
    '小矮人站着不动，背后会不会有东西',
    '把小矮人拖到一边，再把水管往上推，接上水龙头',
  ],
};
