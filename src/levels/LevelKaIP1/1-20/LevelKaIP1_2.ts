import { behindTheStone } from './behindTheStone';

/** "Hide-and-seek: who has not been found yet?" Push the stone aside, and tap the man behind it. */
export class LevelKaIP1_2 extends behindTheStone('捉迷藏开始啦，谁还没被找到？') {}
