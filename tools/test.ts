// Checks types and lint, and runs all tests:
//   npm test
//   npm test -- src/engine     these tests alone. All arguments go to Vitest; `npx vitest --help` lists them
//
// Types and lint are checked beside the tests, and what they find is printed at the end.
import { spawn } from 'node:child_process';
import { text } from 'node:stream/consumers';
import { allCores, PictureStore } from '../pictures/store';

// The runner of tools has set it to "development".
const { NODE_ENV: _, ...env } = process.env;

/** Runs a script of package.json or a package's command. Returns whether it succeeded, and its output if it is kept. */
async function npm(args: readonly string[], output: 'shown' | 'kept'): Promise<{ ok: boolean; output: string }> {
  const stdio = output === 'shown' ? 'inherit' : 'pipe';
  const child = spawn('npm', ['--silent', ...args], { env, stdio, shell: process.platform === 'win32' });
  const closed = new Promise<boolean>((resolve, reject) => {
    child.on('close', (code) => resolve(code === 0));
    child.on('error', reject);
  });
  const texts = await Promise.all([child.stdout, child.stderr].map((stream) => stream && text(stream)));
  return { ok: await closed, output: texts.join('') };
}

const checking = npm(['run', 'check'], 'kept');
// Vitest's projects and many tests need the sizes of all pictures. In an empty cache, each would work them out anew.
const store = new PictureStore(undefined, allCores());
await store.read();
store.close();
const tests = await npm(['exec', '--', 'vitest', 'run', ...process.argv.slice(2)], 'shown');
const check = await checking;
console.log(check.ok ? 'Types and lint: passed' : `${check.output}\nTypes and lint: FAILED, see above`);
if (!tests.ok) console.log('Tests: FAILED, see above');
if (!tests.ok || !check.ok) process.exitCode = 1;
