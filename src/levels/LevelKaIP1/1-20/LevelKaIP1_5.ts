import { underTheHat } from './underTheHat';

/** "Where has he hidden the money that he found?" Under his helmet: pull it off. */
export class LevelKaIP1_5 extends underTheHat('他把捡来的钱藏到哪儿了？') {}
