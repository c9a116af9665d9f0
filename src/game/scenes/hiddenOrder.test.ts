import { expect, test } from 'vitest';
import { read } from '#engine/storage';
import { growPanel } from '#grow/eggs/hiding';
import { open } from '#play';
import { OnlineConfig } from '#shell/onlineConfig';
import { headless } from '../../../test/player';
import { perform } from '../../../test/sentences';
import { hideOrder } from './hiddenOrder';
import type { StartScene } from './startScene';
import { StartSceneStyle } from './startSceneStyle';

/** Points of the hero and of his house. */
const [HERO, HOUSE] = ['30/-98', '-66/180'];

async function begin() {
  const { LevelOrderMainCount } = StartSceneStyle;
  StartSceneStyle.LevelOrderMainCount = 28;
  const play = (await open('StartScene', { stored: { lastLevel2: '70' } })).wait(0.5);
  Object.assign(StartSceneStyle, { LevelOrderMainCount });
  const startScene = play.component as unknown as StartScene;
  growPanel()!.wifeLayerOtherBtnNode.active = true;
  const hide = (order: 27 | 28, isOnMarket = true) =>
    hideOrder(order, { startScene, showOldLevelOrder: true, isOnMarket });
  return { play, startScene, hide };
}

test.each([
  { order: 27, does: `press ${HOUSE}, press ${HERO}, wait 0.3`, shown: true },
  { order: 27, does: `tap ${HERO}, wait 0.3, tap ${HOUSE}, wait 0.3`, shown: false },
  { order: 27, does: `tap ${HERO}, wait 0.1, press ${HOUSE}, press ${HERO}, wait 0.1`, shown: false },
  { order: 28, does: 'rub wifeLayerOtherBtnNode 80', shown: true },
  { order: 28, does: 'rub wifeLayerOtherBtnNode 79, rub wifeLayerOtherBtnNode 79', shown: false },
] as const)('The button of order $order after "$does": $shown', async ({ order, does, shown }) => {
  const { play, startScene, hide } = await begin();
  hide(order);
  await perform(headless(play), does);
  expect(startScene[`btnLevelOrder${order}`]?.active).toBe(shown);
  expect(read(`StartScene.btnLevelOrder${order}Active`)).toBe(shown ? '1' : '');
});

test('The fingers that found an order tap nothing; later ones do', async () => {
  const { play, hide } = await begin();
  hide(27);
  const { bubble, garden } = growPanel()!;
  await perform(headless(play), `press ${HOUSE}, press ${HERO}, wait 0.3, lift ${HOUSE}, lift ${HERO}`);
  expect(bubble.active).toBe(false);
  await perform(headless(play), `tap ${HERO}`);
  expect(bubble.active).toBe(true);
  hide(28);
  await perform(headless(play), 'rub wifeLayerOtherBtnNode 80');
  expect(garden.locker.active).toBe(false);
});

test.each([true, false])('An order that is given away shows on the market alone: %s', async (isOnMarket) => {
  const { startScene, hide } = await begin();
  OnlineConfig.Instance.order(27).levelOrderActiveControl.useEasterEggOperation = 0;
  hide(27, isOnMarket);
  expect(startScene.btnLevelOrder27?.active).toBe(isOnMarket);
});
