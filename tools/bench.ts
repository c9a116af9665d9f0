// Builds the game, measures its start and its levels in Chromium, and fails where a figure is above its limit:
//   npm run bench                              the start, and a fixed sample of levels
//   npm run bench -- LevelKa9_3 LevelKa9_15    the start, and these levels
//   npm run bench -- --all                     the start, and all levels
import { parseArgs } from 'node:util';
import { scenes } from '../src/levels/index';
import { launch } from '../test/browser/chromium';
import { benchLevels } from './bench/levels';
import { benchPictures } from './bench/pictures';
import { benchStart } from './bench/start';

/**
 * Levels of every base class in use. The list is fixed so that figures can be compared; add a level that is heavier.
 */
const SAMPLE = `
  LevelKa8_137 LevelKa8_143 LevelKa9_3 LevelKa9_5 LevelKa9_15 LevelKa9_37 LevelKa9_52 LevelKa9_73 LevelKa9_83
  LevelKa9_92 LevelKa10_25 LevelSorn5_122 LevelSorn5_140 LevelSorn7_36 LevelSorn17_233 LevelSorn17_244
  LevelSorn17_258 LevelSorn17_274 LevelSorn17_282 LevelSorn17_305`
  .trim()
  .split(/\s+/);

const { values, positionals } = parseArgs({ allowPositionals: true, options: { all: { type: 'boolean' } } });
const levels = values.all ? Object.keys(scenes) : positionals.length > 0 ? positionals : SAMPLE;
const unknown = levels.filter((level) => !(level in scenes));

if (unknown.length > 0) {
  console.error(`There is no level ${unknown.join(', ')}.`);
  process.exitCode = 2;
} else {
  const browser = await launch();
  try {
    await benchStart(browser);
    await benchLevels(browser, levels);
    await benchPictures();
  } finally {
    await browser.close();
  }
}
