import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  Level_qv5_11: [
    '定海神针，这下成了耳边的铅笔',
    '棒子还是那么大，悟空扛不动',
    '金箍棒只听口诀，口诀就写在题目里',
    '一下接一下地点题目里的“变小”，点三下',
  ],
  Level_qv5_13: [
    '企鹅也按住了“温度”，正往下拽',
    '还是好冷，鼻涕都快冻住了',
    '太阳和火都冻坏了，要升高的到底是什么',
    '按住题目里的“温度”两个字，往上拖',
    '冻得发抖，谁能帮我升升温？',
  ],
};
