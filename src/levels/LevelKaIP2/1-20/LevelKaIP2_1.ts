import { offstage } from '../../LevelKaIP1/1-20/offstage';

/**
 * "Nobody can sleep: who is snoring?" Neither of the two big ones: pan the scene to the left, and tap the chick, who is
 * the smallest and the loudest.
 */
export class LevelKaIP2_1 extends offstage('吵得睡不着，是谁在打呼噜？', 6, { look: 'manCheeky', y: 24 }) {}
