// The resource host's files, drawn when asked for.
import { createHash } from 'node:crypto';
import { recipes } from './host';
import { png, svgOf } from './kit/render';

export const addresses = (): string[] => [...recipes.keys()];

/** The picture at an address, if there is a recipe for it: a mark that changes when the picture does, and its file. */
export function pictureAt(address: string): { mark: string; file: () => Promise<Uint8Array> } | undefined {
  const art = recipes.get(address)?.art;
  return art && { mark: `"${createHash('sha1').update(svgOf(art)).digest('hex')}"`, file: () => png(art) };
}
