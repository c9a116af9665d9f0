import { addressOf, catalogueName, namedTables } from '#catalogue/addresses';
import { sceneArt } from '#catalogue/paths';
import { Art, type Shadow, shadowsOf, sizeOf, spotsOf } from '#draw';

/** The drawings of one table: by name, in lists and nested as the game asks for them. */
export type Recipes = { readonly [name: string]: Art | readonly Art[] | Recipes };

export type Tables = Readonly<Record<string, Recipes>>;

/** The exports of a recipes file. */
export interface RecipesModule {
  /** In a `pictures.ts`: tables by name. In a `<level>.pictures.ts`: all pictures of the level, by key. */
  readonly pictures?: Recipes;
}

/** One picture of a table. Nested names are joined by a dot; `index` counts in a list. */
export interface Recipe {
  readonly table: string;
  readonly key: string;
  readonly index?: number;
  readonly art: Art;
}

type Ground = readonly [height: number];

/**
 * The tables of a recipes file. A level's pictures go into its table of the catalogue, which is named after the file.
 * Where the catalogue fixes that table's keys, the level's further pictures go into a table with the level's name.
 * @throws if a table would be lost or stands in the wrong kind of file
 */
export function tablesOf(file: string, module: RecipesModule): Tables {
  const { pictures } = module;
  if (!pictures || 'extras' in module) throw new Error('All recipes of a file belong into the one export `pictures`');
  const level = /(\w+)\.pictures\.ts$/.exec(file)?.[1];
  if (!level) {
    const stray = Object.keys(pictures).find((table) => /^level\w*_\d+$/i.test(table));
    if (stray) throw new Error(`The table ${stray} belongs into its level's own recipes file`);
    return pictures as Tables;
  }
  const table = catalogueName(level);
  const fixed = namedTables[table];
  if (!fixed || table === level) return { [table]: pictures };
  const those = (listed: boolean) =>
    Object.fromEntries(Object.entries(pictures).filter(([key]) => Object.hasOwn(fixed, key) === listed));
  return { [table]: those(true), [level]: those(false) };
}

/** All pictures of these tables, one by one. */
export const listed = (tables: Tables): Recipe[] =>
  Object.entries(tables).flatMap(([table, recipes]) => listedIn(table, recipes, ''));

function listedIn(table: string, recipes: Recipes, path: string): Recipe[] {
  return Object.entries(recipes).flatMap(([name, value]): Recipe[] => {
    const key = path + name;
    if (value instanceof Art) return [checked({ table, key, art: value })];
    if (isList(value)) return value.map((art, index) => checked({ table, key, index, art }));
    if (value?.constructor !== Object) throw new Error(`${table}.${key} is not a drawing`);
    return listedIn(table, value, `${key}.`);
  });
}

/** Refuses a drawing whose size is not a number, as after a missing argument: it would fail far from its recipe. */
function checked(recipe: Recipe): Recipe {
  if (!Number.isFinite(recipe.art.width + recipe.art.height)) throw new Error(`${nameOf(recipe)} has no size`);
  return recipe;
}

/** A picture's name in messages: `LevelKa9_3.star`, `StartScene.clouds.0`. */
export const nameOf = ({ table, key, index }: Recipe): string =>
  index === undefined ? `${table}.${key}` : `${table}.${key}.${index}`;

/** The path at which the game asks for a picture, below the folder of all pictures. */
export const pathOf = ({ table, key, index }: Omit<Recipe, 'art'>): string =>
  addressOf(table, key, index) ?? sceneArt(table, key, index);

/** Whether a table holds pictures of a level. */
export const isOfLevel = (table: string): boolean => /^level\w*_\d+$/i.test(table);

/**
 * A copy of a table with what the game knows of each drawing in the drawing's place.
 * @param silhouettes those of the drawings for levels
 */
export function measured(
  table: string,
  recipes: Recipes,
  silhouettes: ReadonlyMap<Art, string | undefined>,
  inside = '',
): MeasuredPictures {
  const measure = (key: string, art: Art, index?: number): MeasuredPicture => {
    const { width, height } = sizeOf(art);
    const path = pathOf({ table, key, ...(index !== undefined && { index }) });
    if (!isOfLevel(table)) return [path, width, height];
    const silhouette = silhouettes.get(art);
    const marks = [...facesOf(art), ...markedShadows(art, height), ...groundOf(art, height)];
    return [path, width, height, ...marks, ...(silhouette ? [[silhouette] as const] : [])];
  };
  return Object.fromEntries(
    Object.entries(recipes).map(([name, value]) => {
      const key = inside + name;
      if (value instanceof Art) return [name, measure(key, value)];
      if (isList(value)) return [name, value.map((art, index) => measure(key, art, index))];
      return [name, measured(table, value, silhouettes, `${key}.`)];
    }),
  );
}

/** For each face in a drawing that has eyes and a mouth: its middle and its radius, in tens of units. */
function facesOf(art: Art): number[] {
  const spots = spotsOf(art);
  return Object.entries(spots).flatMap(([name, mouth]) => {
    const eyes = /(^|\.)mouth$/.test(name) && spots[name.replace(/mouth$/, 'eyes')];
    if (!eyes) return [];
    const radius = 2 * Math.hypot(eyes[0] - mouth[0], eyes[1] - mouth[1]);
    return [(eyes[0] + mouth[0]) / 2, (eyes[1] + mouth[1]) / 2, radius].map((length) => Math.round(length / 10));
  });
}

/**
 * For each shadow: x and y of its middle, from the middle of the picture's lower edge, and its width in tens of units.
 */
const markedShadows = (art: Art, height: number): Shadow[] =>
  shadowsOf(art).map(([x, y, width]) => [Math.round(x), Math.round(y + height / 2), Math.round(width / 10)]);

/** How high the ground of a place reaches, from the lower edge of the picture. */
function groundOf(art: Art, height: number): Ground[] {
  const ground = spotsOf(art).ground;
  return ground ? [[Math.round(ground[1] + height / 2)]] : [];
}

const isList = (value: readonly Art[] | Recipes): value is readonly Art[] => Array.isArray(value);
