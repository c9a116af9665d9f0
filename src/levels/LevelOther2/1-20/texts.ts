import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelOther2_6: [
    '乌龟说：你们先聊，我快到了',
    '远不远不能靠猜，要量一量',
    '“我们”两个字就写在题目里',
    '看谁离题目里的“我们”最远：点最下面的乌龟',
    '谁离我们最远？答案就在屏幕上',
  ],
};
