import { warningSign } from '../../LevelIP1/1-20/warningSign';

/**
 * "There is a rock ahead. Princess, be careful!" Drag the word "careful!" onto the blank sign. It is the rock that
 * should have been.
 */
export class LevelIP2_19 extends warningSign(178, 'stoneSquashed') {}
