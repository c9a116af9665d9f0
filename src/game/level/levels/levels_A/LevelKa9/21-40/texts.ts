import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa9_37: [
    '长得再高，也不如飞得高！',
    '嗯……挺高的，可还有更高的',
    '别光比个子，想想谁能上天',
    '点一下拴在石头上的气球，让它飞起来',
  ],
  LevelKa9_38: [
    '找到啦！小小熊说：再躲一次好不好？',
    '大熊摇摇头：我可不是小小熊',
    '大熊好像挡住了什么，用好吃的把它引开',
    '先点一下树上的蜂蜜，等大熊走开，再点小小熊',
  ],
};
