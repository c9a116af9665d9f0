import { underTheHat } from './underTheHat';

/** "Where has he hidden the present for his mum?" Under his chef's hat: pull it off. */
export class LevelKaIP1_5 extends underTheHat('他把送妈妈的礼物藏哪儿了？') {}
