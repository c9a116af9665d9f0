/// <reference types="vite/types/importMeta.d.ts" />
/** All levels: each a scene that loads by itself, and brings its texts and what is known of its pictures. */
import type { Lazy } from '#engine/loader';

const files = import.meta.glob(['./*/*/Level*.ts', '!**/*.pictures.ts'], { query: '?complete' });

const nameOf = (file: string): string => file.replace(/^.*\/|\.ts.*$/g, '');

export const scenes: Readonly<Record<string, Lazy>> = Object.fromEntries(
  Object.entries(files).map(([file, load]) => [nameOf(file), load as Lazy]),
);
