import { expect, test, vi } from 'vitest';
import type { Point } from '#engine/geometry';
import { library, openScene, sceneName } from '#engine/loader';
import type { Node } from '#engine/node';
import { open } from '#play';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { AdUtils } from '#services/adUtils';
import { type Partner, RididezoPartnerUtil } from '#services/partner';
import { OnlineConfig } from '#shell/onlineConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import type { LevelOrderSelectSceneV2 } from './levelOrderSelectSceneV2';
import { assignSlots } from './levelOrders';
import type { LevelSelectScene } from './levelSelectScene';
import type { LevelSelectSceneV2 } from './levelSelectSceneV2';
import type { Selector } from './selector';

const shown = ({ pageView }: Selector) => pageView.pages.flatMap(({ children }) => children.map(({ name }) => name));

test.each([
  { levels: 372, last: 1, ranges: 19, page: 0 },
  { levels: 372, last: 121, ranges: 19, page: 2 },
  { levels: 372, last: 373, ranges: 19, page: 6 },
  { levels: 55, last: 41, ranges: 3, page: 0 },
  { levels: 0, last: 0, ranges: 0, page: 0 },
])('Of $levels levels up to $last, $ranges ranges show, from page $page on', async ({ levels, last, ranges, page }) => {
  const play = await open('LevelSelectSceneV2');
  OnlineConfig.Instance.levelCount = levels;
  LevelOrderManager.setCurrentGameLastLevelForce(last);
  openScene('LevelSelectSceneV2');
  play.wait(0.1);
  const { rangeSelector } = play.component as unknown as LevelSelectSceneV2;
  expect(shown(rangeSelector)).toHaveLength(ranges + 1);
  expect(rangeSelector.pageView.page).toBe(page);
});

test('Only open levels can be entered, and each range has its own', async () => {
  const play = await open('LevelSelectSceneV2', { stored: { lastLevel2: '55' } });
  const { rangeSelector, particularSelector, backBtn } = play.component as unknown as LevelSelectSceneV2;
  play.tap('21~40').tap('backBtn').tap('41~60');
  expect(shown(particularSelector)).toEqual(Array.from({ length: 20 }, (_, i) => String(41 + i)));
  play.wait(0.4).tap('56').wait(0.5);
  expect(sceneName()).toBe('LevelSelectSceneV2');
  expect(backBtn.picture).toBe('up');
  play.tap('backBtn');
  expect([rangeSelector.node.active, particularSelector.node.active, backBtn.picture]).toEqual([true, false, 'home']);
});

test('A double tap on a range enters no level, and one on the arrow leads no further than to the ranges', async () => {
  const play = await open('LevelSelectSceneV2', { stored: { lastLevel2: '60' } });
  const doubleTap = (at: Point) => void play.tap(at).wait(0.2).tap(at).wait(0.2);
  const range = play.point('41~60');
  doubleTap({ x: range.x + 60, y: range.y });
  expect([play.node('backBtn'), library.change]).toEqual([expect.objectContaining({ picture: 'up' }), undefined]);
  doubleTap(play.point('backBtn'));
  expect([play.node('backBtn'), library.change]).toEqual([expect.objectContaining({ picture: 'home' }), undefined]);
});

test('An order of the ranking is opened by a video, and then shows its levels', async () => {
  const play = await open('LevelOrderSelectSceneV2');
  play.tap('1~3').wait(0.5).tap('ok').wait(0.1);
  expect([sceneName(), GameConfig.Instance.getLastLevel104()]).toEqual(['LevelOrderSelectSceneV2', 1]);
  play.tap('1~3').wait(0.1);
  expect(play.node('3')).toBeDefined();
});

test('A video that ends after its dialog was closed still opens the order, and leaves the player where they are', async () => {
  const play = await open('LevelOrderSelectSceneV2');
  vi.spyOn(AdUtils.instance, 'showVideoNewLevelOrderLocker').mockImplementation((done) => {
    play.tap('close').wait(0.1);
    done(true);
  });
  play.tap('1~3').wait(0.5).tap('ok').wait(0.1);
  expect([GameConfig.Instance.getLastLevel104(), LevelOrderManager.currentOrder]).toEqual([1, 1]);
});

