import { behindTheCover } from './behindTheCover';

/** The haystack, without the corners where the tree and its tail are seen, and later the rabbit. */
const HAY = [
  [-153, -199],
  [153, -199],
  [153, -80],
  [140, 25],
  [105, 105],
  [60, 155],
  [5, 175],
  [-60, 155],
  [-98, 95],
  [-127, 35],
  [-150, -70],
] as const;

/** "Hide-and-seek: who has not been found yet?" Push the hay aside, and tap the rabbit behind it. */
export class LevelKaIP1_2 extends behindTheCover('捉迷藏开始啦，谁还没被找到？', -122, HAY, 50) {}
