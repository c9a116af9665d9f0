/*
 * Plays the dialog of the cash red packet in a running level and checks what the player reads and
 * what the saved record holds afterwards. `enter` stores a record, opens the level, sets the
 * online settings and the hosts, and only then calls `load`, because the dialog decides on loading
 * whether to offer a packet and add its button. The tests then tap parts by name and read the
 * dialog, the saved index and the toast through small helpers.
 */
import { afterEach, expect, it } from 'vitest';
import { findFirst } from '#engine/node';
import { findHosts, type Hosts } from '#hosts/hosts';
import type { ShareResult } from '#hosts/weChat';
import { open, type Play } from '#play';
import { OnlineConfig } from '#shell/onlineConfig';
import { PresentMoneyGiveWay } from '#shell/onlineConfigDefaults';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';
import { openDialog } from '../overlays/dialog';
import { loadOverlay, startGiftNodeLocalZOrder } from '../overlays/loadOverlays';
import type { RunningLevel } from '../runningLevel';
import { encourageShareButtonOnMarket } from './earnPacket';
import { PresentMoney } from './presentMoney';
import { PresentMoneyButton } from './presentMoneyButton';

const shipped = { ...ProductConfig };
const shippedShares = { ...encourageShareButtonOnMarket };
// Writes the values back into the same objects, because the modules that import them hold
// references to them and would not see a replacement.
afterEach(() => {
  Object.assign(ProductConfig, shipped);
  Object.assign(encourageShareButtonOnMarket, shippedShares);
});

/** Level 22 with the dialog, for a player whose highest open level is `last`. */
async function enter(last: number, record = {}, hosts: Hosts = {}): Promise<Play> {
  // An index of -1 stands for no packet received yet; `record` is spread after it and so can
  // override it.
  const stored = { lastLevel2: String(last), presentMoney: JSON.stringify({ quantityReceivedIndex: -1, ...record }) };
  const play = await open('LevelKa9_3', { stored });
  OnlineConfig.Instance.status = OnlineConfig.Status.OnMarket;
  // Has to precede `load`: `setLevelIndex` looks the level up in this list once, and without 22
  // there would be no button to tap.
  OnlineConfig.Instance.presentMoney.showInEachBigLevel = [22];
  findHosts({ hosts });
  play.ready().wait(1);
  return load(play);
}
function load(play: Play): Play {
  const path = 'common/PresentMoney/PresentMoney';
  loadOverlay(play.component as unknown as RunningLevel, path, startGiftNodeLocalZOrder);
  return play.wait(0.5);
}
const dialog = () => findFirst(PresentMoney) as PresentMoney;
const received = () => GameConfig.Instance.getPresentMoneyQuantityReceivedIndex();
const texts = () => {
  const { achieveTitle, achieve_quantity, achieveWay, remaining, closeTitle } = dialog();
  return [achieveTitle, achieve_quantity, achieveWay, remaining, closeTitle].map(({ text }) => text);
};
const toast = (play: Play) => play.root.find(Toast)?.text.text;

it('offers a packet at the first play of a level, and shows the balance once it is received', async () => {
  const play = await enter(36, { quantityReceivedIndex: 0 });
  expect(texts()).toEqual(['恭喜获得', '2', '', '余额2.00元', '领取']);
  // The second tap falls within the 0.4 seconds in which `#receive` keeps the button disabled, so
  // the balance stays open. The packet of 2 has raised it from 2.00 to 4.00.
  play.tap('closeTitle').tap('closeTitle');
  const balance = ['最近获赠', '2', '再答对30题即可获得一个现金红包', '余额4.00元', '知道了'];
  expect([received(), texts()]).toEqual([1, balance]);
  play.wait(0.5).tap('closeTitle');
  expect([received(), dialog().node.active]).toEqual([1, false]);

  dialog().node.destroy();
  // The first load counted a play of this level, so the new dialog offers nothing although the
  // level is the same.
  load(play);
  expect(dialog().node.active).toBe(false);
});

