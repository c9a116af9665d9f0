/** Weighs the pictures of every level, as a build has them. */
import { statSync } from 'node:fs';
import { basename } from 'node:path';
import { PictureStore } from '../../pictures/store';
import { check } from './figures';

/** Prints the weight of the heaviest level. A picture that two levels share counts for the one that draws it. */
export async function benchPictures(): Promise<void> {
  const store = new PictureStore();
  const bytes = new Map<string, number>();
  for (const picture of (await store.read()).pictures.values()) {
    if (picture.group !== 'levels') continue;
    const level = basename(picture.file, '.pictures.ts');
    bytes.set(level, (bytes.get(level) ?? 0) + statSync(await store.fileOf(picture)).size);
  }
  store.close();
  const [heaviest, most] = [...bytes].reduce((a, b) => (b[1] > a[1] ? b : a));
  console.log('In all levels');
  check(`pictures of the heaviest level, ${heaviest}`, most / 1000, 'KB', 200);
}
