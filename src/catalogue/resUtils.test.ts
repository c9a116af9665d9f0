import { beforeEach, expect, it } from 'vitest';
import { startEngine } from '#engine/engine';
import { sizeOfPicture } from '#engine/loader';
import { type TestPlatform, testPlatform } from '../../test/platform';
import { ownPictures, preloadPictures, ResUtils, registerPictures, tableOf } from './resUtils';
import { screens } from './screens';

const file = (path: string): MeasuredPicture => [path, 10, 20];
let platform: TestPlatform;

beforeEach(() => {
  platform = testPlatform();
  startEngine(platform);
  const stars = [1, 2].map((n) => file(`scenes/startScene/stars_${n}.png`));
  registerPictures({
    commentImage: { smallbg: file(screens.commentImage.smallbg) },
    startScene: { sun: file('scenes/startScene/sun.png'), stars },
  });
  registerPictures(
    {
      levelSorn5_32: { girl: file('girl.png') },
      levelpel2_7: { button: file('button.png') },
      levelSorn1_18: { bg: file('bg.png'), phoneNum: Array.from({ length: 12 }, (_, i) => file(`phone${i}.png`)) },
      LevelKa9_3: { hole: file('hole.png'), star: file('star.png'), arrow: file('scenes/LevelKa9_3/arrow.png') },
    },
    { LevelKa9_95: {} },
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
