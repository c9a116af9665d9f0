import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa9_37: [
    '长得再高，也不如飞得高！',
    '已经很努力了，可还有更高的',
    '别光比个子，想想谁能上天',
    '点一下红气球，让它飞起来',
  ],
  LevelKa9_38: [
    '找到啦！小小熊还想再躲一次',
    '这位是大熊，沉得谁也推不动',
    '大熊好像挡住了什么，用好吃的把它引开',
    '先点一下树上的蜂蜜，等大熊走开，再点小小熊',
  ],
};
