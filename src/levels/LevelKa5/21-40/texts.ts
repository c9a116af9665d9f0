import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa5_30: [
    '接到外星人，又来一位搭车的',
    '这里没有，外星人在一边偷笑',
    '外星人会隐身，脚印可不会',
    '把飞碟拖到最后一个脚印的上方',
    '这个外星人会隐身，你能找到他吗？',
  ],
};
