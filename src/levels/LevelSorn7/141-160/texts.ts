import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn7_148: [
    '拉链一拉，风就进不来了',
    '小鸟还在打喷嚏，被窝都没捂热',
    '冷风是从哪里钻进帐篷的？',
    '把帐篷的拉链头一直往上拉，拉到顶',
  ],
};
