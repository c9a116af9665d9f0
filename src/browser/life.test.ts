import { beforeEach, describe, expect, it } from 'vitest';
import { startEngine } from '#engine/engine';
import { cornersOf } from '#engine/geometry';
import type { Life } from '#engine/life';
import { Node } from '#engine/node';
import { Picture, ScenePicture } from '#engine/picture';
import { testPlatform } from '../../test/platform';
import { type Moment, Stirring, stirred } from './life';

const thing = (fields: Partial<Picture> = {}) =>
  Object.assign(new Picture(), { url: 'first', width: 200, height: 300, springy: true, ...fields });

/** The farthest that a corner of the node is drawn from its true place, in units, in each of the frames. */
function offsets(
  node: Node,
  frames: number,
  moment: (frame: number) => Partial<Moment> | undefined = () => ({}),
): number[] {
  const stirring = new Stirring(node);
  return Array.from({ length: frames }, (_, frame) => {
    const now = { seconds: frame / 60, calm: false, touched: undefined, strains: new Map(), ...moment(frame) };
    const { pivot, ...pose } = stirred(node, stirring.at(now));
    const drawn = Object.assign(new Node(), pose);
    const distances = cornersOf(node.rectangle).map((corner) => {
      const [is, seen] = [node.toWorld(corner), drawn.toWorld({ x: corner.x - pivot.x, y: corner.y - pivot.y })];
      return Math.hypot(seen.x - is.x, seen.y - is.y);
    });
    return Math.max(...distances);
  });
}
const farthest = (...args: Parameters<typeof offsets>) => Math.max(...offsets(...args));

beforeEach(() => void startEngine(testPlatform()));

describe('life', () => {
  it.each<Life>(['breathe', 'sway', 'float', 'flicker', 'shiver', 'hop'])(
    '%s is seen, and stays near the true box',
    (life) => {
      for (const pose of [{}, { x: 90, y: -40, rotation: 70, scaleX: -1 }, { anchorY: 1, height: 700 }]) {
        expect(farthest(thing({ life, ...pose }), 400)).toBeGreaterThan(2);
        expect(farthest(thing({ life, ...pose }), 400)).toBeLessThan(16);
      }
    },
  );

  it('rests where the device asks for less motion, and so do dip and bounce', () => {
    const node = thing({ life: 'float' });
    const restless = (frame: number) => {
      node.url = `look ${frame}`;
      return { calm: true, touched: node };
    };
    expect(farthest(node, 60, restless)).toBe(0);
  });
});

describe.each<[string, (node: Picture) => Partial<Moment> | undefined]>([
  ['a touch', (node) => ({ touched: node })],
  ['a new look', (node) => void Object.assign(node, { url: 'second' })],
])('%s', (_, act) => {
  const offsetsOf = (node: Picture) => offsets(node, 40, (frame) => (frame === 1 ? act(node) : undefined));

  it('stirs a thing for a moment', () => {
    const seen = offsetsOf(thing());
    expect(Math.max(...seen)).toBeGreaterThan(5);
    expect([seen[0], seen.at(-1)]).toEqual([0, 0]);
  });

  it.each<[string, () => Picture]>([
    ['a backdrop', () => thing({ width: 510, height: 690 })],
    ['a thing whose parent says no', () => thing({ springy: false }).add(thing({ springy: undefined }))],
    ['a thing outside a level', () => thing({ springy: undefined })],
  ])('leaves %s still', (_, make) => {
    expect(Math.max(...offsetsOf(make()))).toBe(0);
  });
});

it("doesn't bounce the pages of a flip-book", () => {
  const node = thing();
  expect(farthest(node, 40, (frame) => void (frame === 1 && node.flip(['second', 'third'])))).toBe(0);
});

it("bounces a look that follows an empty one, but not a level's first pictures", () => {
  const bounce = (looks: string[], act: (node: ScenePicture) => void) => {
    const addressOf = (look: string) => (look === 'empty' ? null : look);
    const node = Object.assign(new ScenePicture(looks, addressOf, { width: 200, height: 300 }), { springy: true });
    return farthest(node, 40, (frame) => void (frame === 1 && act(node)));
  };
  expect(bounce(['empty', 'full'], (node) => (node.picture = 'full'))).toBeGreaterThan(5);
  expect(bounce(['full'], (node) => node.showLook())).toBe(0);
});
