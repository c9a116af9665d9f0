/** What a player's browser makes of a file. */
import type { Page } from 'playwright-core';

/** What comes out of the left and the right speaker. */
export async function listener(page: Page, file: Uint8Array, rate: number): Promise<[Float32Array, Float32Array]> {
  const channels = await page.evaluate(
    async ([file, rate]) => {
      const bytes = await (await fetch(`data:audio/mpeg;base64,${file}`)).arrayBuffer();
      const sound = await new OfflineAudioContext(1, 1, rate).decodeAudioData(bytes);
      return Promise.all(
        Array.from({ length: sound.numberOfChannels }, (_, n) => {
          const reader = new FileReader();
          reader.readAsDataURL(new Blob([sound.getChannelData(n) as Float32Array<ArrayBuffer>]));
          return new Promise<string>((done) => {
            reader.onload = () => done((reader.result as string).split(',')[1]!);
          });
        }),
      );
    },
    [Buffer.from(file).toString('base64'), rate] as const,
  );
  const [left, right = left] = channels.map(
    (channel) => new Float32Array(Uint8Array.from(Buffer.from(channel, 'base64')).buffer),
  );
  return [left!, right!];
}

/** By how many samples `heard` comes after `made`: where the two look most alike. */
export function delay(made: Float32Array, heard: Float32Array): number {
  let [best, most] = [0, 0];
  for (let by = 0; by < 3000; by++) {
    let alike = 0;
    for (let i = 0; i < 20000 && i < made.length; i++) alike += made[i]! * (heard[i + by] ?? 0);
    if (alike > most) [best, most] = [by, alike];
  }
  return best;
}

/** How much what follows the loop's end in the file differs from its start, which follows when it is played. */
export function seam(heard: Float32Array, start: number, end: number): number {
  let [difference, whole] = [0, 0];
  for (let i = 0; i < 2000; i++) {
    difference += (heard[start + i]! - heard[end + i]!) ** 2;
    whole += heard[start + i]! ** 2;
  }
  return Math.sqrt(difference / whole);
}
