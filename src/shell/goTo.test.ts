import { expect, it, vi } from 'vitest';
import { library } from '#engine/loader';
import { open } from '#play';
import { goTo } from './goTo';

it.each(['LevelKa9_3', 'LevelToCome'])('loads the page anew when no scene can be had any more: %s', async (scene) => {
  const play = await open('StartScene');
  vi.spyOn(library, 'fetch').mockRejectedValue(new Error('404'));
  const toasts = () => play.wait(0.1).root.children.filter(({ name }) => name === 'Toast');
  for (const reloads of [0, 1]) {
    goTo(scene);
    await vi.waitFor(() => expect(toasts()).toHaveLength(1), 60_000);
    expect(play.platform.reloads).toBe(reloads);
    play.wait(4);
  }
});
