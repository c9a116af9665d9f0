/*
 * Plays the four variants of the game in one small level, by taps and waits, and checks the
 * dialogs, sounds, saved values and scenes that follow. Each test starts with `open`, which builds
 * the variant, sets the current level and stores a best level if one is given. The current and
 * last levels live in `LevelOrderManager`, outside the opened level, so a test sets those it
 * depends on.
 */
import { describe, expect, test } from 'vitest';
import { area, layer, picture } from '#engine/scene';
import { read } from '#engine/storage';
import { levelScene } from '#level/scene/levelScene';
import { openWith } from '#plays';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { WriteLevel } from '../write/writeLevel';
import { LevelNotTouch, LevelNotTouch_2, LevelNotTouch_3, LevelNotTouch_4, type NotTouchDialog } from './levelNotTouch';
import { WriteLevel_NotTouch, WriteLevel_NotTouch_2, WriteLevel_NotTouch_3, WriteLevel_NotTouch_4 } from './notTouch';

const size = { width: 80, height: 40 };
/**
 * One scene serves all variants: `animal` is passed as the dog or the cat, `goal` as the food or
 * the house. From the gun at (-200, -400) to the animal at (100, -100) it is 300 both across and
 * up, hence the 45 degrees expected below.
 */
const TestLevel = WriteLevel.on(
  levelScene('别碰', {
    bg: area({ width: 500, height: 800 }),
    animal: picture(['levelScene.green', 'levelScene.white'], { x: 100, y: -100 }),
    goal: area({ y: 100, ...size }),
    gunBG: layer({}, { x: 50, y: 30 }),
    gun: area({ x: -200, y: -400, ...size }),
    gunFire: area({ x: -200, y: -400, ...size }),
    startLayer: area({ ...size }),
    startBT: area({ y: -300, ...size }),
  }),
);

const dialogs = { 1: LevelNotTouch, 2: LevelNotTouch_2, 3: LevelNotTouch_3, 4: LevelNotTouch_4 };
type VariantNumber = keyof typeof dialogs;

/** Opens level 2 of the main order with a variant of the game, after `best` was saved as the best level. */
async function open(variant: VariantNumber, best?: string, current = 2) {
  const key = `NotTouch_MaxLevel${variant === 1 ? '' : `_${variant}`}`;
  const called: string[] = [];
  // Assigned inside the callback of `openWith`, which the compiler can't follow; hence the `!`.
  let game!: WriteLevel_NotTouch | WriteLevel_NotTouch_2 | WriteLevel_NotTouch_4;
  const play = await openWith(TestLevel, (level) => {
    const { bg, animal, goal, gunBG, gun, gunFire, startLayer, startBT } = level;
    const calls = { clickScreen: () => called.push('screen'), clickStart: () => called.push('start') };
    const parts = { bg, gun, gunFire, startLayer, startBT, ...calls, levelNotTouchPrefab: dialogs[variant] };
    if (variant === 1) game = new WriteLevel_NotTouch(level, { ...parts, dog: animal, food: goal, gunBG });
    else if (variant === 4) game = new WriteLevel_NotTouch_4(level, parts);
    else {
      const Cat = variant === 2 ? WriteLevel_NotTouch_2 : WriteLevel_NotTouch_3;
      game = new Cat(level, { ...parts, cat: animal, house: goal });
    }
    LevelOrderManager.setCurrentGameCurrentLevel(current);
    game.initLoad();
    game.initData('levelScene');
  });
  // Has to be stored before `play.ready()`, because tests look for the dialog as soon as `open`
  // returns.
  if (best) play.platform.stored.set(key, best);
  play.ready();
  // Looks the dialog up afresh at each call, as it may appear only later; undefined while there is
  // none.
  const dialog = () => play.root.child('LevelNotTouch')?.components[0] as NotTouchDialog | undefined;
  return { play, game, called, dialog, saved: () => read(key) };
}

