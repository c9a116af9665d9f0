import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn13_90: [
    '球球全改了色：第一名算我一个！',
    '球球们都说，自己没那么多',
    '别光看圆球，白板外面是什么颜色？',
    '点一下白板外面的空白背景',
  ],
};
