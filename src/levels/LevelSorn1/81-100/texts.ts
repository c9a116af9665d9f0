import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn1_83: [
    '再浇两天，就不能叫小矮人了',
    '花儿还渴着，水管好像有点短',
    '小矮人站着不动，背后会不会有东西',
    '把小矮人拖到一边，再把水管往上推，接上水龙头',
  ],
};
