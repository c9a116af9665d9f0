import { spawnSync } from 'node:child_process';
import { expect, test } from 'vitest';
import { scripts } from '../package.json';

const run = (...args: string[]) => spawnSync(process.execPath, ['tools/run.js', ...args], { encoding: 'utf8' });

const tools = Object.entries(scripts).flatMap(([script, command]) => {
  const [, tool] = /^node tools\/run\.js (\w+)$/.exec(command) ?? [];
  return tool ? [[script === 'test' ? 'npm test' : `npm run ${script}`, tool] as const] : [];
});

test.each(tools)('%s -- --help shows how to call it', (call, tool) => {
  expect(run(tool, '--help').stdout).toContain(`\n  ${call}`);
});

test('an unknown option is refused in one sentence', () => {
  expect(run('randomPlay', '--fast')).toMatchObject({ status: 2, stderr: "Unknown option '--fast'; see --help\n" });
});
