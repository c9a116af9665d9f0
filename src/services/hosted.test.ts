/*
 * Runs ads, sharing and recording against fake hosts and checks what reaches the callbacks and the
 * host. A test passes host functions to `startGame`, calls `AdUtils.instance`, `ShareUtil` or the
 * recorder, and often compares what `listener` gathered in `heard`, where the order counts too.
 * Two kinds of time run apart: `wait` ticks the engine and so drives timers such as the banner
 * refresh, while the date from `startWithClock` moves when a test adds to `now`. Settings go into
 * the shared `ProductConfig` before the start, because fields such as `isOpenBannerAd` take their
 * first value from it.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { engine } from '#engine/engine';
import { Node } from '#engine/node';
import type { Hosts } from '#hosts/hosts';
import type { BannerStyle, InterstitialEvent, ShareCard, ShareResult, UserFiles } from '#hosts/weChat';
import { ProductConfig } from '#shell/productConfig';
import { testPlatform } from '../../test/platform';
import { startGame } from '../start';
import { AdUtils } from './adUtils';
import { ShareUtil, WXOpenGID } from './shareUtil';
import { VideoRecorderButton } from './videoRecorderButton';
import { VideoRecorderManager } from './videoRecorderManager';

/**
 * Tests overwrite fields of the one `ProductConfig` object. The copy is taken before any test runs
 * and written back after each, or a test that turns videos on would leave them on for the next.
 */
const shipped = { ...ProductConfig };
afterEach(() => void Object.assign(ProductConfig, shipped));

const heard: unknown[] = [];
const listener = (what: unknown) => void heard.push(what);
// Empties the array in place, since `listener` and the tests share it. A test that calls
// `heard.splice(0)` itself takes the entries so far, and its next check sees just what follows.
beforeEach(() => void heard.splice(0));

const start = (hosts: Hosts = {}) => startGame(Object.assign(testPlatform(), { hosts }));

/** Starts a game with these hosts, and returns its clock, in milliseconds. */
function startWithClock(hosts: Hosts): { now: number } {
  // The date is made from this object at each call, so a test moves time by adding to `now`,
  // without a tick.
  const clock = { now: 0 };
  startGame(Object.assign(testPlatform(), { hosts, date: () => new Date(clock.now) }));
  return clock;
}

const nothing = () => {};
const quiet = { show: nothing, hide: nothing, load: nothing, destroy: nothing, onResize: nothing, onError: nothing };

/**
 * Counts 60 ticks as a second. Tests wait a little longer than the timer they are after, such as
 * 61 s for a refresh after 60 s, so that they don't depend on the exact tick.
 */
function wait(seconds: number): void {
  for (let tick = 0; tick < seconds * 60; tick += 1) engine.tick();
}

/** Shows a video that the player watches to its reward, or not. */
const video = (earned: boolean): Hosts => ({
  kuaishou: { rewardedVideo: () => ({ show: (closed) => closed(earned) }) },
});

const brokenVideo: Hosts = {
  kuaishou: {
    rewardedVideo: () => ({
      show: () => {
        throw new Error('no ad');
      },
    }),
  },
};

it.each([
  ['a blank package', {}, {}, true],
  ['a host without videos', { isTemporaryBlankPackage: false, WXVideoAd: true }, {}, false],
  ['videos turned off', { isTemporaryBlankPackage: false }, video(true), false],
  ['a video watched', { isTemporaryBlankPackage: false, WXVideoAd: true }, video(true), true],
  ['a video left', { isTemporaryBlankPackage: false, WXVideoAd: true }, video(false), false],
  ['a video that cannot be shown', { isTemporaryBlankPackage: false, WXVideoAd: true }, brokenVideo, false],
])('answers a request for a video at once: %s', (_, settings, hosts, earned) => {
  Object.assign(ProductConfig, settings);
  start(hosts);
  // The fake videos call `closed` from within `show`, so the answer has to be in `heard` when this
  // call returns. A failure must be answered with false as well, or the caller would wait forever.
  AdUtils.instance.showVideoLevelTips(listener);
  expect(heard).toEqual([earned]);
});

