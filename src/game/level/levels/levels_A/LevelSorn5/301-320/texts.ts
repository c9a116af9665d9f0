import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn5_319: [
    '四样优点一样不少，英雄驾到！',
    '瓶子晃了晃，英雄还没影儿呢',
    '罩子只有两个，优点却有四种，能不能先混一混？',
    '把瓶子两两拖到一起，再点这两瓶进罩，最后按“合成”',
  ],
};
