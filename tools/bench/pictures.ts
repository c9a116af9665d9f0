/** Weighs the pictures of every level, as a build has them. */
import { statSync } from 'node:fs';
import { basename } from 'node:path';
import { PictureStore } from '../../pictures/store';
import { check } from './figures';

/** The most that the pictures of a level may weigh, in KB. */
export const HEAVIEST = 200;

/** The weight of each level's pictures in KB. A picture that two levels share counts for the one that draws it. */
export async function weighLevels(): Promise<Map<string, number>> {
  const store = new PictureStore();
  const weights = new Map<string, number>();
  for (const picture of (await store.read()).pictures.values()) {
    if (picture.group !== 'levels') continue;
    const level = basename(picture.file, '.pictures.ts');
    weights.set(level, (weights.get(level) ?? 0) + statSync(await store.fileOf(picture)).size / 1000);
  }
  store.close();
  return weights;
}

/** Prints the weight of the heaviest level. */
export async function benchPictures(): Promise<void> {
  const [heaviest, most] = [...(await weighLevels())].reduce((a, b) => (b[1] > a[1] ? b : a));
  console.log('In all levels');
  check(`pictures of the heaviest level, ${heaviest}`, most, 'KB', HEAVIEST);
}
