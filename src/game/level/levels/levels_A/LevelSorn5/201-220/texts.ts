import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn5_202: [
    '倒挂着写的密码，当然要倒着看',
    '密码不对，蝙蝠又睡着了',
    '蝙蝠天天倒挂着，它看到的纸条是什么样？',
    '把纸条倒过来看，输入869908',
  ],
  LevelSorn5_205: [
    '地球是圆的，往回跑也能到对岸',
    '此路不通，金币还在对岸等着',
    '地球是圆的，往哪边跑都能到对岸',
    '按住小伙子，往左边划一下',
  ],
};
