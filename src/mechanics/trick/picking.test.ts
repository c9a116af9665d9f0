import { expect, test } from 'vitest';
import { area } from '#engine/scene';
import { levelScene } from '#level/scene/levelScene';
import { openWith, type Plays, playing, record } from '#plays';
import { pickInOrder, toggle } from './picking';
import { KaLevel } from './series';
import { type SpellOptions, spell, type Tile, tile } from './tiles';

const size = { width: 80, height: 80 };
const TestLevel = KaLevel.on(
  levelScene('一个一个来', {
    tiles: [...'草莓瓜果'].map((text, i) => tile('levelScene.white', text, { x: 130 * i - 195 })),
    slots: [-70, 70].map((x) => tile('levelScene.white', '', { x, y: 200 })),
    numerals: [0, 1].map(() => area({ ...size, active: false })),
    reset: area({ y: -200, ...size }),
  }),
);
type TestLevel = InstanceType<typeof TestLevel>;

const start = (rule: (level: TestLevel) => void) => openWith(TestLevel, rule);
const plays = (what: string, rule: (level: TestLevel) => void, table: Plays) => playing(what, () => start(rule), table);
async function played(sentences: string, rule: (level: TestLevel) => void): Promise<TestLevel> {
  const play = await start(rule);
  await record(play, sentences);
  return play.component as unknown as TestLevel;
}

const toggling = (level: TestLevel) =>
  level.touch(
    level.reset,
    toggle(level, level.tiles, { pattern: level.tiles.slice(0, 2), matched: () => level.right() }),
  );
plays('toggling', toggling, {
  'tap tiles.1, tap tiles.0, tap tiles.0, tap tiles.0': 'tick won',
  'tap tiles.2, tap tiles.1, tap tiles.0': '',
  'tap tiles.2, tap tiles.1, tap tiles.0, tap tiles.2': 'tick won',
  'tap tiles.2, tap reset, tap tiles.1, tap tiles.0': 'tick won',
});
test('a toggled thing vanishes, and is back after a reset', async () => {
  const { tiles } = await played('tap tiles.2, tap reset, tap tiles.3', toggling);
  expect(tiles.map(({ opacity }) => opacity)).toEqual([255, 255, 255, 0]);
});

function picking(level: TestLevel): void {
  const picks = pickInOrder(level, level.tiles, {
    count: 2,
    numerals: level.numerals,
    offset: { y: -32 },
    full: () => (picks.are(level.tiles.slice(0, 2)) ? level.right() : level.wrong()),
  });
  level.touch(level.reset, picks.clear);
}
plays('picking in order', picking, {
  'tap tiles.0, tap tiles.0, tap tiles.1': 'tick won',
  'tap tiles.1, tap tiles.0, tap tiles.2': 'cross lost',
});
test('numerals stand at the picks made since the last clearing', async () => {
  const { numerals } = await played('tap tiles.1, tap tiles.0, tap reset, tap tiles.3', picking);
  expect(numerals).toMatchObject([{ active: true, x: 195, y: -32 }, { active: false }]);
});

const spelling = (options: Partial<SpellOptions>) => (level: TestLevel) =>
  level.touch(level.reset, spell(level, { tiles: level.tiles, slots: level.slots, answers: ['草莓'], ...options }));
plays('spelling', spelling({}), {
  'tap tiles.0, tap -195/0, tap tiles.1': 'click click tick won',
  'tap tiles.0, tap tiles.1, tap reset, see slots.1 莓': 'click click tick won',
  'tap tiles.1, tap tiles.0, tap tiles.2, wait 0.6, tap tiles.0, tap tiles.1':
    'click click cross lost click click tick won',
  'tap tiles.1, tap tiles.0, tap reset, tap tiles.0, wait 0.6, tap tiles.1':
    'click click cross lost click click tick won',
});
plays('spelling with tiles that stay', spelling({ reuse: true, answers: ['瓜瓜'] }), {
  'tap tiles.2, tap tiles.2': 'click click tick won',
});
test('shuffled tiles keep their characters, in changing orders', async () => {
  const play = (await start(spelling({ shuffle: true }))).ready();
  const { tiles } = play.component as unknown as TestLevel;
  const deals = Array.from({ length: 10 }, () => play.tap('reset') && tiles.map(({ caption }) => caption.text));
  expect(new Set(deals.map(String)).size).toBeGreaterThan(1);
  for (const deal of deals) expect(deal.toSorted()).toEqual([...'草莓瓜果'].toSorted());
});
test('the copy of a tile has a caption of its own', async () => {
  const [original] = (await played('', () => {})).tiles as [Tile];
  const copy = original.copy() as Tile;
  copy.caption.text = '花';
  expect([original.caption.text, copy.caption.parent]).toEqual(['草', copy]);
});
