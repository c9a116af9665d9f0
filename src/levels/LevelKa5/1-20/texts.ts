import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa5_12: [
    '爷爷跟着CD转，卡住了就拍一拍',
    '这两个字母可不会唱歌',
    '它们连在一起，是一张会唱歌的圆片',
    '输入“CD”，再点确定',
    '二十六个字母里，有两个会唱歌，你知道吗？',
  ],
};
