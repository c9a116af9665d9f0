/*
 * Checks when a `ResRequirer` becomes ready, how it retries pictures that fail, and how it plays
 * frame animations. Each test builds its scene with `garden`, lets time pass with `play.wait` and
 * reads from `heard` what the scene announced, in order. Failures are switched on and off through
 * `play.platform.failing`, so the lengths of the waits must fit the first check at 0.15 s and the
 * 3 s between retries.
 */
import { expect, it } from 'vitest';
import { registerPictures } from '#catalogue/resUtils';
import { gameEvents } from '#engine/events';
import { picture, scene } from '#engine/scene';
import { show } from '#play';
import { ImageManager } from './imageManager';
import { ResRequirer } from './resRequirer';

const sun = 'res/scenes/Garden/sun.png';
const moon = 'res/scenes/Garden/moon.png';

function garden() {
  registerPictures({ Garden: { sun: ['scenes/Garden/sun.png', 10, 20], moon: ['scenes/Garden/moon.png', 10, 20] } });
  const heard: string[] = [];
  // `nowhere` isn't registered, so it has no address: `partsMade` skips it, and it can't hold up
  // `onReady`.
  class Garden extends ResRequirer.on(scene({ light: picture(['sun', 'moon']), lost: picture('nowhere') })) {
    override onStart() {
      heard.push('start');
    }
    override onReady() {
      heard.push(`ready with ${this.light.url}`);
    }
  }
  ImageManager.start();
  const play = show(Garden);
  play.root.on('onReady', ({ data }) => heard.push(`heard of ${(data as Garden).kind}`));
  return { play, heard, screen: play.component as unknown as Garden };
}

it('is ready 0.15 s after its start when all pictures are here, and tells its listeners last', () => {
  const { play, heard } = garden();
  play.wait(0.1);
  expect(heard).toEqual(['start']);
  play.wait(0.1);
  expect(heard).toEqual(['start', `ready with ${sun}`, 'heard of Garden']);
});

it('is ready when the looks that it begins with can be drawn', () => {
  const { play, heard } = garden();
  const decoded = new Set<string>();
  // Replaces only the decoding check, so the pictures arrive but can't be drawn yet. `moon` never
  // enters the set: only the look that `light` begins with counts.
  Object.assign(play.platform.pictures, { isDecoded: (url: string) => decoded.has(url) });
  play.wait(1);
  expect(heard).toEqual(['start']);
  decoded.add(sun);
  play.wait(0.1);
  expect(heard).toContain(`ready with ${sun}`);
});

it('tells once of a picture without which it can not begin, and asks for it until it is here', () => {
  const { play, heard, screen } = garden();
  const toasts = () => play.root.children.filter(({ name }) => name === 'Toast').length;
  const missing: unknown[] = [];
  gameEvents.on('missing', (scene) => missing.push(scene));
  play.platform.failing.add(moon);
  play.wait(3);
  expect([heard, toasts()]).toEqual([['start'], 1]);
  // Passes the retry at about 3 s, which fails too: `missing` is sent again, but no second toast
  // appears.
  play.wait(1);
  expect([toasts(), missing]).toEqual([0, ['Garden', 'Garden']]);
  play.platform.failing.delete(moon);
  play.wait(3);
  expect(heard).toHaveLength(3);

  play.platform.failing.add('late');
  // The scene is ready by now, so this failure is retried without a toast or `missing`.
  screen.setNetWorkSpriteImage('late', screen.light);
  play.wait(1);
  expect([toasts(), missing.length]).toEqual([0, 2]);
});

it.each([
  ['comes at last', false, 'late'],
  ['stays away when another was shown meanwhile', true, moon],
])('waits for a picture that was put on a node and failed, which %s', (_, replaced, shown) => {
  const { play, heard, screen } = garden();
  play.platform.failing.add('late');
  screen.setNetWorkSpriteImage('late', screen.light);
  play.wait(1);
  // Makes `late` no longer the latest picture of `light`, so its retry loads it without a target.
  // `onReady` still waits for it.
  if (replaced) screen.displayNetWorkSpriteImage(screen.light, moon);
  play.platform.failing.delete('late');
  expect(heard).toEqual(['start']);
  play.wait(3);
  expect(heard[1]).toBe(`ready with ${shown}`);
});

it('plays the frames of an animation by their numbers, without the gaps', () => {
  const { play, screen } = garden();
  for (const at of [3, 0, 1]) screen.setNetWorkAnimationFrame(`frame${at}`, 'run', at);
  play.wait(0.2);
  screen.playNetWorkAnimation(screen.light, 'run');
  // Looks at 0.05, 0.15 and 0.25 s, between the changes of frame; index 2 was never filled.
  const shown = [0.05, 0.1, 0.1].map((seconds) => play.wait(seconds) && screen.light.url);
  expect(shown).toEqual(['frame0', 'frame1', 'frame3']);
});

it('plays a prepared animation later, with its own options', () => {
  const { play, screen } = garden();
  screen.setNetWorkAnimationFrames('run', ['left', 'right']);
  play.wait(0.2);
  expect(screen.addNetWorkAnimation(screen.light, 'run', { fps: 5, times: Infinity })).toBe(screen.light);
  expect(screen.light.flipping).toBe(false);
  screen.playNetWorkAnimation(screen.light, 'run');
  // At 5 fps a frame lasts 0.2 s, so 0.1, 0.3 and 0.5 s fall into the first, second and repeated
  // first frame.
  expect([0.1, 0.2, 0.2].map((seconds) => play.wait(seconds) && screen.light.url)).toEqual(['left', 'right', 'left']);
  expect(screen.addNetWorkAnimation(screen.light, 'unknown')).toBeUndefined();
});
