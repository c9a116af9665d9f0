// Vitest takes each folder's `plays.ts` as a test file and runs this first, which turns the file's data into tests.
import { expect } from 'vitest';
import { type LevelPlays, plays } from './plays';

const file: { plays: LevelPlays } = await import(/* @vite-ignore */ expect.getState().testPath!);
plays(file.plays);
