/** Tells the dev server, which runs without a file watcher, which of its modules are out of date. */
import { resolve } from 'node:path';
import type { ViteDevServer } from 'vite';
import { LEVELS } from '../../test/levelFolders';
import type { Change } from './changes';

/** The modules that list the files of the levels with `import.meta.glob`. */
const LISTS = [`${LEVELS}/index.ts`, 'test/levelPlays.ts'];
const LEVEL_SIZES = '\0virtual:pictures/levels';

/** Whether the look server has loaded this file itself, so that only a new server would see a change. */
export function needsNewServer(server: ViteDevServer, { file }: Change): boolean {
  const ofTheGame = /^(src\/|pictures\/.+\/|index\.html$)/.test(file);
  return !ofTheGame || server.config.configFileDependencies.includes(resolve(file));
}

/** Whether the open page can't take the change. A page can import the levels anew, but nothing that they stand on. */
export const needsNewPage = ({ file }: Change): boolean => !file.startsWith(`${LEVELS}/Level`);

/**
 * Makes the server compile the changed files again. They and all that import them get new URLs, since a page never
 * loads one URL twice.
 */
export function invalidate(server: ViteDevServer, changes: readonly Change[]): void {
  const listed = changes.filter(({ edited }) => !edited);
  const files = [...changes.map(({ file }) => file), ...(listed.length > 0 ? LISTS : [])];
  const now = Date.now();
  for (const { moduleGraph } of Object.values(server.environments)) {
    // With a file more or less, any import may lead elsewhere.
    if (listed.some(needsNewPage)) moduleGraph.invalidateAll();
    const modules = files.flatMap((file) => [...(moduleGraph.getModulesByFile(resolve(file)) ?? [])]);
    const seen = new Set<(typeof modules)[number]>();
    for (const module of [...modules, moduleGraph.getModuleById(LEVEL_SIZES)])
      if (module) moduleGraph.invalidateModule(module, seen, now, true);
  }
}

/** The present URL of `src/start.ts`, which imports the levels. */
export async function startUrl(server: ViteDevServer): Promise<string> {
  const module = await server.environments.client.moduleGraph.getModuleByUrl('/src/start.ts');
  return `/src/start.ts?t=${module?.lastHMRTimestamp}`;
}
