import { hatching } from './hatching';

/**
 * "It's so quiet on the moon. Who keeps the astronaut company?" Let him sit on the egg: a chick hatches, and calls him
 * "Mum".
 */
export class LevelIP1_16 extends hatching('月球上静悄悄，谁来陪陪宇航员？', 62) {}
