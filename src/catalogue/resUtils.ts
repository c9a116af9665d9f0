/** The picture catalogue at run time: the address of every picture, by table and key. */
import type { KnownPicture } from '#engine/files';
import { groundShadows, grounds } from '#engine/groundShadow';
import { loadPicture, registerPictureSizes } from '#engine/loader';
import { log } from '#engine/log';
import { ProductConfig } from '#shell/productConfig';
import { isSceneArt } from './paths';
import { screens } from './screens';

/** Pictures by key: an address, a list of addresses or a nested table. Null means the scene's own picture is used. */
export interface PictureTable {
  readonly [key: string]: string | null | readonly string[] | PictureTable;
}
type Tables = Record<string, PictureTable>;

/** Where a face lies in a picture: a circle, measured from the picture's middle in design units. */
export interface Face {
  readonly x: number;
  readonly y: number;
  readonly radius: number;
}

/** The catalogue, by table: `ResUtils.startImage.bg`. A level's table is added when the level's code has loaded. */
export const ResUtils = {} as typeof screens & { readonly [table: string]: PictureTable | undefined };

const catalogue = ResUtils as unknown as Tables;
/** The pictures outside the catalogue, by scene. */
const own: Tables = {};
/** The faces in the pictures that have one, by address. */
const faces = new Map<string, readonly Face[]>();
/** What was registered. The catalogue outlives a start of the game, so thousands of plays register it only once. */
let registered = new WeakSet<object>();

/**
 * Adds pictures to the catalogue and tells the engine their sizes and versions. Does nothing for `pictures` that it
 * knows.
 * @param pictures what is known of each picture, by table and key
 * @param tables tables of the catalogue that are written out. Default: those of the screens.
 */
export function registerPictures(
  pictures: Readonly<Record<string, MeasuredPictures>>,
  tables: Readonly<Tables> = screens,
): void {
  if (registered.has(pictures)) return;
  registered.add(pictures);
  for (const [name, table] of Object.entries(tables)) catalogue[name] = withBase(table);
  const known: Record<string, KnownPicture> = {};
  for (const [table, some] of Object.entries(pictures)) {
    for (const { key, index, picture } of flatten(some)) {
      const [path, width, height, ...marks] = picture;
      const url = ProductConfig.ResDomainName + path;
      const circles = marks.filter((mark) => typeof mark === 'number');
      const shadows = marks.filter((mark) => typeof mark === 'object' && mark.length === 3);
      const single = marks.filter((mark) => typeof mark === 'object' && mark.length === 1).flat();
      const ground = single.find((mark) => typeof mark === 'number');
      const silhouette = single.find((mark) => typeof mark === 'string');
      known[url] = [width, height, marks.find((mark) => typeof mark === 'string'), silhouette];
      if (circles.length > 0) faces.set(url, readFaces(circles));
      if (shadows.length > 0) groundShadows.set(url, readShadows(shadows, height));
      if (ground !== undefined) grounds.set(url, ground - height / 2);
      if (isSceneArt(path)) add(own, table, key, index, url);
      else if (!(table in screens)) add(catalogue, table, key, index, url);
    }
  }
  registerPictureSizes(known);
}

/** Empties the catalogue: for `npm run look`, which registers all pictures anew after a recipe has changed. */
export function unregisterPictures(): void {
  registered = new WeakSet();
  faces.clear();
  groundShadows.clear();
  grounds.clear();
  for (const tables of [catalogue, own]) for (const name of Object.keys(tables)) delete tables[name];
}

/** The faces in the picture at an address. */
export const facesIn = (url: string): readonly Face[] => faces.get(url) ?? [];

/** Reads the shadows of a picture of this height. */
const readShadows = (shadows: readonly PictureShadow[], height: number): PictureShadow[] =>
  shadows.map(([x, y, width]) => [x, y - height / 2, 10 * width]);

/** Reads the numbers among the marks of a picture. */
function readFaces([x = 0, y = 0, radius = 0, ...others]: readonly number[]): Face[] {
  const face = { x: 10 * x, y: 10 * y, radius: 10 * radius };
  return others.length > 0 ? [face, ...readFaces(others)] : [face];
}

/** A level's table in the catalogue, by the level's name. */
export const tableOf = (level: string): PictureTable | undefined => find(catalogue, level);

/** The pictures outside the catalogue that belong to a scene, by the scene's name. */
export const ownPictures = (scene: string): PictureTable | undefined => find(own, scene);

/** Fetches the pictures of a level or a scene before it is opened. */
export function preloadPictures(scene: string): void {
  const tables = [tableOf(scene), ownPictures(scene)].filter((table) => table !== undefined);
  if (tables.length === 0) log.warn(`找不到 ${scene} 的 resUtils key`);
  for (const url of tables.flatMap(addresses)) loadPicture(url);
}

/** Finds a table under a name as it is, with a small first letter or all in small letters: all three forms occur. */
function find(tables: Tables, name: string): PictureTable | undefined {
  const forms = [name, name.charAt(0).toLowerCase() + name.slice(1), name.toLowerCase()];
  const form = forms.find((one) => Object.hasOwn(tables, one));
  return form === undefined ? undefined : tables[form];
}

/** Prefixes every path in `value` with the folder of all pictures. */
function withBase<T extends PictureTable[string]>(value: T): T;
function withBase(value: PictureTable[string]): unknown {
  if (typeof value === 'string') return ProductConfig.ResDomainName + value;
  if (value === null) return null;
  if (Array.isArray(value)) return value.map((one) => withBase(one));
  return Object.fromEntries(Object.entries(value).map(([key, one]) => [key, withBase(one)]));
}

function addresses(value: PictureTable[string]): string[] {
  if (value === null) return [];
  return typeof value === 'string' ? [value] : Object.values(value).flatMap(addresses);
}

/** Yields each picture of a nested table with its dotted key, and its index if it is in a list. */
function* flatten(
  pictures: MeasuredPictures,
  inside = '',
): Iterable<{ key: string; index?: number; picture: MeasuredPicture }> {
  for (const [name, value] of Object.entries(pictures)) {
    const key = inside + name;
    if (!isList(value)) yield* flatten(value, `${key}.`);
    else if (isPicture(value)) yield { key, picture: value };
    else for (const [index, picture] of value.entries()) yield { key, index, picture };
  }
}

const isList = (value: MeasuredPictures[string]): value is MeasuredPicture | readonly MeasuredPicture[] =>
  Array.isArray(value);
const isPicture = (value: MeasuredPicture | readonly MeasuredPicture[]): value is MeasuredPicture =>
  typeof value[0] === 'string';

function add(tables: Tables, table: string, key: string, index: number | undefined, url: string): void {
  const old = tables[table]?.[key];
  const value = index === undefined ? url : Object.assign(Array.isArray(old) ? [...old] : [], { [index]: url });
  tables[table] = { ...tables[table], [key]: value };
}
