import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn17_282: [
    '两杯水、一杯毒药、一杯尿，一共四杯嘛！',
    '呃……这杯可不能喝！',
    '再读一遍题目，一共有几杯？',
    '两杯水躲在后面，点一杯插着吸管的',
  ],
};
