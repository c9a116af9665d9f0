/** The jobs of the worker process. Each receives the path and the exports of a recipes file. */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { writeAtomically } from './cache';
import { describe } from './describe';
import { cacheNameOf, fileOf } from './files';
import type { Manifest, ManifestEntry } from './manifest';
import { listed, nameOf, type RecipesModule, tablesOf } from './recipes';

export const jobs = {
  describe: (file: string, module: RecipesModule): Promise<Manifest> => describe(tablesOf(file, module)),

  /** Draws one picture into a folder and returns the path of its file. */
  async draw(file: string, module: RecipesModule, { name, address }: ManifestEntry, folder: string): Promise<string> {
    const art = listed(tablesOf(file, module)).find((recipe) => nameOf(recipe) === name)?.art;
    if (!art) throw new Error('The recipe is gone');
    // The recipe may have been saved since its manifest was made, so the name is taken from the drawing itself.
    const path = join(folder, cacheNameOf(art, address));
    // Another job or checkout may have drawn it while this job waited.
    if (!existsSync(path)) await writeAtomically(path, await fileOf(art, address));
    return path;
  },
};
