import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn5_256: [
    '题目里的“伞”，真能挡雨！',
    '雨还在哗哗下，她又打了个喷嚏',
    '找一找，这一屏上还有哪里有伞？',
    '把题目里的“伞”字拖到她身边的雨里',
  ],
};
