import levels from 'virtual:pictures/levels';
import screens from 'virtual:pictures/screens';
import sharp from 'sharp';
import { afterAll, expect, test } from 'vitest';
import { PictureStore } from './store';

const store = new PictureStore();
afterAll(() => store.close());

test('each picture of the game has one recipe, and the name that the game asks for', async () => {
  expect((await store.read()).problems).toEqual([]);
});

test('the game reads the sizes that the picture files have', async () => {
  const { pictures } = await store.read();
  const star = pictures.get('_old_version_/vorsk/file/new/levels/LevelKa9/level_3/level223_star.png');
  const { width, height } = await sharp(await store.fileOf(star!)).metadata();
  expect(levels.LevelKa9_3).toHaveProperty('star', [width! / 2, height! / 2]);
});

test('levels and screens are told apart', () => {
  expect(screens).toHaveProperty('commentImage.mainbg', [852, 1136]);
  expect(screens).not.toHaveProperty('LevelKa9_3');
  expect(levels).not.toHaveProperty('commentImage');
});
