// Vitest takes each folder's `plays.ts` as a test file and runs this first, which turns the file's data into tests.
import { expect } from 'vitest';
// Loaded here, where no timeout counts: after a change to the drawing kit, all recipes have to be run for their sizes.
import '../src/start';
import { type LevelPlays, plays } from './plays';

const file: { plays: LevelPlays } = await import(/* @vite-ignore */ expect.getState().testPath!);
plays(file.plays);
