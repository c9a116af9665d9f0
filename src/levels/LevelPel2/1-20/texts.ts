import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelPel2_7: [
    '月亮不服气，把花全戴上了',
    '地球转了一圈，也没找到正中间',
    '别看地图，再把题目一个字一个字地读一遍',
    '“北美洲”三个字，中间是“美”，点题目里的“美”字',
  ],
};
