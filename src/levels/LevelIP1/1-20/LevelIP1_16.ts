import { hatching } from './hatching';

/** "The princess is alone in the snow. Who keeps her company?" Let her sit on the egg, which hatches a penguin. */
export class LevelIP1_16 extends hatching('冰天雪地里，谁来陪陪孤单的公主？', 62) {}
