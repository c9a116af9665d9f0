import { underTheHat } from '../../LevelKaIP1/1-20/underTheHat';

/** "Where has the chick gone?" The farmer has searched the whole yard, with the chick under his own hat. */
export class LevelKaIP2_5 extends underTheHat('小鸡躲到哪儿去了？') {}
