import { afterEach, expect, test, vi } from 'vitest';
import { Component } from '#engine/component';
import type { Label } from '#engine/label';
import { library, openScene, sceneName } from '#engine/loader';
import { Node } from '#engine/node';
import { findHosts } from '#hosts/hosts';
import { growth } from '#level/growthHooks';
import { open, type Play } from '#play';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { levelCount, levelOrders } from '#shell/byOrder';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { getsTouch } from '../../../test/parts';
import { WITHOUT_PROMPTS } from '../../../test/road';
import { StartScene } from './startScene';
import { StartSceneStyle } from './startSceneStyle';

afterEach(() => {
  delete growth.easterEggs;
  for (const order of [1, 5]) delete StartSceneStyle.LevelOrderTitleForOnline[order];
  Object.assign(ProductConfig, { WXEnableDebug: false, HideToggleAd: true });
  StartSceneStyle.LevelOrderMainCount = 5;
});

/** Presses something that leads to another scene, and waits for that. */
async function go(play: Play, at: string): Promise<string> {
  const { root } = play;
  play.tap(at);
  const scene = play.root === root ? await play.scene() : sceneName();
  play.ready();
  return scene;
}
const number = (play: Play) => (play.node('number') as Label).text;

test('From the start into a level, to the next one, over the picker to another; all is kept', async () => {
  const play = await open('StartScene', { stored: { ...WITHOUT_PROMPTS, lastLevel2: '22' } });
  play.ready();
  expect(number(play)).toBe('第22关');
  expect(await go(play, 'bt')).toBe('LevelKa9_3');
  play.stroke('hole', 'stars.0', 'stars.1', 'stars.2', 'stars.3', 'hairClip').wait(4);
  expect(await go(play, 'traitFunction')).toBe('LevelKa9_15');
  play.wait(1);
  expect(await go(play, 'back')).toBe('LevelSelectSceneV2');
  play.tap('21~40').tap('backBtn').tap('1~20').wait(0.4);
  expect(await go(play, '1')).toBe('LevelSorn17_305');

  const again = await open('StartScene', { stored: Object.fromEntries(play.platform.stored) });
  expect(number(again)).toBe('第23关');
});

/** The start scene once more, with other settings. */
async function begin(settings: object, stored = {}): Promise<Play> {
  const play = await open('StartScene', { stored });
  await library.fetch('scenes', 'LevelSelectSceneV2');
  Object.assign(OnlineConfig.Instance, settings);
  openScene('StartScene');
  return play.wait(0.1);
}
const onMarket = { status: OnlineConfig.Status.OnMarket };

test('A notice shows for the first two seconds of a run, and at no later visit', async () => {
  const play = await open('StartScene');
  const { info } = play.component as unknown as StartScene;
  expect([info.active, play.wait(2.1) && info.active]).toEqual([true, false]);
  openScene('StartScene');
  play.wait(0.1);
  expect((play.component as unknown as StartScene).info.active).toBe(false);
});

test.each([
  ['LevelKa9_3', (play: Play) => play.stroke('hole', 'stars.0', 'stars.1', 'stars.2', 'stars.3', 'hairClip').wait(4)],
  ['StartScene', (play: Play) => play],
])('A player whose progress cannot be saved hears of it once, in %s', async (scene, act) => {
  const play = await open(scene, { stored: { ...WITHOUT_PROMPTS, lastLevel2: '22' } });
  play.platform.storage.setItem = () => {
    throw new Error('full');
  };
  GameConfig.Instance.setLastLevel(23);
  expect(act(play.ready()).root.child('Toast')).toBeDefined();
  openScene('StartScene');
  await play.scene();
  expect(play.ready().root.child('Toast')).toBeUndefined();
});

