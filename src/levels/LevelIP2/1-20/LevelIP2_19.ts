import { warningSign } from '../../LevelIP1/1-20/warningSign';

/** "There is a rock ahead. Princess, be careful!" The twin of `LevelIP1_19`, in the hills. */
export class LevelIP2_19 extends warningSign() {}
