import { expect, test } from 'vitest';
import { stretch } from './layout';
import { Node } from './node';
import { outlineHolds, outlinesMeet } from './outline';

const node = (fields: Partial<Node>) => Object.assign(new Node(), fields);
const stick = (fields: Partial<Node>) => node({ width: 200, height: 10, ...fields });
/** A "U" of 100 × 100, with a gap of 60 between its arms. */
const cup = (fields: Partial<Node> = {}) =>
  node({
    // biome-ignore format: a row of corners
    outline: [[-50, 50], [-50, -50], [50, -50], [50, 50], [30, 50], [30, -30], [-30, -30], [-30, 50]],
    ...fields,
  });

test.each([
  ['crossing sticks, no corner of which is in the other', stick({}), stick({ rotation: 90 }), true],
  ['slanted sticks side by side, whose boxes overlap', stick({ rotation: 45 }), stick({ rotation: 45, x: 30 }), false],
  ['sticks end to end', stick({}), stick({ x: 200 }), true],
  ['sticks on one line, but apart', stick({}), stick({ x: 201 }), false],
  ['a thing wholly in another', stick({}), stick({ scale: 0.5 }), true],
  ['a thing in the dent of an outline', cup(), stick({ width: 50 }), false],
  ['that thing enlarged', cup(), stick({ width: 50, scale: 2 }), true],
])('%s', (_, a, b, meet) => expect([outlinesMeet(a, b), outlinesMeet(b, a)]).toEqual([meet, meet]));

test('an outline turns and moves with its node', () => {
  const openToTheRight = cup({ x: 100, rotation: 90 });
  const inside = [45, 60, 100, 140].map((x) => outlineHolds(openToTheRight, { x, y: 0 }));
  expect(inside).toEqual([false, true, false, false]);
});

test('a stretched node has its ends at the two points', () => {
  const rope = stick({});
  stretch(rope, { x: 10, y: 20 }, { x: -20, y: 60 });
  const ends = [-1, 1].map((side) => rope.toWorld({ x: (side * rope.width) / 2, y: 0 }));
  expect(ends.flatMap(({ x, y }) => [Math.round(x), Math.round(y)])).toEqual([10, 20, -20, 60]);
});
