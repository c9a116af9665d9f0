import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa10_25: [
    '大猩猩：我缩成这样你都能找到！',
    '猴子们在打掩护，大猩猩还没抓到呢',
    '地上的大脚印，走到谁身后就不见了？',
    '把左下角的猴子拖开，再点大猩猩',
  ],
};
