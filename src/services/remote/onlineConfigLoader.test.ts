/*
 * Runs the loader against a platform that serves files from a table, and checks what reaches
 * `OnlineConfig`, the level orders, the grow system and the ads. `load` starts a new game, lets
 * the test prepare it, asks for all files and ticks until the answers are in. Most checks then
 * read the settings; others count requests or let more time pass. Values that are held back have
 * tests of their own, since they need a known city, a status and the platform file together.
 */
import { expect, it, vi } from 'vitest';
import { engine } from '#engine/engine';
import { gameEvents } from '#engine/events';
import type { HttpRequest } from '#engine/http';
import { switchOffOffers } from '#play';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { levelCount } from '#shell/byOrder';
import { OnlineConfig, type OnlineSettings } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { testPlatform } from '../../../test/platform';
import { startGame } from '../../start';
import { AdUtils } from '../adUtils';
import { remoteHooks } from './hooks';
import { constructConfig } from './onlineConfigLoader';

/**
 * The slash keeps this name apart from the last part of any address, so a test can give both files
 * that end in `config.json`.
 */
const PLATFORM = 'control/config.json';
/**
 * The value that held thresholds have until the gate releases those from the files.
 */
const NEVER = Number.MAX_SAFE_INTEGER;

type Files = Readonly<Record<string, unknown>>;

/** The last part of an address; the file for all games has the name of the main file. */
const nameOf = ({ url }: HttpRequest) =>
  url === ProductConfig.OnlineConfigKeyForPlatform ? PLATFORM : url.split('/').at(-1)!;

/** Starts the game with these files on the server, as objects or as texts, and fetches them. */
function load(files: Files, prepare: (config: OnlineSettings) => void = () => {}) {
  const platform = testPlatform();
  startGame(platform);
  switchOffOffers();
  // Comes after the start, which would undo changes made earlier, and before the requests, so
  // listeners hear the first answer and a status is in place when the gate is asked.
  prepare(OnlineConfig.Instance);
  platform.answer = (request) => {
    const file = files[nameOf(request)];
    // A file that the test doesn't name fails, which must leave its settings alone.
    if (file === undefined) return { status: 404, text: 'Not here' };
    // Texts go out unchanged, so that a test can serve broken JSON.
    return { status: 200, text: typeof file === 'string' ? file : JSON.stringify(file) };
  };
  constructConfig();
  // Six ticks let the answers in, but end before the second request for the city, which comes a
  // second later.
  wait(0.1);
  return platform;
}
/**
 * Counts sixty ticks as a second.
 */
function wait(seconds: number): void {
  for (let tick = 0; tick < seconds * 60; tick += 1) engine.tick();
}

