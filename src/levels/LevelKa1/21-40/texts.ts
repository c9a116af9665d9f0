import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa1_21: [
    '一只靴子算4分，难怪都戴头上',
    '猫头鹰推了推眼镜，可它没戴眼镜',
    '看看最后一行第一只猫戴了什么，再想想先算加还是先算乘',
    '靴子一只4，猫一只3，戴靴子的猫是7，7+3×3=16',
    '@所有人 三年级的题，我居然算错了',
  ],
};
