/** The plays of all levels, for the tests and for the tools. */
import type { LevelPlays } from './plays';

const tables = import.meta.glob<LevelPlays>('/src/game/level/levels/**/plays.ts', { eager: true, import: 'plays' });

export const levelPlays: LevelPlays = Object.assign({}, ...Object.values(tables));

/** The first play of a level that ends in a win. */
export const solutionOf = (level: string): string | undefined =>
  Object.entries(levelPlays[level] ?? {}).find(([, outcome]) => outcome.split(' ').includes('won'))?.[0];
