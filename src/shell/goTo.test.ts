/*
 * Runs `goTo` in a played game whose `library.fetch` is replaced, so that scenes fail or hang on
 * demand. The tests then watch the toasts, the page reloads and the scene that is open in the end.
 */
import { expect, it, vi } from 'vitest';
import { library, sceneName } from '#engine/loader';
import { open } from '#play';
import { goTo } from './goTo';

// The second name has no scene, so `goTo` tries the picker in its place. That fails as well and
// must be handled alike.
it.each(['LevelKa9_3', 'LevelToCome'])('loads the page anew when no scene can be had any more: %s', async (scene) => {
  const play = await open('StartScene');
  vi.spyOn(library, 'fetch').mockRejectedValue(new Error('404'));
  const toasts = () => play.wait(0.1).root.children.filter(({ name }) => name === 'Toast');
  // The expected number of reloads after each press: the first failure only shows a toast, the
  // second in a row reloads the page.
  for (const reloads of [0, 1]) {
    goTo(scene);
    await vi.waitFor(() => expect(toasts()).toHaveLength(1), 60_000);
    expect(play.platform.reloads).toBe(reloads);
    // Gives the toast time to go. Otherwise the next round would find the old one and not wait for
    // its own.
    play.wait(4);
  }
});

it('lets the last press win while a scene hangs, and ignores a second press on the same button', async () => {
  const play = await open('StartScene');
  // Fetches the picker while `fetch` still works, so that it can open later although every new
  // fetch hangs.
  await library.fetch('scenes', 'LevelSelectSceneV2');
  let answer = () => {};
  const late = new Promise<void>((resolve) => {
    answer = resolve;
  });
  const fetch = vi.spyOn(library, 'fetch').mockReturnValue(late);
  goTo('LevelKa9_3');
  goTo('LevelKa9_3');
  // Two presses led to one fetch: the second didn't start the same change again.
  expect(fetch.mock.calls).toEqual([['scenes', 'LevelKa9_3']]);
  goTo('LevelSelectSceneV2');
  expect(await play.scene()).toBe('LevelSelectSceneV2');
  // Only now does the level's fetch end. The player has moved on to the picker, so this late
  // answer must not change the scene.
  answer();
  await late;
  play.wait(0.5);
  expect(sceneName()).toBe('LevelSelectSceneV2');
});
