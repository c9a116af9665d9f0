/*
 * Plays drags and taps in a small level with three things and two pans on a beam, and compares
 * where the things end up. `played` opens the level, sends each dropped thing to the rule under
 * test and returns the level once the sentences have run. Most rules make their `Slots`, `Balance`
 * or `Stack` from the areas of the open level, which they get as their argument.
 */
import { describe, expect, test } from 'vitest';
import type { Node } from '#engine/node';
import { area, layer } from '#engine/scene';
import { levelScene } from '#level/scene/levelScene';
import { openWith, record } from '#plays';
import { KaLevel } from '../trick/series';
import { Balance } from './balance';
import { firstMet } from './overlap';
import { Slots } from './slots';
import { Stack } from './stack';

/**
 * The things stand 100 units apart and are 80 wide, so a gap of 20 keeps neighbours from meeting
 * before a drag.
 */
const size = { width: 80, height: 80 };
const TestLevel = KaLevel.on(
  levelScene('各就各位', {
    beam: layer({ pans: [-150, 150].map((x) => area({ x, ...size })) }, { y: 200 }),
    things: [-100, 0, 100].map((x) => area({ x, y: -200, ...size })),
  }),
);
type TestLevel = InstanceType<typeof TestLevel>;

/** Plays sentences in a level whose drops go to the function that `rule` returns. */
async function played(sentences: string, rule: (level: TestLevel) => (thing: Node) => void): Promise<TestLevel> {
  const play = await openWith(TestLevel, (level) => {
    // What `rule` sets up here lasts for all the sentences, so a later drop meets the state that
    // the earlier ones left.
    const drop = rule(level);
    level.drag(level.things, { drop: (_touch, thing) => drop(thing) });
  });
  await record(play, sentences);
  return play.component as unknown as TestLevel;
}
/**
 * Rounding lets the places on a tilted beam be written as whole numbers.
 */
const placesOf = (things: readonly Node[]) => things.map(({ x, y }) => `${Math.round(x)}/${Math.round(y)}`).join(' ');

describe('slots', () => {
  const both = 'drag things.0 -30 390, drag things.1 to pans.1';
  // `contents` has the index of the thing expected in each pan, with -1 for an empty one. In
  // "swap" things.0 comes from the other pan, so the two trade places; in "evict" things.2 comes
  // from outside, so things.1 goes back to its start at 0/-200.
  test.each<[string, string, number[], string]>([
    ['snap', both, [0, 1], '-150/200 150/200 100/-200'],
    ['swap', `${both}, drag things.0 to pans.1`, [1, 0], '150/200 -150/200 100/-200'],
    ['evict', `${both}, drag things.2 to pans.1`, [0, 2], '-150/200 0/-200 150/200'],
    ['stay', `${both}, drag things.0 10 0`, [0, 1], '-150/200 150/200 100/-200'],
    ['move on', 'drag things.0 to pans.0, drag things.0 to pans.1', [-1, 0], '150/200 0/-200 100/-200'],
  ])('%s', async (_, sentences, contents, places) => {
    let slots = new Slots([]);
    const { things } = await played(sentences, ({ pans }) => {
      slots = new Slots(pans);
      return (thing) => slots.drop(thing);
    });
    expect(placesOf(things)).toBe(places);
    // For -1 this passes `undefined`, as `things[-1]` doesn't exist. The reversed list must fail,
    // since it matters which pan holds which thing.
    expect(slots.hold(contents.map((i) => things[i]))).toBe(true);
    expect(slots.hold(contents.map((i) => things[i]).reverse())).toBe(false);
    expect(slots.full).toBe(!contents.includes(-1));
  });

  // The second tap on things.2 must not use up another pan: things.0 still gets the one at 150,
  // and only things.1 finds none free.
  test('fill from the first free one', async () => {
    const { things } = await played('tap things.2, wait 0.2, tap things.2, tap things.0, tap things.1', ({ pans }) => {
      const slots = new Slots(pans);
      return (thing) => slots.put(thing);
    });
    expect(placesOf(things)).toBe('150/200 0/-200 -150/200');
  });
});

// With a load on the right pan alone the beam turns by 30 degrees and the load moves along: 150 ×
// cos 30° = 130 across, and 200 - 150 × sin 30° = 125 up. A load on each pan, or none, leaves it
// level.
test.each([
  ['drag things.0 to pans.1', 30, '130/125 0/-200 100/-200'],
  ['drag things.0 to pans.1, wait 1, drag things.1 to pans.0', 0, '150/200 -150/200 100/-200'],
  ['drag things.0 to pans.0, wait 1, drag things.0 to 0/0', 0, '-100/-200 0/-200 100/-200'],
])('a balance follows its loads: %s', async (sentences, tilt, places) => {
  const { beam, things } = await played(sentences, ({ beam, pans }) => {
    const balance = new Balance(beam, pans[0] as Node, pans[1] as Node, () => 30);
    return (thing) => balance.drop(thing);
  });
  expect([beam.rotation, placesOf(things)]).toEqual([tilt, places]);
});

test('each thing of a stack takes its own seat, and the top one knows the foot', async () => {
  const seats = [60, 50].map((y) => ({ x: 0, y }));
  let stack = new Stack<Node>([], []);
  const { things } = await played('drag things.1 to things.0, drag things.2 to things.1', ({ things }) => {
    stack = new Stack<Node>(things, seats);
    return (thing) => stack.drop(thing);
  });
  expect(placesOf(things)).toBe('-100/-200 0/60 0/50');
  // things.2 was dropped on things.1, yet the foot is things.0, at the bottom of the whole stack.
  expect(stack.footOf(things[2]!)).toBe(things[0]);
});

test('a thing merges neither with itself nor with one that is gone', async () => {
  // things.0 goes when it meets things.1. The last drag leaves things.1 on the spot where things.0
  // vanished, so it would go too if inactive things still counted.
  const { things } = await played('drag things.0 to things.1, drag things.2 0 150, drag things.1 5 0', ({ things }) => {
    return (thing) => {
      if (firstMet(thing, things)) thing.active = false;
    };
  });
  expect(things.map(({ active }) => active)).toEqual([false, true, true]);
});
