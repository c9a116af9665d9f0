/**
 * Plays the examples of the pages on rules: each has the parts of a scene, a rule, and plays that must pass. The README
 * has plays of a level.
 */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { registerPictures } from '#catalogue/resUtils';
import * as kit from '#kit';
import type { Level } from '#level/level';
import { open } from '#play';
import { openWith, playing } from './plays';
import type { Plays } from './table';

interface Example {
  readonly plays: Plays;
  readonly ExampleLevel: abstract new () => Level & { openTouch(): void };
}

/** Returns the source of a module that exports the level of an example, and its plays. */
function moduleOf(example: string, base: string): string {
  const {
    Parts = '',
    Rule = '',
    Method = '',
    Plays = '',
  } = Object.fromEntries(
    example
      .split(/^\/\/ (?=(?:Parts|Rule|Method|Plays)\n)/m)
      .map((section) => [section.split('\n', 1)[0], section.replace(/.*/, '')]),
  );
  const used = (names: string[]) => names.filter((name) => new RegExp(`\\b${name}\\b`).test(example)).join(', ');
  const parts = [...Parts.matchAll(/(\w+): (?:\w+\(|\[)/g)].map(([, name = '']) => name);
  return `import { ${used(Object.keys(kit))}, levelScene, ${base} } from '#kit';
    export class ExampleLevel extends ${base}.on(levelScene('例子', {${Parts}})) {
      openTouch() { const { ${used([...new Set(parts)])} } = this; ${Rule} }
      ${Method}
    }
    export const plays = {${Plays}};`;
}

const lineOf = (text: string, index: number): number => text.slice(0, index).split('\n').length;

const folder = resolve('.tmp/examples');
mkdirSync(folder, { recursive: true });
for (const [page, base] of Object.entries({ rules: 'KaLevel', 'write-level': 'WriteLevel' })) {
  const text = readFileSync(`docs/${page}.md`, 'utf8');
  const keys = [...text.matchAll(/['`](\w+)['`]/g)].map(
    ([, key = '']) => [key, [`scenes/TriedLevel/${key}.png`, 100, 100]] as const,
  );
  // Every word in quotes may be the key of a picture, 100 units wide and high.
  registerPictures({ TriedLevel: Object.fromEntries(keys) }, {});
  for (const { 1: example = '', index } of text.matchAll(/^```ts\n(\/\/ Parts\n.*?)^```/gms)) {
    const file = `${folder}/${page}-${index}.ts`;
    writeFileSync(file, moduleOf(example, base));
    const { ExampleLevel, plays }: Example = await import(/* @vite-ignore */ file);
    const wire = (level: Level & { openTouch(): void }) => ExampleLevel.prototype.openTouch.call(level);
    playing(`docs/${page}.md:${lineOf(text, index)}`, (setup) => openWith(ExampleLevel, wire, setup), plays);
  }
}

const readme = readFileSync('README.md', 'utf8');
for (const [, level = '', rows = ''] of readme.matchAll(/`(Level\w+)`:\n\n```ts\n(.*?)```/gs))
  playing(
    `README.md: ${level}`,
    (setup) => open(level, setup),
    Object.fromEntries(Array.from(rows.matchAll(/'(.+)': '(.*)'/g), ([, play, outcome]) => [play, outcome])),
  );
