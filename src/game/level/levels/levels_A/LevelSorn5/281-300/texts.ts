import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn5_289: [
    '戒指找到了，小猪笑得直打嗝！',
    '戒指还在小猪肚子里叮当响呢',
    '摸一摸两只小猪，听听哪只响得不一样',
    '按住右边的小猪，左右使劲摇一摇',
  ],
};
