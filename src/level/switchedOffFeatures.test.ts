/** The offers after a loss or a win that the shipped settings switch off work once they are switched on. */
import { afterEach, expect, it, vi } from 'vitest';
import { openScene, sceneName } from '#engine/loader';
import type { Node } from '#engine/node';
import type { MoreGamesOptions } from '#hosts/douyin';
import { findHosts } from '#hosts/hosts';
import { open, type Play } from '#play';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { AdUtils } from '#services/adUtils';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { WITHOUT_PROMPTS } from '../../test/road';
import type { Level } from './level';
import { NewLevelLocker } from './overlays/newLevelLocker';

vi.setConfig({ testTimeout: 60_000 });
const shipped = { ...ProductConfig };
afterEach(() => void Object.assign(ProductConfig, shipped));

/** Number 22 of the main order, entered after `switchOn` has changed the settings. */
async function enter(switchOn = () => {}): Promise<Play> {
  const play = await open('StartScene', { stored: WITHOUT_PROMPTS });
  OnlineConfig.Instance.status = OnlineConfig.Status.OnMarket;
  switchOn();
  openScene('LevelKa9_3');
  await play.scene();
  return play.ready().wait(1);
}
const levelOf = (play: Play) => play.component as unknown as Level;
const keys = () => GameConfig.Instance.getPropTipsCard();
const hintsOpen = (play: Play) => play.root.child('LevelTips')?.active;

it('offers the hints for a video from the set number of losses on', async () => {
  const play = await enter(() => {
    OnlineConfig.Instance.levelForceVideo.loseFrequency = 3;
  });
  const shown = [1, 2, 3, 4].map(() => {
    levelOf(play).lose();
    return play.root.child('LevelForceVideo/badge')?.active;
  });
  expect(shown).toEqual([false, false, true, true]);
  play.wait(0.1).tap('badge');
  expect(hintsOpen(play)).toBe(true);
});

it('waits with that offer until a video is ready', async () => {
  const play = await enter(() => {
    OnlineConfig.Instance.levelForceVideo.loseFrequency = 1;
  });
  let ready = false;
  AdUtils.instance.isReadyShowVideoLevelForceVideo = () => ready;
  levelOf(play).lose();
  const shown = [false, true].map((now) => {
    ready = now;
    AdUtils.instance.dispatchEventLoadedVideoAD(true);
    return play.root.child('LevelForceVideo/badge')?.active;
  });
  expect(shown).toEqual([false, true]);
});

it('offers a key for a video at the set loss only', async () => {
  const play = await enter(() => {
    OnlineConfig.Instance.levelStrategyShowAfterLose = 2;
  });
  const shown = [1, 2, 3].map(() => {
    levelOf(play).lose();
    const dialog = play.wait(0.1).root.child('LevelStrategy');
    if (dialog) play.tap('btn').wait(0.1);
    return [dialog !== undefined, keys()];
  });
  expect(shown).toEqual([
    [false, 0],
    [true, 1],
    [false, 1],
  ]);
});

const videoNext = () => {
  OnlineConfig.Instance.levelVideoADStatus.PlayedResultWin = true;
};

it('turns the next button into a video for a key until its countdown ends', async () => {
  const play = await enter(videoNext);
  levelOf(play).win();
  play.wait(2);
  const caption = play.node('countdown') as unknown as { text: string; active: boolean };
  expect(caption.text).toBe('视频领取(3)');
  play.tap('traitFunction');
  expect([keys(), sceneName()]).toEqual([1, 'LevelKa9_3']);
  play.wait(3.2);
  expect(caption.active).toBe(false);
  play.tap('traitFunction');
  expect(await play.scene()).toBe('LevelKa9_15');
  // Not again before three levels have passed.
  expect(GameConfig.Instance.adjustWinLayer).toEqual({ levelIndex: 25, rangeIndex: 1 });
});

