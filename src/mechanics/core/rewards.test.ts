import { expect, test } from 'vitest';
import { Component } from '#engine/component';
import { Node } from '#engine/node';
import { show } from '#play';
import { pick, randomInt } from './chance';
import { bob, markFound, pulse, RED, spinAway, squash, wobble } from './rewards';

const start = () => show(class extends Component {}).wait(0.1);

test.each(Object.entries({ bob, pulse, squash, wobble }))(
  '%s leaves a node as it was, even when two overlap',
  (_, action) => {
    const play = start();
    const pose = { x: 10, y: 20, rotation: 30, scaleX: -2, scaleY: 2 };
    const node = play.root.add(Object.assign(new Node(), pose));
    node.run(action());
    play.wait(0.1);
    expect(node).not.toMatchObject(pose);
    node.run(action());
    play.wait(1);
    for (const [key, value] of Object.entries(pose)) expect(node[key as keyof typeof pose]).toBeCloseTo(value);
  },
);

test('a thing spins away to nothing, and arrives on time', () => {
  const play = start();
  const node = play.root.add(new Node());
  node.run(spinAway({ x: 80 }, 0.5));
  play.wait(0.25);
  expect(node.scale).toBeCloseTo(0.5);
  play.wait(0.25);
  expect(node).toMatchObject({ x: 80, y: 0, rotation: 1080, scaleX: 0, scaleY: 0, busy: false });
});

test('a ring appears over a found thing of another parent; without a ring the thing turns red', () => {
  const { root } = start();
  const thing = root.add(Object.assign(new Node(), { x: 100 })).add(Object.assign(new Node(), { y: 50 }));
  const ring = root.add(Object.assign(new Node(), { active: false }));
  markFound(thing, ring);
  expect([ring.active, ring.position, thing.tint]).toEqual([true, { x: 100, y: 50 }, 0xffffff]);
  markFound(thing);
  expect(thing.tint).toBe(RED);
});

test('chance reaches both ends of its range, and nothing beyond', () => {
  start();
  const drawn = (draw: () => unknown) => [...new Set(Array.from({ length: 200 }, draw))].sort();
  expect(drawn(() => randomInt(2, 4))).toEqual([2, 3, 4]);
  expect(drawn(() => pick(['a', 'b']))).toEqual(['a', 'b']);
});
