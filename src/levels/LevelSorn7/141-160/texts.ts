import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn7_148: [
    '数到第一百颗，小鸟嫌他太吵',
    '小鸟还在打喷嚏，被窝都没捂热',
    '冷风是从哪里钻进帐篷的？',
    '把帐篷的拉链头一直往上拉，拉到顶',
  ],
};
