/*
 * Runs picture stores on small projects written to disk and checks when recipes run again, what
 * the cache keeps and how failures are reported. Recipes leave traces on disk, a line in `runs` or
 * a rewritten source, because they run in worker processes whose memory a test cannot see. Most
 * tests read a store, change sources through `write`, then read again and compare the registers.
 */
import { cpSync, existsSync, readFileSync } from 'node:fs';
import { expect, onTestFinished, test, vi } from 'vitest';
import { changedPictures } from './register';
import { PictureStore } from './store';
import { FATAL, recipes, testProject } from './testProject';
import type { WorkerOptions } from './worker';

/**
 * Closes the store when the test ends, even a failed one, so that no worker process outlives it.
 */
function open(root: string, options?: WorkerOptions): PictureStore {
  const store = new PictureStore(root, options);
  onTestFinished(() => store.close());
  return store;
}

/** Source that adds a line to a log in the project each time the recipes file is run: a label and the process id. */
const logged = (label: string) => `
  import { appendFileSync } from 'node:fs';
  appendFileSync(new URL('../../runs', import.meta.url), '${label} ' + process.pid + '\\n');`;
/**
 * Throws while no logging recipe has run, since the log doesn't exist yet.
 */
const runs = (root: string) =>
  readFileSync(`${root}/runs`, 'utf8')
    .trim()
    .split('\n')
    .map((line) => line.split(' ') as [label: string, pid: string]);

/**
 * `a` reaches `width.ts` only through `helpers/index.ts`, so a change of the width tests that
 * imports are followed through a folder and a second file.
 */
const garden = {
  'src/a/pictures.ts': recipes(
    `A: { sun: rect(width, 10, 'red').plain(), moon: rect(5, 5, 'blue').plain() }`,
    `import { width } from '../helpers';${logged('a')}`,
  ),
  'src/b/pictures.ts': recipes(`B: { sea: rect(7, 7, 'blue').plain() }`, logged('b')),
  'src/helpers/index.ts': `export * from './width';`,
  'src/helpers/width.ts': 'export const width = 20;',
};

test('a file is run again only when it or something that it imports has changed', async () => {
  const { root, write } = testProject(garden);
  const store = open(root);
  const before = await store.read();
  write('src/helpers/width.ts', 'export const width = 30;');
  const after = await store.read();
  // Nothing has changed since the last read, so this one must add no line to the log.
  await store.read();

  expect(after.measured.screens).toEqual({
    A: { sun: ['scenes/A/sun.png', 30, 10], moon: ['scenes/A/moon.png', 5, 5] },
    B: { sea: ['scenes/B/sea.png', 7, 7] },
  });
  // `moon` is in the file that ran again, but its drawing is the same and so is its `cacheName`.
  expect(changedPictures(before, after)).toEqual(['scenes/A/sun.png']);
  // The first read runs both files, the second only `a`, the third none.
  expect(runs(root).map(([label]) => label)).toEqual(['a', 'b', 'a']);
});

test('another checkout with the same cache runs no recipe', async () => {
  const [first, second] = [testProject(garden), testProject(garden)];
  const drawAll = async (store: PictureStore) =>
    Promise.all([...(await store.read()).pictures.values()].map((picture) => store.fileOf(picture)));
  await drawAll(open(first.root));
  // Manifests are keyed by hashes of paths relative to the root, so they fit the second folder
  // too. The log lies outside `.cache` and isn't copied.
  cpSync(`${first.root}/.cache`, `${second.root}/.cache`, { recursive: true });

  expect(await drawAll(open(second.root))).toHaveLength(3);
  expect(existsSync(`${second.root}/runs`)).toBe(false);
});

