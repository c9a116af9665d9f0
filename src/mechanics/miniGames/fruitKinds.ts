/** The rules of the fruit game that need no screen: its eleven kinds, what they merge into, and which falls next. */
import { randomInt } from '../core/chance';

/** The largest kind. No two fruits of this kind merge. */
export const LARGEST = 11;

/** The width and height of each kind of fruit, in design units, from kind 1 on. */
export const fruitSizes: readonly number[] = [25, 35, 45, 55, 65, 76, 86, 101, 120, 130, 144];

/** Returns what two fruits of a kind become; undefined if they stay as they are. */
export const mergedKind = (kind: number, largestAllowed: boolean): number | undefined =>
  kind < LARGEST - 1 || (kind === LARGEST - 1 && largestAllowed) ? kind + 1 : undefined;

/**
 * Returns the kind of the next fruit to drop.
 * @param dropped How many fruits the player has been given so far.
 * @param order The kinds in the order in which they come; the first entry is not used, and after the last comes kind 10
 * for ever. Default: 1, 1, 1, 2, then chance among the kinds 1 to 5.
 */
export function nextKind(dropped: number, order?: readonly number[]): number {
  if (order) return order[dropped] ?? LARGEST - 1;
  if (dropped < 3) return 1;
  return dropped === 3 ? 2 : randomInt(1, 5);
}
