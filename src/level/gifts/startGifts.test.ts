/** The gifts of keys that the shipped settings switch off work once they are switched on. */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { meets } from '#engine/geometry';
import { openScene } from '#engine/loader';
import { findFirst, Node, worldBox } from '#engine/node';
import { findHosts } from '#hosts/hosts';
import type { ShareResult } from '#hosts/weChat';
import { open, type Play } from '#play';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { AdUtils } from '#services/adUtils';
import { ShareUtil } from '#services/shareUtil';
import { OnlineConfig, type OnlineSettings } from '#shell/onlineConfig';
import { onlineDefaults } from '#shell/onlineConfigDefaults';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';
import { openDialog } from '../overlays/dialog';
import { startGift3ShowedLevels } from './dueGifts';
import { StartGift } from './startGift';
import { StartGift2 } from './startGift2';
import { StartGift3 } from './startGift3';

vi.setConfig({ testTimeout: 60_000 });
const shipped = { ...ProductConfig };
beforeEach(() => {
  StartGift.encourageShareGiftOnMarket = undefined;
  StartGift2.encourageShareGiftOnMarket = undefined;
  startGift3ShowedLevels.length = 0;
});
afterEach(() => {
  Object.assign(ProductConfig, shipped);
  vi.restoreAllMocks();
});

/** How the next shares end; the last one repeats. */
let shares: ShareResult[];
const canShare = { weChat: { share: (_: unknown, done: (result: ShareResult) => void) => done(shares.shift()!) } };

const rewarding = { status: OnlineConfig.Status.OnMarket, encourageShare: true };
const redPacket = { status: 1, presentMoney: { ...onlineDefaults().presentMoney, status: 1 } };
interface Start {
  readonly settings?: Partial<OnlineSettings>;
  readonly hosts?: object;
  readonly order?: number;
  readonly stored?: Readonly<Record<string, string>>;
}

/** Enters number 22 of the main order. */
async function enter({ settings = rewarding, hosts = canShare, order = 1, stored = {} }: Start = {}): Promise<Play> {
  const play = await open('StartScene', { stored });
  findHosts({ hosts });
  Object.assign(OnlineConfig.Instance, settings);
  LevelOrderManager.currentOrder = order;
  return enterAgain(play);
}
async function enterAgain(play: Play): Promise<Play> {
  openScene('LevelKa9_3');
  await play.scene();
  return play.ready().wait(1);
}

const keys = () => GameConfig.Instance.getPropTipsCard();
const shown = (play: Play) =>
  play.root.children
    .filter(({ name, active }) => active && name.startsWith('StartGift'))
    .filter((gift) => gift.child('container')?.active)
    .map(({ name }) => name);
const notices = (play: Play) => play.root.children.flatMap((node) => node.get(Toast)?.text.text ?? []);

it('gives the keys of the gift pack for a share, once', async () => {
  const play = await enter();
  expect(shown(play)).toEqual(['StartGift']);
  shares = ['cancelled', 'shared'];
  play.tap('share');
  expect([notices(play), keys()]).toEqual([['分享失败,您不能拆开礼包'], 0]);
  play.tap('share').tap('receive');
  const gift = findFirst(StartGift);
  gift?.onClickGiftReceive();
  OnlineConfig.Instance.dispatchUpdateEvent();
  expect([2, 3]).toContain(keys());
  expect(keys()).toBe(gift?.tipsCards);
  expect(shown(play)).not.toContain('StartGift');
  expect(shown(await enterAgain(play))).toEqual([]);
});

it('offers the treasure box after the gift pack, and gives its keys at once', async () => {
  const play = await enter({ settings: { ...rewarding, increase: 1 } });
  play.tap('giveUp');
  expect([shown(play), keys()]).toEqual([[], 0]);
  OnlineConfig.Instance.dispatchUpdateEvent();
  expect(shown(play)).toEqual(['StartGift2']);
  shares = ['shared'];
  play.tap('button');
  expect([2, 3]).toContain(keys());
  expect([notices(play), shown(play)]).toEqual([[`恭喜，获得${keys()}把钥匙`], []]);
});

it.each([
  [0, 4, 5, 39, 40],
  [1, 4, 5, 9, 10],
  [7, 4, 5, 9, 10],
])('waits for the levels of row %i', async (increase, beforePack, pack, beforeBox, box) => {
  const play = await enter({ settings: { status: 1, increase } });
  const offered = (Gift: typeof StartGift | typeof StartGift2, level: number) => {
    OnlineConfig.Instance.encourageShare = true;
    const gift = play.root.add(new Node()).attach(Gift as typeof StartGift, { kind: Gift.name });
    gift.show(level);
    return gift.container.active;
  };
  expect([beforePack, pack].map((level) => offered(StartGift, level))).toEqual([false, true]);
  GameConfig.Instance.setStartGiftWasShowed();
  expect([beforeBox, box].map((level) => offered(StartGift2, level))).toEqual([false, true]);
});

it('opens the gifts that are due together one after the other', async () => {
  const settings = { ...rewarding, ...redPacket, ...race(23), startGift8VideoAD: { levelsShow: [22] } };
  const play = await enter({ settings, stored: { lastLevel2: '6' } });
  const opened = ['giveUp', 'PresentMoney.close', 'closeForNormal', 'StartGift8.close'].map((close) => {
    const open = ['PresentMoney', ...shown(play)].filter((name) => play.root.child(`${name}/container`)?.inPlay);
    play.tap(close).wait(2.1);
    return open;
  });
  expect(opened).toEqual([['StartGift'], ['PresentMoney'], ['StartGift3'], ['StartGift8']]);
});

