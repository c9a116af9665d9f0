import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa12_119: [
    '臭鞋收得稳，金牌香喷喷',
    '这味道太冲了，光靠勇气可不行',
    '鼻子和双手都得先保护好',
    '先把口罩和手套都给他戴上，再把臭鞋拖给他',
  ],
};
