import { warningSign } from './warningSign';

/** "There is a rock ahead. Princess, be careful!" Drag the word "careful!" onto the blank sign. */
export class LevelIP1_19 extends warningSign() {}
