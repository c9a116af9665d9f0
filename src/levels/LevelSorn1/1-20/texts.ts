import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn1_18: [
    'JACK怕号码泄密，改名叫5225',
    '号码不对，JACK的电话没响',
    'JACK是字母，按键上也有字母',
    '按字母找数字，依次按5、2、2、5',
  ],
};
