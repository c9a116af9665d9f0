import { warningSign } from './warningSign';

/**
 * "There is ice ahead. Penguin, be careful!" Drag the word "careful!" onto the sign: nothing delights a penguin more.
 */
export class LevelIP1_19 extends warningSign(105, 'queue') {}
