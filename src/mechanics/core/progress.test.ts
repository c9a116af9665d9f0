/*
 * Checks what gestures report on their way, and how a stirred thing moves under a finger. The
 * table runs one gesture per row through `trick` or `write`, gathers the reported shares as
 * percentages in the common list `shares`, and compares them after dropping repeats and the steps
 * of a slow fall. The tests of `stir` drive the level by hand where they need to look at the thing
 * in the middle of a touch.
 */
import { describe, expect, test } from 'vitest';
import { wait } from '#engine/actions';
import { area } from '#engine/scene';
import { levelScene } from '#level/scene/levelScene';
import type { Play } from '#play';
import { openWith, record } from '#plays';
import { SornLevel } from '../trick/series';
import { WriteLevel } from '../write/writeLevel';
import { stir } from './stir';

const scene = levelScene('看得见的进展', { thing: area({ width: 100, height: 100 }) });
const [Trick, Write] = [SornLevel.on(scene), WriteLevel.on(scene)];
/**
 * Returns a function, so that a row of the table opens its level only when its test runs.
 */
const trick = (rule: (level: InstanceType<typeof Trick>) => void) => () => openWith(Trick, rule);
const write = (rule: (level: InstanceType<typeof Write>) => void) => () => openWith(Write, rule);

describe('progress rises, falls to 0 when the player gives up, and stays at 1 after the success', () => {
  let shares: number[] = [];
  const progress = (share: number) => shares.push(Math.round(share * 100));
  const progressCallback = progress;
  const done = () => {};
  // The pause of 1.6 s outlasts both the half second in which a rub may go on and the 0.3 s of its
  // fading. In `taps`, 0.8 s is just over `TAP_PAUSE`, so the first tap is forgotten.
  const rubs = 'rub thing 1, wait 1.6, rub thing 3';
  const taps = 'tap thing, wait 0.8, tap thing, tap thing';
  // The holds below last four ticks.
  const holds = 'hold thing 0.033, hold thing 0.2';

  // Two rows end differently. `rubAway` never falls, as its wear outlasts the pause. `rubTarget`
  // rises by 10 a stroke, so three strokes don't finish it and it falls to 0 once more.
  test.each<[string, () => Promise<Play>, string, string]>([
    ['rub', trick((level) => level.rub(level.thing, 2, { progress }, done)), rubs, '50 0 50 100'],
    ['rubAway', trick((level) => level.rubAway(level.thing, { by: 34, progress }, done)), rubs, '25 50 75 100'],
    ['quickTaps', trick((level) => level.quickTaps(level.thing, 2, { progress }, done)), taps, '50 0 50 100'],
    ['hold', trick((level) => level.hold(level.thing, 4 / 60, { progress }, done)), holds, '25 50 0 25 50 75 100'],
    ['rubTarget', write((level) => level.rubTarget({ progressCallback })), rubs, '10 0 10 20 30 0'],
    [
      'rubTargetCrash',
      write((level) => level.rubTargetCrash({ elementNode: level.thing, maxMoveCount: 2, progressCallback })),
      rubs,
      '50 0 50 100',
    ],
    [
      'rubTargetCrash, with a tap of a second finger on the way',
      write((level) => level.rubTargetCrash({ elementNode: level.thing, maxMoveCount: 2, progressCallback })),
      'press thing, pull thing 20 0, tap 40/0',
      '50',
    ],
    ['tapMoreTarget', write((level) => level.tapMoreTarget({ winCount: 2, progressCallback })), taps, '50 0 50 100'],
    [
      'longPressTarget',
      write((level) => level.longPressTarget({ dt: 4 / 60, progressCallback })),
      holds,
      '25 50 0 25 50 75 100',
    ],
  ])('%s', async (_, start, sentences, expected) => {
    // `progress` adds to whatever list the variable holds, so a new one keeps the rows apart.
    shares = [];
    await record(await start(), sentences);
    const told = shares.filter((share, i) => share !== shares[i - 1]);
    // A rub that was given up falls slowly: only the end of that counts.
    const falls = (i: number) => (told[i - 1] ?? 0) > (told[i] ?? 0);
    // Drops a share that was reached by falling if the next one is lower still: 50 40 20 0 50
    // becomes 50 0 50. The peak and the end of the fall stay.
    expect(told.filter((_, i) => !(falls(i) && falls(i + 1))).join(' ')).toBe(expected);
  });
});

test('a thing that stirs gives way a little and springs back, unless the level moves it', async () => {
  const play = await trick((level) => {
    stir(level.thing, 14);
    level.swipe(level.thing, 'left', 50, () => level.put(level.thing, { x: -200 }));
  })();
  const { thing } = play.ready().component as unknown as InstanceType<typeof Trick>;
  const { x, y } = play.point(thing);
  const hand = play.press(thing).move({ x, y: y + 168 });
  // The finger has gone 168 units, but the thing gives way by only 12, less than the 14 passed to
  // `stir`.
  expect(thing.y).toBeCloseTo(12);
  hand.lift();
  play.wait(0.2);
  expect(thing.position).toEqual({ x: 0, y: 0 });
  // 60 units to the left are enough for the swipe of 50. The second of waiting would show a spring
  // that still pulls the thing back from -200.
  play.drag(thing, { by: { x: -60, y: 0 } }).wait(1);
  expect(thing.position).toEqual({ x: -200, y: 0 });
});

test('a thing that stirs springs back even if its swipe begins a scene', async () => {
  const play = await trick((level) => {
    stir(level.thing);
    // The scene begins at a move, while the finger is still down, so the lift falls into it.
    level.touch(level.thing, 'move', () => level.playOut(level.node, wait(1)));
  })();
  await record(play, 'drag thing 0 60');
  expect(play.node('thing')?.position).toEqual({ x: 0, y: 0 });
});

test('a thing that stirs is not pulled back by a touch on its way to a new place', async () => {
  const play = await trick((level) => stir(level.thing))();
  const level = play.ready().component as unknown as InstanceType<typeof Trick>;
  level.put(level.thing, { x: -200 }, 1);
  // The tap comes halfway through the move of one second. The wait after it is long enough to
  // arrive, and to show a late pull back.
  play.wait(0.5).tap('thing').wait(1);
  expect(level.thing.position).toEqual({ x: -200, y: 0 });
});
