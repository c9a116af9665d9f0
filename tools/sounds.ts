/**
 * Makes the game's sounds: `npm run sounds`. The tune stands in `sounds/music.ts`, the short sounds in
 * `sounds/effects.ts`.
 *
 * An MP3 begins with a moment of silence and ends later than what was recorded. So a browser plays each file once, and
 * where in it the sound itself lies goes into `src/browser/sounds.data.json`, in seconds.
 */
import { writeFile } from 'node:fs/promises';
import { createMp3Encoder } from 'wasm-media-encoders';
import { launch } from '../test/browser/chromium';
import { click, clickOut, lose, win } from './sounds/effects';
import { delay, listener, seam } from './sounds/hearing';
import { loudness } from './sounds/loudness';
import { music } from './sounds/music';
import { rate, type Tape } from './sounds/studio';

/** Browsers may differ by some 0.03 s in where an MP3 begins. So the loop goes on before its start and after its end. */
const spare = 0.15;

const browser = await launch();
const page = await browser.newPage();
const places: Record<string, { start: number; end?: number }> = {};
for (const [name, record] of Object.entries({ bg: music, click, clickOut, lose, win })) {
  const tape = record();
  const made = tape.loops ? withSpare(tape) : [tape.left];
  const file = await mp3(made);
  await writeFile(`public/sound/${name}.mp3`, file);

  const heard = await listener(page, file, rate);
  const begins = delay(made[0]!, heard[0]) / rate + (tape.loops ? spare : 0);
  const start = Math.floor(begins * 1000) / 1000;
  const end = Number((start + tape.seconds).toFixed(6));
  places[name] = tape.loops ? { start, end } : { start };

  const peak = heard.flatMap((side) => [...side]).reduce((most, x) => Math.max(most, Math.abs(x)), 0);
  const figures = [
    `${Math.ceil(file.length / 1024)} KB`,
    `loudest moment ${loudness(heard, rate).toFixed(1)} LUFS`,
    `peak ${decibels(peak)}`,
  ];
  if (tape.loops) figures.push(`seam ${decibels(seam(heard[0], Math.round(start * rate), Math.round(end * rate)))}`);
  console.log(`${name}: ${figures.join(', ')}`);
}
await browser.close();
await writeFile('src/browser/sounds.data.json', `${JSON.stringify(places, null, 2)}\n`);

function withSpare({ left, right }: Tape): Float32Array[] {
  const before = Math.round(spare * rate);
  return [left, right].map((side) =>
    Float32Array.from([...side.subarray(-before), ...side, ...side.subarray(0, before)]),
  );
}

async function mp3(channels: Float32Array[]): Promise<Uint8Array> {
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: rate, outputSampleRate: rate, channels: channels.length as 1 | 2, vbrQuality: 4 });
  // Each answer is only lent until the next call.
  return Buffer.concat([encoder.encode(channels).slice(), encoder.finalize().slice()]);
}

function decibels(share: number): string {
  return `${(20 * Math.log10(share)).toFixed(1)} dB`;
}
