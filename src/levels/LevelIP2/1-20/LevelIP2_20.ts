import { emptyLamp } from '../../LevelIP1/1-20/emptyLamp';

/** "The princess fears the dark, and the lantern is dark too." Drag the firefly into it: it is on night shift. */
export class LevelIP2_20 extends emptyLamp('公主怕黑，灯笼却不亮，怎么办？') {}
