import { behindTheStone } from '../../LevelKaIP1/1-20/behindTheStone';

/** "Hide-and-seek in the snow: who is still missing?" The twin of `LevelKaIP1_2`. */
export class LevelKaIP2_2 extends behindTheStone('雪地捉迷藏，还有谁没找到？') {}
