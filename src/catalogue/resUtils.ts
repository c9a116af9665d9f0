import { loadPicture, registerPictureSizes } from '#engine/loader';
import { log } from '#engine/log';
import { ProductConfig } from '#shell/productConfig';
import { sceneArt } from './paths';
import { screenAddress, screens } from './screens';

/** Pictures by key: an address, a list of them, a table within the table; null where a scene's own picture stays. */
export interface PictureTable {
  readonly [key: string]: string | null | readonly string[] | PictureTable;
}
type Tables = Record<string, PictureTable>;

/** The addresses of all pictures. The screens' are there from the start, the levels' once their bundle has come. */
export const ResUtils = {} as typeof screens & { readonly [table: string]: PictureTable | undefined };

const catalogue = ResUtils as unknown as Tables;
const own: Tables = {};

/**
 * Takes over pictures: the tables that are written down, and what the picture host can draw. The latter's sizes go to
 * the engine, and what no table knows belongs to a scene alone.
 */
export function registerPictures(
  sizes: Readonly<Record<string, PictureSizes>>,
  tables: Readonly<Tables> = screens,
  addressOf = screenAddress,
): void {
  for (const [name, table] of Object.entries(tables)) catalogue[name] = withHost(table);
  const known: Record<string, PictureSize> = {};
  for (const [table, pictures] of Object.entries(sizes)) {
    for (const { key, index, size } of each(pictures)) {
      const address = addressOf(table, key, index);
      const url = ProductConfig.ResDomainName + (address ?? sceneArt(table, key, index));
      known[url] = size;
      if (!address) add(own, table, key, index, url);
      else if (!tables[table]) add(catalogue, table, key, index, url);
    }
  }
  registerPictureSizes(known);
}

/** The pictures of a level, by its name. */
export const tableOf = (level: string): PictureTable | undefined => find(catalogue, level);

/** The pictures that only this scene shows, by its name. */
export const ownPictures = (scene: string): PictureTable | undefined => find(own, scene);

/** Fetches the pictures of a level or a scene before it is opened. */
export function preloadPictures(scene: string): void {
  const tables = [tableOf(scene), ownPictures(scene)].filter((table) => table !== undefined);
  if (tables.length === 0) log.warn(`找不到 ${scene} 的 resUtils key`);
  for (const url of tables.flatMap(addresses)) loadPicture(url);
}

/** Most tables bear the level's name with a small first letter, some the name itself, one has small letters only. */
function find(tables: Tables, name: string): PictureTable | undefined {
  const forms = [name, name.charAt(0).toLowerCase() + name.slice(1), name.toLowerCase()];
  const form = forms.find((one) => Object.hasOwn(tables, one));
  return form === undefined ? undefined : tables[form];
}

function withHost<T extends PictureTable[string]>(value: T): T;
function withHost(value: PictureTable[string]): unknown {
  if (typeof value === 'string') return ProductConfig.ResDomainName + value;
  if (value === null) return null;
  if (Array.isArray(value)) return value.map((one) => withHost(one));
  return Object.fromEntries(Object.entries(value).map(([key, one]) => [key, withHost(one)]));
}

function addresses(value: PictureTable[string]): string[] {
  if (value === null) return [];
  return typeof value === 'string' ? [value] : Object.values(value).flatMap(addresses);
}

/** Every single size, with the place of its picture in the table. */
function* each(pictures: PictureSizes, inside = ''): Iterable<{ key: string; index?: number; size: PictureSize }> {
  for (const [name, value] of Object.entries(pictures)) {
    const key = inside + name;
    if (!isList(value)) yield* each(value, `${key}.`);
    else if (isSize(value)) yield { key, size: value };
    else for (const [index, size] of value.entries()) yield { key, index, size };
  }
}

const isList = (value: PictureSizes[string]): value is PictureSize | readonly PictureSize[] => Array.isArray(value);
const isSize = (value: PictureSize | readonly PictureSize[]): value is PictureSize => typeof value[0] === 'number';

function add(tables: Tables, table: string, key: string, index: number | undefined, url: string): void {
  const old = tables[table]?.[key];
  const value = index === undefined ? url : Object.assign(Array.isArray(old) ? [...old] : [], { [index]: url });
  tables[table] = { ...tables[table], [key]: value };
}
