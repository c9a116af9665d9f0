/** What the game places by a host's measures, and what it asks hosts to show. */
import { afterEach, expect, it } from 'vitest';
import { engine, startEngine } from '#engine/engine';
import { gameEvents } from '#engine/events';
import { Node } from '#engine/node';
import { findHosts, type Hosts } from '#hosts/hosts';
import { ProductConfig } from '#shell/productConfig';
import { testPlatform } from '../../../test/platform';
import { RididezoPartnerUtil } from '../partner';
import { CoordinateSystem } from './coordinateSystem';
import { MiniGameTopLeftMenuButtonWidget } from './miniGameTopLeftMenuButtonWidget';
import { RecommendUtils } from './recommendUtils';

/** Starts an engine on these hosts with an empty scene, whose stage is 568 units wide and 1136 high. */
function start(hosts: Hosts): Node {
  startEngine(testPlatform({ width: 568 }));
  findHosts({ hosts });
  return engine.swap(() => new Node());
}
const window = () => ({ width: 284, height: 568 });

it.each([
  [{ weChat: { window } }, { x: 50, y: 448, width: 40, height: 20 }],
  // The stage lies in the middle of a longer window.
  [{ weChat: { window: () => ({ width: 284, height: 600 }) } }, { x: 50, y: 464, width: 40, height: 20 }],
  [{}, { x: 100, y: 896, width: 80, height: 40 }],
])('converts a box of the stage to the window of the host: %j', (hosts, box) => {
  start(hosts);
  expect(CoordinateSystem.rectConvertGLtoUI({ x: 100, y: 200, width: 80, height: 40 })).toEqual(box);
});

const menu = (top: number, bottom: number) => ({ menuButton: () => ({ top, bottom }) });
it.each<[string, Hosts, number]>([
  ['at that of weChat', { weChat: { window, ...menu(17, 39.8) } }, 0.95 * 1136 - 100],
  ['first at that of douyin', { weChat: { window, ...menu(0, 0) }, douyin: menu(17, 39.8) }, 0.95 * 1136 - 100],
  [
    'in a window longer than the stage',
    { weChat: { window: () => ({ width: 284, height: 600 }), ...menu(33, 55.8) } },
    0.95 * 1136 - 100,
  ],
  ['nowhere else without one', { weChat: { window } }, 7],
])('puts a node level with the menu button: %s', (_, hosts, y) => {
  const parent = start(hosts).add(Object.assign(new Node(), { y: 100 }));
  const node = parent.add(Object.assign(new Node(), { y: 7 }));
  node.attach(MiniGameTopLeftMenuButtonWidget);
  engine.tick();
  expect(node.y).toBeCloseTo(y);
});

/** A host that notes what it opens, and waits for touches. */
function recommendingHost(SDKVersion: string) {
  const heard: unknown[] = [];
  const touches: Record<string, (() => void)[]> = { start: [], end: [] };
  const weChat = {
    systemInfo: () => ({ SDKVersion }),
    openGame: (game: unknown) => void heard.push(game),
    previewPictures: (urls: unknown) => void heard.push(urls),
    onTouch(event: 'start' | 'end', listener: () => void) {
      touches[event]?.push(listener);
      return () => void touches[event]?.splice(0);
    },
  };
  start({ weChat });
  gameEvents.on(RecommendUtils.Event.UpdateTouchRecommendFullScreen, (waits) => heard.push(waits));
  const touch = (event: 'start' | 'end') => {
    for (const listener of [...(touches[event] ?? [])]) listener();
  };
  return { heard, touch };
}

it.each([
  ['2.2.9', true],
  ['2.3.0', false],
  ['2.10.1', false],
  ['10.0.0', false],
  ['1.9.9', true],
])('opens another game on version %s of the host at once: %j', (version, atOnce) => {
  const { heard, touch } = recommendingHost(version);
  const game = { appId: 'tea', path: 'cup' };
  RecommendUtils.recommendFullScreen(game);
  expect(heard).toEqual(atOnce ? [game] : [true]);
  if (atOnce) return;
  for (const event of ['start', 'end', 'start', 'end'] as const) touch(event);
  expect([heard, RecommendUtils.isOnTouchRecommendFullScreen()]).toEqual([[true, game, false], false]);
});

it('shows pictures where there is no game to open, and nothing without either', () => {
  const { heard } = recommendingHost('2.3.0');
  RecommendUtils.recommendFullScreen({ appId: '', urls: ['a', 'b'] });
  RecommendUtils.recommendFullScreen({ urls: [''] });
  expect(heard).toEqual([['a', 'b']]);
});

afterEach(() => {
  Object.assign(ProductConfig, { UseRididezoPartnerSdk: false });
  RididezoPartnerUtil.module = undefined;
});

it('tells the partner when the player leaves, and when that has failed', () => {
  const heard: string[] = [];
  RididezoPartnerUtil.module = {
    whenReady: () => {},
    isProfilePermitted: () => false,
    CloseCrashGame: () => heard.push('close'),
    OpenCrashGame: () => heard.push('open'),
  };
  start({
    weChat: {
      openGame: ({ appId }, done) => done(appId === 'gone' ? new Error('gone') : undefined),
      previewPictures: (_, done) => done(new Error('no viewer')),
    },
  });
  RecommendUtils.recommendFullScreen({ appId: 'gone' });
  expect(heard).toEqual([]);
  Object.assign(ProductConfig, { UseRididezoPartnerSdk: true });
  for (const game of [{ appId: 'tea' }, { appId: 'gone' }, { urls: ['a'] }]) RecommendUtils.recommendFullScreen(game);
  expect(heard).toEqual(['close', 'close', 'open', 'close', 'open']);
});
