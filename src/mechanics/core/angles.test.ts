import { expect, test } from 'vitest';
import type { Finger, FingerEvent } from '#engine/fingers';
import type { Point } from '#engine/geometry';
import type { Node } from '#engine/node';
import { pointsAt, turned } from './angles';
import { spread } from './pinching';
import { Strokes } from './rubbing';

/** A step is written as the plays write a place: `5/0` goes to the right. */
test.each<[axis: Strokes['axis'], longer: number, steps: string, count: number]>([
  ['x', 0, '5/0 3/9 -1/0 0/4 -2/0 1/0', 3],
  ['x', 1.5, '1.5/0 2/0 -1/0 -2/0', 2],
  ['y', 0, '9/1 -9/1 0/-1', 2],
  // Both diagonals, each to and fro.
  ['any', 0, '5/5.1 5.1/5 -5/-5.1 -5.1/-5 5/5', 3],
  ['any', 0, '5/-5.1 5.1/-5 -5/5.1 -5.1/5 5/-5', 3],
  // Twice round a circle.
  ['any', 0, '9/4 4/9 -4/9 -9/4 -9/-4 -4/-9 4/-9 9/-4 9/4 4/9 -4/9 -9/4 -9/-4 -4/-9 4/-9 9/-4', 4],
  // A trembling finger on its way to another place.
  ['any', 0, '3/20 -2/20 3/20 20/1 20/-2 20/1', 1],
  // From sideways to up and down.
  ['any', 0, '40/0 -40/0 40/0 0/30 0/-30 0/30', 5],
])('strokes along %s, longer than %d: %s make %d', (axis, longer, steps, count) => {
  const strokes = new Strokes(axis, longer);
  const finger = { down: true } as Finger;
  for (const step of steps.split(' ')) {
    const [x = 0, y = 0] = step.split('/').map(Number);
    strokes.add({ finger, step: { x, y } });
  }
  expect(strokes.count).toBe(count);
});

test.each<[what: string, other: Point | undefined, previous: Point, factor: number]>([
  ['goes away', { x: -30, y: -40 }, { x: -15, y: -20 }, 2],
  ['comes nearer', { x: 0, y: -100 }, { x: 0, y: 25 }, 0.8],
  ['comes much nearer in one step', { x: -5, y: 0 }, { x: 15, y: 0 }, 0.25],
  ['passes the other and ends nearer', { x: -5, y: 0 }, { x: -25, y: 0 }, 0.25],
  ['reaches the other', { x: 0, y: 0 }, { x: 10, y: 0 }, 0],
  ['leaves the other', { x: 10, y: 0 }, { x: 10, y: 0 }, 1],
  ['is alone', undefined, { x: 10, y: 0 }, 1],
])('the spread factor of a finger that %s', (_, other, previous, factor) => {
  const point = { x: 0, y: 0 };
  const fingers = [{ point }, ...(other ? [{ point: other }] : [])];
  expect(spread({ previous, point, fingers } as unknown as FingerEvent)).toBeCloseTo(factor);
});

test.each([
  [{ x: 0, y: 10 }, { x: 10, y: 0 }, 90],
  [{ x: 10, y: 0 }, { x: 0, y: 10 }, -90],
  [{ x: -10, y: -1 }, { x: -10, y: 1 }, 11.42],
])('a step from %j to %j turns by %d degrees clockwise', (previous, point, degrees) => {
  const about = { x: 7, y: 7 };
  const from = ({ x, y }: Point) => ({ x: x + about.x, y: y + about.y });
  expect(turned(about, { previous: from(previous), point: from(point) })).toBeCloseTo(degrees);
});

test.each([
  [355, 5, true],
  [354, 5, false],
  [5, 355, true],
  [340, -20, true],
  [-730, 0, true],
  [270, 90, false],
])('a rotation of %d is within 10 degrees of %d: %s', (rotation, angle, expected) => {
  expect(pointsAt({ rotation } as Node, angle, 10)).toBe(expected);
});
