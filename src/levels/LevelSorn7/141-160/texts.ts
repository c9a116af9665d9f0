import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn7_148: [
    '拉链一拉，世界安静了',
    '小鸟越夸越起劲，她的脸更红了',
    '小鸟是从哪里探出头来的？',
    '把背包的拉链头一直往上拉，拉到顶',
  ],
};
