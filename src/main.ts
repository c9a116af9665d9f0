/** The page's entry: starts the game in the browser and opens the first scene. */
import { engine } from '#engine/engine';
import { beforeNextScene, library, openScene } from '#engine/loader';
import { LONGEST_WAIT } from '#engine/node';
import { ProductConfig } from '#shell/productConfig';
import { Browser } from './browser/browser';
import { startGame } from './start';

/** The title that index.html shows until the first scene is there. It holds the button to try again. */
const title = document.getElementById('title') as HTMLElement;

// Not awaited: later chunks import this one, and would wait for it while it waits for them.
begin().catch((error) => {
  console.error('The game could not begin:', error);
  title.classList.add('failed');
  if (!document.createElement('canvas').getContext('webgl')) sayNoWebGL();
});

/** Says what helps in place of the button to try again, which doesn't. */
function sayNoWebGL(): void {
  const again = document.getElementById('again') as HTMLButtonElement;
  again.disabled = true;
  again.textContent = '这个浏览器画不出游戏，\n换一个浏览器试试吧。\n\n在电脑上，打开浏览器设置里的\n“硬件加速”也行。';
}

async function begin(): Promise<void> {
  // Keeps the network busy while the renderer starts. The loading scene opens the bundle, and retries after a failure.
  import('#levels/index').catch(() => {});
  const browser = await Browser.start();
  startGame(browser.platform);
  if (ProductConfig.WXEnableDebug)
    setTimeout(alert, 1000, '这是测试版，仅用于测试，如要提审发布，请让开发重新打包正式版');
  browser.run();
  for (const bundle of ['main', 'resources']) await library.openBundle(bundle);
  if (import.meta.env.MODE === 'production') await showLoadingScene();
  else await (await import('../test/pageApi')).installPageApi(browser);
  title.remove();
}

/** Opens the loading scene below the title, and fades the title out once that scene or the next one can be seen. */
async function showLoadingScene(): Promise<void> {
  if (!(await new Promise((resolve) => openScene('LoadingScene', resolve)))) throw new Error('no first scene');
  await new Promise<void>((resolve) => {
    const waitForScene = () => {
      const { root } = engine;
      // The scene's dialogs send this event too.
      root?.on('onReady', ({ node }) => node === root && resolve());
    };
    waitForScene();
    beforeNextScene(() => {
      engine.later(0, waitForScene);
      engine.later(LONGEST_WAIT, resolve);
    });
  });
  await title.animate({ opacity: 0, transform: 'scale(1.1)' }, { duration: 300, easing: 'ease-out' }).finished;
}
