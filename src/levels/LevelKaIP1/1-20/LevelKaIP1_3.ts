import { emptySeesaw } from './emptySeesaw';

/** "How do both ends of the seesaw get equally high?" Take both riders off: no two of the three weigh the same. */
export class LevelKaIP1_3 extends emptySeesaw('怎样让跷跷板两头一样高？') {}
