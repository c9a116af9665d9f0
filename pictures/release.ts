/** The pictures of a build: all drawn, each with a version that changes only when its file does. */
import { copyFileSync, mkdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { pictureBase } from '../src/shell/pictureBase.ts';
import { hashOf } from './cache.ts';
import type { Group } from './register.ts';
import type { PictureStore } from './store.ts';

export interface ReleasedPicture {
  /** Where the game asks for the picture, seen from the page. */
  readonly url: string;
  readonly group: Group;
  /** The drawn file in the cache. */
  readonly file: string;
  /** Six characters of the hash of the file's bytes. */
  readonly version: string;
}

/** The number of pictures from which on the drawing is announced. */
const MANY = 500;

/** Draws all pictures that the cache lacks. Throws one error that lists every broken recipe. */
export async function releasePictures(store: PictureStore): Promise<ReleasedPicture[]> {
  const { pictures, problems } = await store.read();
  throwIfAny(problems);
  const missing = [...pictures.values()].filter((picture) => !store.isDrawn(picture)).length;
  if (missing > MANY)
    console.log(`Drawing ${missing} pictures. The cache keeps them, so this takes minutes only once.`);
  const results = await Promise.allSettled(
    [...pictures.values()].map(async (picture) => {
      const file = await store.fileOf(picture);
      const version = hashOf(readFileSync(file)).slice(0, 6);
      return { url: pictureBase + picture.address, group: picture.group, file, version };
    }),
  );
  throwIfAny(results.flatMap((result) => (result.status === 'rejected' ? [result.reason.message] : [])));
  return results.flatMap((result) => (result.status === 'fulfilled' ? [result.value] : []));
}

function throwIfAny(problems: readonly string[]): void {
  if (problems.length > 0) throw new Error(`Broken recipes:\n${problems.join('\n')}`);
}

/** The versions of one group of pictures, by URL. */
export const versionsOf = (pictures: readonly ReleasedPicture[], wanted: Group): Record<string, string> =>
  Object.fromEntries(pictures.filter(({ group }) => group === wanted).map(({ url, version }) => [url, version]));

export function copyPictures(pictures: readonly ReleasedPicture[], outDir: string): void {
  for (const { url, file } of pictures) {
    const target = join(outDir, url);
    mkdirSync(dirname(target), { recursive: true });
    copyFileSync(file, target);
  }
}