it('rewards a video once, however often the host answers, and refuses another meanwhile', () => {
  Object.assign(ProductConfig, { isTemporaryBlankPackage: false, WXVideoAd: true });
  const answers: ((earned: boolean) => void)[] = [];
  start({ kuaishou: { rewardedVideo: () => ({ show: (closed) => void answers.push(closed) }) } });
  AdUtils.instance.showVideoLevelTips((earned) => listener({ first: earned }));
  AdUtils.instance.showVideoOtherGift((earned) => listener({ meanwhile: earned }));
  answers[0]?.(true);
  AdUtils.instance.showVideoLevelTips((earned) => listener({ next: earned }));
  // The host answers the first video again while the third request is pending. This false must not
  // be taken as the answer to `next`, which is still open and gets its own true below.
  answers[0]?.(false);
  expect(heard).toEqual([{ meanwhile: false }, { first: true }]);
  answers[1]?.(true);
  expect(heard.at(-1)).toEqual({ next: true });
});

it('gives up a video that the host never answers once the player asks for another, or videos are switched on again', () => {
  Object.assign(ProductConfig, { isTemporaryBlankPackage: false, WXVideoAd: true });
  const answers: ((earned: boolean) => void)[] = [];
  const clock = startWithClock({
    kuaishou: { rewardedVideo: () => ({ show: (closed) => void answers.push(closed) }) },
  });
  const ask = (name: string) => AdUtils.instance.showVideoLevelTips((earned) => listener({ [name]: earned }));
  ask('first');
  // After 11 s without an answer, a new request no longer meets a refusal: the old one is answered
  // with false and the new one takes its place.
  clock.now += 11_000;
  ask('second');
  expect(heard.splice(0)).toEqual([{ first: false }]);
  // Switching videos off and on again answers the pending request with false and clears
  // `videoIsShowing`, so that the third request is accepted without any wait.
  for (const on of [false, true]) AdUtils.instance.setIsOpenVideoAd(on);
  expect([heard.splice(0), AdUtils.instance.videoIsShowing]).toEqual([[{ second: false }], false]);
  ask('third');
  // This is a late answer to the second request, which has already had its false. It must neither
  // be reported again nor end the third, which stays pending until its own video is watched.
  answers[1]?.(false);
  answers[2]?.(true);
  expect(heard).toEqual([{ third: true }]);
});

it('rewards the request that is pending when a video comes late', () => {
  Object.assign(ProductConfig, { isTemporaryBlankPackage: false, WXVideoAd: true });
  const answers: ((earned: boolean) => void)[] = [];
  const clock = startWithClock({
    kuaishou: { rewardedVideo: () => ({ show: (closed) => void answers.push(closed) }) },
  });
  AdUtils.instance.showVideoLevelTips((earned) => listener({ first: earned }));
  clock.now += 11_000;
  AdUtils.instance.showVideoLevelTips((earned) => listener({ second: earned }));
  // The first video ends only when the second request is pending. Its true goes to that request,
  // as the player did watch a video; the further true and false find nothing pending and change
  // nothing.
  for (const earned of [true, true, false]) answers[0]?.(earned);
  expect(heard).toEqual([{ first: false }, { second: true }]);
});

it('starts, and goes on, whatever a host throws', () => {
  const broken = () => {
    throw new Error('out of order');
  };
  const brokenAd = { show: broken, hide: broken, load: broken, destroy: broken, onResize: broken, onError: broken };
  const platform = Object.assign(testPlatform(), {
    hosts: {
      weChat: {
        files: { find: broken, download: broken, save: broken },
        // A frozen style makes the assignment to `top` in `upBannerPosition` throw, so setting a
        // host object's property is covered as well as calling its functions.
        banner: (_: string, style: BannerStyle) => ({ ...brokenAd, style: Object.freeze(style) }),
        interstitial: () => brokenAd,
        share: broken,
        systemInfo: broken,
      },
      kuaishou: { init: broken, rewardedVideo: broken },
      douyin: { systemInfo: broken },
    },
  });
  Object.assign(ProductConfig, { WXVideoAd: true, WXInterstitialAd: true });
  startGame(platform);
  AdUtils.instance.setIsOpenBannerAd(true);
  AdUtils.instance.showBanner();
  AdUtils.instance.upBannerPosition();
  AdUtils.instance.hideBanner();
  AdUtils.instance.showInterstitialAnyPlace();
  ShareUtil.share('default');
  // An error's text begins with the path of the host member that failed, so its first word shows
  // where the fault was caught. The expected list is partial: other members may have logged errors
  // too.
  const faults = platform.logged.filter(({ level }) => level === 'error').map(({ text }) => text.split(' ')[0]);
  expect(faults).toEqual(
    expect.arrayContaining([
      'hosts.weChat.files.find',
      'hosts.weChat.banner.show',
      'hosts.weChat.banner.style.top',
      'hosts.weChat.interstitial.show',
      'hosts.weChat.share',
    ]),
  );
});