it.each<[string, Start]>([
  ['under review', { settings: { ...rewarding, status: OnlineConfig.Status.InReview } }],
  ['while shares earn nothing', { settings: { status: 1 } }],
  ['where no host can share', { hosts: {} }],
  ['outside the main order', { order: 2, stored: { LevelOrderMap2: '{"1":"LevelKa9_3"}' } }],
])('loads no gift %s', async (_, start) => {
  const play = await enter(start);
  expect(play.root.children.filter(({ name }) => name.startsWith('StartGift'))).toEqual([]);
});

it('offers the gift pack when the settings arrive during a level', async () => {
  const play = await enter({ settings: {} });
  Object.assign(OnlineConfig.Instance, rewarding);
  OnlineConfig.Instance.dispatchUpdateEvent();
  expect(shown(play.wait(0.1))).toEqual(['StartGift']);
});

it.each([
  [6, true],
  [5, false],
])('brings the cash red packet to players who have reached its first level: %i', async (last, brought) => {
  const play = await enter({ settings: redPacket, stored: { lastLevel2: String(last) } });
  expect(play.root.child('PresentMoney')?.active).toBe(brought || undefined);
});

it("keeps the red packet's button clear of the top bar's", async () => {
  const { leveltopbarButtonShow } = onlineDefaults();
  const settings = {
    ...redPacket,
    presentMoney: { ...redPacket.presentMoney, showInEachBigLevel: [22] },
    leveltopbarButtonShow: { ...leveltopbarButtonShow, addTipsCardInGame: [22] },
  };
  const play = await enter({ settings, stored: { lastLevel2: '6' } });
  const boxOf = (name: string) => worldBox(play.node(name) as Node);
  expect(meets(boxOf('PresentMoneyButton.face'), boxOf('addTipsCardButton2'))).toBe(false);
});

it('trusts only the second share on hosts that tell no more than its end', async () => {
  const share = vi.spyOn(ShareUtil, 'share').mockImplementation((_tag, _level, callbacks) => {
    (callbacks as unknown as { complete(result: ShareResult): void }).complete('shared');
  });
  const play = await enter();
  play.tap('share');
  expect(findFirst(StartGift)?.receiver.active).toBe(false);
  play.tap('share').tap('receive');
  expect(keys()).toBeGreaterThan(0);
  expect(share).toHaveBeenCalledTimes(2);
});

const race = (levelStartEasyClickAd = 0) => ({
  status: 1,
  startGift3VideoAD: {
    status: 1,
    rewardTipsCard: 4,
    levelsShow: [22],
    notPlayed: '观看完视频才能获得钥匙哦!',
    levelStartEasyClickAd,
  },
});

it.each([
  ['closeForEasyClickAd', 22],
  ['closeForNormal', 23],
] as const)('opens the gift for five quick taps, and offers %s two seconds later', async (close, easyFrom) => {
  const play = await enter({ settings: race(easyFrom) });
  for (let taps = 0; taps < 4; taps += 1) play.tap('gift');
  const gift = findFirst(StartGift3) as StartGift3;
  expect([gift.isOpen, gift[close].active]).toEqual([false, true]);
  play.tap('gift').wait(1.9);
  expect([gift.isOpen, gift[close].active]).toEqual([true, false]);
  play.wait(0.2).tap(close);
  expect([play.wait(0.1).root.child('StartGift3'), keys()]).toEqual([undefined, 0]);
  expect((await enterAgain(play)).root.child('StartGift3')).toBeUndefined();
});

it('can be declined though the dialog of the keys has paused the game', async () => {
  const play = await enter({ settings: { startGift8VideoAD: { levelsShow: [22] } } });
  openDialog('LevelTipsCards');
  play.wait(2).tap('StartGift8.close');
  expect(play.wait(0.1).root.child('StartGift8')).toBeUndefined();
});

it('never opens the gift for slow taps', async () => {
  const play = await enter({ settings: race() });
  for (let taps = 0; taps < 12; taps += 1) play.tap('gift').wait(1.5);
  expect(findFirst(StartGift3)?.isOpen).toBe(false);
});

it.each([
  ['StartGift3', 'okNode', 4, '观看完视频才能获得钥匙哦!'],
  ['StartGift8', 'ok', 1, '观看完视频才会有奖励哦'],
] as const)('%s gives its keys once, however many videos are watched', async (name, ok, reward, refusal) => {
  const play = await enter({ settings: name === 'StartGift3' ? race() : { startGift8VideoAD: { levelsShow: [22] } } });
  const videos: ((watched: boolean) => void)[] = [];
  AdUtils.instance[`showVideo${name}`] = (done) => void videos.push(done);
  if (name === 'StartGift3') for (let taps = 0; taps < 5; taps += 1) play.tap('gift');
  play.tap(ok).tap(ok).tap(ok);
  videos[0]?.(false);
  expect([notices(play), keys()]).toEqual([[refusal], 0]);
  for (const done of videos.slice(1)) done(true);
  expect([keys(), play.wait(0.1).root.child(name)]).toEqual([reward, undefined]);
});

it('closes the gift without a video where the toggle is unticked', async () => {
  Object.assign(ProductConfig, { HideToggleAd: false });
  const play = await enter({ settings: { startGift8VideoAD: { levelsShow: [22] } } });
  play.tap('toggleAd').tap('ok');
  expect([play.wait(0.1).root.child('StartGift8'), keys()]).toEqual([undefined, 0]);
});
