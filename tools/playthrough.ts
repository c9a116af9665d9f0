// Builds the game, and plays the solution of each level with real touches in Chromium, on the narrowest phone:
//   npm run playthrough                     all levels
//   npm run playthrough -- LevelKa9_15      one level; also a folder (LevelKa9/1-20), a series, or several names
//   --pages 2                               how many levels are played at once. Default: half of the cores
//
// A level fails if its result doesn't show a win, if an error is logged, or if a picture is missing. The build lies in
// `.tmp`, and differs from the players' build only by `window.game` (test/pageApi.ts).
import { availableParallelism } from 'node:os';
import { parseArgs } from 'node:util';
import { build } from 'vite';
import { serveBuild } from '../test/browser/built';
import { launch } from '../test/browser/chromium';
import { levelsNamed } from './levelsNamed';
import { Phone } from './playthrough/phone';

const OUT_DIR = '.tmp/playthrough';

const { values, positionals } = parseArgs({ allowPositionals: true, options: { pages: { type: 'string' } } });
const pages = Number(values.pages ?? Math.ceil(availableParallelism() / 2));
if (!Number.isInteger(pages) || pages < 1) throw new Error(`"${values.pages}" is no number of pages`);
const levels = (await Promise.all((positionals.length > 0 ? positionals : ['']).map(levelsNamed))).flat();

// The runner of tools has set it to "development".
process.env.NODE_ENV = 'production';
await build({ mode: 'playthrough', logLevel: 'error', build: { outDir: OUT_DIR } });
const server = await serveBuild(OUT_DIR);

const start = performance.now();
const waiting = [...levels];
const failed: string[] = [];
await Promise.all(levels.slice(0, pages).map(playWaitingLevels));
await server.close();

const seconds = Math.round((performance.now() - start) / 1000);
console.log(`${levels.length - failed.length} of ${levels.length} levels passed in ${seconds} s`);
if (failed.length > 0) {
  console.log(`Play the others again: npm run playthrough -- ${failed.join(' ')}`);
  process.exitCode = 1;
}

async function playWaitingLevels(): Promise<void> {
  const browser = await launch();
  const phone = new Phone(browser, server.home);
  for (let next = waiting.shift(); next; next = waiting.shift()) {
    const [fault, ...others] = await phone.faultsOf(next.level, next.plays);
    if (!fault) continue;
    failed.push(next.level);
    console.log(`FAIL ${next.level}: ${fault}${others.length > 0 ? ` (and ${others.length} more)` : ''}`);
  }
  await browser.close();
}