// If a timer of the paused game had to enable the button again, the last tap would hit a disabled
// button and the dialog would stay open.
it('lets the player close the balance while the dialog of the keys pauses the game', async () => {
  const play = await enter(36);
  openDialog('LevelTipsCards');
  play.tap('closeTitle').wait(0.5).tap('closeTitle');
  expect([received(), dialog().node.active]).toEqual([0, false]);
});

it('opens the balance from a button that shows the way to the next packet', async () => {
  const play = await enter(20, { quantityReceivedIndex: 8 });
  expect([dialog().node.active, (play.node('Label') as unknown as { text: string }).text]).toEqual([false, '14/30']);
  play.tap('face');
  expect(texts()).toEqual(['最近获赠', '0.5', '再答对16题即可获得一个现金红包', '余额9.50元', '知道了']);
});

it('promises nothing after the last amount', async () => {
  // Index 40 lies past the last amount, so nothing is due, the bar stays hidden and the sentence
  // about the next packet is empty.
  const play = await enter(36, { quantityReceivedIndex: 40 });
  expect([dialog().node.active, findFirst(PresentMoneyButton)?.progress.active]).toEqual([false, false]);
  play.tap('face');
  expect(texts()).toEqual(['最近获赠', '0.1', '', '余额14.30元', '知道了']);
});

const { AdVideo, Share } = PresentMoneyGiveWay;
it.each<[string, number, boolean | ShareResult | undefined, number, string | undefined]>([
  ['a watched video', AdVideo, true, 0, undefined],
  ['a video that was left', AdVideo, false, -1, '观看完视频才能领取现金哦'],
  ['a share', Share, 'shared', 0, undefined],
  ['a cancelled share', Share, 'cancelled', -1, '分享失败，分享到群才能领取现金'],
  ['a share where no host can share', Share, undefined, -1, '分享功能暂时无法使用'],
])('answers %s', async (_, way, outcome, index, notice) => {
  Object.assign(ProductConfig, { isTemporaryBlankPackage: false, WXVideoAd: true });
  encourageShareButtonOnMarket.status = 1;
  // A host may answer twice; the packet is received once.
  const share = (_card: unknown, done: (result: ShareResult) => void) => {
    // The first call clears `#isOffered`, so the second leaves `#receive` at once, without another
    // packet or count.
    done(outcome as ShareResult);
    done(outcome as ShareResult);
  };
  const play = await enter(
    36,
    { giveWay: [way] },
    {
      kuaishou: { rewardedVideo: () => ({ show: (closed) => closed(outcome === true) }) },
      ...(typeof outcome === 'string' && { weChat: { share } }),
    },
  );
  OnlineConfig.Instance.presentMoneyVideoAD.status = 1;
  play.tap('closeTitle');
  const { getTodayRewardGetFrequency: today } = GameConfig.Instance;
  const source = way === AdVideo ? 'adVideo' : 'share';
  // The day's count follows from the index: 0 + 1 = 1 after a success, -1 + 1 = 0 after a failure,
  // which must not count towards the daily limit.
  expect([received(), today(source, 'presentMoney'), toast(play)]).toEqual([index, index + 1, notice]);
});

it('gives packets for nothing once the daily limit is passed', async () => {
  encourageShareButtonOnMarket.status = 1;
  const play = await enter(36, { giveWay: [Share] });
  Object.assign(OnlineConfig.Instance.presentMoneyVideoAD, { status: 1, toodayFrequencyLimit: 2 });
  // Two counted videos only reach the limit of 2, so the tap gives nothing. The third passes it,
  // and the next tap gives the packet at once. Videos count here although the way is `Share`.
  GameConfig.Instance.addTodayRewardGetFrequency('adVideo', 'presentMoney', 2);
  play.tap('closeTitle');
  expect(received()).toBe(-1);
  GameConfig.Instance.addTodayRewardGetFrequency('adVideo', 'presentMoney');
  play.tap('closeTitle');
  expect(received()).toBe(0);
});

it('asks before the player leaves a packet behind', async () => {
  const answers = [false, true];
  const confirm = (_: unknown, done: (confirmed: boolean) => void) => done(answers.shift() as boolean);
  const play = await enter(36, {}, { weChat: { confirm } });
  // `wait` returns the play, which is truthy, so the expression yields the dialog's state. The
  // first answer keeps the dialog open, the second closes it.
  const open = [1, 2].map(() => play.tap('close').wait(0.1) && dialog().node.active);
  expect([open, received()]).toEqual([[true, false], -1]);
});

