/** The plays of all levels, for the tests and for the tools. */
import type { LevelPlays } from './plays';
import { solutionIn } from './table';

const tables = import.meta.glob<LevelPlays>('/src/levels/**/plays.ts', { eager: true, import: 'plays' });

const levelPlays: LevelPlays = Object.assign({}, ...Object.values(tables));

/** The sentences of a level's first play that ends in a win. */
export const solutionOf = (level: string): string | undefined => solutionIn(levelPlays[level] ?? {});
