/*
 * Plays the compensation panel as a player would: it opens the start scene on chosen stored
 * values, taps the buttons and ends faked videos by hand. The videos wait in a queue, so a test
 * decides when each one ends, even after the panel is gone. The results are read from the labels,
 * the toasts and the saved progress.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { Label } from '#engine/label';
import { openScene } from '#engine/loader';
import { open, type Play } from '#play';
import { AdUtils } from '#services/adUtils';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';

afterEach(() => {
  vi.restoreAllMocks();
  // Restoring the mocks doesn't undo this plain assignment. Left on, the flag would lower the
  // videos needed from 5 to 2.
  Object.assign(ProductConfig, { WXEnableDebug: false });
});

/** Opens the panel. `end` ends the oldest video that is running. */
async function visit(stored: Record<string, string> = {}) {
  const play = await open('StartScene', { stored });
  const videos: ((earned: boolean) => void)[] = [];
  for (const place of ['showVideoWivePrefab', 'showVideoNewLevelOrderLocker'] as const)
    vi.spyOn(AdUtils.instance, place).mockImplementation((done) => void videos.push(done));
  // Set before the scene opens again, since its entries choose their buttons while they load.
  Object.assign(OnlineConfig.Instance, { status: OnlineConfig.Status.OnMarket, compensateStorageClearError: true });
  openScene('StartScene');
  play.wait(0.2).tap('compensateStorageClearError').wait(0.5);
  return { play, end: (earned: boolean) => videos.shift()?.(earned) };
}
const textOf = (play: Play, name: string) => (play.node(name) as Label | undefined)?.text;
const told = (play: Play) => play.root.children.findLast(({ name }) => name === 'Toast')?.child('text');

test('The fifth video brings back the wives, once; one that is left does not count', async () => {
  const { play, end } = await visit({ UnlockWifeVideoFrequency: '3' });
  // From the stored 3, the unearned video writes nothing, then the count goes 4, 5, 6. Only 5
  // equals the number needed, so the 27 wives from 13 to 39 come then, and the sixth video adds
  // none.
  const counts = [false, true, true, true].map((earned) => {
    play.tap('UnlockWifeButton');
    end(earned);
    play.wait(3);
    return [textOf(play, 'unlockWifeVideoFrequencyLabel'), GameConfig.Instance.getEasterEggWifeInfo().count];
  });
  expect(counts).toEqual([
    ['3/5', 0],
    ['4/5', 0],
    ['5/5', 27],
    ['6/5', 27],
  ]);
  expect(GameConfig.Instance.getWifeInfo()).toEqual({ count: 6, currentID: 12, IDArray: [7, 8, 9, 10, 11, 12] });
});

test('A video that ends after the panel was closed still brings back the levels, never fewer than there are', async () => {
  // The key `lastLevel2` holds the main order, not order 2: its 22 becomes 100.
  const { play, end } = await visit({ UnlockLevelsVideoFrequency: '4', lastLevel2: '22', lastLevel2_3: '26' });
  play.tap('UnlockLevelsButton').tap('close').wait(0.1);
  end(true);
  expect(told(play)).toMatchObject({ text: '已为您解锁游戏关卡' });
  const { getLastLevel2, getLastLevel3, getLastLevel10, getLastLevel11 } = GameConfig.Instance;
  // Order 3 keeps its higher 26, and order 11 lies outside the restored 2 to 10.
  expect([getLastLevel2(), getLastLevel3(), getLastLevel10(), getLastLevel11()]).toEqual([55, 26, 18, 0]);
  expect([textOf(play, 'number'), textOf(play, 'tipsLabel')]).toEqual(['第100关', '还差6关可晋升']);
});

test('Two videos are enough for those who make the game', async () => {
  Object.assign(ProductConfig, { WXEnableDebug: true });
  const { play, end } = await visit({ lastLevel2: '150' });
  for (let video = 0; video < 2; video += 1) {
    play.tap('UnlockLevelsButton');
    end(true);
  }
  // The main order is already past 100, so it stays at 150.
  expect([told(play), GameConfig.Instance.getLastLevel()]).toEqual([
    expect.objectContaining({ text: '已为您解锁游戏关卡' }),
    150,
  ]);
});