test.each([
  { when: 'the settings ask for no video', limit: 0, last104: 1 },
  { when: 'the order before it is finished', limit: 1, last104: 4 },
])('An order of the ranking shows its levels at once if $when', async ({ limit, last104 }) => {
  const play = await open('LevelOrderSelectSceneV2');
  OnlineConfig.Instance.adVideoFrequencyLimitToUnlockLevelOrder = limit;
  GameConfig.Instance.setLastLevel104(last104);
  play.tap(LevelOrderManager.titles[100] as string);
  expect((play.component as unknown as LevelOrderSelectSceneV2).levelSelector.node.active).toBe(true);
  expect(LevelOrderManager.currentOrder).toBe(100);
});

test('The earlier picker can show its levels in one block, from the row of the level entered last', async () => {
  const play = await open('LevelSelectScene', { stored: { lastLevel2: '30', currentLevel2: '22' } });
  const picker = play.component as unknown as LevelSelectScene;
  picker.startWithScrollView();
  const seen = () => {
    const { content, node } = picker.levelBlock;
    return content.children.flatMap((button, i) => (node.covers(button.toWorld({ x: 0, y: 0 })) ? [i + 1] : []));
  };
  expect(seen().slice(0, 4)).toEqual([21, 22, 23, 24]);
  const button = (level: number) => picker.levelBlock.content.children[level - 1] as Node;
  play.tap(play.point(button(31))).wait(0.5);
  expect(sceneName()).toBe('LevelSelectScene');
  play.tap(play.point(button(22)));
  expect(await play.scene()).toBe('LevelKa9_3');
});

test('The partner hears when the player leaves the earlier picker', async () => {
  const setOnLevelEvent = vi.fn();
  vi.spyOn(RididezoPartnerUtil, 'active', 'get').mockReturnValue({ setOnLevelEvent } as unknown as Partner);
  const play = await open('LevelSelectScene');
  expect(setOnLevelEvent).not.toHaveBeenCalled();
  play.tap('back');
  await play.scene();
  expect(setOnLevelEvent).toHaveBeenCalledOnce();
});

test.each([
  { order3: '0', opens: 'NewLevelOrderLocker' },
  { order3: '1', opens: 'LevelSelectSceneV2' },
])('A button for order 3 that is given to the picker opens $opens', async ({ order3, opens }) => {
  const play = await open('LevelSelectSceneV2', { stored: { lastLevel2_3: order3 } });
  const picker = play.component as unknown as LevelSelectSceneV2;
  picker.onLevelOrder3ButtonClickEventHandle();
  play.wait(0.2);
  expect(play.root.child('NewLevelOrderLocker') !== undefined).toBe(opens === 'NewLevelOrderLocker');
  expect(LevelOrderManager.currentOrder).toBe(order3 === '0' ? 1 : 3);
});

test.each([
  { orders: [2, 3, 4, 5], wishes: {}, slots: { new: [4, 5], old: [2, 3], drawer: [] } },
  { orders: [2, 3, 4], wishes: {}, slots: { new: [3, 4], old: [2], drawer: [] } },
  { orders: [2, 3, 4, 5], wishes: { 2: 2 }, slots: { new: [5, 2], old: [3, 4], drawer: [] } },
  { orders: [2, 3, 4, 5, 6, 7], wishes: { 2: 2, 7: 1 }, slots: { new: [6, 2], old: [5, 7], drawer: [3, 4] } },
  { orders: [2, 3, 4, 5], wishes: { 4: 1, 5: 1, 3: 1 }, slots: { new: [2, 3], old: [4, 5], drawer: [] } },
])('Orders $orders with the wishes $wishes get the slots $slots', ({ orders, wishes, slots }) => {
  expect(assignSlots(orders, (order) => (wishes as Record<number, number>)[order] ?? 0)).toEqual(slots);
});
