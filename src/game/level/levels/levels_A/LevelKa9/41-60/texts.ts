import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa9_52: [
    '找到啦！原来老王躲在里面偷吃冰淇淋',
    '墙后面好像有人在憋笑……',
    '脚印走到书架前就不见了，书架上有本怪书',
    '把写着“不是开关”的红书从书架上抽出来',
  ],
  LevelKa9_56: [
    '就是这张乌鸦嘴，好的不灵坏的灵！',
    '乌鸦得意地说：看，我就说你会答错吧',
    '四个答案都是陷阱，听听它在说什么',
    '比乌鸦更招人烦的是乌鸦嘴，点一点它的嘴',
  ],
};
