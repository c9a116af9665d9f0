import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn7_36: [
    '日月同框，就是一个“明”字！',
    '太阳和月亮还是没能好好见上一面',
    '天上碰不到面，纸上说不定可以',
    '点一点题目里的“明”字，左边是日，右边是月',
  ],
};
