import { offstage } from './offstage';

/** "The honey pot is empty: who ate it?" Not the bears: pan the scene to the left, and tap the man who sneaks away. */
export class LevelKaIP1_1 extends offstage('蜂蜜罐空了，是谁偷吃的？') {}
