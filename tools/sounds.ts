// Synthesises the game's sounds into public/sound, from tools/sounds/music.ts and tools/sounds/effects.ts:
//   npm run sounds
//
// Encoding an MP3 adds silence at both ends. So each file is decoded in a browser, and the position of the sound within
// it is written to src/browser/sounds.data.json, in seconds.
import { writeFile } from 'node:fs/promises';
import { parseArgs } from 'node:util';
import { createMp3Encoder } from 'wasm-media-encoders';
import { launch } from '../test/browser/chromium';
import { decodeInBrowser, delayOf, seamError } from './sounds/decoding';
import { build, click, clickOut, lose, stone, upgrade, win } from './sounds/effects';
import { loudness } from './sounds/loudness';
import { music } from './sounds/music';
import { sampleRate, type Track } from './sounds/track';

/**
 * Seconds by which a loop is continued before its start and after its end: browsers differ by about 0.03 s in where an
 * MP3 offset.
 */
const loopMargin = 0.15;

parseArgs();
const browser = await launch();
const page = await browser.newPage();
const spans: Record<string, { start: number; end?: number }> = {};
for (const [name, synthesise] of Object.entries({ bg: music, click, clickOut, lose, win, upgrade, build, stone })) {
  const track = synthesise();
  const samples = track.loops ? withLoopMargin(track) : [track.left];
  const file = await mp3(samples);
  await writeFile(`public/sound/${name}.mp3`, file);

  const decoded = await decodeInBrowser(page, file, sampleRate);
  const offset = delayOf(samples[0]!, decoded[0]) / sampleRate + (track.loops ? loopMargin : 0);
  const start = Math.floor(offset * 1000) / 1000;
  const end = Number((start + track.seconds).toFixed(6));
  spans[name] = track.loops ? { start, end } : { start };

  const peak = decoded.flatMap((side) => [...side]).reduce((most, x) => Math.max(most, Math.abs(x)), 0);
  const figures = [
    `${Math.ceil(file.length / 1024)} KB`,
    `loudest moment ${loudness(decoded, sampleRate).toFixed(1)} LUFS`,
    `peak ${decibels(peak)}`,
  ];
  if (track.loops)
    figures.push(
      `seam ${decibels(seamError(decoded[0], Math.round(start * sampleRate), Math.round(end * sampleRate)))}`,
    );
  console.log(`${name}: ${figures.join(', ')}`);
}
await browser.close();
await writeFile('src/browser/sounds.data.json', `${JSON.stringify(spans, null, 2)}\n`);

function withLoopMargin({ left, right }: Track): Float32Array[] {
  const before = Math.round(loopMargin * sampleRate);
  return [left, right].map((side) =>
    Float32Array.from([...side.subarray(-before), ...side, ...side.subarray(0, before)]),
  );
}

async function mp3(channels: Float32Array[]): Promise<Uint8Array> {
  const encoder = await createMp3Encoder();
  encoder.configure({
    sampleRate: sampleRate,
    outputSampleRate: sampleRate,
    channels: channels.length as 1 | 2,
    vbrQuality: 4,
  });
  // The encoder reuses its buffer, so each result is copied.
  return Buffer.concat([encoder.encode(channels).slice(), encoder.finalize().slice()]);
}

function decibels(ratio: number): string {
  return `${(20 * Math.log10(ratio)).toFixed(1)} dB`;
}
