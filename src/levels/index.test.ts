import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { levelRows, levelsIn } from '#shell/levelRows';
import { folderOf, LEVELS } from '../../test/levelFolders';
import { solutionOf } from '../../test/levelPlays';

const all = <T>(files: Record<string, T>) => Object.entries(files).map(([file, found]) => ({ file, found }));
const levels = Object.keys(import.meta.glob(['./*/*/Level*.ts', '!**/*.pictures.ts']));
const texts = all(import.meta.glob<object>('./*/*/texts.ts', { eager: true, import: 'texts' }));

/** The levels of all level orders. */
const offered = new Set(Object.values(levelRows).flatMap(levelsIn));
/** The one level that no player meets, and that needs no texts. */
const UNOFFERED = 'LevelSorn17_231';

test('each level has its place, its texts, a play that wins it, and a level order', () => {
  const missing = levels.flatMap((file) => {
    const level = file.replace(/^.*\/|\.ts$/g, '');
    const folder = `./${folderOf(level)}/`;
    const said = texts.find((one) => one.file.startsWith(folder))?.found ?? {};
    return [
      ...(file === `${folder}${level}.ts` ? [] : [`${level} belongs into ${folder}`]),
      ...(Object.hasOwn(said, level) || level === UNOFFERED ? [] : [`${level} has no texts`]),
      ...(solutionOf(level) ? [] : [`no play wins ${level}`]),
      ...(offered.has(level) || level === UNOFFERED ? [] : [`${level} stands in no order of src/shell/levelRows.ts`]),
    ];
  });
  expect(missing).toEqual([]);
});

test('each recipes file lies beside its level', () => {
  const recipes = Object.keys(import.meta.glob('./**/*.pictures.ts'));
  expect(recipes.filter((file) => !levels.includes(file.replace('.pictures', '')))).toEqual([]);
});

test('no level has a TODO left, such as `npm run new` writes', () => {
  const files = readdirSync(LEVELS, { recursive: true, encoding: 'utf8' }).filter((file) => /^Level.*\.ts$/.test(file));
  const unfinished = files.flatMap((file) =>
    readFileSync(`${LEVELS}/${file}`, 'utf8')
      .split('\n')
      .flatMap((line, i) => (line.includes('TODO') ? [`${file}:${i + 1} ${line.trim()}`] : [])),
  );
  expect(unfinished).toEqual([]);
});
