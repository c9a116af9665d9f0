import { carryingTheBag } from './carryingTheBag';

/** "It's Monday, and even the teacher doesn't want to go to school." Hand her the schoolbag, and off she goes. */
export class LevelIP1_17 extends carryingTheBag('星期一，老师也不想上学，怎么办？') {}
