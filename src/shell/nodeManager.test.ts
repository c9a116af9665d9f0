/*
 * Starts the game on a test platform, offers it a bundle with or without the picker's scene, and
 * asks `NodeManager` for that scene. The callbacks heard and the name of the open scene show how
 * far the change went.
 */
import { expect, it } from 'vitest';
import { Component } from '#engine/component';
import { library, sceneName } from '#engine/loader';
import { Play } from '#play';
import { testPlatform } from '../../test/platform';
import { startGame } from '../start';
import { NodeManager } from './nodeManager';

it.each([
  ['loads and opens it', true, {}, ['preloaded', 'launched'], 'LevelSelectSceneV2'],
  ['only loads it', true, { onlyPreload: true }, ['preloaded'], ''],
  ['tells that it did not load', false, {}, ['failed'], ''],
])('asked for a scene, %s', async (_, exists, options, expected, running) => {
  const play = new Play(testPlatform());
  startGame(play.platform);
  const LevelSelectSceneV2 = class extends Component {};
  // Without the scene in its bundle the preload can't succeed, which makes the failing case.
  library.offer({
    some: async () => ({ scenes: exists ? { LevelSelectSceneV2: async () => ({ LevelSelectSceneV2 }) } : {} }),
  });
  // The bundle has to be open before its scenes can be asked for.
  await library.openBundle('some');
  const heard: string[] = [];
  NodeManager.loadScene_LevelOrderSelect({
    ...options,
    onPreloaded: (error) => heard.push(error ? 'failed' : 'preloaded'),
    onLaunched: () => heard.push('launched'),
  });
  // Lets the pending promises of the loading code settle; the wait after it moves the game's own
  // time on, so that the scene can open.
  await new Promise((resolve) => setImmediate(resolve));
  play.wait(0.1);
  // The order counts: 'preloaded' comes before 'launched'. After a failed preload `onLaunched`
  // isn't called at all, and the scene name stays empty.
  expect([heard, sceneName()]).toEqual([expected, running]);
});
