/*
 * Plays number pairs with written finger moves and checks which events the level reports and which
 * points are left in a line. Both ways of testing build the level through `open`, which also
 * renews the shared `path`. The game writes its points into those very lists, so a test can read
 * there whether a line was kept or wiped.
 */
import { expect, test } from 'vitest';
import { engine } from '#engine/engine';
import type { Point } from '#engine/geometry';
import { Sketch } from '#engine/sketch';
import { area, layer, levelScene, WriteLevel } from '#kit';
import { openWith, playing } from '#plays';
import { headless } from '../../../test/player';
import { perform } from '../../../test/sentences';
import { WriteLevel_lineNumber } from './numberPairs';

/**
 * Lines of the other pair can't pass the inner 60-unit box, while a line may end anywhere in the
 * outer 80 units.
 */
const number = (x: number, y: number) =>
  area({ x, y, width: 80, height: 80 }, { Node: area({ width: 60, height: 60 }) });
const TestLevel = WriteLevel.on(
  levelScene('连数字', {
    frame: area({ width: 480, height: 480 }),
    // The pairs lie crosswise: one of the lines has to go round.
    board: layer({ ones: [number(-150, 0), number(150, 0)], twos: [number(0, -150), number(0, 150)] }),
    cover: area({ width: 852, height: 1136, active: false }),
  }),
);

let path: Point[][];
const open = () =>
  openWith(TestLevel, (level) => {
    const { frame, board, cover } = level;
    const [ones, twos] = [level.ones, level.twos] as const;
    const sketches = [board.add(new Sketch()), board.add(new Sketch())] as const;
    path = [[], []];
    const game = new WriteLevel_lineNumber(level, {
      allNumArr: [...ones, ...twos],
      path,
      graphicsComArr: sketches,
      frameNode: frame,
      numParent: board,
      blockInputNode: cover,
    });
    game.clickOther(ones, path[0] as Point[], sketches[0]);
    game.clickOther(twos, path[1] as Point[], sketches[1]);
  });

const ONES = 'drag ones.0 to ones.1';
const ACROSS = 'drag twos.1 to twos.0';
/**
 * At x = -220 the line passes between the frame's edge at -240 and the box of `ones.0`, which
 * starts at -180.
 */
const ROUND = 'drag twos.0 via -220/-150 -220/150 twos.1';
playing('number pairs', open, {
  [`${ONES}, ${ROUND}`]: 'tick won 2',
  [`${ONES}, ${ACROSS}`]: 'cross lost',
  [`${ONES}, ${ACROSS}, wait 1.1, ${ONES}, ${ROUND}`]: 'cross lost tick won 2',
  // The cover keeps a finger from the numbers until the board is wiped.
  [`${ONES}, ${ACROSS}, press -150/0, wait 1.1, pull -150/0 300 0, lift -150/0, ${ROUND}`]: 'cross lost',
  [ONES]: '',
  'tap ones.0, tap twos.1': '',
});

// A finger position behind another number adds no point, and the next one is again judged from the
// last kept point. So the way on to (150, 150) stays blocked by the box at (0, 150), while turning
// back to (-60, 60) frees the line.
test.each([
  ['a line to the partner', ONES, 'joined'],
  ['a line that ends beside the partner', 'drag ones.0 100 0', ''],
  ['a line to another number', 'drag ones.0 to twos.1', ''],
  ['a tap', 'tap ones.0', ''],
  ['a line through another number', 'drag ones.0 via -150/150 150/150 ones.1', ''],
  ['a line that turns back at another number', 'drag ones.0 via -150/150 0/150 -60/60 ones.1', 'joined'],
  ['a line that leaves the board and comes back', 'drag ones.0 via -150/300 -150/0 ones.1', 'joined'],
])('%s', async (_, sentences, outcome) => {
  const play = (await open()).ready();
  await perform(headless(play), sentences);
  expect(path[0]?.length ? 'joined' : '').toBe(outcome);
  // The frame's top edge is at 480 / 2 = 240; a wiped line passes this check trivially.
  expect(path[0]?.every(({ y }) => y <= 240)).toBe(true);
});

test('a line whose finger is taken away is wiped', async () => {
  const play = (await open()).ready();
  await perform(headless(play), 'press ones.0, pull ones.0 200 0');
  for (const finger of engine.fingers.down) engine.fingers.cancel(finger);
  expect(path[0]).toEqual([]);
});
