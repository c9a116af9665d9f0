// Builds the game, and plays the solution of each level with real touches in Chromium, on the narrowest phone:
//   npm run playthrough                     all levels
//   npm run playthrough -- LevelKa9_15      one level; also a folder (LevelKa9/1-20), a series, or several names
//   npm run playthrough -- --main-line      the main line as a new player meets it: in one game, by "下一关"
//   npm run playthrough -- --old-browsers   the first levels, in pages that lack what the oldest supported browsers lack
//   --banner                                any of these in a host whose banner ad covers the foot of the window
//   --pages 2                               how many levels are played at once. Default: three for four cores
//
// A level fails if its result doesn't show a win, if an error is logged, if a picture is missing, or if a press falls
// on the banner, also at a second try. The build lies in `.tmp`, and differs from the players' build only by
// `window.game` (test/pageApi.ts).
import { availableParallelism } from 'node:os';
import { parseArgs } from 'node:util';
import type { BrowserContextOptions } from 'playwright-core';
import { build, type Rolldown } from 'vite';
import { builtInLevels } from '#shell/levelRows';
import { serveBuild } from '../test/browser/built';
import { launch } from '../test/browser/chromium';
import { makeOld, OLDEST_BROWSERS } from '../test/browser/oldestBrowsers';
import { reasonOf } from '../test/reason';
import { levelsNamed, type PlayedLevel } from './levelsNamed';
import { Phone } from './playthrough/phone';
import { safariFaults } from './playthrough/safariFaults';

const OUT_DIR = '.tmp/playthrough';
/** How many levels are played in each old browser. */
const FIRST_LEVELS = 4;
/** If more levels fail than this, a busy machine is not the reason, and none is played again. */
const MOST_PLAYED_AGAIN = 20;

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    pages: { type: 'string' },
    'main-line': { type: 'boolean' },
    'old-browsers': { type: 'boolean' },
    banner: { type: 'boolean' },
  },
});
const pages = Number(values.pages ?? Math.ceil(availableParallelism() * 0.75));
if (!Number.isInteger(pages) || pages < 1) {
  console.error(`"${values.pages}" is no number of pages`);
  process.exit(2);
}
const mainLine = builtInLevels(1);
const names = values['main-line'] ? mainLine : values['old-browsers'] ? mainLine.slice(0, FIRST_LEVELS) : positionals;
const levels = (await Promise.all((names.length > 0 ? names : ['']).map(levelsNamed))).flat();

// The runner of tools has set it to "development".
process.env.NODE_ENV = 'production';
const built = await build({ mode: 'playthrough', logLevel: 'error', build: { outDir: OUT_DIR } });
const server = await serveBuild(OUT_DIR);

const start = performance.now();
const seconds = () => Math.round((performance.now() - start) / 1000);
const passed = await (values['main-line']
  ? playInTurn('LevelSelectSceneV2')
  : values['old-browsers']
    ? playInOldBrowsers()
    : playEachAlone());
await server.close();
if (!passed) process.exitCode = 1;

/**
 * Plays each level in a new game, several at once. Returns whether all passed. Those that fail are played once more,
 * one at a time: on a busy machine a level's code may arrive later than the game waits for it.
 */
async function playEachAlone(): Promise<boolean> {
  const suspects = await failing(levels, pages, 'fails');
  const failed = suspects.length > MOST_PLAYED_AGAIN ? suspects : await failing(suspects, 1, 'fails again, alone');
  const saved = suspects.filter((one) => !failed.includes(one));
  console.log(`${levels.length - failed.length} of ${levels.length} levels passed in ${seconds()} s`);
  if (saved.length > 0) console.log(`Passed at the second try: ${namesOf(saved)}`);
  if (failed.length > 0) console.log(`FAILED: ${namesOf(failed)}`);
  return failed.length === 0;
}

function namesOf(some: readonly PlayedLevel[]): string {
  return some.map(({ level }) => level).join(' ');
}

/** Plays levels, so many at once, and returns those that fail. Prints the first fault of each after `verdict`. */
async function failing(some: readonly PlayedLevel[], pages: number, verdict: string): Promise<PlayedLevel[]> {
  const waiting = [...some];
  const failed: PlayedLevel[] = [];
  const playWaitingLevels = async () => {
    const browser = await launch();
    const phone = new Phone(browser, server.home, values.banner);
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const [fault, ...others] = await phone.faultsOf(next.level, next.plays).catch((error) => [reasonOf(error)]);
      if (!fault) continue;
      failed.push(next);
      console.log(`${next.level} ${verdict}: ${fault}${others.length > 0 ? ` (and ${others.length} more)` : ''}`);
    }
    await browser.close();
  };
  await Promise.all(some.slice(0, pages).map(playWaitingLevels));
  return failed;
}

/**
 * Plays the levels one after the other in one game, up to the first that fails. Returns whether all passed.
 * @param end the scene that the last level leads to
 * @param old which of the oldest browsers to play in. Default: Chromium as it is
 */
async function playInTurn(end: string, old?: string): Promise<boolean> {
  const browser = await launch();
  const newPage = async (options?: BrowserContextOptions) => {
    const page = await browser.newPage(options);
    if (old) await makeOld(page, old);
    return page;
  };
  const faults = await new Phone({ newPage }, server.home, values.banner).faultsInTurn(levels, end);
  await browser.close();
  const where = old ? ` in ${old}` : '';
  for (const fault of faults) console.log(`FAIL${where} ${fault}`);
  if (faults.length === 0) console.log(`${levels.length} levels won in turn${where}, up to ${end}, in ${seconds()} s`);
  return faults.length === 0;
}

async function playInOldBrowsers(): Promise<boolean> {
  const { output } = built as Rolldown.RolldownOutput;
  const faults = output.flatMap((file) =>
    file.type === 'chunk' ? safariFaults(file.code).map((fault) => `${file.fileName}: ${fault}`) : [],
  );
  for (const fault of faults) console.log(`FAIL in Safari 15: ${fault}`);
  const end = mainLine[FIRST_LEVELS] as string;
  const passed = await Promise.all(OLDEST_BROWSERS.map((old) => playInTurn(end, old)));
  return faults.length === 0 && passed.every(Boolean);
}
