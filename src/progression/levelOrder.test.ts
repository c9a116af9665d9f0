import { expect, it } from 'vitest';
import { startEngine } from '#engine/engine';
import { levelCount, levelOrders } from '#shell/byOrder';
import { builtInLevels } from '#shell/levelRows';
import { testPlatform } from '../../test/platform';
import { LevelOrder } from './levelOrder';
import { LevelOrderManager } from './levelOrderManager';

/** A start of the game with this in the store. */
function start(stored: Record<string, string> = {}) {
  const platform = testPlatform({ stored });
  startEngine(platform);
  return platform;
}

const numbered = (levels: number, except?: number) =>
  Object.fromEntries(Array.from({ length: levels }, (_, i) => [i + 1, `Other_${i + 1}`]).filter(([i]) => i !== except));

it('Every level of every order has a number and a name that lead to each other', () => {
  const platform = start();
  for (const order of levelOrders) {
    const levels = new LevelOrder(order);
    const count = builtInLevels(order).length;
    expect(levels.getLevelClassFileByLevel(count + 1)).toBeUndefined();
    for (let level = 1; level <= count; level += 1) {
      const scene = levels.getLevelClassFileByLevel(level);
      expect(scene).toMatch(/^Level\w*_\d+$/);
      expect(levels.getLevelByLevelClassFile(`${scene}`)).toBe(level);
    }
  }
  expect(platform.logged).toEqual([]);
});

it.each([
  [1, 1, 'LevelSorn17_305'],
  [100, 2, 'LevelSorn5_229'],
  [135, -1, 'LevelSorn5_229'],
])('In order %i level %i is %s', (order, level, scene) => {
  start();
  expect(new LevelOrder(order).getLevelByLevelClassFile(scene)).toBe(level);
});

it.each([
  ['a complete table', 1, JSON.stringify(numbered(levelCount(1) + 1)), 'Other_1'],
  ['a table that lacks a level', 1, JSON.stringify(numbered(levelCount(1), 5)), 'LevelSorn17_305'],
  ['half a table', 1, '{"1":"Oth', 'LevelSorn17_305'],
  ['nothing, for an order without a count', 13, 'null', 'LevelSorn5_227'],
  ['a number, for an order without a count', 13, '7', 'LevelSorn5_227'],
  ['a list, for an order without a count', 13, '["", "Other_1"]', 'LevelSorn5_227'],
])('Picks the stored or the built-in table when the storage holds %s', (_, order, text, first) => {
  start({ [order === 1 ? 'LevelOrderMap' : `LevelOrderMap${order}`]: text });
  expect(new LevelOrder(order).getLevelClassFileByLevel(1)).toBe(first);
});

it('A new table counts at once, or from the next start while a level of the old one is played', () => {
  const { stored } = start();
  const levels = new LevelOrder(100);
  levels.setMap(numbered(3, 3));
  expect(stored.has('LevelOrderMap100')).toBe(false);

  levels.setMap(numbered(3));
  expect(levels.getLevelClassFileByLevel(3)).toBe('Other_3');

  levels.disableSetMapRealTime();
  levels.setMap({ ...numbered(3), 3: 'Newest' });
  expect(levels.getLevelClassFileByLevel(3)).toBe('Other_3');
  expect(new LevelOrder(100).getLevelClassFileByLevel(3)).toBe('Newest');
});

it('The orders 31 to 79 hold all their rows once they have been loaded, and follow any table that is stored', async () => {
  const { logged } = start({ LevelOrderMap40: '{}' });
  expect(LevelOrderManager.getLevelOrder(79).getLevelClassFileByLevel(25)).toBeUndefined();
  await LevelOrderManager.loadUnofferedOrders();
  expect(LevelOrderManager.getLevelOrder(79).getLevelClassFileByLevel(25)).toBe('LevelKa16_25');
  const orders = Array.from({ length: 49 }, (_, i) => new LevelOrder(31 + i));
  const rows = orders.flatMap((order) =>
    Array.from({ length: 80 }, (_, i) => order.getLevelClassFileByLevel(i + 1)).filter((row) => row !== undefined),
  );
  // Order 40 has ten built-in rows, which the stored table has emptied.
  expect(rows).toHaveLength(745 - 10);
  expect(rows.filter((row) => row === ' ')).toHaveLength(108);
  expect(logged).toEqual([]);

  const order = (number: number) => orders[number - 31] as LevelOrder;
  expect([
    order(35).getLevelByLevelClassFile('LevelSorn17_112'),
    order(31).getLevelByLevelClassFile('LevelKa9_1'),
  ]).toEqual([13, -1]);
  expect([4, 11].map((level) => order(65).getLevelClassFileByLevel(level))).toEqual([
    'LevelSorn5_602',
    'LevelSorn7_250_web',
  ]);
  order(50).setMap({});
  expect(order(50).getLevelClassFileByLevel(1)).toBeUndefined();
});
