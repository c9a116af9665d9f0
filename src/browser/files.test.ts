import { expect, test, vi } from 'vitest';
import { engine, startEngine } from '#engine/engine';
import { hasPicture } from '#engine/loader';
import { TestPlatform } from '../../test/platform';
import { Files } from './files';

test('a file that was used long ago makes room for new ones, and is then fetched again', async () => {
  startEngine(new TestPlatform());
  const request = vi.fn(async () => new Response(new Uint8Array(10)));
  vi.stubGlobal('fetch', request);
  const files = new Files(25);
  const [oldest, middle, latest] = ['https://a.example/1', 'https://a.example/2', 'https://a.example/3'] as const;
  for (const url of [oldest, middle, oldest, latest]) {
    await files.fetch(url);
    engine.files.add(url);
  }
  expect([oldest, middle, latest].map(hasPicture)).toEqual([true, false, true]);
  expect(request).toHaveBeenCalledTimes(3);
  await files.fetch(middle);
  expect(request).toHaveBeenCalledTimes(4);
});
