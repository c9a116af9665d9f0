import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa9_83: [
    '火了火了！连天鹅都来要签名',
    '还是没人认得它，小鸭叹了口气',
    '想火，总得离火近一点吧',
    '把丑小鸭拖到火堆旁边',
  ],
  LevelKa9_92: [
    '阳光一照，小花把玻璃罩都顶起来了！',
    '小白兔隔着玻璃，眼巴巴地看着你',
    '罩子里的小花也在等，它缺的是什么？',
    '把云拖开，让太阳照到小花',
  ],
};
