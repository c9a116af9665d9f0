import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn17_261: [
    '力气再大，也提不起自己呀！',
    '大力士：这个？一只手就够了',
    '大象他都举得动，可是谁来举他呢？',
    '他举不起自己，点一点大力士',
  ],
  LevelSorn17_272: [
    '人没瘦，钱包先瘦了一圈！',
    '练了半天，一两都没少',
    '健身卡、运动鞋、减肥餐……谁在买单？',
    '点一点钱包',
  ],
  LevelSorn17_274: [
    '恭喜恭喜，是一头小花牛！',
    '别戳它，它又不是按钮',
    '小牛还没出生呢，得先有爸爸妈妈',
    '把公牛和母牛拖到一起',
  ],
};
