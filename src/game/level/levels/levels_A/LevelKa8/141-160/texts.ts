import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa8_143: [
    '聪明“绝顶”，说的就是他！',
    '他看起来还是一头雾水',
    '形容人特别聪明，有个四字词：聪明什么顶？',
    '手指按住他的头发，快速往上一划',
  ],
  LevelKa8_145: [
    '照得这么远，小偷都没处躲了',
    '别急着选，先看清每束光照到哪儿',
    '有一束光照到画面外面去了',
    '按住墙往左拖，看见小偷后点红色手电筒',
  ],
};
