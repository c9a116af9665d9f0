import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn13_39: [
    '太阳也怕热，提早下班吃刨冰',
    '太阳火力全开，小伙子快冒烟了',
    '那把伞连布都没了，还是看看天上吧',
    '把最大的那朵云拖到太阳前面，整个挡住它',
  ],
};
