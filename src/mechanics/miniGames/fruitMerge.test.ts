import { describe, expect, test } from 'vitest';
import { area, picture } from '#engine/scene';
import { levelScene } from '#level/scene/levelScene';
import type { Play } from '#play';
import { openWith } from '#plays';
import { WriteLevel } from '../write/writeLevel';
import { nextKind } from './fruitKinds';
import { WriteLevel_XiGua_Fruit, WriteLevel_XiGua_Game } from './fruitMerge';

const TestLevel = WriteLevel.on(
  levelScene('合成一个大西瓜', {
    line: area({ y: 200, width: 500, height: 5 }),
    fruitLayer: area({ width: 0, height: 0 }),
    fruit: picture('levelScene.green', { active: false }),
    juice: picture('levelScene.amber', { active: false }),
  }),
);

/** Opens a box without the thirty first fruits. */
async function open(): Promise<{ play: Play; game: WriteLevel_XiGua_Game }> {
  let game: WriteLevel_XiGua_Game | undefined;
  const play = await openWith(TestLevel, (level) => {
    const { line, fruitLayer, fruit, juice } = level;
    game = new WriteLevel_XiGua_Game(level, { line, fruitLayer, fruitPrefab: fruit, juicePrefab: juice });
    game.initLoad();
    game.initPhysics();
    level.every(0, () => game?.updateGame());
  });
  play.ready().wait(1);
  play.record.length = 0;
  return { play, game: game! };
}

const add = (game: WriteLevel_XiGua_Game, id: number, x: number, y: number) =>
  game.startFruitPhysics(game.createFruitOnPos(x, y, id));
const kinds = ({ fruitArr }: WriteLevel_XiGua_Game) =>
  fruitArr.map((fruit) => fruit.get(WriteLevel_XiGua_Fruit)!.id).sort((a, b) => a - b);
/** Stays the same however often fruits merge: one of the next kind counts as much as the two that it was. */
const worth = (game: WriteLevel_XiGua_Game) => kinds(game).reduce((sum, id) => sum + 2 ** id, 0);

describe('fruits that touch in one step merge in pairs', () => {
  test.each([
    [2, [4]],
    [3, [3, 4]],
    [4, [5]],
    [5, [3, 5]],
    [7, [3, 4, 5]],
  ])('%i of kind 3 end as %j', async (count, end) => {
    const { play, game } = await open();
    for (let i = 0; i < count; i += 1) add(game, 3, 3 * Math.cos(i), 3 * Math.sin(i));
    play.wait(3);
    expect(kinds(game)).toEqual(end);
  });

  test('none is lost or doubled among sixty', async () => {
    const { play, game } = await open();
    for (let i = 0; i < 60; i += 1) add(game, 1 + (i % 5), 80 * ((i % 6) - 2.5), 60 * Math.floor(i / 6) - 350);
    const before = worth(game);
    play.wait(6);
    expect(game.fruitArr.length).toBeLessThan(40);
    expect(worth(game)).toBe(before);
    expect(new Set(game.fruitArr).size).toBe(game.fruitArr.length);
  });
});

test.each([
  [10, true, [11]],
  [10, false, [10, 10]],
  [11, true, [11, 11]],
])('two fruits of kind %i, with isCanXiGua %j, end as %j', async (id, isCanXiGua, end) => {
  const { play, game } = await open();
  game.isCanXiGua = isCanXiGua;
  for (const x of [-64, 64]) add(game, id, x, -300);
  play.wait(1);
  expect(kinds(game)).toEqual(end);
});

describe('the player drops a fruit', () => {
  test('where the finger lifts, but inside the walls, and one at a time', async () => {
    const { play, game } = await open();
    game.startGame();
    const drop = (x: number, seconds: number) => {
      const fruit = game.currentFruit;
      play.tap({ x: 320 + x, y: 700 }).wait(seconds);
      return fruit && [Math.round(fruit.x), fruit.y < 200];
    };
    expect(drop(100, 0.5)).toEqual([100, true]);
    expect(drop(-100, 0.7)).toBeUndefined();
    expect(drop(319, 1.2)).toEqual([307, true]);
    game.isCanMoveX = false;
    expect(drop(-200, 1.2)).toEqual([0, true]);
  });

  test('and gets the next one after a pause', async () => {
    const { play, game } = await open();
    game.startGame();
    play.tap({ x: 100, y: 700 });
    game.isPuaseGame = true;
    play.wait(2).tap({ x: 100, y: 700 }).wait(2);
    expect([game.fruitCount, game.fruitArr.length]).toEqual([1, 1]);
    game.isPuaseGame = false;
    play.tap({ x: 100, y: 700 });
    expect([game.fruitCount, game.currentFruit?.x]).toEqual([2, 0]);
  });

  test.each([
    [undefined, [1, 1, 2]],
    [
      [1, 1, 2, 3],
      [1, 2, 3, 10, 10],
    ],
  ])('in the order %j', (order, kinds) => {
    expect(kinds.map((_, i) => nextKind(i + 1, order))).toEqual(kinds);
  });
});

test('a fruit loses once it lies above the line, and the play has begun', async () => {
  const { play, game } = await open();
  const fruit = game.createFruitOnPos(0, 200 + 60, 9);
  game.isStart = true;
  play.wait(0.1);
  expect(play.record).toEqual([]);
  game.isStart = false;
  fruit.y += 1;
  play.wait(0.1);
  expect(play.record).toEqual([]);
  game.isStart = true;
  play.wait(0.1);
  expect(play.record).toEqual(['lose', 'cross', 'lost']);
});
