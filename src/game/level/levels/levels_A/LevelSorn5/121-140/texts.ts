import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn5_122: [
    '一个飞吻就够啦，闹钟可以下班了！',
    '公主咂咂嘴，睡得更香了……',
    '四个答案都不灵，王子好像有办法',
    '点一点画里王子送出的飞吻',
  ],
  LevelSorn5_140: [
    '新裙子一上身，石头都看呆了！',
    '还没换上呢，她都快热化了',
    '石头底下压着一条裙子，你的手指需要帮手',
    '用两根手指把石头挪开，再把裙子拖给她',
  ],
};
