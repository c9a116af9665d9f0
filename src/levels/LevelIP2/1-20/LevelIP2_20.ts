import { pearLamp } from '../../LevelIP1/1-20/pearLamp';

/** "The princess fears the dark, and the lamp doesn't burn." The twin of `LevelIP1_20`. */
export class LevelIP2_20 extends pearLamp('公主怕黑，灯却不亮，怎么办？') {}
