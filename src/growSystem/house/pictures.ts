/** The recipes of the hero's houses, from the hut with holes in its roof to the palace. */
import { type Art, draw } from '#draw';

/** The houses by id, from the first. Each stands on the lower edge of its picture. */
const houses: readonly Art[] = Array.from({ length: 23 }, (_, i) => draw('🏠', 150 + 5 * i));

export const pictures: Readonly<Record<string, Readonly<Record<string, Art>>>> = {
  'common/GrowSystem/house': Object.fromEntries(houses.map((house, i) => [`house_${i + 1}`, house])),
};
