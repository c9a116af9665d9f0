import { underTheHat } from '../../LevelKaIP1/1-20/underTheHat';

/** The cook's version of `LevelKaIP1_5`: the money lies under his hat. */
export class LevelKaIP2_5 extends underTheHat('他把捡来的钱藏到哪儿了？') {}