it('lets the player leave a packet on a host that cannot ask', async () => {
  const play = await enter(36, {}, { weChat: {} });
  expect(play.tap('close').wait(0.1) && dialog().node.active).toBe(false);
});

it.each([
  ['nothing yet', 0, {}, '暂未达到提现金额,请继续游戏'],
  [
    'enough to follow the account',
    2,
    { withFollowGZHUrl: 'https://a.example/follow.png' },
    'https://a.example/follow.png',
  ],
  ['enough, but no picture is set', 35, {}, '网络获取中。。。'],
  ['enough', 35, { withdrawCashUrl: 'https://a.example/cash.png' }, 'https://a.example/cash.png'],
  ['enough, but too late', 35, { changedEnergy: true, withdrawCashDurationLimit: 9 }, '提现时间已过\n余额已转为能量值'],
])('"去提现" answers a player who has %s', async (_, quantityReceivedIndex, settings, answer) => {
  let shown: string | undefined;
  const previewPictures = ([url]: readonly string[]) => {
    shown = url;
  };
  // `settings` goes into the record here and into the online settings below, because `withdraw`
  // reads the pictures' URLs from the latter but `changedEnergy` and the time limit from the
  // record. The minimum of 14.3 equals the full balance, so index 35 tests the comparison exactly
  // at its limit.
  const play = await enter(
    20,
    { quantityReceivedIndex, minWithdrawCash: 14.3, ...settings },
    { weChat: { previewPictures } },
  );
  Object.assign(OnlineConfig.Instance.presentMoney, settings);
  play.tap('face').tap('withdraw');
  expect(shown ?? toast(play)).toBe(answer);
});

const NOW = Date.UTC(2026, 0, 2, 8) / 1000;
/** The record allows 100 seconds. */
it.each([
  ['once the time is over', 98, 0, 10, '提现时间已过，余额已经转为能量值'],
  ['if only the server knows that the time is over', 50, 60, 10, '提现时间已过，余额已经转为能量值'],
  ['not yet, if only the device thinks that the time is over', 150, -100, 0, '请在0:0:44提现，过期将按1:4转为能量值'],
  ['not yet, if the server does not answer', 150, undefined, 0, '提现时间已过，余额将转为能量值'],
])('turns the balance into virtual keys %s', async (_, secondsAgo, serverAhead, keys, line) => {
  Object.assign(ProductConfig, { HasVirtualCoinkey: true });
  const record = { quantity: [2.5], quantityReceivedIndex: 0, withdrawCashDurationLimit: 100 };
  const play = await enter(250, record);
  // Turns seconds into milliseconds. In the second row the device counts 50 seconds, but the
  // server is 60 ahead: 110 exceeds the 100 allowed. In the third, 150 - 100 = 50 have passed, and
  // the waiting brings the 50 left down to 44.
  GameConfig.Instance.resetUserRegisterDateTime(1000 * (NOW - secondsAgo));
  if (serverAhead !== undefined) play.platform.answer = () => ({ status: 200, text: String(NOW + serverAhead) });
  play.tap('face').wait(5);
  // A balance of 2.50 at 1:4 makes 10 virtual keys. Without the server's answer none are given,
  // even at 150 seconds.
  expect([dialog().withdrawCashDateTimeRemain.text, GameConfig.Instance.getVirtualCoinkey()]).toEqual([line, keys]);
  play.tap('closeTitle').tap('face');
  // An expired balance is not shown again, and its button goes.
  const isShown = [dialog().node.active, play.root.child('PresentMoneyButton')?.active];
  expect(isShown).toEqual([keys === 0, keys === 0]);
  // Both nodes have to go first, or the lookup below could find the old button.
  dialog().node.destroy();
  play.root.child('PresentMoneyButton')?.destroy();
  expect(load(play).root.child('PresentMoneyButton') !== undefined).toBe(keys === 0);
});
