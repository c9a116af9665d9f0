import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa8_143: [
    '聪明“绝顶”，说的就是他！',
    '他挠了挠头，还是没算出来',
    '形容人特别聪明，有个四字词：聪明什么顶？',
    '手指按住他的头发，快速往上一划',
  ],
  LevelKa8_145: [
    '照得这么远，小偷都没处躲了',
    '先别急，再比比谁的光照得远',
    '有一束光照到画面外面去了',
    '按住空地往左拖，看清楚以后点最下面的手电筒',
  ],
};
