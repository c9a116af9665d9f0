import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa5_100: ['十一声全数对，耳朵还嗡嗡响呢', '好像漏听了，再数一遍', '12点整就响了第一声，别忘了它', '11'],
};