it('has the host create the videos of all places as soon as they are on', () => {
  start({ kuaishou: { rewardedVideo: (unit) => void listener(unit) } });
  // Only a change counts: the second true creates nothing, and the last true creates the videos
  // anew after the false. That makes two rounds of 13.
  for (const on of [true, true, false, true]) AdUtils.instance.setIsOpenVideoAd(on);
  expect(heard).toHaveLength(2 * 13);
});

it('shows the banner that takes the place of a shown one, and leaves a hidden one hidden', () => {
  let made = 0;
  const banner = (_: string, style: BannerStyle) => {
    made += 1;
    const name = made;
    return { ...quiet, style, show: () => listener(`show ${name}`), hide: () => listener(`hide ${name}`) };
  };
  start({ weChat: { banner } });
  AdUtils.instance.setIsOpenBannerAd(true);
  AdUtils.instance.showBanner();
  // The second call shows nothing, because `showBannerCount` is already 1. Hence `show 1` is
  // expected once.
  AdUtils.instance.showBanner();
  wait(61);
  AdUtils.instance.hideBanner();
  wait(30);
  // The refresh timer is already running and must not begin again. Banner 3 therefore comes at 120
  // s, within the 121 s waited in all; a restart at 91 s would put it off to 151 s. It stays
  // hidden because `hideBanner` has set `bannerManualLock`.
  AdUtils.instance.setAutoRefreshBanner(true);
  wait(30);
  expect(heard).toEqual(['show 1', 'show 2', 'hide 2']);
  expect(made).toBe(3);
});

it('shows each new banner while it refreshes by itself', () => {
  start({ weChat: { banner: (_, style) => ({ ...quiet, style, show: () => listener('show') }) } });
  AdUtils.instance.setIsOpenBannerAd(true);
  AdUtils.instance.setAutoRefreshBanner(true);
  // The first banner was created before the automatic refresh was on, and nothing calls
  // `showBanner`, so it stays hidden. The replacements at 60 s and 120 s show themselves, which
  // gives two entries after 121 s.
  wait(59);
  expect(heard).toEqual([]);
  wait(62);
  expect(heard).toEqual(['show', 'show']);
});

it.each([
  [20, 3],
  [0, 1],
])('with an interval of %i s, replaces the banner %i times in a minute until it is destroyed', (interval, times) => {
  let made = 0;
  const banner = (_: string, style: BannerStyle) => {
    made += 1;
    return { ...quiet, style };
  };
  start({ weChat: { banner } });
  // Set before banners are switched on, because the timer takes its interval when it starts. With
  // 20 s, banners are replaced at 20, 40 and 60 s; an interval of 0 is not usable and falls back
  // to 60 s, which gives one. The banner created at the start adds 1 to either count.
  AdUtils.instance.intervalTime = interval;
  AdUtils.instance.setIsOpenBannerAd(true);
  wait(61);
  AdUtils.instance.destroy();
  wait(61);
  expect(made).toBe(1 + times);
});

it('keeps a new banner hidden during a video, and shows it afterwards', () => {
  Object.assign(ProductConfig, { isTemporaryBlankPackage: false, WXVideoAd: true, WXBannerAd: true });
  let close = (_earned: boolean) => {};
  const show = (closed: typeof close) => {
    close = closed;
  };
  start({
    weChat: { banner: (_, style) => ({ ...quiet, style, show: () => listener('banner') }) },
    kuaishou: { rewardedVideo: () => ({ show }) },
  });
  AdUtils.instance.showBanner();
  AdUtils.instance.showVideoLevelTips(listener);
  // The refresh at 60 s replaces the banner while the video is open. The new one must not be shown
  // yet, so `heard` still has one entry.
  wait(61);
  expect(heard).toEqual(['banner']);
  close(true);
  // The banner is shown again before the request gets its answer, so the callback already finds
  // the screen restored.
  expect(heard).toEqual(['banner', 'banner', true]);
});

