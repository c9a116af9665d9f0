import { offstage } from '../../LevelKaIP1/1-20/offstage';

/** The chick on its pillow with its snore, without the corners where the forest is seen. */
const CHICK = [
  [-135, -165],
  [135, -165],
  [135, -70],
  [-40, 137],
  [-98, 137],
  [-98, -70],
  [-135, -70],
] as const;

/**
 * "Nobody can sleep: who is snoring?" Neither of the two big ones: pan the scene to the left, and tap the chick, who is
 * the smallest and the loudest.
 */
export class LevelKaIP2_1 extends offstage('吵得睡不着，是谁在打呼噜？', 6, { look: 'manCheeky', y: 0 }, CHICK) {}
