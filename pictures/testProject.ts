import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import { onTestFinished } from 'vitest';

/**
 * A folder with a few source files and an empty cache, for one test. It lies in `.tmp`, where `#draw` can be imported.
 */
export function testProject(files: Readonly<Record<string, string>>) {
  mkdirSync('.tmp', { recursive: true });
  const root = mkdtempSync(resolve('.tmp/pictures-'));
  onTestFinished(() => rmSync(root, { recursive: true, force: true, maxRetries: 3 }));
  const write = (file: string, text: string) => {
    mkdirSync(dirname(join(root, file)), { recursive: true });
    writeFileSync(join(root, file), text);
  };
  for (const [file, text] of Object.entries(files)) write(file, text);
  return { root, write, remove: (file: string) => rmSync(join(root, file)) };
}

/** The text of a recipes file whose `pictures` are these properties. */
export const recipes = (properties: string, preamble = ''): string => `
  import { Art, draw, oval, rect } from '#draw';
  ${preamble}
  export const pictures = { ${properties} };`;

/**
 * A drawing that makes the renderer abort its process: a half-transparent shape far outside the bounds that it claims.
 */
export const FATAL = `new Art(rect(9, 9, 'red').box, {
  type: 'shape',
  tag: 'rect',
  geometry: 'x="900" width="9" height="9" opacity="0.5"',
  fill: 'red',
  bounds: rect(9, 9, 'red').box,
}).plain()`;
