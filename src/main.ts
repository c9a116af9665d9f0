/** The entry: gives the game its browser and opens the first scene. */
import 'virtual:fonts';
import { library, openScene } from '#engine/loader';
import { ProductConfig } from '#shell/productConfig';
import { Browser } from './browser/browser';
import { startGame } from './start';

/** Seconds that the first scene waits for the fonts; words keep their places without them. */
const PATIENCE = 3;

try {
  await begin();
} catch (error) {
  console.error('The game could not begin:', error);
  const again = Object.assign(document.createElement('button'), {
    id: 'again',
    textContent: '没有打开，点这里再试一次',
  });
  again.addEventListener('click', () => location.reload());
  document.body.append(again);
}

async function begin(): Promise<void> {
  const browser = await Browser.start();
  startGame(browser.platform);
  if (ProductConfig.WXEnableDebug)
    setTimeout(alert, 1000, '这是测试版，仅用于测试，如要提审发布，请让开发重新打包正式版');
  await fonts();
  browser.run();
  for (const bundle of ['main', 'resources']) await library.openBundle(bundle);
  if (import.meta.env.MODE !== 'production') await (await import('../test/pageApi')).installPageApi(browser);
  else if (!(await new Promise((resolve) => openScene('LoadingScene', resolve)))) throw new Error('no first scene');
}

async function fonts(): Promise<void> {
  const both = ['中', 'A'].map((sign) => document.fonts.load('40px Quorvane', sign));
  const enough = new Promise((resolve) => setTimeout(resolve, PATIENCE * 1000));
  await Promise.race([Promise.all(both), enough]).catch((error) => console.warn('The fonts did not load:', error));
}