test('a file that is saved while it runs leaves no wrong manifest in the cache', async () => {
  const { root, write } = testProject({
    // Running the first file changes the second file's import, which has been hashed already.
    'src/a/pictures.ts': `import { writeFileSync } from 'node:fs';
      if (!globalThis.saved) writeFileSync(new URL('../b/width.ts', import.meta.url), 'export const width = 30;');
      globalThis.saved = true;`,
    'src/b/pictures.ts': recipes(`B: { sea: rect(width, 7, 'blue').plain() }`, `import { width } from './width';`),
    'src/b/width.ts': 'export const width = 20;',
  });
  // `b` was hashed with width 20 but may have run with 30. The store notices the save, drops these
  // results and reads again. The `saved` flag keeps a repeated run from saving once more.
  expect((await open(root).read()).measured.screens.B).toEqual({ sea: ['scenes/B/sea.png', 30, 7] });
  // Emptied so that the next store's worker, a new process without the flag, doesn't write 30
  // again.
  write('src/a/pictures.ts', '');
  // Brings back the key of the first, dropped run. Had its manifest been stored, this read would
  // find 30 in the cache.
  write('src/b/width.ts', 'export const width = 20;');
  expect((await open(root).read()).measured.screens.B).toEqual({ sea: ['scenes/B/sea.png', 20, 7] });
});

test('a broken file is named, leaves the others alone, and counts again once it is mended', async () => {
  const faults: [file: string, text: string, reason: RegExp][] = [
    ['sizeless', recipes(`T: { a: rect(10, Number.NaN, 'red') }`), /T\.a has no size/],
    ['syntax', 'export const pictures = {{', /Unexpected token/],
    ['throws', recipes(`T: { a: draw('no such thing', 10) }`), /No drawing "no such thing"/],
    ['imports', `export { pictures } from './later';`, /later/],
    ['text', recipes(`T: { a: 'star' }`), /T\.a is not a drawing/],
  ];
  const { root, write } = testProject(garden);
  for (const [name, text] of faults) write(`src/${name}/pictures.ts`, text);
  const store = open(root);

  const { problems, measured } = await store.read();
  expect(Object.keys(measured.screens)).toEqual(['A', 'B']);
  for (const [name, , reason] of faults)
    expect(problems.find((problem) => problem.startsWith(`src/${name}/pictures.ts: `))).toMatch(reason);

  // `src/imports/pictures.ts` itself stays as it is. Its hash changes because a missing import
  // counts as an empty source until it is created.
  write('src/imports/later.ts', 'export const pictures = {};');
  for (const name of ['sizeless', 'syntax', 'throws', 'text']) write(`src/${name}/pictures.ts`, recipes(''));
  expect((await store.read()).problems).toEqual([]);
});

test('a picture that kills the renderer is named, and those drawn beside it still arrive', async () => {
  const { root } = testProject({
    'src/pictures.ts': recipes(`A: { before: oval(200, 200, 'red'), fatal: ${FATAL}, after: oval(200, 200, 'blue') }`),
  });
  const store = open(root, { stdio: 'ignore' });
  const { pictures } = await store.read();
  // All three are asked for at once and share the store's single worker, so `after` is still
  // pending or under way around the crash. `allSettled` keeps the order of the recipes.
  const results = await Promise.allSettled([...pictures.values()].map((picture) => store.fileOf(picture)));

  expect(results.map(({ status }) => status)).toEqual(['fulfilled', 'rejected', 'fulfilled']);
  expect(results[1]).toHaveProperty(
    'reason.message',
    expect.stringContaining("src/pictures.ts: Cannot draw A.fatal (scenes/A/fatal.png): The renderer's process died"),
  );
});

test('a recipe that never ends is given up', async () => {
  const { root } = testProject({ 'src/pictures.ts': 'for (;;);' });
  expect((await open(root, { timeout: 3 }).read()).problems).toEqual(['src/pictures.ts: No answer in 3 s']);
});

test('an idle worker ends, and the next job starts another', async () => {
  const { root } = testProject(garden);
  const store = open(root, { idle: 0.1 });
  const { pictures } = await store.read();
  // Signal 0 sends nothing and only checks that the process exists. `ESRCH` means that it is gone.
  await vi.waitFor(() => expect(() => process.kill(Number(runs(root)[0]?.[1]), 0)).toThrow('ESRCH'), 60_000);
  // Only `read` was called so far, so the picture isn't in the cache and drawing it needs a new
  // process.
  expect(existsSync(await store.fileOf(pictures.get('scenes/B/sea.png')!))).toBe(true);
});
