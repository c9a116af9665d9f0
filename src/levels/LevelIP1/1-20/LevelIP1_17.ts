import { carryingTheBag } from './carryingTheBag';

/** "How does the princess get the prince to come to the market?" By letting him carry her bag. */
export class LevelIP1_17 extends carryingTheBag('公主要去赶集，怎样让王子也跟着去？') {}
