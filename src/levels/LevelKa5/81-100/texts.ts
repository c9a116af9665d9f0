import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa5_100: ['士兵和老鼠，第二天都没起来', '好像漏听了，再数一遍', '12点整就响了第一声，别忘了它', '11'],
};
