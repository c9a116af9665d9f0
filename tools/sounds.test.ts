import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import spans from '../src/browser/sounds.data.json';
import { musicSeconds } from './sounds/music';

/** The duration of an MP3 (MPEG 1, layer III, no tags), by adding up its frames. */
function seconds(file: Buffer): number {
  const kilobits = [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320];
  let total = 0;
  for (let at = 0; at < file.length; ) {
    if (file.readUInt16BE(at) >> 1 !== 0xfffb >> 1) throw new Error(`No frame at byte ${at}`);
    const header = file[at + 2]!;
    const rate = [44100, 48000, 32000][(header >> 2) & 3]!;
    at += Math.floor((144000 * kilobits[header >> 4]!) / rate) + ((header >> 1) & 1);
    total += 1152 / rate;
  }
  return total;
}

test.each(Object.entries(spans))('%s lies in its file where the player looks for it', (name, span) => {
  const duration = seconds(readFileSync(`public/sound/${name}.mp3`));
  expect(span.start).toBeLessThan(duration / 2);
  if ('end' in span) expect(span.end).toBeLessThan(duration);
});

test('the music loop is as long as the tune', () => {
  expect(spans.bg.end - spans.bg.start).toBeCloseTo(musicSeconds, 5);
});
