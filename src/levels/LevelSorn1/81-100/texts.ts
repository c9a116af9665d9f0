import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn1_83: [
    '再浇两天，就不能叫小矮人了',
    '一滴水也没等到，花儿垂下了头',
    '小矮人站着不动，背后会不会有东西',
    '把小矮人拖到一边，再把水管往上推，接上水龙头',
  ],
};
