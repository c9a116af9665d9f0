import { expect, it } from 'vitest';
import { show } from '#play';
import { Component } from './component';
import { erase, read, write } from './storage';

it.each([
  ['forbidden', ['getItem', 'setItem', 'removeItem'], ''],
  ['full', ['setItem'], 'old'],
] as const)('keeps values in memory when the storage is %s, and warns once', (_, calls, untouched) => {
  const { platform } = show(class extends Component {}, { stored: { level: '3', keys: '2', name: 'old' } });
  for (const call of calls) {
    platform.storage[call] = () => {
      throw new Error('refused');
    };
  }
  write('level', '4');
  write('keys', '1');
  erase('keys');
  expect(['level', 'keys', 'name'].map(read)).toEqual(['4', '', untouched]);
  expect(platform.logged.map(({ text }) => text)).toEqual([expect.stringContaining('write "level"')]);
});
