// The resource host's files, drawn when asked for.
import { createHash, randomUUID } from 'node:crypto';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';
import { recipes } from './host';
import { png, svgOf } from './kit/render';

export const addresses = (): string[] => [...recipes.keys()];

/** The picture at an address, if there is a recipe for it: a mark that changes when the picture does, and its file. */
export function pictureAt(address: string): { mark: string; file: () => Promise<Uint8Array> } | undefined {
  const art = recipes.get(address)?.art;
  if (!art) return undefined;
  // How it is drawn counts too.
  const mark = createHash('sha1').update(svgOf(art)).update(`${png}`).digest('hex');
  return { mark: `"${mark}"`, file: () => kept(mark, () => png(art)) };
}

/** Each picture is drawn once on a machine: whoever opens a level needs dozens. */
async function kept(mark: string, draw: () => Promise<Uint8Array>): Promise<Uint8Array> {
  const file = `.cache/pictures/${mark}.png`;
  try {
    return await readFile(file);
  } catch {
    const picture = await draw();
    await mkdir(dirname(file), { recursive: true });
    // Nobody may read half a picture, and two may be drawing the same one.
    const unfinished = `${file}.${randomUUID()}`;
    await writeFile(unfinished, picture);
    await rename(unfinished, file);
    return picture;
  }
}
