/*
 * Checks that a version table which can't be parsed is fetched once more, past the cache, and then
 * kept.
 */
import { expect, it, vi } from 'vitest';
import { versioned } from './versions';

vi.mock('virtual:pictures/versions', () => ({ default: { screens: {}, levelsFile: 'versions.json' } }));

it("asks past the browser's cache for a table that arrived cut off", async () => {
  const table = '{"res/sun.png":"a1"}';
  const asked = vi.fn(
    async (_: string, { cache }: RequestInit) => new Response(cache === 'reload' ? table : '{"res/s'),
  );
  vi.stubGlobal('fetch', asked);
  expect([await versioned('res/sun.png'), await versioned('res/moon.png')]).toEqual([
    'res/sun.png?v=a1',
    'res/moon.png',
  ]);
  // The cut-off answer and the reload; the second picture asks for nothing, and has no version in
  // the table.
  expect(asked).toHaveBeenCalledTimes(2);
});
