import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn17_233: [
    '站到一起才发现，三个人一样高！',
    '眼睛又被走廊骗了一回',
    'A看着像巨人，是因为走廊越来越窄',
    '他们其实一样高',
  ],
  LevelSorn17_237: [
    '关得真彻底，以后也不用开了',
    '手机响得更欢了……',
    '手机后面好像藏着什么',
    '拿出手机后面的锤子，砸向手机',
  ],
  LevelSorn17_238: [
    '这鞋跟，出门得先问问云同不同意',
    '这双嘛，也就高一点点',
    '有一只鞋躺倒了，鞋跟还在屏幕外面',
    '把左下角的鞋往右拖出来，再点它',
  ],
};
