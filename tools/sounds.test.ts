import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import places from '../src/browser/sounds.data.json';
import { musicSeconds } from './sounds/music';

/** Adds up the frames of an MP3 of ours (MPEG 1, layer III). */
function seconds(file: Buffer): number {
  const kilobits = [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320];
  let total = 0;
  for (let at = 0; at < file.length; ) {
    if (file.readUInt16BE(at) >> 1 !== 0xfffb >> 1) throw new Error(`No frame at byte ${at}`);
    const kinds = file[at + 2]!;
    const rate = [44100, 48000, 32000][(kinds >> 2) & 3]!;
    at += Math.floor((144000 * kilobits[kinds >> 4]!) / rate) + ((kinds >> 1) & 1);
    total += 1152 / rate;
  }
  return total;
}

test.each(Object.entries(places))('%s lies in its file where the player looks for it', (name, place) => {
  const whole = seconds(readFileSync(`public/sound/${name}.mp3`));
  expect(place.start).toBeLessThan(whole / 2);
  if ('end' in place) expect(place.end).toBeLessThan(whole);
});

test('the music closes where the tune does', () => {
  expect(places.bg.end - places.bg.start).toBeCloseTo(musicSeconds, 5);
});
