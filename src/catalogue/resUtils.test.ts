import { beforeEach, expect, it } from 'vitest';
import { startEngine } from '#engine/engine';
import { sizeOfPicture } from '#engine/loader';
import { type TestPlatform, testPlatform } from '../../test/platform';
import { addressOf, namedTables } from './addresses';
import { ownPictures, preloadPictures, ResUtils, registerPictures, tableOf } from './resUtils';

const size = [10, 20] as const;
let platform: TestPlatform;

beforeEach(() => {
  platform = testPlatform();
  startEngine(platform);
  registerPictures({ commentImage: { smallbg: size }, startScene: { sun: size, stars: [size, size] } });
  registerPictures(
    {
      levelSorn5_32: { girl: size },
      levelpel2_7: { button: size },
      levelSorn1_18: { bg: size, phoneNum: Array(12).fill(size) },
      LevelKa9_3: { hole: size, star: size, arrow: size },
    },
    namedTables,
    addressOf,
  );
});

it('knows the sizes of all pictures that can be drawn', () => {
  const { smallbg } = ResUtils.commentImage;
  expect(sizeOfPicture(smallbg)).toEqual({ width: 10, height: 20 });
  expect(ResUtils.levelTipsImage.bg).toBe(smallbg);
  expect(sizeOfPicture(`${tableOf('LevelKa9_3')?.star}`)).toEqual({ width: 10, height: 20 });
});

it.each([
  ['LevelKa9_3', ['hole', 'star']],
  ['LevelSorn17_129', ['bird', 'boy', 'ground', 'mantis', 'wood']],
  ['LevelSorn5_32', ['girl']],
  ['LevelPel2_7', ['button']],
  ['LevelKa9_95', []],
  ['LevelKa5_12', undefined],
  ['constructor', undefined],
  ['', undefined],
])('finds the pictures of the level "%s"', (level, keys) => {
  const table = tableOf(level);
  expect(table && Object.keys(table)).toEqual(keys);
});

it('keeps what only one scene shows apart', () => {
  expect(ownPictures('startScene')).toEqual({
    sun: 'res/scenes/startScene/sun.png',
    stars: ['res/scenes/startScene/stars_1.png', 'res/scenes/startScene/stars_2.png'],
  });
  expect(ownPictures('LevelKa9_3')).toEqual({ arrow: 'res/scenes/LevelKa9_3/arrow.png' });
});

it.each([
  ['LevelSorn1_18', 13, 0],
  ['LevelKa9_95', 0, 0],
  ['LevelKa5_12', 0, 1],
])('fetches the pictures of %s beforehand', (level, pictures, warnings) => {
  preloadPictures(level);
  expect(platform.asked.size).toBe(pictures);
  expect(platform.logged).toHaveLength(warnings);
});
