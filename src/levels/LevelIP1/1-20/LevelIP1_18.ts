import { secretPresent } from './secretPresent';

/** "The princess wraps a surprise: nobody may look!" Not even the player: lay the phone on its face. */
export class LevelIP1_18 extends secretPresent('公主在准备惊喜，一个人都不许看！') {}