it('moves the banner by the level of the order in play', async () => {
  const play = await enter(() => {
    OnlineConfig.Instance.levelAdjustBannerAD.nextSubject.status = 1;
    LevelOrderManager.currentOrder = 2;
  });
  // Number 8 of order 2. The main order is still at its first level.
  openScene('LevelSorn17_139');
  await play.scene();
  const hidden = vi.spyOn(AdUtils.instance, 'hideBanner');
  levelOf(play.ready().wait(1)).win();
  play.wait(2);
  expect(hidden).toHaveBeenCalled();
});

it('leads to the next level at once if the settings have no countdown', async () => {
  const play = await enter(() => {
    videoNext();
    Object.assign(OnlineConfig.Instance.levelAdjustBannerAD.nextSubject, { status: 1, timeToDisplayedBtn: 0 });
  });
  levelOf(play).win();
  play.wait(2).tap('traitFunction');
  expect(await play.scene()).toBe('LevelKa9_15');
});

it('does not repeat an unfinished video on a host without a confirm dialog', async () => {
  const play = await enter(videoNext);
  Object.assign(ProductConfig, { isTemporaryBlankPackage: false });
  let shown = 0;
  const show = (closed: (earned: boolean) => void) => {
    shown += 1;
    closed(false);
  };
  findHosts({ hosts: { kuaishou: { rewardedVideo: () => ({ show }) } } });
  AdUtils.instance.setIsOpenVideoAd(true);
  levelOf(play).win();
  play.wait(2).tap('traitFunction');
  expect([shown, keys()]).toEqual([1, 0]);
});

it.each([
  ['gift', (level: Level) => level.win()],
  ['traitFunction', (level: Level) => level.win()],
  ['btn', (level: Level) => level.lose()],
])('gives the key of a video that ends after the level was left: %s', async (button, end) => {
  const play = await enter(() => {
    videoNext();
    OnlineConfig.Instance.levelStrategyShowAfterLose = 1;
  });
  const videos: ((earned: boolean) => void)[] = [];
  for (const place of ['OtherGift', 'LevelPlayedResultWin', 'LevelTopbarTips'] as const)
    AdUtils.instance[`showVideo${place}`] = (done) => void videos.push(done);
  end(levelOf(play));
  play.wait(2).tap(button);
  openScene('StartScene');
  await play.scene();
  expect(keys()).toBe(0);
  for (const done of videos) done(true);
  expect(keys()).toBe(1);
});

it('publishes the recording of a level, for a key', async () => {
  const heard: string[] = [];
  const answer = (what: string) => (done: () => void) => {
    heard.push(what);
    done();
  };
  const recorder = {
    start: answer('start'),
    stop: answer('stop'),
    publish: answer('publish'),
  };
  const play = await enter(() => findHosts({ hosts: { kuaishou: { recorder } } }));
  const { date } = play.platform;
  play.platform.date = () => new Date(date.call(play.platform).getTime() + 9000);
  levelOf(play).win();
  expect(play.wait(2).root.child('LevelPlayedResult/container/card/shareVideo/key')?.active).toBe(true);
  play.tap('shareVideo');
  expect([heard, keys(), play.root.child('LevelPlayedResult/container/card/shareVideo')?.active]).toEqual([
    ['start', 'stop', 'publish'],
    1,
    false,
  ]);
});

it.each([
  { recorded: true, next: [false, false, true] },
  { recorded: false, next: [true, true, true] },
])('asks the winner of a ranking level to share what was recorded ($recorded) before going on', async (seen) => {
  const answer = (done: () => void) => done();
  const recorder = { start: answer, stop: answer, publish: answer };
  const play = await enter(() => {
    LevelOrderManager.currentOrder = 100;
    if (seen.recorded) findHosts({ hosts: { kuaishou: { recorder } } });
  });
  const { date } = play.platform;
  play.platform.date = () => new Date(date.call(play.platform).getTime() + 9000);
  levelOf(play).win(1);
  const next = [1.5, 2.3, 0.7].map((seconds) => {
    const { opacity, ignoresTouches } = play.wait(seconds).node('traitFunction') as Node;
    return opacity === 255 && !ignoresTouches;
  });
  const share = play.root.child('LevelPlayedResult/container/card/shareVideo') as Node;
  const isAbove = share.x === play.node('traitFunction')?.x;
  expect([next, share.child('remindUseForTop50Video')?.active, isAbove]).toEqual([
    seen.next,
    seen.recorded,
    seen.recorded,
  ]);
});

