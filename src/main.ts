/** The entry: gives the game its browser and opens the first scene. */
import 'virtual:fonts';
import { library, openScene } from '#engine/loader';
import { Browser } from './browser/browser';
import { startGame } from './start';

/** Seconds that the first scene waits for the fonts; words keep their places without them. */
const PATIENCE = 3;

const browser = await Browser.start();
startGame(browser.platform);
await Promise.race([
  Promise.all([document.fonts.load('40px Quorvane', '中'), document.fonts.load('40px Quorvane', 'A')]),
  new Promise((resolve) => setTimeout(resolve, PATIENCE * 1000)),
]).catch(() => {});
browser.run();

for (const bundle of ['main', 'resources']) await library.openBundle(bundle);
if (import.meta.env.MODE === 'production') openScene('LoadingScene');
else await (await import('../test/visit')).visit(browser);
