import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn5_277: [
    '大明星总是最后一个走上红毯！',
    '这位摇摇头：我可不是什么大明星',
    '记者的镜头一直对着别处，她还没进画面呢',
    '按住背景往左拖，再点一点右边戴墨镜的套娃',
  ],
};
