// Decodes an MP3 as a player's browser does, and measures the result.
import type { Page } from 'playwright-core';

/**
 * The samples of an MP3's left and right channel, as the page's browser decodes them. A mono file gives the same twice.
 */
export async function decodeInBrowser(
  page: Page,
  file: Uint8Array,
  sampleRate: number,
): Promise<[Float32Array, Float32Array]> {
  const channels = await page.evaluate(
    async ([file, sampleRate]) => {
      const bytes = await (await fetch(`data:audio/mpeg;base64,${file}`)).arrayBuffer();
      const sound = await new OfflineAudioContext(1, 1, sampleRate).decodeAudioData(bytes);
      return Promise.all(
        Array.from({ length: sound.numberOfChannels }, (_, n) => {
          const reader = new FileReader();
          reader.readAsDataURL(new Blob([sound.getChannelData(n) as Float32Array<ArrayBuffer>]));
          return new Promise<string>((resolve) => {
            reader.onload = () => resolve((reader.result as string).split(',')[1]!);
          });
        }),
      );
    },
    [Buffer.from(file).toString('base64'), sampleRate] as const,
  );
  const [left, right = left] = channels.map(
    (channel) => new Float32Array(Uint8Array.from(Buffer.from(channel, 'base64')).buffer),
  );
  return [left!, right!];
}

/** The number of samples by which `decoded` lags behind `original`, found by cross-correlation. */
export function delayOf(original: Float32Array, decoded: Float32Array): number {
  let [best, highest] = [0, 0];
  for (let shift = 0; shift < 3000; shift++) {
    let correlation = 0;
    for (let i = 0; i < 20000 && i < original.length; i++) correlation += original[i]! * (decoded[i + shift] ?? 0);
    if (correlation > highest) [best, highest] = [shift, correlation];
  }
  return best;
}

/**
 * How audible a loop's jump is: the difference between the samples after `end` and those after `start`, as a ratio to
 * the signal. 0 is seamless.
 */
export function seamError(decoded: Float32Array, start: number, end: number): number {
  let [difference, energy] = [0, 0];
  for (let i = 0; i < 2000; i++) {
    difference += (decoded[start + i]! - decoded[end + i]!) ** 2;
    energy += decoded[start + i]! ** 2;
  }
  return Math.sqrt(difference / energy);
}
