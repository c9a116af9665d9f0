import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa1_21: [
    '一只靴子都没看漏，给你一朵小红花',
    '三年级的小朋友在偷偷笑呢',
    '数一数最后一行有几只靴子，再想想先算加还是先算乘',
    '一只靴子是4，一只猫是3，4+3×4=16',
    '@所有人 这道题我想破了头，谁来救救我？',
  ],
};
