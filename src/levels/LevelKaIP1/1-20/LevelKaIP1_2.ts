import { behindTheCover } from './behindTheCover';

/** "Hide-and-seek: who has not been found yet?" Push the hay aside, and tap the rabbit behind it. */
export class LevelKaIP1_2 extends behindTheCover('捉迷藏开始啦，谁还没被找到？', -122) {}
