/** Works out the path of a level's picture from its table (`levelSorn17_305`) and its key. */
import { namedFiles } from './namedFiles';
import { hashedArt, levelArt, numbered } from './paths';
import { range } from './ranges';
import { screenAddress } from './screens';

/** The series that have a folder, each with the level number from which every level has a subfolder of its own. */
const folders: Record<string, number> = {
  levelSorn5: 296,
  levelSorn7: 67,
  levelSorn13: Infinity,
  levelSorn17: Infinity,
  levelSorn18: Infinity,
  levelIP1: Infinity,
  levelIP2: Infinity,
  levelKa1: 0,
  levelKa2: 0,
  levelKa3: 0,
  levelKa4: 0,
  LevelKa5: 0,
  LevelKa6: 0,
  LevelKa8: 0,
  LevelKa9: 0,
  LevelKa10: 0,
  levelKa12: 0,
  levelKaIP1: 0,
  levelKaIP2: 0,
  levelPel3: 0,
  levelPel4: 0,
};

/** The month folder of each early series, or of a single level of one. */
const months: Record<string, string> = {
  level: '1805',
  level2: '1806',
  level3: '1807',
  levelpel2: '1807',
  LevelOther2: '1807',
  levelSorn1: '1808',
  levelSorn1_83: '1809',
  level_qv1: '1808',
  level_qv5: '1809',
};

/** The pictures that use another level's file. */
const borrowed: Record<string, [table: string, key: string]> = {
  'level3_10.bt1': ['levelSorn17_93', 'bt1'],
  'level3_10.bt2': ['levelSorn17_93', 'bt2'],
  'levelSorn5_76.hammer': ['levelSorn5_72', 'hammer'],
  'levelSorn13_49.boy1': ['levelSorn13_17', 'boy1'],
  'levelSorn13_49.boy2': ['levelSorn13_17', 'boy2'],
  'levelSorn13_49.boy3': ['levelSorn13_17', 'boy3'],
  'levelSorn13_128.bt': ['levelSorn13_126', 'bt'],
};

/** The pictures that are JPEG files; all others are PNG. */
const photos = new Set([
  'levelSorn5_157.icon',
  'levelSorn5_166.photo',
  'levelSorn5_224.posters',
  'levelSorn5_241.poster',
  'levelIP1_16.bg1',
  'levelIP1_19.bg',
  'levelIP2_16.bg1',
  'levelIP2_19.bg',
  'levelIP2_26.bg',
  'levelIP2_29.bg',
  'LevelKa6_18.road',
]);

/** The tables of `namedFiles`, written out: table → key → path. */
export const namedTables: Record<string, Record<string, string>> = Object.fromEntries(
  Object.entries(namedFiles).map(([table, line]) => [table, readLine(table, line)]),
);

/** Both names of each borrowed picture, as table and key. */
const sharedNames = Object.entries(borrowed).map(([name, lender]) => [name.split('.') as typeof lender, lender]);

/** The pictures that a level borrows or lends: table → key → path. One of the two levels has the recipe. */
export const sharedTables: Record<string, Record<string, string>> = {};
for (const [table, key] of sharedNames.flat())
  sharedTables[table] = { ...sharedTables[table], [key]: addressOf(table, key) as string };

/**
 * The path of a catalogue picture, relative to the folder of all pictures. Dots in `key` lead into nested tables;
 * `index` counts in a list. Undefined for a picture outside the catalogue: `sceneArt` gives its path.
 */
export function addressOf(table: string, key: string, index?: number): string | undefined {
  const [series, level] = split(table);
  if (!series) return screenAddress(table, key, index);
  const named = namedTables[table];
  if (named) return named[key];
  const name = `${table}.${key}`;
  const other = borrowed[name];
  if (other) return addressOf(...other);
  const month = months[table] ?? months[series];
  if (month) return hashedArt(month, numbered(name, index));
  if (!(series in folders)) return undefined;
  return levelArt(`${folderOf(table)}level_${level}_${numbered(key, index)}.${photos.has(name) ? 'jpg' : 'png'}`);
}

/** Parses one line of `namedFiles` into key → path. */
function readLine(table: string, line: string): Record<string, string> {
  const [start, ...words] = line.split(' ');
  const files = words.flatMap((word) => {
    const [key = '', rest = key] = word.split('=');
    const rests = range(rest);
    return range(key).map((one, i) => [one, rests[i] ?? ''] as const);
  });
  return Object.fromEntries(
    files.map(([key, rest]) => {
      const path = rest.includes('/') ? rest : `${folderOf(table)}${start}_${rest}`;
      return [key, levelArt(path.endsWith('.jpg') ? path : `${path}.png`)];
    }),
  );
}

function folderOf(table: string): string {
  const [series, level] = split(table);
  return `L${series.slice(1)}/${Number(level) >= (folders[series] ?? 0) ? `level_${level}/` : ''}`;
}

function split(table: string): [series: string, level: string] {
  const [, series = '', level = ''] = /^(level\w*?)_(\d+)$/i.exec(table) ?? [];
  return [series, level];
}

/** The name of a level's table in the catalogue: `LevelKa9_3` as it is, but `levelSorn17_305`. */
export function catalogueName(level: string): string {
  const forms = [level, `l${level.slice(1)}`, level.toLowerCase()];
  return forms.find((form) => split(form)[0] in folders || split(form)[0] in months) ?? level;
}