test.each([
  ['', 1, 0],
  ['LevelOrder', 1, 0],
  ['LevelOrder07', 7, 0],
  ['LevelOrderX', 1, 1],
  ['Order7', 1, 1],
])('The button data "%s" stands for level order %i', async (data, order, warnings) => {
  const { platform } = await open('StartScene');
  LevelOrderManager.currentOrder = 3;
  StartScene.updateCurrentStartLevelOrder(data);
  expect(LevelOrderManager.currentOrder).toBe(order);
  expect(platform.logged.filter(({ text }) => text.includes('customEventData'))).toHaveLength(warnings);
});

test('A start button whose level does not exist yet leads to the picker, and says so', async () => {
  const play = await begin({ levelCount: 500 }, { lastLevel2: `${levelCount(1) + 1}` });
  expect(await go(play, 'bt')).toBe('LevelSelectSceneV2');
  expect(play.root.child('Toast')).toBeDefined();
});

/** Panels that need no more than their names. */
async function offerPanels(...paths: readonly string[]): Promise<void> {
  class Panel extends Component {}
  const prefabs = Object.fromEntries(paths.map((path) => [path, async () => ({ [path.split('/').at(-1)!]: Panel })]));
  library.offer({ panels: async () => ({ prefabs }) });
  await library.openBundle('panels');
}
const PRIVACY = 'common/PrivacyAgreement/PrivacyAgreement';

test('Nobody gets in before the privacy panel has loaded, however often that fails', async () => {
  const play = await begin({});
  const classOf = library.classOf.bind(library);
  vi.spyOn(library, 'classOf').mockImplementation((path) => (path === PRIVACY ? undefined : classOf(path)));
  vi.spyOn(library, 'fetch').mockRejectedValue(new Error('No answer'));
  OnlineConfig.Instance.privacyAgreement.show = true;
  openScene('StartScene');
  await vi.waitFor(() => expect(play.wait(0.1).root.child('Toast')).toBeDefined(), 60_000);
  expect(() => play.tap('bt')).toThrow('does not get the touch');
  vi.restoreAllMocks();
  await offerPanels(PRIVACY);
  await vi.waitFor(() => expect(play.wait(1).root.child('PrivacyAgreement')?.active).toBe(true), 60_000);
  expect(play.root.ignoresTouches).toBe(false);
});

test('The details of the privacy agreement are one panel, which shows in place of the panel that asked for it', async () => {
  const play = await open('StartScene');
  await offerPanels(`${PRIVACY}Details`);
  const startScene = play.component as unknown as StartScene;
  for (const name of ['one', 'other']) {
    const asking = play.root.add(Object.assign(new Node(), { name }));
    startScene.showPrivacyAgreementDetails(asking);
    await vi.waitFor(() => expect(play.wait(0.1) && asking.active).toBe(false), 60_000);
    const details = play.root.children.filter((node) => node.name === 'PrivacyAgreementDetails');
    expect(details.map(({ active, components }) => [active, components[0]])).toEqual([
      [true, expect.objectContaining({ showPreNode: asking })],
    ]);
    details[0]!.active = false;
  }
});

test('The details of the privacy agreement stay away if the panel that asked for them closes meanwhile', async () => {
  const play = await open('StartScene');
  const asking = play.root.add(new Node());
  (play.component as unknown as StartScene).showPrivacyAgreementDetails(asking);
  asking.active = false;
  await vi.dynamicImportSettled();
  expect(play.wait(0.5).root.child('PrivacyAgreementDetails')).toBeUndefined();
});

test.each([
  { from: 'the start scene', scene: 'StartScene', before: [], button: 'bt', level: 'LevelKa9_3' },
  { from: 'the picker', scene: 'LevelSelectSceneV2', before: ['21~40'], button: '22', level: 'LevelKa9_3' },
  { from: 'a skipped level', scene: 'LevelKa9_3', before: ['skip'], button: 'traitFunction', level: 'LevelKa9_15' },
])('A level that does not load from $from says so, and the button works again', async (way) => {
  const play = await open(way.scene, { stored: { ...WITHOUT_PROMPTS, lastLevel2: '22' } });
  const fetch = vi.spyOn(library, 'fetch').mockRejectedValue(new Error('No answer'));
  play.ready().wait(1);
  for (const part of way.before) play.tap(part).wait(2);
  play.tap(way.button);
  await vi.waitFor(() => expect(play.wait(0.1).root.child('Toast')).toBeDefined(), 60_000);
  fetch.mockRestore();
  expect(await go(play, way.button)).toBe(way.level);
});

