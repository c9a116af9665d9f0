/** The level orders and their sizes, and a helper for members that exist once for each order. */
import { levelRows, levelsIn } from './levelRows';

/** The number of a level order. */
export type LevelOrderNumber = keyof typeof levelRows;

/** The numbers of all level orders, ascending. */
export const levelOrders = Object.keys(levelRows).map(Number) as LevelOrderNumber[];

/** How many levels each order offers. Order 13 has levels, but offers none. */
const levelCounts = new Map<number, number>(
  levelOrders.map((order) => [order, order === 13 ? 0 : levelsIn(levelRows[order]).length]),
);

/** How many levels a level order offers as shipped; 0 for an unknown order. */
export function levelCount(order: number): number {
  return levelCounts.get(order) ?? 0;
}

/** `Members` once for each level order, with the order's number appended (`getLastLevel12`). Order 1 has no suffix. */
export type ByOrder<Members> = {
  [Name in keyof Members & string as Name | `${Name}${Exclude<LevelOrderNumber, 1>}`]: Members[Name];
};

/** Calls `membersOf` for each level order and merges the results into one object, named as in `ByOrder`. */
export function byOrder<Members extends object>(membersOf: (order: LevelOrderNumber) => Members): ByOrder<Members> {
  const all: Record<string, unknown> = {};
  for (const order of levelOrders)
    for (const [name, member] of Object.entries(membersOf(order))) all[order === 1 ? name : name + order] = member;
  return all as ByOrder<Members>;
}

/** How many levels each order offers as shipped, named `LevelCount`, `LevelCount2` and so on. */
export const shippedCounts = () => byOrder((order) => ({ LevelCount: levelCount(order) }));
