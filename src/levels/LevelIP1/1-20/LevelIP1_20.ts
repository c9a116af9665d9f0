import { emptyLamp } from './emptyLamp';

const UNDER_TABLE = { x: 101, y: -325, width: 150, height: 110 };

/** "It's pitch-dark, and the little ghost is afraid." Drag the garlic into the lantern: it is shaped like a bulb. */
export class LevelIP1_20 extends emptyLamp('黑漆漆的，小幽灵好害怕，怎么办？', UNDER_TABLE) {}
