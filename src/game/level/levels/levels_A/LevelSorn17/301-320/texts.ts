import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn17_305: [
    '牌子会骗人，天平不会！枕头堆里还藏着一头熊呢～',
    '天平摇了摇头，好像不太同意',
    '五公斤的枕头，会这么沉吗？',
    '女孩那边翘得高，点一点女孩',
  ],
};