it.each([
  [{}, { width: 640, height: 1136 }, { left: 0, top: 920, width: 640 }],
  [{ douyin: {} }, { width: 375, height: 667 }, { left: 83.5, top: 550, width: 208 }],
])('puts the banner at the bottom of %j, in a window of %j', (others, size, style) => {
  start({ ...others, weChat: { window: () => size, banner: (_, asked) => void listener(asked) } });
  AdUtils.instance.setIsOpenBannerAd(true);
  expect(heard).toEqual([style]);
});

it.each([
  ['gives up after ten more', ['error'], 11],
  ['goes on while some load', ['load', 'error'], 16],
] as const)('asks for another interstitial after an error, and %s', (_, events, made) => {
  const listeners: ((event: InterstitialEvent) => void)[] = [];
  const interstitial = (_: string, listener: (event: InterstitialEvent) => void) => {
    listeners.push(listener);
    return quiet;
  };
  start({ weChat: { interstitial } });
  AdUtils.instance.setIsOpenInterstitialAd(true);
  // The first listener belongs to the other slot.
  listeners.shift();
  for (let round = 0; round < 15; round += 1) {
    // Each error has the interstitial replaced after 1 s, which the wait of 1.1 s covers. Without
    // a load, the eleventh error in a row ends this, so 1 + 10 are made and the later events of
    // the dropped one are ignored. A load sets the count back to 0, so all 15 rounds bring a new
    // one: 1 + 15.
    for (const event of events) listeners.at(-1)?.(event);
    wait(1.1);
  }
  expect(listeners).toHaveLength(made);
});

it('shares the pictures that the device has, and fetches the others for the next time', () => {
  const files: UserFiles = {
    find: (name) => (name === 'ShareImage_1' ? `old/${name}` : undefined),
    download: (url, done) => {
      listener(url);
      done('for now');
    },
    // Saving works for one picture and yields no path for the other. The first is then shared from
    // its saved place and the second from the downloaded file, `for now`. The picture that `find`
    // knows is not downloaded, which leaves two addresses in `heard`.
    save: (_, name, done) => done(name === 'ShareImage_2' ? `new/${name}` : undefined),
  };
  start({ weChat: { files } });
  expect([1, 2, 0].map(() => ShareUtil.getRes().picture)).toEqual(['old/ShareImage_1', 'new/ShareImage_2', 'for now']);
  expect(heard).toEqual([
    expect.stringMatching(/^https:.*card_1\.jpg$/),
    expect.stringMatching(/^https:.*card_3\.png$/),
  ]);
});

it('shares the preset cards in turn and reports each result', () => {
  const results: ShareResult[] = ['shared', 'cancelled', 'failed'];
  const share = ({ title }: ShareCard, done: (result: ShareResult) => void) => {
    listener(title.slice(0, 2));
    done(results.shift()!);
  };
  start({ weChat: { share } });
  const answer = { success: listener, fail: (cancelled: boolean) => listener({ cancelled }), complete: listener };
  for (let i = 0; i < 3; i += 1) ShareUtil.share('default', 1, answer);
  // A cancelled and a failed share both end in `fail`, told apart by its argument. Each share
  // leaves one title and one answer, so the three titles show that the cards advance whatever the
  // result was.
  expect(heard).toEqual(['玩了', WXOpenGID.NewOneToday, '真心', { cancelled: true }, '老铁', { cancelled: false }]);
});

