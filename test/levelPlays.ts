/** The plays of all levels, for the tests and for the tools. */
import type { LevelPlays } from './plays';

const tables = import.meta.glob<LevelPlays>('/src/game/level/levels/**/plays.ts', { eager: true, import: 'plays' });

const levelPlays: LevelPlays = Object.assign({}, ...Object.values(tables));

/** The sentences of a level's first play that ends in a win. */
export const solutionOf = (level: string): string | undefined =>
  Object.entries(levelPlays[level] ?? {}).find(([, outcome]) => outcome.split(' ').includes('won'))?.[0];