// Each row holds the files, what to read from the settings afterwards, and the expected result.
// Some results show a refusal: `true` for `levelWinShowMoreGame` leaves 30, because only a setting
// of 0 or 1 takes a switch, and a `loseFrequency` of 0 leaves 200, because there it says nothing.
// Codes are replaced by position: `{}` and the empty text keep the shipped ones, 222222 becomes a
// text, and the fourth has no place. A `levelCount` without the 3 in the file of order 3 doesn't
// touch the main order.
it.each<[string, Files, (config: OnlineSettings) => unknown, unknown]>([
  [
    'replaces settings, and keeps those that a file leaves out',
    { 'config.json': { levelCount: 300, useEasterEgg: true, levelForceVideo: { loseFrequency: 7 }, feedback: null } },
    (config) => [config.levelCount, config.useEasterEgg, config.levelForceVideo],
    [300, true, { loseFrequency: 7, moveInterval: 0 }],
  ],
  [
    'takes 1 and 0 for true and false, and the other way round',
    {
      'config.json': { useEasterEgg: 1, detectContentSecurityStrict: false, levelWinShowMoreGame: true },
      'config_2.json': { useEasterEgg2: 0, followDouyinToUnlockLevelOrder2: 1 },
    },
    ({ useEasterEgg, detectContentSecurityStrict, levelWinShowMoreGame, useEasterEgg2, order }) => [
      [useEasterEgg, detectContentSecurityStrict, levelWinShowMoreGame],
      [useEasterEgg2, order(2).followDouyinToUnlockLevelOrder],
    ],
    [
      [true, 0, 30],
      [false, true],
    ],
  ],
  [
    'leaves out what a list cannot hold',
    { 'config.json': { unlockAgainLevels: [1, 'x', null, 3], autoShareVideoLevels: [{}, 2] } },
    (config) => [config.unlockAgainLevels, config.autoShareVideoLevels],
    [[1, 3], [2]],
  ],
  [
    'takes a 0 only where it means something',
    { 'config.json': { levelCount: 0, levelForceVideo: { loseFrequency: 0 }, detectContentSecurityStrict: 0 } },
    (config) => [config.levelCount, config.levelForceVideo.loseFrequency, config.detectContentSecurityStrict],
    [levelCount(1), 200, 0],
  ],
  [
    'changes nothing that the file may not change',
    { 'config.json': { status: 1, presentMoney: { status: 1 }, startGift3VideoAD: { levelsShow: [1] } } },
    (config) => [config.status, config.presentMoney.status, config.startGift3VideoAD.levelsShow],
    [0, 0, []],
  ],
  [
    'prefers the lists of adOptimize',
    {
      'config.json': {
        levelTipsUseAddTipsCardAD: [1],
        startGift8VideoAD: { levelsShow: [2] },
        adOptimize: { tips: [3], gift: [4], nextLevel: [5] },
      },
    },
    (config) => [config.levelTipsUseAddTipsCardAD, config.startGift8VideoAD, config.levelWinUseAddTipsCardAD],
    [[3], { levelsShow: [4] }, [5]],
  ],
  [
    'replaces the codes that are given',
    { 'config.json': { levelExchangeInStartSceneV2: { wifesPassword: [{}, 222222, '', '444444'] } } },
    (config) => config.levelExchangeInStartSceneV2.wifesPassword,
    ['271828', '222222', '161803'],
  ],
  [
    'changes the buttons of level orders',
    { 'config.json': { levelOrderActiveControl: { levelOrder3: { activeState: 0, title: '新' }, levelOrder135: {} } } },
    (config) => [config.order(3).levelOrderActiveControl, config.order(135).levelOrderActiveControl.activeState],
    [{ activeState: 0, showOrderPriority: 0, sortSiblingIndex: 0, title: '新', useEasterEggOperation: 0 }, 0],
  ],
  [
    'lowers the level count of an order, and never raises it',
    {
      'config.json': { levelCount: 500 },
      'config_2.json': { levelCount2: 800 },
      'config_3.json': { levelCount3: 8, levelCount: 8 },
    },
    (config) => [config.levelCount, config.order(2).levelCount, config.order(3).levelCount],
    [levelCount(1), levelCount(2), 8],
  ],
  [
    'gives an order a threshold of its own, while others follow the main order',
    {
      'config.json': { leveltopbarButtonShow: { tipsAfterLose: 4, moreGameAfterLevel: 5 } },
      'config_3.json': { leveltopbarButtonShow3: { tipsAfterLose: 3 } },
    },
    (config) =>
      [1, 3, 4].map((order) => {
        // The fallback works field by field: order 3 has its own 3 for `tipsAfterLose`, yet still
        // takes 5 from the main file, and order 4, without a file, takes both.
        const { tipsAfterLose, moreGameAfterLevel } = config.order(order).leveltopbarButtonShow;
        return [tipsAfterLose, moreGameAfterLevel];
      }),
    [
      [4, 5],
      [3, 5],
      [4, 5],
    ],
  ],
  [
    'finds settings of the game in the file of order 2',
    { 'config_2.json': { useEasterEgg2: true, levelWinUseAddTipsCardAD2: [1], adOptimize2: { nextLevel: [2] } } },
    (config) => [config.useEasterEgg2, config.levelWinUseAddTipsCardAD2, config.levelWinUseAddTipsCardAD],
    [true, [2], []],
  ],
  [
    'shows the third gift in each level of its code',
    { 'level_config.json': { 12: 'AD', 30: 'F', x: 'AD' } },
    (config) => config.startGift3VideoAD.levelsShow,
    [12],
  ],
])('%s', (_, files, read, expected) => {
  load(files);
  expect(read(OnlineConfig.Instance)).toEqual(expected);
});

