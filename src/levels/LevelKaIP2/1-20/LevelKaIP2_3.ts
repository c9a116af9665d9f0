import { emptySeesaw } from '../../LevelKaIP1/1-20/emptySeesaw';

/** The seesaw of `LevelKaIP1_3`, at the beach. */
export class LevelKaIP2_3 extends emptySeesaw('怎样让跷跷板两头一样高？') {}
