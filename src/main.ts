/** The entry of the players' page: starts the game, and shows the loading scene. */
import { engine } from '#engine/engine';
import { beforeNextScene, openScene } from '#engine/loader';
import { LONGEST_WAIT } from '#engine/node';
import { startPage, title } from './page';

startPage(showLoadingScene);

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
