import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa10_25: [
    '大猩猩：我缩成这样你都能找到！',
    '这只是小猴子，它笑得很得意',
    '有只猴子身后，怎么多出了两只耳朵？',
    '把左下角的猴子拖开，再点大猩猩',
  ],
};
