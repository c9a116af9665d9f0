/** Measures a first visit on a slow phone: what is fetched up to the first level, and how long that takes. */
import type { Browser, Page } from 'playwright-core';
import { build, type Plugin } from 'vite';
import { serveBuild } from '../../test/browser/built';
import { check, median, note, rounded } from './figures';
import type { StartTimes } from './startProbe';

const OUT_DIR = '.tmp/bench/players';
const VISITS = 3;

const PHONE = { viewport: { width: 390, height: 664 }, deviceScaleFactor: 3, hasTouch: true };
const BYTES_A_SECOND = 1_600_000 / 8;
const LATENCY_MS = 150;
const CPU_SLOWDOWN = 4;

/** A file as it was sent, so compressed where it is text. */
interface Fetched {
  readonly path: string;
  readonly bytes: number;
}
interface Visit extends StartTimes {
  /** The first paint, in milliseconds since the page was requested. */
  readonly title: number;
  /** When the first level can be played, if the player taps the start button as soon as it is there. */
  readonly firstLevel: number;
  /** What has arrived by then. */
  readonly files: readonly Fetched[];
}

/** Builds the game as players get it, visits it with an empty cache, and prints the figures of the middle visit. */
export async function benchStart(browser: Browser): Promise<void> {
  await build({ mode: 'production', logLevel: 'error', plugins: [probe], build: { outDir: OUT_DIR } });
  const server = await serveBuild(OUT_DIR);
  const visits: Visit[] = [];
  for (let i = 0; i < VISITS; i += 1) visits.push(await visit(browser, server.home));
  await server.close();

  const times = visits.map(({ firstLevel }) => firstLevel);
  const { files, title, loadingScene, startScene, firstLevel } = visits[times.indexOf(median(times))] as Visit;
  const fonts = files.filter(({ path }) => path.endsWith('.woff2'));
  const pictures = files.filter(({ path }) => /\.(png|jpg|svg)$/.test(path));
  // Whatever is neither font nor picture counts as code, so that no file escapes the limits.
  const code = files.filter((file) => !fonts.includes(file) && !pictures.includes(file));
  console.log('Up to the first level');
  check('code, compressed', bytesOf(code) / 1000, 'KB', 260);
  check('code, with the page', code.length, 'files', 14);
  check('fonts', bytesOf(fonts) / 1000, 'KB', 95);
  check('pictures', bytesOf(pictures) / 1000, 'KB', 320);

  const onTheLine = (bytesOf(files) / BYTES_A_SECOND) * 1000;
  console.log(`On a slow phone (1.6 Mbit/s, ${LATENCY_MS} ms, CPU at a quarter, HTTP/1.1, gzip, empty cache)`);
  note(`title after ${seconds(title)}, loading scene after ${seconds(loadingScene)}`);
  check('start scene', startScene / 1000, 's', 5);
  check('first level, from the tap on the start button', (firstLevel - startScene) / 1000, 's', 1.5);
  check('first level, from the address', firstLevel / 1000, 's', 6.5);
  note(`the same in all visits: ${times.map(seconds).join(', ')}`);
  note(`${rounded(firstLevel / onTheLine)} times the ${seconds(onTheLine)} that its bytes need on that line`);
  note("The graphics card's time is not included: WebGL's draw and upload calls were switched off.");
}

const bytesOf = (files: readonly Fetched[]): number => files.reduce((sum, { bytes }) => sum + bytes, 0);
const seconds = (milliseconds: number): string => `${(milliseconds / 1000).toFixed(2)} s`;

/** Adds startProbe.ts to the page's entry. */
const probe: Plugin = {
  name: 'start-probe',
  transform: { filter: { id: /\/src\/main\.ts$/ }, handler: (code) => `${code}\nimport '../tools/bench/startProbe';` },
};

async function visit(browser: Browser, home: string): Promise<Visit> {
  const page = await browser.newPage(PHONE);
  await page.addInitScript(switchOffDrawing);
  const session = await page.context().newCDPSession(page);
  await session.send('Network.enable');
  await session.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: LATENCY_MS,
    downloadThroughput: BYTES_A_SECOND,
    uploadThroughput: BYTES_A_SECOND,
  });
  await session.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  await page.goto(home);
  const times = (await (await page.waitForFunction(() => window.startTimes)).jsonValue()) as StartTimes;
  const firstLevel = await tapUntil(
    page,
    page.evaluate(() => window.firstLevel),
  );
  const seen = await page.evaluate(
    (end) => ({
      title: performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? Number.NaN,
      files: (performance.getEntries() as PerformanceResourceTiming[])
        .filter(({ encodedBodySize, responseEnd }) => encodedBodySize > 0 && responseEnd <= end)
        .map(({ name, encodedBodySize }) => ({ path: new URL(name).pathname, bytes: encodedBodySize })),
    }),
    firstLevel,
  );
  await page.close();
  return { ...times, firstLevel, ...seen };
}

/** Taps the start button until `there` resolves, and returns its value. A new scene takes no touch at first. */
async function tapUntil<T>(page: Page, there: Promise<T>): Promise<T> {
  let waiting = true;
  const end = there.finally(() => {
    waiting = false;
  });
  while (waiting) {
    await page.touchscreen.tap(195, 493);
    await Promise.race([end, page.waitForTimeout(100)]);
  }
  return end;
}

/** Runs in the page. This browser draws in software, which takes far longer than any phone's graphics card. */
function switchOffDrawing(): void {
  for (const call of ['clear', 'drawArrays', 'drawElements', 'texImage2D', 'texSubImage2D'])
    Object.assign(WebGL2RenderingContext.prototype, { [call]: () => {} });
}
