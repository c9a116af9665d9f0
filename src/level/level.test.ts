import { expect, it, vi } from 'vitest';
import { findPrefab, library, openScene, sceneName, startLibrary } from '#engine/loader';
import { findHosts } from '#hosts/hosts';
import { open, type Play } from '#play';
import { openWith } from '#plays';
import { AdUtils } from '#services/adUtils';
import { CoordinateSystem } from '#services/widgets/coordinateSystem';
import { GameConfig } from '#shell/saved/gameConfig';
import { WITHOUT_PROMPTS } from '../../test/road';
import { Level } from './level';
import { levelScene } from './scene/levelScene';

vi.setConfig({ testTimeout: 60_000 });

/** Number 22 of the main order; `LevelKa9_15` is the next one. */
const enter = async () => (await open('LevelKa9_3', { stored: WITHOUT_PROMPTS })).ready().wait(1);
const levelOf = (play: Play) => play.component as unknown as Level;
const lastLevel = () => GameConfig.Instance.getLastLevel();
const result = (play: Play) => play.root.child('LevelPlayedResult/container');

it('leads from a win through its dialog to the next level', async () => {
  const play = await enter();
  const level = levelOf(play);
  level.win(2);
  level.lose();
  level.win();
  expect([play.record.at(-1), lastLevel(), level.loseTime]).toEqual(['won 2', 23, 0]);
  play.wait(1.9);
  expect(result(play)?.active).toBe(false);
  play.wait(0.6).tap('traitFunction');
  expect(await play.scene()).toBe('LevelKa9_15');
  expect(levelOf(play.wait(0.1)).levelIndex).toBe(23);
});

it('plays on after a loss, shows one consoling sentence at a time, and adds help buttons', async () => {
  const play = await enter();
  const level = levelOf(play);
  const { tipsButton, addTipsCardButton } = findBar(play);
  const shown = Array.from({ length: 15 }, () => {
    level.lose();
    return Number(tipsButton.active) + Number(addTipsCardButton.active);
  });
  expect(shown).toEqual([0, 0, 0, 0, 0, 0, 0, 0, 0, 1, 1, 1, 1, 1, 2]);
  expect(play.root.children.filter(({ name }) => name === 'LevelPlayedResultLabel')).toHaveLength(1);
  expect(level.gameOver).toBe(false);
  level.win();
  expect(play.record.at(-1)).toBe('won');
  expect(play.wait(0.1).root.child('LevelPlayedResultLabel')).toBeUndefined();
});

it.each([
  ['below the card', 'LevelKa9_3', -514, 1, 5],
  ['above a cable that is pulled up from there', 'LevelSorn1_83', 344, 1, 5],
  ['above the help button that stands there after ten losses', 'LevelKa9_3', -445, 11, 5],
  ['above that button also if it appears later than the sentence', 'LevelKa9_3', -445, 10, 1],
])('shows the consoling sentence %s', async (_where, name, y, losses, pause) => {
  const play = (await open(name)).ready().wait(1);
  for (let i = 1; i < losses; i += 1) levelOf(play).lose();
  play.wait(pause);
  levelOf(play).lose();
  const sentence = play.wait(0.1).root.child('LevelPlayedResultLabel');
  expect(Math.abs((sentence?.y ?? 0) - y)).toBeLessThan(15);
});

const findBar = (play: Play) => findPrefab('levels/LevelTopBar', play.root)!;

it('stands still above a banner that is replaced or hidden for a while, until the next scene has none', async () => {
  const play = await enter();
  const nothing = () => {};
  const banner = () => ({
    ...{ onResize: nothing, onError: nothing, show: nothing, hide: nothing, destroy: nothing },
    style: { left: 0, top: 0, width: 0 },
  });
  findHosts({ hosts: { weChat: { banner, window: () => ({ width: 640, height: 1136 }) } } });
  const shares: number[] = [];
  const leaveRoomForBanner = (share: number) => void (share === shares.at(-1) || shares.push(share));
  Object.assign(play.platform, { leaveRoomForBanner });
  const ads = AdUtils.instance;
  ads.setIsOpenBannerAd(true);
  play.wait(61);
  ads.hideBanner();
  // The stage's lowest point lies on the banner's edge.
  expect([shares, CoordinateSystem.pointConvertGLtoUI({ x: 0, y: 0 }).y]).toEqual([[216 / 1136], 920]);
  openScene('StartScene');
  expect(await play.scene()).toBe('StartScene');
  ads.showBanner();
  ads.hideBanner();
  expect(shares).toEqual([216 / 1136, 0, 216 / 1136, 0]);
});

