import { emptySeesaw } from '../../LevelKaIP1/1-20/emptySeesaw';

/** The seesaw of `LevelKaIP1_3`, on the moon: whoever is on the end that rises takes off. */
export class LevelKaIP2_3 extends emptySeesaw('月球上的跷跷板，怎样两头一样高？', 120) {}
