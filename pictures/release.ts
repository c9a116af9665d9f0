/** The pictures of a build: all drawn, each in a file whose name changes only when the file does. */
import { copyFileSync, mkdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { withVersion } from '../src/engine/withVersion.ts';
import { pictureBase } from '../src/shell/pictureBase.ts';
import { hashOf } from './cache.ts';
import type { PictureStore } from './store.ts';

export interface ReleasedPicture {
  /** The path at which the game asks for the picture, below `pictureBase`. */
  readonly address: string;
  /** The drawn file in the cache. */
  readonly file: string;
  /** Six characters of the hash of the file's bytes. Undefined for a file that a host reads by its path. */
  readonly version: string | undefined;
}

/** The number of pictures from which on the drawing is announced. */
const MANY = 500;

/** The folder of the files that hosts read by their paths. */
const FOR_HOSTS = 'tt/';

/** Draws all pictures that the cache lacks. Throws one error that lists every broken recipe. */
export async function releasePictures(store: PictureStore): Promise<ReleasedPicture[]> {
  const { pictures, problems } = await store.read();
  throwIfAny(problems);
  const missing = [...pictures.values()].filter((picture) => !store.isDrawn(picture)).length;
  if (missing > MANY)
    console.log(`Drawing ${missing} pictures. The cache keeps them, so this takes minutes only once.`);
  const results = await Promise.allSettled(
    [...pictures.values()].map(async (picture) => {
      const { address } = picture;
      const file = await store.fileOf(picture);
      const version = address.startsWith(FOR_HOSTS) ? undefined : hashOf(readFileSync(file)).slice(0, 6);
      return { address, file, version };
    }),
  );
  throwIfAny(results.flatMap((result) => (result.status === 'rejected' ? [result.reason.message] : [])));
  return results.flatMap((result) => (result.status === 'fulfilled' ? [result.value] : []));
}

function throwIfAny(problems: readonly string[]): void {
  if (problems.length > 0) throw new Error(`Broken recipes:\n${problems.join('\n')}`);
}

/** A copy of the tables in which each released picture has its version among its marks. */
export function withVersions<T>(tables: T, released: readonly ReleasedPicture[]): T {
  const versions = new Map(released.map(({ address, version }) => [address, version]));
  const copy = (value: unknown): unknown => {
    if (!Array.isArray(value))
      return Object.fromEntries(Object.entries(value as object).map(([key, one]) => [key, copy(one)]));
    if (typeof value[0] !== 'string') return value.map(copy);
    const version = versions.get(value[0]);
    return version ? [...value, version] : value;
  };
  return copy(tables) as T;
}

export function copyPictures(pictures: readonly ReleasedPicture[], outDir: string): void {
  for (const { address, file, version } of pictures) {
    const target = join(outDir, pictureBase, withVersion(address, version));
    mkdirSync(dirname(target), { recursive: true });
    copyFileSync(file, target);
  }
}
