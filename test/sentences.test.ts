/*
 * Plays sentences on a small scene without a browser and compares what the scene felt: presses,
 * lifts, sensor readings, step lengths and angles. `play` opens a game, clears the shared records,
 * shows a new `Desk` and performs the sentences, while the listeners of the desk fill the records.
 * As these are module variables, two plays must not overlap. Further tests cover the setup that
 * opens a game and hands of other styles.
 */
import { describe, expect, test } from 'vitest';
import { engine } from '#engine/engine';
import { deviceEvents } from '#engine/events';
import { phases } from '#engine/fingers';
import { Mask } from '#engine/mask';
import { type Motion, setMotion } from '#engine/motion';
import { area, label, layer, picture, scene } from '#engine/scene';
import { open, show } from '#play';
import { ResRequirer } from '#shell/resRequirer';
import { turned } from '../src/mechanics/core/angles';
import { QUICK, STEADY, UNSTEADY } from './hands';
import { headless } from './player';
import { winWith } from './plays';
import { perform, splitSetup } from './sentences';

const box = { width: 80, height: 80 };
/**
 * The scene is 524 wide, so it ends at ±262. `far` begins at 360, outside it, and `waiting`
 * reaches to exactly -262: touching the edge still counts as hidden.
 */
const parts = scene({
  brush: area(box, { tip: area({ y: 100, width: 10, height: 10 }) }),
  wall: area({ ...box, x: 200 }),
  far: area({ ...box, x: 400 }),
  hats: [-200, -100].map((x) => layer({ ribbon: area({ ...box, y: 20 }) }, { x, y: -200 })),
  tiles: [...'自在在'].map((text, i) => label(text, { x: 100 * i, y: 300 })),
  pet: picture({ dog: 'LoadingScene.dog', rabbit: 'LoadingScene.rabbit' }, { y: -400 }),
  key: area({ ...box, y: 450, opacity: 0 }),
  coin: area({ ...box, x: -200, y: 450 }),
  waiting: area({ ...box, x: -302 }),
});

/** The presses, lifts and readings of the last play: `↓x/y` and `↑x/y`, from the middle of the scene. */
let seen: string[] = [];
let longestStep = 0;
/** The degrees clockwise by which the fingers of the last play went round the middle of the scene. */
let angle = 0;

class Desk extends ResRequirer.on(parts) {
  override onLoad(): void {
    const { node, brush, wall, far, hats, tiles, coin } = this;
    for (const one of [brush, wall, far, ...tiles, ...hats.flatMap(({ children }) => children)])
      one.on(phases, ({ phase, point, previous, step }) => {
        if (phase === 'move') angle += turned(node.toWorld({ x: 0, y: 0 }), { point, previous });
        const { x, y } = node.fromWorld(point);
        if (phase === 'move') longestStep = Math.max(longestStep, Math.hypot(step.x, step.y));
        else seen.push(`${phase === 'start' ? '↓' : '↑'}${Math.round(x)}/${Math.round(y)}`);
      });
    // A mask without shapes shows nothing of what lies in it, which is why `see coin hidden`
    // holds.
    node.add(new Mask()).add(coin);
    setMotion(true);
    // An upright phone reads y = -1. Leaving that out keeps the time after a tilt from adding to
    // the record.
    deviceEvents.on<Motion>('motion', ({ x, y }) => y !== -1 && seen.push(`${x}/${y}`));
  }
}

async function play(sentences: string, style = STEADY): Promise<string> {
  // The sizes of pictures are known once a game has started.
  await open('StartScene');
  // Cleared after the opening and before the desk exists, so nothing of an earlier play is
  // counted.
  [seen, longestStep, angle] = [[], 0, 0];
  await perform(headless(show(Desk, { width: 524 }).ready()), sentences, style);
  return seen.join(' ');
}

