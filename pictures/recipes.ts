import { Art, sizeOf } from '#draw';

/** Pictures as a `pictures.ts` gives them: by name, in lists and nested as the game asks for them. */
export type Recipes = { readonly [name: string]: Art | readonly Art[] | Recipes };

/** One picture of a table. Nested names are joined by a dot; `index` counts in a list. */
export interface Recipe {
  readonly table: string;
  readonly key: string;
  readonly index?: number;
  readonly art: Art;
}

type Size = readonly [width: number, height: number];
export type Sizes = { readonly [name: string]: Size | readonly Size[] | Sizes };

export function listed(table: string, recipes: Recipes, path = ''): Recipe[] {
  return Object.entries(recipes).flatMap(([name, value]): Recipe[] => {
    const key = path + name;
    if (value instanceof Art) return [{ table, key, art: value }];
    if (isList(value)) return value.map((art, index) => ({ table, key, index, art }));
    return listed(table, value, `${key}.`);
  });
}

/** The same record with the size of each picture in its place. */
export function measured(recipes: Recipes): Sizes {
  return Object.fromEntries(
    Object.entries(recipes).map(([name, value]) => {
      if (value instanceof Art) return [name, size(value)];
      return [name, isList(value) ? value.map(size) : measured(value)];
    }),
  );
}

const isList = (value: readonly Art[] | Recipes): value is readonly Art[] => Array.isArray(value);

const size = (art: Art): Size => {
  const { width, height } = sizeOf(art);
  return [width, height];
};
