import { emptyLamp } from '../../LevelIP1/1-20/emptyLamp';

/** "The princess fears the dark, and the lamp doesn't burn." Drag the pear into it: it is shaped like a bulb. */
export class LevelIP2_20 extends emptyLamp('公主怕黑，灯却不亮，怎么办？') {}
