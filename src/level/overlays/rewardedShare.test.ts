import { beforeEach, expect, it, vi } from 'vitest';
import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import { Node } from '#engine/node';
import { switchOffOffers } from '#play';
import { ShareUtil, WXOpenGID } from '#services/shareUtil';
import { OnlineConfig } from '#shell/onlineConfig';
import { testPlatform } from '../../../test/platform';
import { startGame } from '../../start';
import { isSharePaused, rewardAnswers } from './rewardedShare';
import { clickShare, initEncourageShareButtonOnMarket, shareCallbacks } from './shareForHelp';

const heard: string[] = [];
beforeEach(() => {
  heard.length = 0;
  const toast = (text: string) => void heard.push(text);
  startGame(Object.assign(testPlatform(), { hosts: { weChat: { toast } } }));
  switchOffOffers();
  engine.swap(() => new Node());
});
/** The texts of the game's own toasts. */
const toasts = () => engine.root?.children.map((toast) => (toast.child('text') as unknown as { text: string }).text);
const reward = () => void heard.push('reward');
const tips = { failed_tips: 'failed', not_qun_tips: 'no group', same_qun_tips: 'same group' };
const { NewOneToday, OldOneToday, NoGroupToday, UnknownToday } = WXOpenGID;

it.each([
  [NewOneToday, ['reward'], []],
  [OldOneToday, [], ['same group']],
  [NoGroupToday, [], ['no group']],
  [UnknownToday, [], ['暂无法获取分享结果']],
  ['failed', [], ['failed']],
] as const)('rewards only the first share of a day to a group: %s', (outcome, rewards, texts) => {
  const { success, fail } = rewardAnswers(tips, reward, { isRewarded: () => true });
  if (outcome === 'failed') fail();
  else success(outcome);
  expect([heard, toasts()]).toEqual([rewards, texts]);
});

it('rewards no share for help while the settings encourage none', () => {
  const { success, fail } = shareCallbacks(reward);
  success(NewOneToday);
  fail();
  expect([heard, toasts()]).toEqual([['已发出求助'], ['分享失败']]);
});

it.each([
  [0, '分享失败，您得不到群友的帮助'],
  [1, '分享失败，分享到群才可以获取答案'],
  [2, '分享失败，分享到群才可以获取答案'],
])('takes the texts of row %i, or of the last row', (increase, text) => {
  Object.assign(OnlineConfig.Instance, { status: OnlineConfig.Status.OnMarket, encourageShare: true, increase });
  shareCallbacks(reward).fail();
  expect(toasts()).toEqual([text]);
});

it('tells why nothing is shared during a pause', () => {
  const paused = [0, 1].map((pause) => isSharePaused({ pause, pause_title: 'later' }));
  expect([paused, heard]).toEqual([[false, true], ['later']]);
});

it('rewards the second share of a host that tells only when a share has ended', () => {
  Object.assign(OnlineConfig.Instance, { status: OnlineConfig.Status.OnMarket, encourageShare: true, increase: 1 });
  const share = vi.spyOn(ShareUtil, 'shareLevelWithScreenshots');
  share.mockImplementation((_tag, _level, _picture, callbacks) => {
    (callbacks as { complete(result: string): void }).complete('shared');
  });
  const owner = engine.root?.attach(class extends Component {}) as Component;
  for (let times = 0; times < 4; times += 1) clickShare('level_topbar_share', owner);
  share.mockRestore();
  // No hints dialog has been loaded here, which a toast says in its place.
  const reward = '网络异常，请稍后重试';
  const [first, third, later] = initEncourageShareButtonOnMarket().complete_tips;
  expect(toasts()).toEqual([first, reward, third, later]);
});