it('shares only a recording of more than three seconds that the host has finished', () => {
  let failing: Error | undefined;
  const recorder = {
    start: (done: (error?: Error) => void) => done(),
    stop: (done: (error?: Error) => void) => done(failing),
    publish: () => {},
  };
  const clock = startWithClock({ kuaishou: { recorder } });
  const manager = VideoRecorderManager.instance;
  const record = (milliseconds: number) => {
    manager.start();
    clock.now += milliseconds;
    manager.stop();
    return manager.canShareLastVideo();
  };
  // The limit itself is too short: 3000 ms can't be shared, 3001 ms can.
  expect([record(3000), record(3001)]).toEqual([false, true]);
  manager.sharedLastVideo();
  expect(manager.isLastVideoShared()).toBe(true);
  failing = new Error('full');
  // The host reports an error on stopping, so even 9 s can't be shared. The new recording also
  // clears the mark that the previous one was shared.
  expect([record(9000), manager.isLastVideoShared()]).toEqual([false, false]);
});

it('leaves pauses out of a recording, and begins the next one on a fresh recorder', () => {
  const answer = (what: string) => (done: () => void) => {
    listener(what);
    done();
  };
  const [destroy, init, start, stop] = [answer('destroy'), answer('init'), answer('start'), answer('stop')];
  const silent = (done: () => void) => done();
  const recorder = { destroy, init, start, stop, pause: silent, resume: silent, publish: silent };
  const clock = startWithClock({ kuaishou: { recorder } });
  const manager = VideoRecorderManager.instance;
  // Each act is followed by 2 s. Recording runs from 0 to 2 s and, after the resume at 6 s, until
  // the restart at 8 s: 4000 ms. The second pause must not move the beginning of the first, or the
  // time from 2 to 4 s would count as well.
  for (const act of ['start', 'pause', 'pause', 'resume', 'restart'] as const) {
    manager[act]();
    clock.now += 2000;
  }
  // The ticks give the restart time to begin the next recording. The length asked for below is
  // still that of the one that ended.
  wait(0.1);
  expect(manager.getLastVideoTimeLength()).toBe(4000);
  expect(heard).toEqual(['init', 'start', 'stop', 'destroy', 'init', 'start']);
});

it('still rewards a video when the recording that it interrupted does not go on', () => {
  Object.assign(ProductConfig, { isTemporaryBlankPackage: false, WXVideoAd: true });
  const resume = () => {
    throw new Error('no recorder');
  };
  const recorder = { start: nothing, stop: nothing, publish: nothing, resume };
  const systemInfo = () => ({ appName: 'XiGua' });
  start({ kuaishou: { ...video(true).kuaishou, recorder }, douyin: { systemInfo } });
  AdUtils.instance.showVideoLevelTips(listener);
  expect(heard).toEqual([true]);
});

it.each([
  ['too short', 1, true, ['录制时间太短，请重新录制']],
  ['long enough', 4, true, []],
  ['too short, with the notice off', 1, false, []],
])('tells the player who leaves a level if the recording was %s', (_, seconds, notice, toasts) => {
  const answer = (done: () => void) => done();
  const recorder = { start: answer, stop: answer, publish: answer };
  const clock = startWithClock({ kuaishou: { recorder }, douyin: { toast: listener } });
  const root = engine.swap(() => new Node());
  const button = root.attach(VideoRecorderButton);
  button.toastCanNotShareRecord = notice;
  // The recording's length comes from the clock, so 1 s falls below the limit of three seconds and
  // 4 s above it. Leaving the level is played by swapping in another root, followed by a tick.
  clock.now += 1000 * seconds;
  engine.swap(() => new Node());
  engine.tick();
  expect(heard).toEqual(toasts);
});

it.each([
  ['ends', false],
  ['goes on for the next button', true],
])('a recording that the host starts only after its button has gone %s', (_, next) => {
  let begin = () => {};
  const recorder = {
    start(done: () => void) {
      // Keeps the host's answer back, so that the test can let the recording begin after the
      // button that asked for it has gone.
      begin = done;
    },
    stop: (done: () => void) => done(),
    publish: nothing,
  };
  start({ kuaishou: { recorder } });
  engine.swap(() => new Node()).attach(VideoRecorderButton);
  const root = engine.swap(() => new Node());
  engine.tick();
  // The new button comes before the host's answer and takes over the pending start. Without it,
  // nobody wants the recording when `begin` is called, and it must not stay running.
  if (next) root.attach(VideoRecorderButton);
  begin();
  expect(VideoRecorderManager.instance.isOnRunning()).toBe(next);
});
