/// <reference types="vite/types/importMeta.d.ts" />
/** All levels: each a scene that loads by itself, their texts and their table of pictures at once. */
import sizes from 'virtual:pictures/levels';
import { addressOf, namedTables, withBorrowed } from '#catalogue/addresses';
import { registerPictures } from '#catalogue/resUtils';
import type { Lazy } from '#engine/loader';
import { type LevelTexts, TextManager } from '#progression/textManager';
// All levels are written with it: so each of them needs one request alone.
import '#kit';

const files = import.meta.glob(['./*/*/Level*.ts', '!**/*.pictures.ts']);
const tables = import.meta.glob<LevelTexts>('./*/*/texts.ts', { eager: true, import: 'texts' });

const nameOf = (file: string): string => file.replace(/^.*\/|\.ts$/g, '');

export const scenes: Readonly<Record<string, Lazy>> = Object.fromEntries(
  Object.entries(files).map(([file, load]) => [nameOf(file), load as Lazy]),
);

/** The catalogue outlives a start of the game, so thousands of plays need to register the pictures only once. */
let registered = false;

export function opened(): void {
  if (!registered) registerPictures(withBorrowed(sizes), namedTables, addressOf);
  registered = true;
  TextManager.instance.loadData(Object.assign({}, ...Object.values(tables)));
}
