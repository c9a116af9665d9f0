import { expect, it, vi } from 'vitest';
import { library } from '#engine/loader';
import { open } from '#play';
import { WITHOUT_PROMPTS } from '../../test/road';
import type { Level } from './level';

/** Opens number 22 of the main order and does something that needs code, which doesn't load any more. */
async function without(path: string, act: (level: Level) => void, replaced: boolean): Promise<unknown> {
  const play = await open('LevelKa9_3', { stored: WITHOUT_PROMPTS });
  play.ready().wait(1);
  play.platform.replaced = replaced;
  library.release(path);
  vi.spyOn(library, 'fetch').mockRejectedValue(new Error('404'));
  act(play.component as unknown as Level);
  for (let turns = 0; turns < 5; turns += 1) {
    play.wait(0.5);
    await new Promise((resolve) => setImmediate(resolve));
  }
  return play.platform.handover;
}

const win = (level: Level) => level.win();
const showTick = (level: Level) => level.showRightSprite({ x: 0, y: 0 });

it.each([
  ['goes on with the next level where the result is gone', 'levels/LevelPlayedResult', win, true, 'LevelKa9_15'],
  ['waits for the result while there is no new release', 'levels/LevelPlayedResult', win, false, undefined],
  ['leaves the player in a level that can be played', 'levels/rightSprite', showTick, true, undefined],
])('%s', async (_, path, act, replaced, scene) => {
  expect(await without(path, act, replaced)).toEqual(scene && { scene, order: 1 });
});
