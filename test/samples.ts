/** The levels of `test/samples`: each shows how some operations or a small game that no level has are used. */
import type { Plays } from './table';

/** The file of a sample: it exports the level, under the file's name, and its plays. */
interface Sample {
  readonly plays: Plays;
  /** A sound whose number is a matter of chance, so that the outcomes of the plays leave it out. Default: none. */
  readonly unheard?: string;
}

const files = import.meta.glob<Sample>(['./samples/*.ts', '!**/*.pictures.ts']);

/** Loads each sample, by its name. */
export const samples: Readonly<Record<string, () => Promise<Sample>>> = Object.fromEntries(
  Object.entries(files).map(([file, load]) => [file.replace(/^.*\/|\.ts$/g, ''), load]),
);
