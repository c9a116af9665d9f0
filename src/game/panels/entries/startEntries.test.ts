/*
 * Checks the start scene's side buttons against faked hosts: which of them show, what they open,
 * and how following the account gives a reward or unlocks a level order. A test installs its host
 * and settings first and then opens the scene again, because the entries ask the host and choose
 * their buttons as they load. Game time moves only through `play.wait`, while code that is not
 * loaded yet arrives in real time, so some tests poll with `vi.waitFor` and advance the game in
 * each try.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { library, openScene, sceneName } from '#engine/loader';
import type { StartScene } from '#game/scenes/startScene';
import { StartSceneStyle } from '#game/scenes/startSceneStyle';
import { findHosts, type Hosts } from '#hosts/hosts';
import type { AccountAnswer } from '#hosts/kuaishou';
import { open, type Play } from '#play';
import { AwemeUtil } from '#services/awemeUtil';
import { OnlineConfig } from '#shell/onlineConfig';
import { GameConfig } from '#shell/saved/gameConfig';

beforeEach(() => {
  // So few orders need no drawer.
  StartSceneStyle.LevelOrderMainCount = 5;
});
afterEach(() => vi.restoreAllMocks());

/** A host with an official account. The player follows it, or comes to follow it on the profile page. */
function account({ code = 1, followed = false, followsThere = false } = {}) {
  const asked: string[] = [];
  // Shared by both calls below, so that a follow on the profile page changes what the next check
  // of the state answers.
  let follows = followed;
  // Answers at once, within the call. The tests use code 1 for an answer and code 2 for a failure.
  const answer = (done: (answer: AccountAnswer) => void) => done({ code, message: 'told', followed: follows });
  const kuaishou: Hosts['kuaishou'] = {
    checkFollowState: (type, done) => {
      asked.push(`state of ${type}`);
      answer(done);
    },
    openProfile: (type, done) => {
      asked.push(`profile of ${type}`);
      follows ||= followsThere;
      answer(done);
    },
  };
  return { asked, kuaishou };
}

async function visit(hosts: Hosts, settings: object = {}): Promise<Play> {
  const play = await open('StartScene');
  // Comes after `open` and before the scene is opened again, so that the first check of the
  // follower, made in `onLoad`, already reaches this host.
  findHosts({ hosts });
  Object.assign(OnlineConfig.Instance, settings);
  openScene('StartScene');
  return play.wait(0.2);
}
/**
 * Gives undefined if the entries were not loaded at all, and an empty list if they were loaded but
 * none of them shows.
 */
const shownEntries = (play: Play) =>
  play.root.child('StartEntries')?.children.flatMap(({ name, active }) => (active ? [name] : []));
/** Waits for the offer of the wife, whose code loads in real time. */
const offer = (play: Play) =>
  vi.waitFor(() => expect(play.wait(0.1).root.child('wiveByEasterEggPrefab')).toBeDefined(), 60_000);
const toast = (play: Play) => play.root.child('Toast')?.child('text');

test.each<[string, Hosts, object, string[] | undefined]>([
  ['a browser', {}, {}, undefined],
  ['a host with an account', account(), {}, ['followAweme']],
  ['a host that fails to answer', account({ code: 2 }), {}, []],
  [
    'the market',
    {},
    { status: OnlineConfig.Status.OnMarket, compensateStorageClearError: true },
    expect.arrayContaining(['compensateStorageClearError']),
  ],
])('On %s only the buttons of its services show', async (_, hosts, settings, shown) => {
  expect(shownEntries(await visit(hosts, settings))).toEqual(shown);
});

test.each([
  ['top50Video', { status: OnlineConfig.Status.OnMarket }],
  ['compensateStorageClearError', { status: OnlineConfig.Status.OnMarket, compensateStorageClearError: true }],
])('A double tap on %s opens its panel, and does not close it again', async (entry, settings) => {
  const play = await visit({}, settings);
  // The point is taken once, so that the second tap lands on the same spot of the screen even
  // though the panel now covers the button.
  const at = play.point(entry);
  play.tap(at).wait(0.15).tap(at).wait(0.1);
  // Panels are added with a z of 10 by default. Had the second tap closed the panel, none would be
  // counted here.
  expect(play.root.children.filter(({ z, active }) => z > 0 && active)).toHaveLength(1);
});

test('The dialog of the keys can be opened here, and closed again', async () => {
  const play = await visit({}, { status: OnlineConfig.Status.OnMarket });
  (play.component as unknown as StartScene).entries?.openTipsCards();
  expect(play.wait(1.5).root.child('WaitingSign')).toBeUndefined();
  // The tap on an order after closing shows that the dialog no longer holds back the scene's
  // input.
  play.tap('LevelTipsCards.close').wait(0.1).tap('btnLevelOrder5').wait(0.1);
  expect(play.root.child('NewLevelOrderLocker')).toBeDefined();
});

test('Following the account brings a wife, once, even to those who leave her', async () => {
  const { asked, ...hosts } = account({ followsThere: true });
  const play = await visit(hosts);
  play.tap('followAweme').wait(0.1);
  // The first state is asked as the entries load, the second after the player's return from the
  // profile page.
  expect(asked).toEqual(['state', 'profile', 'state'].map((what) => `${what} of CPServiceAccount`));
  await offer(play);
  // Closes the offer without taking the wife. The reward still counts as given out, so the next
  // tap brings only the toast.
  play.tap('close').wait(0.1).tap('followAweme').wait(0.1);
  expect(toast(play)).toMatchObject({ text: '你已获得奖励，\n重复关注不可获得奖励' });
  expect([play.root.child('wiveByEasterEggPrefab'), AwemeUtil.didReceivedReward()]).toEqual([undefined, true]);
});

