import { catalogueName } from '#catalogue/addresses';
import { Art, sizeOf } from '#draw';

/** The drawings of one table: by name, in lists and nested as the game asks for them. */
export type Recipes = { readonly [name: string]: Art | readonly Art[] | Recipes };

export type Tables = Readonly<Record<string, Recipes>>;

/** The exports of a recipes file. */
export interface RecipesModule {
  /** In a `pictures.ts`: tables by name. In a `<level>.pictures.ts`: the level's pictures of the catalogue. */
  readonly pictures?: Recipes;
  /** A level's pictures that the catalogue doesn't list. */
  readonly extras?: Recipes;
}

/** One picture of a table. Nested names are joined by a dot; `index` counts in a list. */
export interface Recipe {
  readonly table: string;
  readonly key: string;
  readonly index?: number;
  readonly art: Art;
}

type Size = readonly [width: number, height: number];
export type Sizes = { readonly [name: string]: Size | readonly Size[] | Sizes };

/** The tables of a recipes file. A level's tables are named after its file. */
export function tablesOf(file: string, { pictures = {}, extras = {} }: RecipesModule): Tables {
  const level = /(\w+)\.pictures\.ts$/.exec(file)?.[1];
  if (!level) return pictures as Tables;
  const table = catalogueName(level);
  return table === level ? { [level]: { ...pictures, ...extras } } : { [table]: pictures, [level]: extras };
}

/** All pictures of these tables, one by one. */
export const listed = (tables: Tables): Recipe[] =>
  Object.entries(tables).flatMap(([table, recipes]) => listedIn(table, recipes, ''));

function listedIn(table: string, recipes: Recipes, path: string): Recipe[] {
  return Object.entries(recipes).flatMap(([name, value]): Recipe[] => {
    const key = path + name;
    if (value instanceof Art) return [{ table, key, art: value }];
    if (isList(value)) return value.map((art, index) => ({ table, key, index, art }));
    if (value?.constructor !== Object) throw new Error(`${table}.${key} is not a drawing`);
    return listedIn(table, value, `${key}.`);
  });
}

/** A picture's name in messages: `LevelKa9_3.star`, `StartScene.clouds.0`. */
export const nameOf = ({ table, key, index }: Recipe): string =>
  index === undefined ? `${table}.${key}` : `${table}.${key}.${index}`;

/** A copy of a table with each drawing replaced by its size. */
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