it('asks for a video before a listed level, also of those who play straight on', async () => {
  const play = await enter(() => {
    OnlineConfig.Instance.unlockAgainLevels = [23];
  });
  levelOf(play).win();
  play.wait(2).tap('traitFunction').wait(0.5);
  expect([sceneName(), play.root.child('NewLevelLocker') !== undefined]).toEqual(['LevelKa9_3', true]);
  play.tap('ok').wait(0.1).tap('traitFunction');
  expect(await play.scene()).toBe('LevelKa9_15');
});

it.each([
  { answer: 'takes', keys: 1, leaves: true },
  { answer: 'breaks off', keys: 0, leaves: false },
  { answer: 'declines', keys: 0, leaves: true },
])('offers a key for a video on the way on; a player who $answer it gets $keys', async (seen) => {
  Object.assign(ProductConfig, { HideToggleAd: false });
  const play = await enter(() => {
    OnlineConfig.Instance.levelWinUseAddTipsCardAD = [22];
  });
  // A host that shows no videos answers none.
  if (seen.answer === 'breaks off') Object.assign(ProductConfig, { isTemporaryBlankPackage: false });
  levelOf(play).win();
  play.wait(2);
  if (seen.answer === 'declines') play.tap('toggleAd');
  play.tap('traitFunction').wait(1.2);
  expect(keys()).toBe(seen.keys);
  if (seen.leaves) expect(await play.scene()).toBe('LevelKa9_15');
  else expect(sceneName()).toBe('LevelKa9_3');
});

it.each([
  { first: 22, buttons: 1 },
  { first: 23, buttons: 0 },
])("shows the host's button for more games on a win from level $first on", async ({ first, buttons }) => {
  const made: Readonly<Record<string, unknown>>[] = [];
  const moreGamesButton = ({ style }: MoreGamesOptions) => {
    made.push(style);
    return { onTap() {}, show() {}, hide() {}, destroy() {} };
  };
  const play = await enter(() => {
    findHosts({ hosts: { douyin: { moreGamesButton } } });
    OnlineConfig.Instance.levelWinShowMoreGame = first;
  });
  levelOf(play).win();
  play.wait(3);
  expect(made).toHaveLength(buttons);
});

it('shows the ad of a host with a win, and leaves the next button free', async () => {
  const ccImgTextureList = [{ url: 'tea', width: 1000, height: 1000 }];
  const play = await enter(() => {
    OnlineConfig.Instance.levelWinNextButton = { show: true, showDelayed: 2 };
    AdUtils.instance.setIsOpenNativeAd(true);
    AdUtils.instance.nativeAdLevelPlayedResultWin = {
      qelExt: { feedKey: 'tea', titleStr: '茶', descriptionStr: '好茶', ccImgTextureList },
    };
  });
  levelOf(play).win();
  const shown = [1.9, 0.3, 0.5].map((seconds) => {
    const container = play.wait(seconds).root.child('LevelPlayedResult/container');
    return [container?.child('card/traitFunction')?.active, container?.child('shower')?.active];
  });
  expect(shown).toEqual([
    [false, false],
    [true, false],
    [true, true],
  ]);
  play.tap('traitFunction');
  expect(await play.scene()).toBe('LevelKa9_15');
});

it('unlocks a listed level for good after a video', async () => {
  const play = await enter(() => {
    OnlineConfig.Instance.unlockAgainLevels = [5, 7];
  });
  GameConfig.Instance.setLastLevel(7);
  const gated = () => [5, 6, 7].filter((lockIndex) => NewLevelLocker.isNeedUnlockAgain({ lockType: 1, lockIndex }));
  expect(gated()).toEqual([7]);
  NewLevelLocker.loadPrefab({ lockType: 1, lockIndex: 7 });
  play.wait(0.5).tap('ok');
  expect([gated(), play.wait(0.1).root.child('NewLevelLocker')]).toEqual([[], undefined]);
});