test('A wife who could not be offered comes at the next visit', async () => {
  const play = await open('StartScene');
  findHosts({ hosts: account({ followed: true }) });
  // Keeps the real method, bound to its object, for the other paths. Calling `library.classOf`
  // inside the mock would call the mock again.
  const classOf = library.classOf.bind(library);
  vi.spyOn(library, 'classOf').mockImplementation((path) =>
    path.endsWith('wiveByEasterEggPrefab') ? undefined : classOf(path),
  );
  const fetch = vi.spyOn(library, 'fetch').mockRejectedValue(new Error('No answer'));
  openScene('StartScene');
  await vi.waitFor(() => expect(play.wait(0.1) && fetch).toHaveBeenCalled(), 60_000);
  // The rejected fetch is handled asynchronously, so the flag is polled. It has to be false, or
  // the next visit would offer nothing.
  await vi.waitFor(() => expect(play.wait(0.1) && AwemeUtil.didReceivedReward()).toBe(false), 60_000);
  // From here on the wife's code can be loaded again.
  vi.restoreAllMocks();
  openScene('StartScene');
  await offer(play);
  play.tap('btn_Receive');
  expect(GameConfig.Instance.getEasterEggWifeInfo().IDArray).toEqual([23]);
});

test.each([
  { answer: { followed: true }, scene: 'LevelSelectSceneV2', told: undefined },
  { answer: { followed: false }, scene: 'StartScene', told: expect.objectContaining({ text: '关注官方账号即可开始' }) },
  { answer: { code: 2 }, scene: 'StartScene', told: expect.objectContaining({ text: '网络异常，请稍后重试' }) },
])('An order for followers leads to $scene if the host answers $answer', async ({ answer, scene, told }) => {
  const play = await visit(account(answer), { status: OnlineConfig.Status.OnMarket });
  AwemeUtil.setReceivedReward();
  // Loaded beforehand, so that 0.2 seconds of game time are enough for the scene to change.
  await library.fetch('scenes', 'LevelSelectSceneV2');
  OnlineConfig.Instance.order(5).followDouyinToUnlockLevelOrder = true;
  play.tap('btnLevelOrder5').wait(0.2);
  // With no Douyin host the request to follow is a toast, not a dialog. A follower gets no toast.
  expect([sceneName(), toast(play)]).toEqual([scene, told]);
});

test('An order for followers stays closed to others while the entries are still loading', async () => {
  const play = await visit(account(), { status: OnlineConfig.Status.OnMarket });
  OnlineConfig.Instance.order(5).followDouyinToUnlockLevelOrder = true;
  GameConfig.Instance.setLastLevel4(25);
  // Drops the loaded entries, so that the scene opens without them and the tap comes before they
  // are back.
  library.release('common/StartEntries/StartEntries');
  openScene('StartScene');
  play.wait(0.1).tap('btnLevelOrder5');
  expect(play.root.child('StartEntries')).toBeUndefined();
  // The early tap is not lost: it is answered once the entries have loaded.
  await vi.waitFor(() => expect(play.wait(0.1) && toast(play)).toMatchObject({ text: '关注官方账号即可开始' }), 60_000);
  // A follower would have been given level 1 of the order. The 25 saved for order 4 doesn't open
  // it either.
  expect(GameConfig.Instance.getLastLevel5()).toBe(0);
});

test('A late answer about one order opens none once another was pressed', async () => {
  const answers: (() => void)[] = [];
  // Holds each answer back until the test releases it.
  const checkFollowState = (_: string, done: (answer: AccountAnswer) => void) =>
    void answers.push(() => done({ code: 1, message: 'told', followed: true }));
  const play = await visit(
    { kuaishou: { checkFollowState, openProfile() {} } },
    { status: OnlineConfig.Status.OnMarket },
  );
  OnlineConfig.Instance.order(5).followDouyinToUnlockLevelOrder = true;
  await library.fetch('scenes', 'LevelSelectSceneV2');
  play.tap('btnLevelOrder5').tap('btnLevelOrder4');
  // The last check is the one for order 5, as the entries made theirs while loading. By now order
  // 4 is the current one, so the answer is dropped, and the locker that shows belongs to order 4.
  answers.at(-1)?.();
  play.wait(0.2);
  expect([sceneName(), play.root.child('NewLevelOrderLocker')]).toEqual(['StartScene', expect.anything()]);
});

test('The host’s button for more games hides while a dialog is open', async () => {
  const seen: string[] = [];
  const say = (what: string) => () => void seen.push(what);
  const moreGamesButton = () => ({ onTap() {}, show: say('show'), hide: say('hide'), destroy() {} });
  const play = await visit(
    { douyin: { moreGamesButton } },
    { peripheralShowMoreGame: true, status: OnlineConfig.Status.OnMarket, compensateStorageClearError: true },
  );
  play.tap('compensateStorageClearError').wait(0.4).tap('close').wait(0.1);
  // Shown with the scene, hidden under the panel, and shown again after the panel is closed.
  expect(seen).toEqual(['show', 'hide', 'show']);
});
