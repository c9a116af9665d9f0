import { expect, it } from 'vitest';
import { open } from '#play';
import type { Level } from '../level';

it.each([
  ['glides off the face that it would cover', { x: 0, y: 84 }, 110],
  ['stays where there is no face', { x: 180, y: -480 }, 0],
  ['glides back from the edge of the screen', { x: 305, y: -480 }, 20],
])('a tick %s', async (_what, at, least) => {
  const play = (await open('LevelKa9_7')).ready().wait(1);
  (play.component as unknown as Level).showRightSprite(at);
  const tick = play.wait(0.25).root.child('rightSprite');
  const way = Math.hypot(tick!.x - at.x, tick!.y - at.y);
  expect(way).toBeGreaterThanOrEqual(least);
  expect(way).toBeLessThanOrEqual(2 * least);
});
