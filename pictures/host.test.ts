import levels from 'virtual:pictures/levels';
import { expect, test } from 'vitest';

test('sizes', () => {
  console.log(JSON.stringify(levels));
  expect(levels.LevelKa9_3).toEqual({});
});
