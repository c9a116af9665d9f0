import { warningSign } from '../../LevelIP1/1-20/warningSign';

/** "There is a rock ahead. Princess, be careful!" Drag the word "careful!" onto the blank sign. */
export class LevelIP2_19 extends warningSign(178) {}
