import { readdirSync, statSync } from 'node:fs';
import { parseArgs } from 'node:util';
import type { Size } from '#engine/geometry';
import { LEVELS, parseLevelName } from '../../test/levelFolders';

/** One screenshot that is asked for. */
export interface Shot {
  /** A level's or a scene's name, or a dialog's path. */
  readonly name: string;
  /** The sentences that are played before the screenshot. May be empty. */
  readonly after: string;
  /** The window, in CSS pixels. */
  readonly size: Size;
  /** Whether coordinates are laid over the screenshot. */
  readonly grid: boolean;
}

export const PHONE: Size = { width: 390, height: 664 };
const ALL_SIZES = [PHONE, { width: 360, height: 800 }, { width: 1440, height: 900 }];

/** Closes the dialog of a level whose characters the player can name. */
const CLOSE_NAMES = 'tap directStart';

/** The shots that the arguments of `npm run look` ask for. Throws if they ask for none, or for an unknown option. */
export async function shotsFor(
  args: string[],
  solutionOf: (level: string) => Promise<string | undefined>,
): Promise<Shot[]> {
  const { values, positionals } = parseArgs({
    args,
    allowPositionals: true,
    options: {
      sizes: { type: 'boolean' },
      after: { type: 'string' },
      won: { type: 'boolean' },
      grid: { type: 'boolean' },
    },
  });
  if (positionals.length === 0) throw new Error('What shall we look at? npm run look -- LevelKa9_3');
  const shots: Shot[] = [];
  for (const positional of positionals) {
    const [word = '', ...sentences] = positional.split(' ');
    for (const name of levelsIn(word) ?? [word]) {
      const plays = [sentences.join(' ') || (values.after ?? '')];
      if (values.won && sentences.length === 0 && parseLevelName(name)) {
        const solution = await solutionOf(name);
        if (!solution) throw new Error(`No play wins ${name}`);
        // The dialog for names would hide the level.
        if (solution.startsWith(CLOSE_NAMES)) plays[0] ||= CLOSE_NAMES;
        plays.push(`${solution}, wait 0.5`);
      }
      for (const after of plays)
        for (const size of values.sizes ? ALL_SIZES : [PHONE])
          shots.push({ name, after, size, grid: values.grid ?? false });
    }
  }
  return shots;
}

/** The levels of a folder, by number. `path` starts at the project's root or at `LEVELS`. Undefined for no folder. */
function levelsIn(path: string): string[] | undefined {
  if (!path.includes('/')) return undefined;
  const folder = [path, `${LEVELS}/${path}`].find((one) => statSync(one, { throwIfNoEntry: false })?.isDirectory());
  if (!folder) return undefined;
  const levels = readdirSync(folder).flatMap((file) => /^(Level\w+)\.ts$/.exec(file)?.[1] ?? []);
  if (levels.length === 0) throw new Error(`There is no level in ${folder}`);
  return levels.sort((a, b) => a.localeCompare(b, 'en', { numeric: true }));
}
