/// <reference types="vite/types/importMeta.d.ts" />
/** All levels: each a scene that loads by itself, and the texts of all at once. */
import type { Lazy } from '#engine/loader';
import { type LevelTexts, TextManager } from '#progression/textManager';

const files = import.meta.glob(['./*/*/Level*.ts', '!**/*.pictures.ts']);
const tables = import.meta.glob<LevelTexts>('./*/*/texts.ts', { eager: true, import: 'texts' });

const nameOf = (file: string): string => file.replace(/^.*\/|\.ts$/g, '');

export const scenes: Readonly<Record<string, Lazy>> = Object.fromEntries(
  Object.entries(files).map(([file, load]) => [nameOf(file), load as Lazy]),
);

export const needs = 'levelPictures';

const texts: LevelTexts = Object.assign({}, ...Object.values(tables));

export const opened = (): void => TextManager.instance.loadData(texts);
