import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa5_100: [
    '老鼠半夜补了一炮：凑够一打！',
    '好像数错了，再听一遍',
    '12点整就响了第一声，别忘了它',
    '从12点的第一声数到12点10分，一共11声，输入11',
  ],
};
