/** Chance for levels. All of it comes from `engine.random()`, so that a play can repeat it. */
import { engine } from '#engine/engine';
import { shuffle } from '#shell/ccUtil';

/**
 * Returns a whole number from `min` to `max`, both included.
 * @example
 * const pips = randomInt(1, 6);
 */
export const randomInt = (min: number, max: number): number => min + Math.floor(engine.random() * (max - min + 1));

/**
 * Returns a random element of a list that is not empty.
 * @example
 * pick(holes).adopt(mole);
 */
export const pick = <T>(list: readonly T[]): T => list[randomInt(0, list.length - 1)] as T;

/** Returns a copy of the list in a random order. */
export const shuffled = <T>(list: readonly T[]): T[] => shuffle([...list]);
