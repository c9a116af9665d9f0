import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn1_18: [
    'JACK的差评：胡萝卜只看了一眼',
    '号码不对，JACK还在等电话',
    'JACK是字母，按键上也有字母',
    '按字母找数字，依次按5、2、2、5',
  ],
};
