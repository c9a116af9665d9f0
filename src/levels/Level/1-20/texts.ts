import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  Level_13: [
    '福倒了，福到了，全家乐坏了',
    '福还在窗外，奶奶还在等',
    '过年时大家贴的福字，常常是什么样子',
    '把手机倒过来拿，让福字头朝下',
    '@所有人 福到你家了吗？',
  ],
  Level_19: [
    '被咬了一口，才叫咬唇妆',
    '这款嘴唇完好无损，再挑挑看',
    '咬唇妆嘛，总得有人咬过一口',
    '点左下角缺了一块的那一款',
    '@所有人 咬唇妆到底长什么样？',
  ],
};
