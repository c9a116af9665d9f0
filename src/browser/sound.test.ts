/*
 * Checks that a pause outlasts the loading of the music, when there is no source yet to hold.
 * Stubs take the place of Web Audio and `fetch`, and record the speed of each source that starts.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { Sound } from './sound';

afterEach(() => vi.unstubAllGlobals());

/** A page whose sounds load and play, and the speed of each that is sounding. */
function page() {
  const speeds: { value: number }[] = [];
  vi.stubGlobal(
    'AudioContext',
    class {
      state = 'running';
      decodeAudioData = async () => ({});
    },
  );
  vi.stubGlobal(
    'AudioBufferSourceNode',
    class {
      playbackRate = { value: 1 };
      connect() {}
      start() {
        // Keeps the object itself, not its number, so that a later `hold` shows in `speeds`.
        speeds.push(this.playbackRate);
      }
    },
  );
  vi.stubGlobal('fetch', async () => new Response('sound'));
  return { sound: new Sound(), speeds };
}

it.each([
  ['before the first touch', (sound: Sound) => [() => sound.pause('music', true), () => sound.allow()]],
  ['while it loads', (sound: Sound) => [() => sound.allow(), () => sound.pause('music', true)]],
])('keeps music silent that is paused %s, until it is resumed', async (_, steps) => {
  const { sound, speeds } = page();
  sound.music('bg');
  for (const step of steps(sound)) step();
  // A source starts at 1 and is held just after, so this waits for 0.
  await vi.waitFor(() => expect(speeds).toEqual([{ value: 0 }]), 60_000);
  sound.pause('music', false);
  expect(speeds).toEqual([{ value: 1 }]);
});
