/*
 * Checks that the virtual picture modules agree with the picture files and that pictureAt knows
 * which files exist.
 */
import levels from 'virtual:pictures/levels';
import screens from 'virtual:pictures/screens';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { base } from './base';
import { pictureAt } from './files';

test('the game reads the sizes that the picture files have', async () => {
  // The folders LevelKa9 and level_3 join to the key LevelKa9_3, and the star after the underscore
  // becomes the property.
  const picture = pictureAt('_old_version_/vorsk/file/new/levels/LevelKa9/level_3/level223_star.png');
  const { width, height } = await sharp(await picture!.file()).metadata();
  // The game's sizes are half the file's pixels, so a file of 200 by 100 would be listed as [100,
  // 50].
  expect(levels.LevelKa9_3).toHaveProperty('star', [width! / 2, height! / 2]);
});

test('levels and screens are told apart', () => {
  // The dot is a path: mainbg is looked up inside commentImage.
  expect(screens).toHaveProperty('commentImage.mainbg', [852, 1136]);
  expect(screens).not.toHaveProperty('LevelKa9_3');
  expect(levels).not.toHaveProperty('commentImage');
});

// An unknown path gives undefined and does not throw.
test('what has no recipe has no file', () => expect(pictureAt(`${base}nothing.png`)).toBeUndefined());
