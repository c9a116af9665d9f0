import { expect, it } from 'vitest';
import { fill, rect } from '#draw';
import { silhouetteOf } from './silhouette';

it('finds the first and the last column of each row, with a margin for fingers', async () => {
  // A mountain, 360 units wide and high.
  const rows = (await silhouetteOf(fill('M0 -180L180 180H-180Z', 'leaf')))?.match(/../g) ?? [];
  expect([rows[0], rows.at(-1)]).toEqual(['cn', '0z']);
  const widths = rows.map((row) => Number.parseInt(row[1] as string, 36) - Number.parseInt(row[0] as string, 36));
  expect([...widths].sort((a, b) => a - b)).toEqual(widths);
});

it('leaves out what fills its picture', async () => {
  expect(await silhouetteOf(rect(300, 300, 'leaf'))).toBeUndefined();
});
