import { carryingTheBag } from '../../LevelIP1/1-20/carryingTheBag';

/** "How does the princess get the prince to come out with her?" The twin of `LevelIP1_17`, in the palace. */
export class LevelIP2_17 extends carryingTheBag('公主想出门逛逛，怎样让王子陪她去？') {}