// The strokes of the upward rub are 32, -31.9 and 32 units, together 32.1, so it ends at 32. With
// `by tip`, the tip 100 above the brush reaches the wall, so the finger stops 100 below it. `tilt
// left` waits 0.2 s and the next sentence 0.1 s: three readings.
test.each([
  ['tap wall 2', '↓200/0 ↑200/0 ↓200/0 ↑200/0'],
  ['tap brush+wall', '↓0/0 ↓200/0 ↑0/0 ↑200/0'],
  ['tap hats.1.ribbon', '↓-100/-180 ↑-100/-180'],
  ['tap 自', '↓0/300 ↑0/300'],
  ['type tiles 在在', '↓100/300 ↑100/300 ↓200/300 ↑200/300'],
  ['drag brush via wall 50/60', '↓0/0 ↑50/60'],
  ['drag brush by tip to wall', '↓0/0 ↑200/-100'],
  ['drag brush 500 0', '↓0/0 ↑262/0'],
  ['drag2 brush to wall', '↓-20/0 ↓20/0 ↑180/0 ↑220/0'],
  ['rub brush on wall 3 up', '↓0/0 ↑200/32'],
  ['tilt left, wait 0.1, tilt upright', '-1/0 -1/0 -1/0'],
  ['tilt half right 0.2, wait 1', '0.74/-0.74 0.74/-0.74'],
  ['tilt 0.5/-0.8/0 0.1', '0.5/-0.8'],
  ['see pet dog, see tiles.0 自, see wall shown, see wall at 210/10, see tip at 0/100', ''],
  ['see key hidden, see far hidden, see waiting hidden, see coin hidden', ''],
])('%s', async (sentences, expected) => expect(await play(sentences)).toBe(expected));

test.each([
  ['tap far', '400/0 is off the screen'],
  ['tap 0/600', 'off the screen'],
  ['tap wal', 'Its parts: tip, brush, wall, far, hats.0-1'],
  ['tap hats.2', 'There is no "hats.2"'],
  ['tap wall 0', 'no count'],
  ['tap 1/2/3', 'x/y'],
  ['drag brush to wall to far', '"to far" is too much'],
  ['rub brush 3 left', '"left" is too much'],
  ['press brush, press brush', 'already'],
  ['press brush, lift brush, lift brush', 'No finger'],
  ['type tiles 由', 'No key "由"'],
  ['see pet rabbit', '"pet" is "dog"'],
  ['see key shown', '"key" is "hidden"'],
  ['see brush at wall', '"brush" is at 0/0'],
  ['tap wall, seed 3', 'must come before'],
])('%s is refused', (sentences, message) => expect(play(sentences)).rejects.toThrow(message));

test('a play opens the game with its seed and date', async () => {
  const chance = async (row: string) => {
    // Just the setup is used here: `tap hole` is split off and not played.
    await open('LevelKa9_3', splitSetup(row).setup);
    return [engine.random(), engine.date().getMonth()];
  };
  const [seventh, march] = await chance('seed 7, date 2026-03-01, tap hole');
  expect(march).toBe(2);
  expect(await chance('seed 7')).toEqual([seventh, 0]);
  expect(await chance('tap hole')).not.toContain(seventh);
});

describe('other hands', () => {
  test.each(['drag brush 200 0', 'sweep brush up 200', 'circle brush 360', 'pinch brush 20 420'])(
    'a quick one takes long steps in "%s"',
    async (sentences) => {
      await play(sentences, QUICK);
      // Steps of about 38 to 40 units pass. A full circle of radius 100 is 628 units long, so it
      // takes 16 steps, each a chord of 39.02. The pinch moves each finger 200 units in 5 steps of
      // 40.
      expect(Math.abs(longestStep - 39)).toBeLessThan(1.01);
    },
  );

  // The press leans by a quarter of 80, to -20/20. Moving by 200 gives 180, and the slip of 15
  // makes it 195. `drag` adds the slip to its way; `pull` leaves it out and `lift` adds it, so
  // both sentences end alike.
  test.each(['drag brush to wall', 'press brush, pull brush 200 0, lift brush'])(
    'an unsteady one presses off the middle and lets the thing go 15 units off in "%s"',
    async (sentences) => expect(await play(sentences, UNSTEADY[0])).toBe('↓-20/20 ↑195/20'),
  );

  test.each([STEADY, QUICK, ...UNSTEADY])('a circle covers just its angle, $name', async (style) => {
    await play('circle brush 70', style);
    expect(angle).toBeCloseTo(70);
  });

  test('a solution that they do not win fails', () =>
    expect(winWith([QUICK], () => open('LevelKa9_3'), 'wait 1')).rejects.toThrow('Not won at 40 units a step'));
});
