/** Helpers for `.cache`, which several checkouts use at once: each file in it is named by a hash of its inputs. */
import { createHash, randomUUID } from 'node:crypto';
import { mkdir, rename, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';

export function hashOf(...inputs: readonly (string | Uint8Array)[]): string {
  const hash = createHash('sha1');
  for (const input of inputs) hash.update(input).update('\0');
  return hash.digest('hex');
}

/** Writes a file so that no other process can read half of it. */
export async function writeAtomically(file: string, content: string | Uint8Array): Promise<void> {
  await mkdir(dirname(file), { recursive: true });
  const unfinished = `${file}.${randomUUID()}`;
  await writeFile(unfinished, content);
  await rename(unfinished, file);
}
