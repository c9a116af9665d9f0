/*
 * Builds small boards from strings and checks, after written touches, which cells are covered, how
 * the snake's parts lie and how often the level was won. `open` keeps the order that the game
 * needs: `initData` measures the board, `initUI` builds the cells from that, and then touches may
 * reach `checkState`. Further calls of `touch` go on with the same snake, so the results within a
 * test build on each other.
 */
import { expect, test } from 'vitest';
import { area, layer, levelScene, WriteLevel } from '#kit';
import { openWith } from '#plays';
import { QUICK } from '../../../test/hands';
import { headless } from '../../../test/player';
import { perform } from '../../../test/sentences';
import { WriteLevel_Snake } from './snake';

const size = { width: 74, height: 74 };
const TestLevel = WriteLevel.on(
  levelScene('蛇', {
    templates: layer({ frameBG: area(size), body: area(size), longBody: area({ width: 154, height: 74 }) }),
    boardNode: area(size, { bgLayer: layer({}), bodyLayer: layer({}) }),
    tail: area({ width: 14, height: 14 }),
    head: area(size),
  }),
);

/** Opens a board whose rows are written as `'110'`, with the snake on the cell at the top left. */
async function open(...rows: readonly string[]) {
  let snake!: WriteLevel_Snake;
  const play = await openWith(TestLevel, (level) => {
    const data = [...rows.join('')].map(Number);
    const lineData = { rowCount: rows.length, columnCount: rows[0]?.length ?? 0, data };
    const { frameBG, body, longBody, boardNode, bgLayer, bodyLayer, tail, head } = level;
    const parts = { frameBG, body, longBody, boardNode, bgLayer, bodyLayer, tail, head };
    snake = new WriteLevel_Snake(level, { lineData, headStartVec2: { x: 0, y: 0 }, ...parts });
    snake.initData();
    snake.initUI();
    boardNode.on(['start', 'move'], (event) => snake.checkState(event));
  });
  play.ready();
  return {
    snake,
    level: play.component as unknown as InstanceType<typeof TestLevel>,
    /** Plays with one finger that makes long steps, and returns the covered cells, such as `'xx--'`. */
    touch: async (sentences: string) => {
      await perform(headless(play), sentences, { ...QUICK, step: 200 });
      // Holes aren't in this list, so the board `'111', '011'` gives five characters.
      return snake.frameBGNodeArr.map(({ isBusy }) => (isBusy ? 'x' : '-')).join('');
    },
    wins: () => play.record.filter((what) => what === 'won').length,
    newPieces: () => play.platform.logged.filter(({ text }) => text.includes('初始化新节点')).length,
  };
}

test('the snake covers the board, and its head and tail lie on its ends', async () => {
  const { level, snake, touch, wins } = await open('11', '11');
  const { boardNode, head, tail } = level;
  // Two cells of 74 + 6 and one more gap make 166, which puts the middles at 40 and the tail at 40
  // + (74 + 14) / 2 = 84.
  expect(boardNode).toMatchObject({ width: 166, height: 166 });
  expect([head, tail]).toMatchObject([
    { x: -40, y: 40, angle: 0 },
    { x: -40, y: 84 },
  ]);
  expect(await touch('tap 40/40, tap 40/-40')).toBe('xx-x');
  expect([head, tail]).toMatchObject([
    { x: 40, y: -40, angle: 0 },
    { x: -84, y: 40 },
  ]);
  // Turned by -90, the piece has its right end at the bottom. The anchor lies half a cell, 37 of
  // 154 units, before that end, so the rest reaches back over the cell above.
  expect(snake.lineList.findLast()?.currBodyNode).toMatchObject({ x: 40, y: -40, angle: -90, anchorX: 1 - 37 / 154 });
  expect([await touch('tap -40/-40'), wins()]).toEqual(['xxxx', 1]);
  expect(head).toMatchObject({ x: -40, y: -40, angle: 270 });
});

test('a touch on the snake cuts it, and the pieces are used again', async () => {
  const { snake, touch, newPieces } = await open('111', '111');
  expect([await touch('tap 0/40, tap 0/-40, tap 80/-40'), newPieces()]).toEqual(['xx--xx', 3]);
  // The cut puts three pieces into the pool, so the next tap takes one from there and the count of
  // new ones stays at 3.
  expect([await touch('tap -80/40'), snake.bodyPool.size]).toEqual(['x-----', 3]);
  expect([await touch('tap -80/-40'), newPieces()]).toEqual(['x--x--', 3]);
});

// The gap at x = -40 lies between cells that end at -43 and begin at -37. The quick finger goes
// 160 units in one step; the game looks every 10 units, so it finds the middle cell before the far
// one, which is no neighbour of the start.
test.each([
  ['a neighbour', 'tap 0/40', 'xx---'],
  ['a cell further on', 'tap 80/40', 'x----'],
  ['a cell at a corner', 'tap 0/-40', 'x----'],
  ['the hole', 'tap -80/-40', 'x----'],
  ['a gap', 'tap -40/40', 'x----'],
  ['the cells on the way of a quick finger', 'drag -80/40 160 0', 'xxx--'],
])('a touch on %s', async (_, sentences, covered) => {
  const { touch } = await open('111', '011');
  expect(await touch(sentences)).toBe(covered);
});

// The touch at (42, 42) hits the 86-unit board beside its 74-unit cell. It still wins, because the
// start cell is already covered.
test('a board of one cell is won by any touch', async () => {
  const { touch, wins } = await open('1');
  expect([await touch('tap 42/42'), wins()]).toEqual(['x', 1]);
});
