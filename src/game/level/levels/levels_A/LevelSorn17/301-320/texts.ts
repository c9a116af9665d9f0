import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn17_305: [
    '牌子会骗人，天平不会！枕头堆里还藏着一头熊呢～',
    '五公斤的枕头，怎么沉下去了？',
    '别看牌子，看看哪边翘得高',
    '女孩那边翘得高，点一点女孩',
  ],
};