test('A level on its way stays away once another level order is chosen', async () => {
  const play = await begin(onMarket, { lastLevel2: '22' });
  play.tap('bt').tap('btnLevelOrder5');
  await vi.dynamicImportSettled();
  play.wait(0.5);
  expect([sceneName(), LevelOrderManager.currentOrder]).toEqual(['StartScene', 5]);
});

test('Levels that the operators have taken back are not entered', async () => {
  const play = await begin({ levelCount: 21 }, { lastLevel2: '23' });
  expect([number(play), await go(play, 'bt')]).toEqual(['第21关', 'LevelKa8_138']);
});

test('The way to a level that is still being made ends at the others', async () => {
  const play = await begin({});
  vi.spyOn(LevelOrderManager.getCurrentLevelOrder(), 'getLevelClassFileByLevel').mockReturnValue('LevelToCome');
  expect(await go(play, 'bt')).toBe('LevelSelectSceneV2');
  play.tap('1~20').wait(0.4).tap('1').wait(0.5);
  expect([sceneName(), play.root.child('Toast')]).toEqual(['LevelSelectSceneV2', expect.anything()]);
});

test('A hiding place that fails stops nothing else', async () => {
  const hidden = vi.fn();
  const broken = () => {
    throw new Error('broken');
  };
  growth.easterEggs = {
    StartScene_A: { onTouch: broken },
    StartScene_B: { onTouch: hidden },
    TopVideoRank: { onClick: broken },
  };
  const play = await open('StartScene');
  expect(hidden).toHaveBeenCalledWith({ startScene: play.component });
  expect(play.platform.logged.filter(({ level }) => level === 'error')).toHaveLength(1);
});

test.each([
  {
    what: 'the order before it is finished',
    stored: { lastLevel2_4: `${levelCount(4) + 1}` },
    scene: 'LevelSelectSceneV2',
  },
  { what: 'it is not', stored: { lastLevel2_4: `${levelCount(4)}` }, scene: 'StartScene' },
  {
    what: 'it is, but only videos open orders',
    stored: { lastLevel2_4: `${levelCount(4) + 1}` },
    settings: { adVideoToUnlockLevelOrder: true },
    scene: 'StartScene',
  },
  {
    what: 'no video is asked for',
    settings: { adVideoFrequencyLimitToUnlockLevelOrder: 0 },
    scene: 'LevelSelectSceneV2',
  },
])('Order 5 leads to $scene when $what', async ({ stored = {}, settings = {}, scene }) => {
  const play = await begin({ ...onMarket, ...settings }, stored);
  play.tap('btnLevelOrder5').wait(0.5);
  expect(sceneName()).toBe(scene);
  expect(LevelOrderManager.currentOrder).toBe(5);
  expect(play.root.child('NewLevelOrderLocker') !== undefined).toBe(scene === 'StartScene');
});

test('Every themed order that has levels is entered from the start scene, the older ones by scrolling', async () => {
  StartSceneStyle.LevelOrderMainCount = 30;
  const orders = levelOrders.filter((order) => order > 1 && order <= 30 && order !== 13);
  const opened = Object.fromEntries(orders.map((order) => [`lastLevel2_${order}`, '1']));
  const play = await begin(onMarket, opened);
  for (const order of orders) {
    openScene('StartScene');
    play.wait(0.1);
    const button = play.node(`btnLevelOrder${order}`) as Node;
    if (!button.inPlay) play.tap('more').wait(0.6);
    for (let pulls = 0; pulls < 10 && !getsTouch(button); pulls += 1)
      play.drag('subButtonsScrollView', { by: { x: 0, y: 120 } }).wait(1);
    play.tap(button).wait(0.1);
    expect([sceneName(), LevelOrderManager.currentOrder]).toEqual(['LevelSelectSceneV2', order]);
  }
});

