import { offstage } from './offstage';

/** The rabbit with its brush, without the corners where the village is seen. */
const PAINTER = [
  [-122, -211],
  [25, -211],
  [122, -45],
  [122, 15],
  [50, 211],
  [-77, 211],
  [-122, 75],
] as const;

/**
 * "The paint bucket has been knocked over: who was it?" Not the cat or the sheep: pan the scene to the left, and tap
 * the rabbit, who has been painting the two.
 */
export class LevelKaIP1_1 extends offstage('颜料桶翻了，是谁踩的？', 8, { y: 72 }, PAINTER) {}
