import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa3_79: [
    '一粒瓜子，西瓜轻了一百多公斤',
    '西瓜一看秤，脸都绿了',
    '123还是太重，掉下来的那粒瓜子像什么？',
    '按1、2、3放好，把瓜子拖到1和2中间，再点确定',
    '三个数字，西瓜最轻能有几公斤？',
  ],
};