// The last row matters because `JSON.parse` makes `__proto__` an ordinary member, and writing
// through it field by field could change the prototype of all objects.
it.each([
  ['no JSON', '<html>'],
  ['nothing', 'null'],
  ['a list', '[1]'],
  ['wrong types', '{"levelCount":"500","unlockAgainLevels":"1","levelForceVideo":[],"anyPlaceInterstitialAD":7}'],
  ['names of the language', '{"levelOrderActiveControl":{"__proto__":{"activeState":9}},"__proto__":{"levelCount":9}}'],
])('leaves the settings as they are when a file holds %s', (_, file) => {
  // A text is a snapshot that later changes can't reach. Held values are blanked, as only settings
  // in force are compared.
  const settings = () => JSON.stringify({ ...OnlineConfig.Instance, _held: {} });
  load({});
  const shipped = settings();
  const { logged } = load({ 'config.json': file, 'config_3.json': { levelCount3: 8 } });
  // A new object would inherit `activeState` if the file had reached `Object.prototype`.
  expect(({} as { activeState?: number }).activeState).toBeUndefined();
  // Each file is applied on its own, so a bad main file doesn't stop that of order 3.
  expect(OnlineConfig.Instance.order(3).levelCount).toBe(8);
  expect(settings()).toBe(shipped);
  // Unusable files are worth a warning, not an error.
  expect(logged.filter(({ level }) => level === 'error')).toEqual([]);
});

it('asks for twelve files, counts those that are open, and tells when one has come', () => {
  const heard: unknown[] = [];
  const { requests } = load({ 'config.json': { reviewVersion: '1.0.1' } }, () => {
    gameEvents.on(OnlineConfig.Event.Update, () => heard.push('update'));
    gameEvents.on(OnlineConfig.Event.UpdateStatus, (status) => heard.push(status));
  });
  // The twelve include the request for the city, which goes through the same counter.
  expect([requests.length, OnlineConfig.Instance.getUrlLoadingCount()]).toEqual([12, 0]);
  // Eleven requests fail and send no update. The status comes first, because a file is applied
  // before the update is sent.
  expect(heard).toEqual([OnlineConfig.Status.InReview, 'update']);
  constructConfig();
  // No tick has passed since the second call, so none of its requests has been answered.
  expect(OnlineConfig.Instance.getUrlLoadingCount()).toBe(12);
});

it('replaces the levels of an order that is not being played', () => {
  // Keys start at 1, as levels do: 1 gives `Other_1`, 2 gives `Other_2`, up to the last level of
  // order 3.
  const levels = Object.fromEntries(Array.from({ length: levelCount(3) }, (_, i) => [i + 1, `Other_${i + 1}`]));
  load({ 'level_order_3.json': levels, 'level_order_4.json': levels });
  const first = (order: number) => LevelOrderManager.getLevelOrder(order).getLevelClassFileByLevel(1);
  expect([first(3), first(1)]).toEqual(['Other_1', 'LevelSorn17_305']);
  // The new levels must still be there once the order becomes the current one.
  LevelOrderManager.currentOrder = 3;
  expect(LevelOrderManager.getCurrentLevelOrder().getLevelClassFileByLevel(1)).toBe('Other_1');
});

it('hands the codes of levels on to the grow system', async () => {
  load({ 'level_config.json': { 3: 'F', 5: 'F' } });
  // Set only after the file has come, so the codes arrive before the grow data counts as loaded.
  GameConfig.Instance.didLoadedGrowData = true;
  // `resetData` returns a promise, so the result is polled for instead of expected at once. The
  // levels coded `F`, 3 and 5, go to the second and third upgrade.
  await vi.waitFor(() =>
    expect(GameConfig.Instance.buildData.slice(0, 3).map(({ level }) => level)).toEqual([0, 3, 5]),
  );
});

it('keeps the upgrades when a file names none', () => {
  const resetData = vi.fn(async () => {});
  // The spy goes in after the start, which sets the real `resetData`. The code `AD` concerns a
  // gift and names no upgrade.
  load({ 'level_config.json': { 12: 'AD' } }, () => Object.assign(remoteHooks, { resetData }));
  expect(resetData).not.toHaveBeenCalled();
});

// The second value is how many requests go without a city. With 3 the fourth request is the last;
// with 9 the loader gives up after its five.
it.each([
  ['the fourth answer names it', 3, [4, '杭州']],
  ['none names it', 9, [5, undefined]],
])('asks for the city again each second: %s', (_, silent, expected) => {
  const platform = testPlatform();
  startGame(platform);
  const asked = () => platform.requests.filter((request) => nameOf(request) === 'ip_region').length;
  // Even the answers without a city have status 200, so this covers the retry after an unusable
  // text, not after a failed request.
  platform.answer = () => ({ status: 200, text: asked() > silent ? '{"d":{"city":"杭州"}}' : '{}' });
  constructConfig();
  // Longer than the four seconds that five requests span, so that a sixth would be noticed.
  wait(9);
  expect([asked(), GameConfig.Instance.getIpLocal()?.city]).toEqual(expected);
});

