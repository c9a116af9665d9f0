import { pearLamp } from './pearLamp';

/** "It's dark, and the princess is afraid." Drag the pear into the lamp, which has no bulb. */
export class LevelIP1_20 extends pearLamp('黑漆漆的，公主好害怕，怎么办？') {}
