import { expect, it } from 'vitest';
import { wrapComments } from './wrapComments';

const words = (count: number) => Array.from({ length: count }, () => 'word').join(' ');

it.each([
  ['a long line', `  // ${words(25)}`, `  // ${words(23)}\n  // ${words(2)}`],
  ['a break in mid-line', '// The cat\n// sleeps. So\n// does the dog.', '// The cat sleeps. So does the dog.'],
  ['a long doc comment', `/** ${words(24)} */`, `/**\n * ${words(23)}\n * word\n */`],
  ['a short doc comment', '  /**\n   * The cat\n   * sleeps.\n   */', '  /** The cat sleeps. */'],
  [
    'items of a list',
    `// Cats:\n// - ${words(24)}\n// - one\n//   two`,
    `// Cats:\n// - ${words(23)}\n//   word\n// - one two`,
  ],
  [
    'parameters',
    '/**\n * Sleeps.\n * @param a the\n * cat\n * @param b\n */',
    '/**\n * Sleeps.\n * @param a the cat\n * @param b\n */',
  ],
])('wraps %s', (_, source, wrapped) => {
  expect(wrapComments(`${source}\nrun();\n`)).toBe(`${wrapped}\nrun();\n`);
  expect(wrapComments(`${wrapped}\nrun();\n`)).toBe(`${wrapped}\nrun();\n`);
});

it.each([
  ['an example', '/**\n * Runs.\n * @example\n * run(a);\n * run(b);\n */'],
  ['indented lines', '// Runs it:\n//   run a\n//   run b'],
  ['instructions to tools', `/// <reference types="${words(30)}" />\n// biome-ignore lint/a/b: c\n// Why`],
  ['text in code', `const a = \`\n// one\n// two\n\`; // ${words(30)}`],
])('leaves %s alone', (_, source) => {
  expect(wrapComments(`${source}\nrun();\n`)).toBe(`${source}\nrun();\n`);
});
