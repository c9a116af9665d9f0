import { expect, it } from 'vitest';
import { Component } from '#engine/component';
import { engine, TICK } from '#engine/engine';
import { library, openScene, sceneName } from '#engine/loader';
import type { Platform } from '#engine/platform';
import { findHosts } from '#hosts/hosts';
import { Play, switchOffOffers } from '#play';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { OnlineConfig } from '#shell/onlineConfig';
import { testPlatform } from '../../test/platform';
import { startGame } from '../start';

/** Opens the loading scene of a game whose levels fail to load so many times, each try after `answered`. */
async function failing(times: number, answered?: Promise<void>): Promise<{ play: Play; tries: () => number }> {
  const play = new Play(testPlatform());
  startGame(play.platform);
  switchOffOffers();
  let tries = 0;
  library.offer({
    // The real one would take real time.
    resources_growSystem: async () => ({}),
    levels_A: async () => {
      tries += 1;
      await answered;
      if (tries <= times) throw new Error('no network');
      return {};
    },
  });
  await library.openBundle('main');
  // The loading scene imports it, and a first import takes real time, in which none of the game's passes.
  await import('#kit');
  for (const scene of ['LoadingScene', 'StartScene']) await library.fetch('scenes', scene);
  openScene('LoadingScene');
  play.wait(3 * TICK);
  return { play, tries: () => tries };
}
/** Lets game time pass, with pauses in which modules can load. */
async function pass(seconds: number): Promise<void> {
  for (let time = 0; time < seconds; time += 0.1) {
    for (let ticks = 0; ticks < 6; ticks += 1) engine.tick();
    await new Promise((resolve) => setImmediate(resolve));
  }
}

it('opens the start scene 1.5 s after its own start', async () => {
  await failing(0);
  await pass(1.4);
  expect(sceneName()).toBe('LoadingScene');
  await pass(0.2);
  expect(sceneName()).toBe('StartScene');
});

it("waits for the operators' files, but no longer than 9 s", async () => {
  await failing(0);
  OnlineConfig.Instance._urlLoadingCount = 1;
  await pass(8.7);
  expect(sceneName()).toBe('LoadingScene');
  await pass(0.4);
  expect(sceneName()).toBe('StartScene');
});

it.each([
  ['android', true],
  ['ios', false],
] as const)('loads the dialogs of levels ahead of time on some phones: %s, %s', async (system, loaded) => {
  const { play } = await failing(0);
  findHosts({ hosts: { system } });
  // The other dialogs are missing, which must not matter.
  library.offer({ some: async () => ({ prefabs: { 'levels/LevelTips': async () => ({ LevelTips: Component }) } }) });
  await library.openBundle('some');
  await pass(1.7);
  expect(library.classOf('levels/LevelTips') !== undefined).toBe(loaded);
  expect(sceneName()).toBe('StartScene');
  expect(play.platform.logged.filter(({ level }) => level === 'error')).toEqual([]);
});

it('tries again when a bundle fails', async () => {
  const { tries } = await failing(3);
  await pass(3);
  expect(sceneName()).toBe('LoadingScene');
  await pass(3);
  expect(tries()).toBe(4);
  expect(sceneName()).toBe('StartScene');
});

it('offers to load the page anew when nothing helps', async () => {
  const { play } = await failing(Infinity);
  await pass(6);
  expect(play.node('notice')?.active).toBe(false);
  await pass(4);
  play.tap('retry');
  expect(play.platform.reloads).toBe(1);
  play.platform.online = false;
  play.tap('retry');
  await pass(0.1);
  expect(play.root.child('Toast')).toBeDefined();
});

it('goes on where the page was reloaded for a new release', async () => {
  const { play } = await failing(0);
  await library.fetch('scenes', 'LevelSelectSceneV2');
  play.platform.handover = { scene: 'LevelSelectSceneV2', order: 3 };
  await pass(1.7);
  expect([sceneName(), LevelOrderManager.currentOrder]).toEqual(['LevelSelectSceneV2', 3]);
});

it('offers to load the page anew while a bundle hangs, and still starts when it arrives', async () => {
  let arrive = () => {};
  const answered = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  const { play } = await failing(0, answered);
  const late = (timeout: number) =>
    new Promise<never>((_, reject) => engine.later(timeout, () => reject(new Error('late'))));
  const importModule: Platform['importModule'] = (load, timeout) =>
    timeout ? Promise.race([load(), late(timeout)]) : load();
  Object.assign(play.platform, { importModule });
  await pass(29);
  expect(play.node('notice')?.active).toBe(false);
  expect(play.root.child('WaitingSign')).toBeDefined();
  await pass(2);
  expect(play.node('notice')?.active).toBe(true);
  // By then all tries have been given up.
  await pass(45);
  arrive();
  await pass(0.5);
  expect(sceneName()).toBe('StartScene');
});
