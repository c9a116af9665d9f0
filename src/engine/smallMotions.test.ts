import { expect, test } from 'vitest';
import { show } from '#play';
import { Component } from './component';
import { Node } from './node';
import { bob, pulse, spinAway, squash, wobble } from './smallMotions';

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
