import { noPeeping } from './noPeeping';

/** "The big grey wolf is cooking in secret: nobody may look!" Not even the player: lay the phone on its face. */
export class LevelIP1_18 extends noPeeping('大灰狼在偷偷做饭，谁都不许看！', -1) {}
