import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa9_83: [
    '这下真的火了，全池塘都是它的粉丝！',
    '还没火起来，再带小鸭走走吧',
    '想火，总得离火近一点吧',
    '把丑小鸭拖到火堆上',
  ],
  LevelKa9_92: [
    '给点阳光，小花就成了大力士！',
    '罩子还扣着，小白兔眼巴巴地等你',
    '罩子里的小花蔫了，它缺的是什么？',
    '把乌云拖得远远的，让太阳照到小花',
  ],
};
