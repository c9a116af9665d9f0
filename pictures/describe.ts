import { namedTables, sharedTables } from '#catalogue/addresses';
import { screens } from '#catalogue/screens';
import { cacheNameOf } from './files';
import { cutEdges } from './kit/cuts';
import { silhouetteOf } from './kit/silhouette';
import type { Manifest } from './manifest';
import { isOfLevel, listed, measured, nameOf, pathOf, type Recipe, type Tables } from './recipes';

/** Catalogue tables of which all keys are known. Elsewhere any key has an address. */
const exactTables: Readonly<Record<string, object>> = { ...namedTables, ...screens };

/** Makes the manifest of the tables of one recipes file. */
export async function describe(tables: Tables): Promise<Manifest> {
  const names = Object.keys(tables);
  const recipes = listed(tables);
  const required = names.flatMap((table) => picturesIn(exactTables[table] ?? sharedTables[table], table));
  const isUnknown = (recipe: Recipe) =>
    recipe.table in exactTables &&
    // A table that bears its level's own name holds the level's further pictures too.
    !recipe.table.startsWith('Level') &&
    !required.some(([name]) => name === nameOf(recipe));

  const edges = await Promise.all(recipes.map(async (recipe) => [nameOf(recipe), await cutEdges(recipe.art)] as const));

  const ofLevels = recipes.filter(({ table }) => isOfLevel(table));
  const silhouettes = new Map(
    await Promise.all(ofLevels.map(async ({ art }) => [art, await silhouetteOf(art)] as const)),
  );

  return {
    measured: Object.fromEntries(
      Object.entries(tables).map(([table, recipes]) => [table, measured(table, recipes, silhouettes)]),
    ),
    pictures: recipes.map((recipe) => {
      const address = pathOf(recipe);
      return { name: nameOf(recipe), address, cacheName: cacheNameOf(recipe.art, address) };
    }),
    required,
    unknown: recipes.filter(isUnknown).map(nameOf),
    cut: edges.filter(([, cut]) => cut.length > 0),
  };
}

/** The names and addresses of all pictures in a catalogue table. Null stands for a scene's own picture. */
function picturesIn(value: unknown, name: string): [name: string, address: string][] {
  if (typeof value === 'string') return [[name, value]];
  return Object.entries(value ?? {}).flatMap(([key, inner]) => picturesIn(inner, `${name}.${key}`));
}
