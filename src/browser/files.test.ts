/*
 * Checks which files the store keeps, drops and requests again, with a stubbed `fetch` in place of
 * the network. In the tests about room each file has 10 bytes, so the total passes the limit by
 * one file at a time. The addresses are whole URLs, which spares the answers the check for a whole
 * picture: ten zero bytes would fail it.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { engine, startEngine } from '#engine/engine';
import { hasPicture, loadPicture } from '#engine/loader';
import { Node } from '#engine/node';
import { TestPlatform } from '../../test/platform';
import { Files } from './files';

test('a file that was used long ago makes room for new ones, and is then fetched again', async () => {
  startEngine(new TestPlatform());
  const request = vi.fn(async () => new Response(new Uint8Array(10)));
  vi.stubGlobal('fetch', request);
  const files = new Files(25);
  const [oldest, middle, latest] = ['https://a.example/1', 'https://a.example/2', 'https://a.example/3'] as const;
  // The second use of `oldest` moves it behind `middle`. The third file brings the total to 30
  // bytes with room for 25, so `middle` goes and 20 remain.
  for (const url of [oldest, middle, oldest, latest]) {
    await files.fetch(url);
    engine.files.add(url);
  }
  expect([oldest, middle, latest].map(hasPicture)).toEqual([true, false, true]);
  expect(request).toHaveBeenCalledTimes(3);
  await files.fetch(middle);
  expect(request).toHaveBeenCalledTimes(4);
});

test('a level that is opened again keeps its files while the missing ones arrive', async () => {
  vi.stubGlobal('fetch', async () => new Response(new Uint8Array(10)));
  const files = new Files(45);
  const platform = new TestPlatform();
  platform.pictures.load = (url, done) => void files.fetch(url).then(() => done(), done);
  startEngine(platform);
  const level = ['https://a.example/1', 'https://a.example/2', 'https://a.example/3'];
  const next = ['https://a.example/4', 'https://a.example/5'];
  const kept: number[] = [];
  // The second round reaches 50 bytes with room for 45, and one file of `level` goes. Fetching it
  // again in the third reaches 50 once more, but now a file of `next` has to go, because the scene
  // needs those of `level`.
  for (const pictures of [level, next, level]) {
    engine.swap(() => new Node());
    await Promise.all(pictures.map((url) => new Promise((done) => loadPicture(url, done))));
    kept.push(level.filter(hasPicture).length);
  }
  expect(kept).toEqual([3, 2, 3]);
});

test('a file that is asked for anew does not wait for a request that hangs', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const answers = [new Promise<Response>(() => {}), Promise.resolve(new Response('picture'))];
  const request = vi.fn(() => answers.shift());
  vi.stubGlobal('fetch', request);
  const files = new Files();
  // Not awaited, since it never settles. The fake clock stands still, so the follow-up that is due
  // after 4 s can't take the second answer.
  files.fetch('https://a.example/1');
  expect(await (await files.fetch('https://a.example/1', true)).text()).toBe('picture');
  // What has arrived is kept.
  await files.fetch('https://a.example/1', true);
  expect(request).toHaveBeenCalledTimes(2);
});

test('a file that was asked for anew is there as soon as the earlier request brings it', async () => {
  const answers: ((picture: Response) => void)[] = [];
  vi.stubGlobal('fetch', () => new Promise<Response>((answer) => void answers.push(answer)));
  const files = new Files();
  files.fetch('https://a.example/1');
  files.fetch('https://a.example/1', true);
  // Both requests are open by now, as `files.fetch` sends its request before it returns. The
  // second stays unanswered, so only the race with the first can bring the picture.
  answers[0]?.(new Response('picture'));
  expect(await (await files.fetch('https://a.example/1')).text()).toBe('picture');
});

test('a request that hangs is followed by a second one', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const answers = [new Promise<Response>(() => {}), Promise.resolve(new Response('picture'))];
  vi.stubGlobal('fetch', () => answers.shift());
  const file = new Files().fetch('https://a.example/1');
  // Long enough for the 4 s of silence before a second request, and short of the 20 s timeout.
  await vi.advanceTimersByTimeAsync(5000);
  expect(await (await file).text()).toBe('picture');
});
