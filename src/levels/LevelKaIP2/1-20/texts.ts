import type { LevelTexts } from '#progression/textManager';
import { texts as twins } from '../../LevelKaIP1/1-20/texts';

export const texts: LevelTexts = {
  LevelKaIP2_1: [
    '瓜子儿会带路，偷吃也得擦擦嘴',
    '没有证据，可别冤枉了老实熊',
    '瓜子儿吐了一路，顺着它们往右边找找',
    '把画面往左拖，点一下躲在右边的人',
  ],
  LevelKaIP2_2: [
    '再不找到他，就要冻成雪人了',
    '他还没被找到，鼻涕都快冻住了',
    '有个大家伙后面，好像有人在打喷嚏',
    '把盖着雪的大石头拖开，再点石头后面的人',
  ],
  LevelKaIP2_3: twins.LevelKaIP1_3!,
  LevelKaIP2_4: twins.LevelKaIP1_4!,
  LevelKaIP2_5: twins.LevelKaIP1_5!,
};
