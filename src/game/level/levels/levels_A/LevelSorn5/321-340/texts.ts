import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn5_335: [
    '八盏小灯笼，一盏也没漏！',
    '有几只躲得好，再数数看',
    '草丛后面和远处的小亮点里，都藏着萤火虫',
    '用右边的镰刀割草，再用两指放大，答案是8',
  ],
};
