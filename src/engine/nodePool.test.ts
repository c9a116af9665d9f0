import { expect, it } from 'vitest';
import { show } from '#play';
import { moveBy } from './actions';
import { Component } from './component';
import { Node } from './node';
import { NodePool } from './nodePool';
import { scene } from './scene';

it('gives each spare node once, at rest and outside the scene', () => {
  const play = show(class extends Component.on(scene({})) {});
  const pool = new NodePool();
  const make = () => play.root.add(new Node());
  const [first, destroyed] = [pool.take(make), pool.take(make)];
  first.run(moveBy({ x: 100 }, 1), () => pool.put(first));
  destroyed.destroy();
  play.wait(0.5);
  for (const node of [first, first, destroyed]) pool.put(node);
  play.wait(1);
  expect([pool.size, first.parent, Math.round(first.x)]).toEqual([1, undefined, 50]);
  expect(pool.take(make)).toBe(first);
  expect(pool.take(make)).not.toBe(first);
});
