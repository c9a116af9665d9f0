import { offstage } from '../../LevelKaIP1/1-20/offstage';

/** "Only the rind of the watermelon is left: who ate it?" The twin of `LevelKaIP1_1`, at the beach. */
export class LevelKaIP2_1 extends offstage('西瓜只剩皮了，是谁偷吃的？') {}
