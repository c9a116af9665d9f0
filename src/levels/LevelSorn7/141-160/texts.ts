import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn7_148: [
    '小鸟睡得正香，主人躺着数星星',
    '阿嚏！小鸟把羽毛裹得更紧了',
    '冷风是从哪里钻进帐篷的？',
    '把帐篷的拉链头一直往上拉，拉到顶',
  ],
};