/**
 * Without this the status stays `InReview`, which shuts the gate and stops the interstitials that
 * can show anywhere.
 */
const onMarket = (config: OnlineSettings) => {
  config.status = OnlineConfig.Status.OnMarket;
};
const switchedOn = { Function: { HugeProfits: { Status: 1, ShieldZone: { City: ['广州'] } } } };

// The second value replaces whole files of the common set below. One missing condition is enough
// to shut the gate: the city, the status or the switch. A `City` that is a text instead of a list
// shuts it too, since it might name the player's city. The rows rely on `WXEnableDebug` being off,
// as it would skip the list.
it.each<[string, Files, (config: OnlineSettings) => void, boolean]>([
  ['in a city that is not shielded', {}, onMarket, true],
  ['in a shielded city', { ip_region: { d: { city: '广州' } } }, onMarket, false],
  ['in an unknown city', { ip_region: {} }, onMarket, false],
  ['during the review', {}, () => {}, false],
  ['while it is switched off', { [PLATFORM]: { Function: { HugeProfits: { Status: 0 } } } }, onMarket, false],
  [
    'with an unreadable list',
    { [PLATFORM]: { Function: { HugeProfits: { Status: 1, ShieldZone: { City: '广州' } } } } },
    onMarket,
    false,
  ],
])('opens the gate for held values: %s', (_, others, prepare, open) => {
  // The values in `adOptimize` and `adOptimize4` are held like the plain ones. Order 4 has two for
  // the same setting, 5 and 6, and the 6 from `adOptimize4` wins.
  const files = {
    ip_region: { d: { city: '杭州' } },
    [PLATFORM]: switchedOn,
    'config.json': {
      startGift3VideoAD: { status: 1 },
      levelPlayedResultWinInterstitialAD: { frequency: 1, levelStartDelayShow: 9 },
      levelStrategyShowAfterLose: 5,
      adOptimize: { button: [3] },
    },
    'config_4.json': { levelStrategyShowAfterLose4: 5, adOptimize4: { strategy: 6 } },
  };
  load({ ...files, ...others }, prepare);
  // A rest pattern copies own properties only, so `config.order` works below because `order` is
  // one.
  const { startGift3VideoAD, levelPlayedResultWinInterstitialAD, levelStrategyShowAfterLose, ...config } =
    OnlineConfig.Instance;
  // `frequency` is 1 in both cases, since it counts at once; in the same record only
  // `levelStartDelayShow` waits for the gate.
  expect([
    startGift3VideoAD.status,
    levelPlayedResultWinInterstitialAD,
    levelStrategyShowAfterLose,
    config.leveltopbarButtonShow.addTipsCardInGame,
    config.order(4).levelStrategyShowAfterLose,
  ]).toEqual(
    open
      ? [1, { frequency: 1, levelStartDelayShow: 9 }, 5, [3], 6]
      : [0, { frequency: 1, levelStartDelayShow: NEVER }, NEVER, [], NEVER],
  );
});

// Within about 19 seconds, a delay of 10 and an interval of 4 give shows at 10, 14 and 18. With no
// delay they come at 0, 4, 8, 12 and 16. An interval of 0 means no shows at all.
it.each([
  ['on the market', { delay: 10, interval: 4 }, onMarket, 3],
  ['at once', { delay: 0, interval: 4 }, onMarket, 5],
  ['without an interval', { delay: 10, interval: 0 }, onMarket, 0],
  ['during the review', { delay: 10, interval: 4 }, () => {}, 0],
])('shows interstitials anywhere from time to time: %s', (_, anyPlaceInterstitialAD, prepare, times) => {
  load({ 'config.json': { anyPlaceInterstitialAD } }, (config) => {
    prepare(config);
    // The spy must be in place before the file arrives, because without a delay the first show can
    // fall within the wait in `load`.
    vi.spyOn(AdUtils.instance, 'showInterstitialAnyPlace');
  });
  wait(19);
  expect(AdUtils.instance.showInterstitialAnyPlace).toHaveBeenCalledTimes(times);
});
