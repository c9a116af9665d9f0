/*
 * Starts the whole game on a fake host and plays the host's part: it calls the listener that the
 * game handed to `onShow`, then looks at what reached `report` and `modal`. Most tests go through
 * `startIn`; one builds its own host, which calls back during registration.
 */
import { expect, it, vi } from 'vitest';
import { engine } from '#engine/engine';
import { Node } from '#engine/node';
import type { Douyin, LaunchInfo } from '#hosts/douyin';
import { testPlatform } from '../../test/platform';
import { startGame } from '../start';
import { TTLaunchScene023001 } from './ttLaunchScene023001';

const launchOptions = () => ({ path: 'a' });

/** Starts the game in an app of the family. `show` brings it to the foreground. */
function startIn(appName: string) {
  const [onShow, report, modal] = [vi.fn<NonNullable<Douyin['onShow']>>(), vi.fn(), vi.fn()];
  const douyin: Douyin = { systemInfo: () => ({ appName }), onShow, report, modal, launchOptions };
  startGame(Object.assign(testPlatform(), { hosts: { douyin } }));
  const show = async (info: LaunchInfo) => {
    // Without a registered listener this does nothing, as in the Toutiao case below.
    onShow.mock.calls[0]?.[0](info);
    // Lets pending dynamic imports finish before a test checks the mocks.
    await vi.dynamicImportSettled();
  };
  return { onShow, report, modal, show };
}

// A number must equal 23001 and a text must be '023001', so the text '23001' fails; a missing
// scene counts.
it.each([
  [{ scene: 23001 }, true],
  [{ scene: '023001' }, true],
  [{ scene: 23002 }, false],
  [{ scene: '23001' }, false],
  [{}, true],
])('of a return with %j it reports: %s', async (info, reported) => {
  const { report, show } = startIn('Douyin');
  await show(info);
  expect(report).toHaveBeenCalledTimes(reported ? 1 : 0);
});

it('reports the launch that the host tells of at once', async () => {
  const report = vi.fn();
  const onShow: Douyin['onShow'] = (listener) => listener({ scene: 23001 });
  const douyin: Douyin = { systemInfo: () => ({ appName: 'Douyin' }), onShow, report };
  startGame(Object.assign(testPlatform(), { hosts: { douyin } }));
  await vi.dynamicImportSettled();
  expect(report).toHaveBeenCalledOnce();
});

it('reports records and lists as JSON, and other values as they are', async () => {
  const { report, show } = startIn('Douyin');
  const info = { scene: 23001, query: { a: 1 }, list: [2], from: 'b', none: null };
  await show(info);
  // `none` stays null, and the extra field holds the whole of `info` as it was before flattening.
  const fields = { ...info, query: '{"a":1}', list: '[2]', $data$JSON_stringify: JSON.stringify(info) };
  expect(report).toHaveBeenCalledWith('onShow', fields);
});

it.each([
  ['Douyin', 2],
  ['Toutiao', 0],
])('shows the launch in the app %s after ten clicks', async (app, shown) => {
  const { modal, onShow, show } = startIn(app);
  await show({ scene: 1 });
  engine.swap(() => new Node());
  const diagnostic = engine.root!.attach(TTLaunchScene023001);
  for (let clicks = 0; clicks < 9; clicks += 1) diagnostic.onNodeClickEventHandle();
  expect(modal).not.toHaveBeenCalled();
  // Clicks ten and eleven each open the diagnostic, hence 2; halved, that is the single `onShow`
  // registration, made in Douyin only.
  for (let clicks = 9; clicks < 11; clicks += 1) diagnostic.onNodeClickEventHandle();
  expect([modal.mock.calls.length, onShow.mock.calls.length]).toEqual([shown, shown / 2]);
  if (shown) expect(modal).toHaveBeenCalledWith('前台事件{"scene":1}\n启动参数{"path":"a"}');
});