describe.each([1, 2, 3, 4] as const)('variant %i', (variant) => {
  test('offers the best level where it lies ahead', async () => {
    const { play, dialog } = await open(variant, '6');
    expect(dialog()).toMatchObject({ layerType: 'MAX_LEVEL', maxLevel: 6 });
    play.wait(0.5).tap('btNO');
    expect(dialog()?.node.active).toBe(false);
    // A best level equal to the current one, 2, isn't ahead, so nothing is offered.
    expect(await open(variant, '2').then((one) => one.dialog())).toBeUndefined();
  });

  test('ends once, and offers another try', async () => {
    const { play, game, called, dialog, saved } = await open(variant);
    expect([saved(), dialog()]).toEqual(['1', undefined]);
    play.wait(1);
    // Empties the record so that it holds only what the two taps cause.
    play.record.length = 0;
    // The second tap must add nothing: one loss and one `screen` call are expected for both.
    play.tap({ x: 320, y: 800 }).tap({ x: 320, y: 700 });
    if (variant === 4) {
      expect(play.record).toEqual([]);
      game.gameOverFun();
    } else expect([play.record, called]).toEqual([['click', 'lose', 'cross', 'lost'], ['screen']]);
    // Stops 0.1 seconds short of the delay, then passes it by 0.1: 1.9 and 2.1 seconds, or 0.4 and
    // 0.6 for variant 4.
    play.wait(game.gameOverTime - 0.1);
    expect(dialog()).toBeUndefined();
    play.wait(0.2);
    expect(dialog()).toMatchObject({ layerType: 'REVIVE', maxLevel: 1 });
  });
});

// The scene's origin lies at (320, 568) in the world, so (420, 468) is the animal's place and
// (120, 168) the gun's. The jet of variant 2 turns but stays at the gun.
test.each([
  [1, { x: 420, y: 468 }],
  [2, { x: 120, y: 168 }],
  [3, { x: 420, y: 468 }],
] as const)('the water of variant %i points at the animal, and a drop flies there', async (variant, place) => {
  const { play } = await open(variant);
  const water = play.wait(1).tap({ x: 320, y: 800 }).wait(1).node('gunFire');
  const { x, y } = water?.toWorld({ x: 0, y: 0 }) ?? {};
  expect([x, y, water?.angle].map((one) => Math.round(one ?? 0))).toEqual([place.x, place.y, 45]);
});

test('a video leads to the best level, at most the last of the order', async () => {
  const count = () => LevelOrderManager.getCurrentGameLevelCount();
  const { play, dialog } = await open(1, '100000');
  expect(dialog()?.maxLevel).toBe(count());
  // Calling `initData` again replaces the capped level with 6, and `layerType` falls back to
  // `MAX_LEVEL`.
  dialog()?.initData({ maxLevel: 6 });
  const sixth = LevelOrderManager.getCurrentLevelOrder().getLevelClassFileByLevel(6);
  play.wait(0.5).tap('btOK');
  expect(LevelOrderManager.getCurrentGameLastLevel()).toBe(6);
  expect(await play.scene()).toBe(sixth);
});

test('who refuses to be revived begins anew', async () => {
  const { play } = await open(3);
  // Starts from 9, so that the 1 expected below can only come from the refusal.
  LevelOrderManager.setCurrentGameLastLevelForce(9);
  const first = LevelOrderManager.getCurrentLevelOrder().getLevelClassFileByLevel(1);
  play.wait(1).tap({ x: 320, y: 800 }).wait(2.5).tap('btNO');
  expect(LevelOrderManager.getCurrentGameLastLevel()).toBe(1);
  expect(await play.scene()).toBe(first);
});

test('who skips the level after a touch keeps the win', async () => {
  const { play, dialog } = await open(1);
  // Skips within the two seconds between the loss and its dialog, then waits past them to show
  // that the dialog stays away.
  play.wait(1).tap({ x: 320, y: 800 }).tap('skip').wait(3);
  expect([play.root.child('LevelPlayedResult/container')?.active, dialog() !== undefined]).toEqual([true, false]);
});

test('a win saves the next level as the best, even below an earlier one', async () => {
  // Winning level 3 stores 3 + 1 = 4, although 8 was stored before.
  const { game, saved } = await open(2, '8', 3);
  game.winCallFun();
  expect(saved()).toBe('4');
});
