import { readdirSync, readFileSync } from 'node:fs';
import levels from 'virtual:pictures/levels';
import screens from 'virtual:pictures/screens';
import sharp from 'sharp';
import { build, createServer } from 'vite';
import { afterAll, describe, expect, onTestFinished, test, vi } from 'vitest';
import { addressOf } from '#catalogue/addresses';
import { picturesOf, picturesPlugin } from './plugin';
import { PictureStore } from './store';
import { FATAL, recipes, testProject } from './testProject';

const store = new PictureStore();
afterAll(() => store.close());

test('each picture of the game has one recipe, and the name that the game asks for', async () => {
  expect((await store.read()).problems).toEqual([]);
});

test('the game reads the sizes that the picture files have, and their faces', async () => {
  const { pictures } = await store.read();
  const star = pictures.get('_old_version_/vorsk/file/new/levels/LevelKa9/level_3/level223_star.png');
  const { width, height } = await sharp(await store.fileOf(star!)).metadata();
  // The star's face lies just below its middle.
  expect(levels.LevelKa9_3?.star).toEqual([star!.address, width! / 2, height! / 2, 0, -1, 3]);
});

test('levels and screens are told apart', () => {
  expect(screens).toHaveProperty('commentImage.mainbg', [expect.stringMatching(/\.png$/), 852, 1136]);
  expect(screens).not.toHaveProperty('LevelKa9_3');
  expect(levels).not.toHaveProperty('commentImage');
});

const LEVEL = 'src/levels/LevelKa12_1.pictures.ts';
const level = (colour: string) => recipes(`cat: rect(9, 9, '${colour}'), dog: rect(9, 9, 'wood')`);
const screen = (colour: string) => recipes(`Garden: { sun: rect(9, 9, '${colour}'), sea: rect(9, 9, 'blue') }`);
const game = {
  'index.html': '<script type="module" src="/src/main.ts"></script>',
  'src/main.ts': `import screens from 'virtual:pictures/screens';
    import('./levels/LevelKa12_1.ts?complete').then(() => console.log(screens));`,
  'src/levels/addLevel.ts': 'export const addLevel = (...facts) => console.log(facts);',
  'src/levels/LevelKa12_1.ts': 'export const LevelKa12_1 = 1;',
  'src/levels/LevelKa12_2.ts': 'export const LevelKa12_2 = 2;',
  'src/levels/texts.ts': `export const texts = { LevelKa12_1: ['好', '不', '看', '点'], LevelKa12_2: ['别的'] };`,
  'src/pictures.ts': screen('red'),
  // The catalogue gives this picture a .jpg address.
  'src/levels/LevelKa6_18.pictures.ts': recipes(`road: oval(40, 40, 'navy')`),
  [LEVEL]: level('red'),
};
const config = (root: string) => ({
  root,
  configFile: false as const,
  cacheDir: `${root}/.vite`,
  logLevel: 'silent' as const,
  plugins: [picturesPlugin()],
});

describe('a build', () => {
  const filesIn = (folder: string) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter((file) => file.includes('.'))
      .sort();

  test('renames changed pictures alone, and puts a level with its texts and pictures into one chunk', async () => {
    const { root, write } = testProject(game);
    await build(config(root));
    const before = filesIn(`${root}/dist/res`);
    write('src/pictures.ts', screen('yellow'));
    write(LEVEL, level('coal'));
    await build(config(root));
    const after = filesIn(`${root}/dist/res`);

    const renamed = after.filter((file) => !before.includes(file));
    expect(renamed.map((file) => file.replace(/.*\//, '').replace(/\.\w{6}\./, '.'))).toEqual([
      'level_1_cat.png',
      'sun.png',
    ]);
    for (const file of after)
      expect((await sharp(`${root}/dist/res/${file}`).metadata()).format).toBe(file.endsWith('.jpg') ? 'jpeg' : 'png');

    const chunks = filesIn(`${root}/dist/assets`).map((file) => readFileSync(`${root}/dist/assets/${file}`, 'utf8'));
    const [, version = ''] = /level_1_cat\.(\w+)\.png/.exec(renamed.join()) ?? [];
    expect(chunks.map((code) => [version, '不', '别的', 'sun.png'].map((text) => code.includes(text)))).toEqual([
      [true, true, false, false],
      [false, false, false, true],
    ]);
  });

  test.each([
    ['throws', recipes('', `throw new Error('No paint');`), /broken\/pictures\.ts: No paint/],
    ['is missing', recipes('startNoticeImage: {}'), /broken\/pictures\.ts: No recipe for startNoticeImage\.title/],
    ['kills the renderer', recipes(`A: { fatal: ${FATAL} }`), /broken\/pictures\.ts: Cannot draw A\.fatal/],
  ])('fails when a recipe %s', async (_, text, message) => {
    const { root } = testProject({ ...game, 'src/broken/pictures.ts': text });
    await expect(build(config(root))).rejects.toThrow(message);
  });
});

describe('the dev server', () => {
  async function serve(root: string, watch: object | null) {
    const server = await createServer({ ...config(root), server: { port: 0, watch } });
    onTestFinished(() => server.close());
    await server.listen();
    const get = (path: string) => fetch(`${server.resolvedUrls?.local[0]}${path}`);
    return { server, get, sizes: async () => (await get('@id/__x00__virtual:pictures/screens')).text() };
  }

  test('serves changed, added and removed recipes after a refresh, without a watcher', async () => {
    const { root, write, remove } = testProject(game);
    const { server, get, sizes } = await serve(root, null);
    const sun = async () => (await get('res/scenes/Garden/sun.png')).headers.get('ETag');
    const cat = async () => (await get(`res/${addressOf('levelKa12_1', 'cat')}`)).status;
    const redSun = await sun();
    expect(await cat()).toBe(200);
    expect(await sizes()).not.toContain('Pond');

    write('src/pictures.ts', screen('yellow'));
    write('src/pond/pictures.ts', recipes(`Pond: { fish: rect(9, 9, 'red') }`));
    remove(LEVEL);
    await picturesOf(server.config).refresh();

    expect(await sun()).not.toBe(redSun);
    expect(await sizes()).toContain('Pond');
    expect(await cat()).toBe(404);
  });

  test('reloads its pages when a recipes file appears', async () => {
    const { root, write } = testProject(game);
    const { server, sizes } = await serve(root, {});
    await sizes();
    const send = vi.spyOn(server.hot, 'send');
    write('src/pond/pictures.ts', recipes(`Pond: { fish: rect(9, 9, 'red') }`));
    await vi.waitFor(() => expect(send).toHaveBeenCalledWith({ type: 'full-reload' }), 60_000);
    expect(await sizes()).toContain('Pond');
  });

  test('outlives a picture that kills the renderer, and answers a .jpg with a JPEG on white', async () => {
    const { root } = testProject({ ...game, 'src/broken/pictures.ts': recipes(`A: { fatal: ${FATAL} }`) });
    const { get } = await serve(root, null);
    const fatal = await get('res/scenes/A/fatal.png');
    expect([fatal.status, await fatal.text()]).toEqual([500, expect.stringContaining('A.fatal')]);

    const photo = await get(`res/${addressOf('LevelKa6_18', 'road')}`);
    const image = sharp(await photo.arrayBuffer());
    expect([photo.headers.get('Content-Type'), (await image.metadata()).format]).toEqual(['image/jpeg', 'jpeg']);
    expect(Math.min(...(await image.raw().toBuffer()).subarray(0, 3))).toBeGreaterThan(245);
  });
});
