import { readdirSync } from 'node:fs';
import { expect, onTestFinished, test } from 'vitest';
import { folderOf, LEVELS } from '../test/levelFolders';
import { ProjectCopy } from '../test/projectCopy';
import { baseClasses, baseClassOf } from './new/baseClass';
import { scaffold } from './new/scaffold';

test.each([
  ['LevelKa9_20', 'LevelKa9/1-20', 'KaLevel'],
  ['LevelKa9_21', 'LevelKa9/21-40', 'KaLevel'],
  ['Level_13', 'Level/1-20', 'FirstLevel'],
  ['Level_qv1_18', 'Level_qv1/1-20', 'FirstLevel'],
  ['LevelKa5_150', 'LevelKa5/141-160', 'KaLevel'],
  ['LevelSorn5_100', 'LevelSorn5/81-100', 'WriteLevel'],
  ['LevelSorn17_160', 'LevelSorn17/141-160', 'EarlySorn17Level'],
  ['LevelSorn5_118', 'LevelSorn5/101-120', 'SornLevel'],
  ['LevelSorn5_122', 'LevelSorn5/121-140', 'WriteLevel'],
])('%s belongs into %s and extends %s', (level, folder, base) => {
  expect([folderOf(level), baseClassOf(level)]).toEqual([folder, base]);
});

test.each([
  ['LevelKa9_3', undefined, 'exists already'],
  ['LevelKa9_03', undefined, "not a level's name"],
  ['Level/../../x_1', 'KaLevel', "not a level's name"],
  ['LevelKa99_1', undefined, 'series of LevelKa99_1 is unknown'],
  ['LevelKa9_999', 'Node', 'no base class'],
])('%s on %s is refused', (level, base, message) => expect(() => scaffold(level, base)).toThrow(message));

test('new levels are formatted, compile and pass their plays, and need no more than two hints and a row', async () => {
  const copy = new ProjectCopy();
  onTestFinished(() => copy.remove());
  const add = (...args: string[]) => copy.npm('run', 'new', '--', ...args);

  // One level for each class, in a new folder and out of order.
  const numbers = [910, 902, 920, 909, 901, 911, 903];
  for (const [i, base] of baseClasses.entries())
    expect(await add(`LevelKa9_${numbers[i]}`, '--class', base)).toMatchObject({ ok: true });
  const folder = `${LEVELS}/LevelKa9/901-920`;
  for (const table of ['texts.ts', 'plays.ts'])
    expect(copy.read(`${folder}/${table}`).match(/\d{3}(?=:)/g)).toEqual(numbers.map(String).sort());
  expect(await add()).toEqual({ ok: true, output: expect.stringContaining('LevelKa9_921.ts') });

  await add('LevelSorn5_901');
  await add('LevelSorn5_902');

  // A row that is left over from a level is refused before anything is written.
  const undo = copy.edit(`${folder}/plays.ts`, 'LevelKa9_903', 'LevelKa9_904');
  expect(await add('LevelKa9_904')).toEqual({ ok: false, output: expect.stringContaining('has a row') });
  expect(readdirSync(copy.path(folder)).join() + copy.read(`${folder}/texts.ts`)).not.toContain('904');
  undo();

  // The levels of LevelKa9 are finished, the others are not.
  for (const texts of [`${folder}/texts.ts`, `${LEVELS}/LevelKa9/921-940/texts.ts`])
    copy.edit(texts, /TODO [^']+/g, '石头再怎么擦也是石头，天上的可不一样');
  copy.edit('src/shell/levelRows.ts', /(?=`,\n {2}2:)/, ' Ka9_901-903 Ka9_909-911 Ka9_920 Ka9_921 Sorn5_901');

  const vitest = (...args: string[]) => copy.npm('exec', '--', 'vitest', 'run', '--no-color', ...args);
  const [checked, played, { output }] = await Promise.all([
    copy.npm('run', 'check'),
    vitest('--project', 'plays', '/901-920/'),
    vitest('src/levels/index.test'),
  ]);
  expect(checked).toMatchObject({ ok: true });
  expect(played.output).toMatch(/Tests +27 passed/);
  expect(output).toMatch(/Tests +2 failed/);
  expect(output).toContain('LevelSorn5_902 stands in no order');
  expect(output).toContain('LevelSorn5/901-920/texts.ts:');
  expect(output).not.toContain('LevelKa9');
});
