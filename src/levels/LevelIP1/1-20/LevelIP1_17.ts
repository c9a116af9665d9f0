import { carryingTheBag } from './carryingTheBag';

/** "It's Monday, and even the teacher doesn't want to go to school." Hand her the schoolbag: today she is the pupil. */
export class LevelIP1_17 extends carryingTheBag('星期一，老师也不想上学，怎么办？') {}
