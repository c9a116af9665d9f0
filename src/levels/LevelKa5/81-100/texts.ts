import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa5_100: ['老鼠收拾行李，要搬去图书馆', '好像漏听了，再数一遍', '12点整就响了第一声，别忘了它', '11'],
};
