import { expect, it } from 'vitest';
import { importModule } from './importModule';

/** A lazy import that hangs, and whose source names a chunk with this code. */
function hanging(code: string): () => Promise<object> {
  // The closing comment takes the query that a retry appends.
  const address = `data:text/javascript,${encodeURIComponent(`${code}//`)}`;
  return Object.assign(() => new Promise<object>(() => {}), { toString: () => `() => import("${address}")` });
}

it.each([
  ['is only imported lazily', 'export class Level {}'],
  [
    'is imported statically too',
    'export const t = class {}, n = Object.defineProperty({ Level: t }, Symbol.toStringTag, { value: "Module" })',
  ],
])('gives the exports of a module that hung at the next try, if it %s', async (_, code) => {
  const load = hanging(code);
  await expect(importModule(load, 0.01)).rejects.toThrow('No answer');
  expect(await importModule(load, 10)).toHaveProperty('Level', expect.any(Function));
});
