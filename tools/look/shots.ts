import { readdirSync, statSync } from 'node:fs';
import type { Size } from '#engine/geometry';
import { LEVELS, levelAt, parseLevelName } from '../../test/levelFolders';

/** What a call of `npm run look` asks for: its names and options. */
export interface Call {
  readonly names: readonly string[];
  readonly after?: string;
  readonly won?: boolean;
  readonly grid?: boolean;
  readonly sizes?: boolean;
  readonly film?: boolean;
  readonly stop?: boolean;
}

/** One screenshot that is asked for, or one film. */
export interface Shot {
  /** A level's or a scene's name, or a dialog's path. */
  readonly name: string;
  /** The sentences that are played before the screenshot. May be empty. A film shows the last one. */
  readonly after: string;
  /** The window, in CSS pixels. */
  readonly size: Size;
  /** Whether coordinates are laid over the screenshot. */
  readonly grid: boolean;
  readonly film: boolean;
  /** Whether the sentences win the level, and its ending is played too, up to the result dialog. */
  readonly ending: boolean;
}

export const PHONE: Size = { width: 390, height: 664 };
/** As narrow as a phone may be: all that a level needs can be seen, and a film is a sheet of two rows. */
const FILM: Size = { width: 306, height: 664 };
const ALL_SIZES = [PHONE, { width: 360, height: 800 }, { width: 1440, height: 900 }];

/** Closes the dialog of a level whose characters the player can name. */
const CLOSE_NAMES = 'tap directStart';

/** The shots that a call asks for. Throws if a folder has no level, or if no play wins a level. */
export async function shotsFor(
  { names, after = '', won, grid = false, sizes, film = false }: Call,
  solutionOf: (level: string) => Promise<string | undefined>,
): Promise<Shot[]> {
  if (film && (won || sizes)) throw new Error('--film goes with neither --won nor --sizes');
  const shots: Shot[] = [];
  for (const asked of names) {
    const [word = '', ...sentences] = asked.split(' ');
    for (const name of levelsIn(word) ?? [levelAt(word)]) {
      const plays = [sentences.join(' ') || after];
      let solution: string | undefined;
      if (won && sentences.length === 0 && parseLevelName(name)) {
        solution = await solutionOf(name);
        if (!solution) throw new Error(`No play wins ${name}`);
        // The dialog for names would hide the level.
        if (solution.startsWith(CLOSE_NAMES)) plays[0] ||= CLOSE_NAMES;
        plays.push(solution);
      }
      if (film && !plays[0]) throw new Error(`What is done in the film? --film "${name} tap 0/0"`);
      for (const play of plays)
        for (const size of film ? [FILM] : sizes ? ALL_SIZES : [PHONE])
          shots.push({ name, after: play, size, grid: grid || film, film, ending: play === solution });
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