test('Videos open a level order', async () => {
  const play = await begin({ ...onMarket, adVideoFrequencyLimitToUnlockLevelOrder: 2 });
  play.tap('btnLevelOrder3').wait(0.5);
  play.tap('ok').wait(0.5);
  expect((play.node('adVideoFrequency') as Label).text).toBe('（ 看2次广告解锁: 1/2）');
  expect(GameConfig.Instance.getLastLevel3()).toBe(0);
  play.tap('ok').wait(0.5);
  expect([sceneName(), GameConfig.Instance.getLastLevel3()]).toEqual(['LevelSelectSceneV2', 1]);
});

test('A locker without a close button is left by unticking its video', async () => {
  Object.assign(ProductConfig, { HideToggleAd: false });
  const play = await begin(onMarket);
  play.tap('btnLevelOrder5').wait(0.5);
  expect(() => play.tap('close')).toThrow('There is no');
  play.tap('toggleAd');
  expect(play.node('ok')).toMatchObject({ text: '关闭' });
  play.tap('ok').wait(0.1);
  expect([play.root.child('NewLevelOrderLocker'), GameConfig.Instance.getLastLevel5()]).toEqual([undefined, 0]);
});

test('The drawer tells of each change, and takes no press while it fades', async () => {
  StartSceneStyle.LevelOrderMainCount = 6;
  const play = await begin(onMarket);
  const { moreOldLevelOrderBtns: drawer, moreOldLevelOrderBtnsCtrlState } = (play.component as unknown as StartScene)
    .style;
  const told: string[] = [];
  for (const step of ['start', 'done'])
    moreOldLevelOrderBtnsCtrlState.on(`dnc-sss-moreoldlevelorderbtnsctrlstatechange-${step}`, () => told.push(step));
  play.tap('more').wait(0.2).tap('closeDrawer').wait(0.5);
  expect([told, drawer.active]).toEqual([['start', 'done'], true]);
  play.tap('closeDrawer').wait(0.6);
  expect([told.length, drawer.active]).toEqual([4, false]);
});

test('A themed order begins again under a new title, and only once', async () => {
  Object.assign(StartSceneStyle.LevelOrderTitleForOnline, { 1: '老样子', 5: '新花样' });
  const play = await begin(onMarket, { lastLevel2: '22', lastLevel2_5: '7' });
  expect(play.node('btnLevelOrder5')).toMatchObject({ text: '新花样' });
  expect([GameConfig.Instance.getLastLevel(), GameConfig.Instance.getLastLevel5()]).toEqual([22, 0]);
  await begin(onMarket, { ...Object.fromEntries(play.platform.stored), lastLevel2_5: '3' });
  expect(GameConfig.Instance.getLastLevel5()).toBe(3);
});

test('Ten clicks on the version show how the Douyin app has launched the game', async () => {
  const play = await begin({});
  const modal = vi.fn();
  findHosts({ hosts: { douyin: { systemInfo: () => ({ appName: 'Douyin' }), modal } } });
  openScene('StartScene');
  play.wait(0.1);
  await vi.dynamicImportSettled();
  for (let clicks = 1; clicks < 10; clicks += 1) play.tap('releaseVersion');
  expect(modal).not.toHaveBeenCalled();
  play.tap('releaseVersion');
  expect(modal).toHaveBeenCalledOnce();
});

test('Only those who make the game can delete what it remembers', async () => {
  const play = await begin({});
  expect(() => play.tap('clearData')).toThrow('There is no');
  Object.assign(ProductConfig, { WXEnableDebug: true });
  openScene('StartScene');
  play.wait(0.1).tap('clearData');
  expect([play.platform.stored.size, play.platform.reloads]).toEqual([0, 1]);
});
