import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa3_79: [
    '一粒瓜子，西瓜轻了一百多公斤',
    '西瓜还觉得自己太重了',
    '123还不是最小的，中间能不能加个小数点？',
    '按1、2、3放好，把瓜子拖到1和2中间，再点确定',
    '一粒西瓜子难倒了全班，你来试试？',
  ],
};
