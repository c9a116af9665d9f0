import { emptyLamp } from './emptyLamp';

/** "It's pitch-dark, and the little ghost is afraid." Drag the garlic into the lantern: it is shaped like a bulb. */
export class LevelIP1_20 extends emptyLamp('黑漆漆的，小幽灵好害怕，怎么办？') {}
