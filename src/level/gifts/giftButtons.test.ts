import { afterEach, expect, it } from 'vitest';
import { TICK } from '#engine/engine';
import { openScene } from '#engine/loader';
import { Node } from '#engine/node';
import { open } from '#play';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { BaseGift } from './giftButtons';

const shipped = { ...ProductConfig };
afterEach(() => void Object.assign(ProductConfig, shipped));

it.each([
  ['flies in its level and plans a later one', '22', 1, true, [26, 29]],
  ['waits for its level', '23', 1, false, [23, 23]],
  ['chooses a level when none is stored', '', 1, false, [5, 8]],
  ['chooses a level when no number is stored', 'soon', 1, false, [5, 8]],
  ['flies in the main order only', '22', 2, false, [22, 22]],
])('the flying gift %s', async (_, stored, order, flies, [first, last]) => {
  const play = await open('StartScene', { stored: { FlyGiftNextShow: stored, currentLevel2: '22' } });
  LevelOrderManager.currentOrder = order;
  openScene('LevelKa9_3');
  await play.scene();
  play.ready();
  // As the top bar is first drawn.
  const gift = () => play.root.child('LevelTopBar/flyGift');
  for (let ticks = 0; !gift() && ticks < 90; ticks += 1) play.wait(TICK);
  expect(gift()?.active).toBe(flies);
  const next = Number(play.platform.stored.get('FlyGiftNextShow'));
  expect(next).toBeGreaterThanOrEqual(first as number);
  expect(next).toBeLessThanOrEqual(last as number);
});

it('gives a key for a video, once', async () => {
  const play = await open('StartScene');
  const gift = play.root.add(Object.assign(new Node(), { name: 'gift', width: 100, height: 100 }), { z: Infinity });
  gift.attach(BaseGift);
  Object.assign(ProductConfig, { isTemporaryBlankPackage: false });
  play.tap(gift);
  expect([gift.alive, GameConfig.Instance.getPropTipsCard()]).toEqual([true, 0]);
  Object.assign(ProductConfig, shipped);
  play.tap(gift);
  expect([gift.alive, GameConfig.Instance.getPropTipsCard()]).toEqual([false, 1]);
});
