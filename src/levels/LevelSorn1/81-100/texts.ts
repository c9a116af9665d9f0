import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn1_83: [
    '台灯亮了，原来插座在躲猫猫',
    '台灯还黑着，线好像有点短',
    '手机靠在墙上，后面会不会有东西',
    '把手机拖到一边，再把插头往上推进插座',
  ],
};
