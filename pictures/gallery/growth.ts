import type { Art } from '#draw';
import { wholeHero } from '../../src/growSystem/hero/pictures';
import { pictures as houses } from '../../src/growSystem/house/pictures';
import { BuildingTitle, NameTitle } from '../../src/growSystem/tables';
import { wholeWife } from '../../src/growSystem/wife/pictures';
import { Wife } from '../../src/growSystem/wife/wives';
import type { Exhibit } from './exhibit';

interface Row {
  readonly id: number;
  readonly name: string;
}
const sheet = (call: string, rows: readonly Row[], draw: (id: number) => Art): readonly Exhibit[] => [
  { call, words: '', samples: () => Object.fromEntries(rows.map(({ id, name }) => [`${id} ${name}`, draw(id)])) },
];

/** What the hero gains in the course of the game, in its order. Recipes can't use these: they are whole pictures. */
export const growth = {
  ranks: sheet('ranks', NameTitle, wholeHero),
  houses: sheet('houses', BuildingTitle, (id) => houses['common/GrowSystem/house']![`house_${id}`]!),
  wives: sheet('wives', Wife, wholeWife),
};
