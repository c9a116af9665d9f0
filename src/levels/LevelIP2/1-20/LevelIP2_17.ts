import { carryingTheBag } from '../../LevelIP1/1-20/carryingTheBag';

/** "How does the princess get the prince to climb the mountain with her?" He is proud to carry her rucksack. */
export class LevelIP2_17 extends carryingTheBag('公主要去爬山，怎样让王子陪她去？') {}
