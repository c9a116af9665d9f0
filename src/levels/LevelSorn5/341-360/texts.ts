import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn5_344: [
    '呼噜声太响，连熊都搬走了',
    '火苗越蹿越高，帐篷里的都热醒了',
    '树枝上的锅盖晃晃悠悠，好像一摇就会掉',
    '摇一摇手机让锅盖掉下来，再把它拖到火上',
  ],
  LevelSorn5_358: [
    '跑了一圈地球，就为一瓶酱油',
    '冠军望着河水，腿肚子有点软',
    '这可是环球跑道，不一定要往河那边跑',
    '按住冠军往左边一划，让他背对着河跑',
  ],
};
