/** The level orders and their sizes, and a helper for members that exist once for each order. */

/** How many levels each level order holds: 1 is the main one, 100 to 104 belong to the ranking, 13 is empty. */
const levelCounts = {
  1: 372,
  2: 55,
  3: 25,
  4: 24,
  5: 20,
  6: 18,
  7: 25,
  8: 15,
  9: 16,
  10: 18,
  11: 12,
  12: 23,
  13: 0,
  14: 15,
  15: 15,
  16: 25,
  17: 20,
  18: 18,
  19: 16,
  20: 25,
  21: 21,
  22: 16,
  23: 13,
  24: 16,
  25: 10,
  26: 10,
  27: 15,
  28: 10,
  29: 15,
  30: 10,
  100: 3,
  101: 3,
  102: 3,
  103: 3,
  104: 3,
} as const;

/** The number of a level order. */
export type LevelOrderNumber = keyof typeof levelCounts;

/** The numbers of all level orders, ascending. */
export const levelOrders = Object.keys(levelCounts).map(Number) as LevelOrderNumber[];

/** How many levels a level order has as shipped; 0 for an unknown order. */
export function levelCount(order: number): number {
  return levelCounts[order as LevelOrderNumber] ?? 0;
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
