/** Starts the game in its page, which index.html describes. */
import { library } from '#engine/loader';
import { ProductConfig } from '#shell/productConfig';
import { Browser } from './browser/browser';
import { startGame } from './start';

/** The title that index.html shows until the first scene is there. It holds the button to try again. */
export const title = document.getElementById('title') as HTMLElement;

/**
 * Starts the game, calls `openFirstScene`, and takes the title away when that is done. If any of it fails, the title
 * offers another try.
 */
export function startPage(openFirstScene: (browser: Browser) => Promise<void>): void {
  // Not awaited: later chunks import this one, and would wait for it while it waits for them.
  begin(openFirstScene).catch((error) => {
    console.error('The game could not begin:', error);
    title.classList.add('failed');
    if (!document.createElement('canvas').getContext('webgl')) sayNoWebGL();
  });
}

async function begin(openFirstScene: (browser: Browser) => Promise<void>): Promise<void> {
  // Fetches two bundles while the renderer starts. The loading scene waits for them, and retries after a failure.
  import('#levels/index').catch(() => {});
  import('#grow/bundle').catch(() => {});
  const browser = await Browser.start();
  startGame(browser.platform);
  if (ProductConfig.WXEnableDebug)
    setTimeout(alert, 1000, '这是测试版，仅用于测试，如要提审发布，请让开发重新打包正式版');
  browser.run();
  for (const bundle of ['main', 'resources']) await library.openBundle(bundle);
  await openFirstScene(browser);
  title.remove();
}

/** Says what helps in place of the button to try again, which doesn't. */
function sayNoWebGL(): void {
  const again = document.getElementById('again') as HTMLButtonElement;
  again.disabled = true;
  again.textContent = '这个浏览器画不出游戏，\n换一个浏览器试试吧。\n\n在电脑上，打开浏览器设置里的\n“硬件加速”也行。';
}
