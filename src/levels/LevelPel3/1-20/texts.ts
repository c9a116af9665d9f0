import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelPel3_9: [
    '忍者刚烫完头，全村都要同款',
    '蒙着脸的，不一定都是忍者',
    '墙头那三位都是冒牌货，再读读题目',
    '把爆炸头拖到题目里的“忍者”两个字上',
    '@所有人 谁能帮我找到真忍者？',
  ],
};
