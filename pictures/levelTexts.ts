import { readFileSync } from 'node:fs';
import { parseSync, Visitor } from 'vite';

/** The code of a level's row in a folder's `texts.ts`, or `undefined` if it has none. */
export function rowOf(level: string, file: string): string {
  const code = readFileSync(file, 'utf8');
  let row = 'undefined';
  new Visitor({
    Property({ key, value }) {
      if (key.type === 'Identifier' && key.name === level) row = code.slice(value.start, value.end);
    },
  }).visit(parseSync(file, code).program);
  return row;
}
