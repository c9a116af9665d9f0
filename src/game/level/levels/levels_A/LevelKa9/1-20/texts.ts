import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa9_3: [
    '星星一颗不剩，黑洞打了个饱嗝～',
    '黑洞的肚子还咕咕叫呢',
    '黑洞自己不会走，得有人带路',
    '按住黑洞，拖着它去吞掉每一颗星星',
  ],
  LevelKa9_15: [
    '投不高没关系，篮筐可以低头嘛！',
    '就差那么一点点……',
    '他已经使出吃奶的劲了，换个东西动一动',
    '把篮筐往下拉到底，再点小男孩投篮',
  ],
};
