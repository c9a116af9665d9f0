import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn17_282: [
    '两杯水再加那两杯，一共有四杯嘛！',
    '这杯可喝不得，狐狸都笑出声了',
    '再读一遍题目，桌上一共有几杯？',
    '两杯清水躲在后面，点其中一杯',
  ],
};
