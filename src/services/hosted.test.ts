import { afterEach, beforeEach, expect, it } from 'vitest';
import { engine } from '#engine/engine';
import type { Hosts } from '#hosts/hosts';
import type { ShareCard, Shared } from '#hosts/weChat';
import { ProductConfig } from '#shell/productConfig';
import { testPlatform } from '../../test/platform';
import { startGame } from '../start';
import { AdUtils } from './adUtils';
import { ShareUtil, WXOpenGID } from './shareUtil';
import { VideoRecorderManager } from './videoRecorderManager';

const shipped = { ...ProductConfig };
afterEach(() => void Object.assign(ProductConfig, shipped));

const heard: unknown[] = [];
const hear = (what: unknown) => void heard.push(what);
beforeEach(() => void heard.splice(0));

const start = (hosts: Hosts = {}) => startGame(Object.assign(testPlatform(), { hosts }));

/** Shows a video that the player watches to its reward, or not. */
const video = (earned: boolean): Hosts => ({
  kuaishou: { rewardedVideo: () => ({ show: (closed) => closed(earned) }) },
});

it.each([
  ['a blank package', {}, {}, true],
  ['a host without videos', { isTemporaryBlankPackage: false, WXVideoAd: true }, {}, false],
  ['videos turned off', { isTemporaryBlankPackage: false }, video(true), false],
  ['a video watched', { isTemporaryBlankPackage: false, WXVideoAd: true }, video(true), true],
  ['a video left', { isTemporaryBlankPackage: false, WXVideoAd: true }, video(false), false],
])('answers a show at once: %s', (_, settings, hosts, earned) => {
  Object.assign(ProductConfig, settings);
  start(hosts);
  AdUtils.instance.showVideoLevelTips(hear);
  expect(heard).toEqual([earned]);
});

it('shows the banner that takes the place of a shown one, and leaves a hidden one hidden', () => {
  let made = 0;
  const banner = () => {
    made += 1;
    const name = made;
    return { show: () => hear(`show ${name}`), hide: () => hear(`hide ${name}`), destroy: () => {} };
  };
  start({ weChat: { banner } });
  AdUtils.instance.setIsOpenBannerAd(true);
  AdUtils.instance.showBanner();
  AdUtils.instance.showBanner();
  for (let tick = 0; tick < 61 * 60; tick += 1) engine.tick();
  AdUtils.instance.hideBanner();
  for (let tick = 0; tick < 30 * 60; tick += 1) engine.tick();
  AdUtils.instance.setAutoRefreshBanner(true);
  for (let tick = 0; tick < 30 * 60; tick += 1) engine.tick();
  expect(heard).toEqual(['show 1', 'show 2', 'hide 2']);
  expect(made).toBe(3);
});

it('shares its cards in turn and tells how it went', () => {
  const results: Shared[] = ['shared', 'cancelled', 'failed'];
  const share = ({ title }: ShareCard, done: (how: Shared) => void) => {
    hear(title.slice(0, 2));
    done(results.shift()!);
  };
  start({ weChat: { share } });
  const answer = { success: hear, fail: (cancelled: boolean) => hear({ cancelled }) };
  for (let i = 0; i < 3; i += 1) ShareUtil.share('default', 1, answer);
  expect(heard).toEqual(['玩了', WXOpenGID.NewOneToday, '真心', { cancelled: true }, '老铁', { cancelled: false }]);
});

it('shares only a recording of more than three seconds that the host has finished', () => {
  let failing: Error | undefined;
  const platform = testPlatform();
  let now = 0;
  platform.date = () => new Date(now);
  const recorder = {
    start: (done: (error?: Error) => void) => done(),
    stop: (done: (error?: Error) => void) => done(failing),
    publish: () => {},
  };
  startGame(Object.assign(platform, { hosts: { kuaishou: { recorder } } }));
  const manager = VideoRecorderManager.instance;
  const record = (milliseconds: number) => {
    manager.start();
    now += milliseconds;
    manager.stop();
    return manager.canShareLastVideo();
  };
  expect([record(3000), record(3001)]).toEqual([false, true]);
  manager.sharedLastVideo();
  expect(manager.isLastVideoShared()).toBe(true);
  failing = new Error('full');
  expect([record(9000), manager.isLastVideoShared()]).toEqual([false, false]);
});
