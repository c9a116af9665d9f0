import pictures from 'virtual:pictures/levels';
import { beforeAll, expect, test } from 'vitest';
import { namedTables } from '#catalogue/addresses';
import { range } from '#catalogue/ranges';
import { type PictureTable, ResUtils, tableOf } from '#catalogue/resUtils';
import { screens } from '#catalogue/screens';
import { startEngine } from '#engine/engine';
import { sizeOfPicture } from '#engine/loader';
import type { LevelTexts } from '#progression/textManager';
import { levelRows, levelsIn } from '#shell/levelRows';
import { pictureKeys } from '../../test/pictureKeys';
import { testPlatform } from '../../test/platform';
import { addLevel } from './addLevel';

const files = Object.keys(import.meta.glob(['./*/*/Level*.ts', '!**/*.pictures.ts']));
const levels = files.map((file) => file.replace(/^.*\/|\.ts$/g, ''));
const texts = Object.values(import.meta.glob<LevelTexts>('./*/*/texts.ts', { eager: true, import: 'texts' }));

beforeAll(() => {
  startEngine(testPlatform());
  for (const level of levels) addLevel(level, undefined, pictures);
});

test('the catalogue has a table for each level but one, and no other', () => {
  expect(levels.filter((level) => !tableOf(level))).toEqual(['LevelSorn17_231']);
  const known = new Set(levels.map(tableOf));
  expect(Object.keys(ResUtils).filter((table) => !(table in screens) && !known.has(ResUtils[table]))).toEqual([]);
});

test('each picture that a level design names is in the catalogue and has a recipe', () => {
  const named = Object.entries(namedTables).map(([table, files]) => [table, Object.keys(files)] as const);
  const others = Object.entries(pictureKeys).map(([table, line]) => [table, line.split(' ').flatMap(range)] as const);
  const isDrawn = (value: PictureTable[string] | undefined) =>
    [value].flat().every((url) => typeof url === 'string' && sizeOfPicture(url));
  const missing = [...named, ...others].flatMap(([table, keys]) =>
    keys.filter((key) => !isDrawn(ResUtils[table]?.[key])).map((key) => `${table}.${key}`),
  );
  expect(missing).toEqual([]);
});

test('each level but one has all its texts, and a share title where its series has them', () => {
  const rows = texts.flatMap((table) => Object.entries(table));
  const names = (some: typeof rows) => some.map(([level]) => level).sort();
  expect(names(rows)).toEqual(levels.filter((level) => level !== 'LevelSorn17_231').sort());
  expect(names(rows.filter(([, row]) => row.some((text) => !text?.trim())))).toEqual([]);

  const titled = /^Level((|2|3|_qv1|Other2|Pel3|Pel4|Ka[1-4])_\d+|Ka5_12|Ka5_30|_qv5_13)$/;
  expect(names(rows.filter(([level, row]) => titled.test(level) && row.length < 5))).toEqual([]);
});

test('each level that stands in an order exists', () => {
  const named = Object.values(levelRows).flatMap(levelsIn);
  expect(named.filter((level) => !levels.includes(level))).toEqual([]);
});

test("a table of pictures that is written down stands as it is, whatever its level's recipes say", () => {
  expect(Object.keys(tableOf('LevelKa9_83') ?? {}).sort()).toEqual(['bg', 'duck_1', 'duck_2', 'fire', 'tree']);
  expect(tableOf('LevelKa9_95')).toEqual({});
});
