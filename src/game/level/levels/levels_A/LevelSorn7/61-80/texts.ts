import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn7_71: [
    '宝宝喝得香，妈妈笑得甜',
    '宝宝还饿着肚子呢，再仔细瞧瞧',
    '看看谁的奶真的进了宝宝的嘴',
    '把√拖给披披肩的妈妈，三个×拖给其他三个人',
  ],
};
