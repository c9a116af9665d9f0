import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa9_37: [
    '长得再高，也不如飞得高！',
    '嗯……挺高的，可还有更高的',
    '别光比个子，想想谁能上天',
    '点一下拴在石头上的气球，让它飞起来',
  ],
};