it('loads the tick anew once its code has been freed', async () => {
  const play = await enter();
  const level = levelOf(play);
  const shown = () => {
    level.showRightSprite({ x: 0, y: 0 });
    return play.root.child('rightSprite') !== undefined;
  };
  expect(shown()).toBe(true);
  play.wait(1);
  level.removeRightSprite();
  expect(shown()).toBe(false);
  await vi.dynamicImportSettled();
  expect(play.wait(0.1).root.child('rightSprite')).toBeDefined();
});

it('ends a motion with its result, and counts the losses in a row', async () => {
  const play = await enter();
  const level = levelOf(play);
  const heard: string[] = [];
  Object.assign(level, { onLose: () => heard.push('lose'), onWin: () => heard.push('win') });
  level.node.run(level.loseCallFunc(), level.loseCallFunc(), () => heard.push(String(Level.continuousLoseTimes)));
  level.node.run(level.winCallFunc(2), level.winCallFunc());
  play.wait(0.1);
  expect([heard, Level.continuousLoseTimes, play.record.at(-1)]).toEqual([['lose', 'lose', '2', 'win'], 0, 'won 2']);
});

it('ends at the first loss without hasMoreOpportunitiesPlay, and can be replayed', async () => {
  const play = await enter();
  const level = levelOf(play);
  level.hasMoreOpportunitiesPlay = false;
  level.lose();
  level.win();
  expect([level.gameOver, lastLevel(), play.record.at(-1)]).toEqual([true, 1, 'lost']);
  play.wait(1.6).tap('traitFunction').wait(0.1);
  expect([sceneName(), levelOf(play) === level, levelOf(play).loseTime]).toEqual(['LevelKa9_3', false, 0]);
});

it('lets a level outside its order be won, replayed and left, and stores nothing of it', async () => {
  const scene = levelScene('1', {});
  const play = await openWith(Level.on(scene), () => {});
  const stored = [GameConfig.Instance.getCurrentLevel(), lastLevel()];
  const first = levelOf(play.ready().wait(1));
  play.tap('replay').wait(0.1);
  expect([sceneName(), levelOf(play) === first, levelOf(play).levelIndex]).toEqual(['TriedLevel', false, -1]);
  levelOf(play).win();
  play.wait(1.6).tap('traitFunction');
  expect(await play.scene()).toBe('LevelSelectSceneV2');
  expect([GameConfig.Instance.getCurrentLevel(), lastLevel()]).toEqual(stored);
});

it('retries a top bar that fails to load', async () => {
  const play = await open('StartScene');
  let asked = 0;
  const topBar = async () => {
    asked += 1;
    if (asked === 1) throw new Error('gone');
    return import('./overlays/levelTopBar');
  };
  const scenes = { LevelKa9_3: () => import('#levels/LevelKa9/1-20/LevelKa9_3') };
  startLibrary().offer({ some: async () => ({ scenes, prefabs: { 'levels/LevelTopBar': topBar } }) });
  await library.openBundle('some');
  openScene('LevelKa9_3');
  await play.scene();
  const bars = [];
  for (const seconds of [1, 0.1, 3, 0.1]) {
    play.wait(seconds);
    await new Promise((resolve) => setTimeout(resolve));
    bars.push(play.root.child('LevelTopBar') !== undefined);
  }
  expect(bars).toEqual([false, false, false, true]);
});

it('lets no touch through the result dialog to the level', async () => {
  let touches = 0;
  const play = await openWith(Level.on(levelScene('1', {})), ({ node, background }) => {
    background.on('end', () => {});
    node.on('end', () => {
      touches += 1;
    });
  });
  play.ready().tap({ x: 30, y: 30 });
  levelOf(play).win();
  play.wait(1.6);
  for (const at of ['figure', 'text', 'gift']) play.tap(play.point(at));
  play.tap({ x: 30, y: 30 });
  expect(touches).toBe(1);
});

it('names the next upgrade, and offers to go home for one that is waiting', async () => {
  const play = await enter();
  levelOf(play).win();
  play.wait(1.3);
  expect(result(play)?.child('card/upper/tipsLabel')).toMatchObject({ text: expect.stringMatching(/^还差\d+关/) });
  expect(result(play)?.child('card/goStartSceneUpgrade')?.active).toBe(true);
});

it('shows the result when the upgrade prompt fails to load', async () => {
  const play = await open('LevelKa9_3');
  play.ready().wait(1);
  startLibrary().offer({
    some: async () => ({
      prefabs: {
        'levels/LevelPlayedResult': () => import('./result/levelPlayedResult'),
        'common/GrowSystem/prefab/upgradeHeroPrefab': () => Promise.reject(new Error('gone')),
      },
    }),
  });
  await library.openBundle('some');
  levelOf(play).win();
  await vi.waitFor(() => expect(result(play.wait(0.1))?.active).toBe(true), 60_000);
});
