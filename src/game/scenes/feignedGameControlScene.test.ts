import { afterEach, expect, it } from 'vitest';
import { engine } from '#engine/engine';
import { gameEvents } from '#engine/events';
import { library, sceneName } from '#engine/loader';
import { Node } from '#engine/node';
import { open } from '#play';
import { FeignedGameControlScene } from './feignedGameControlScene';

const { LoadGameSceneType, EventLoadGameScene } = FeignedGameControlScene;
afterEach(() => {
  FeignedGameControlScene.shouldLoadGameSceneType = LoadGameSceneType.NotDetermined;
});

it.each([
  ['at once', LoadGameSceneType.FeignedGameScene, 0, false, 'LevelSelectScene'],
  ['when asked', LoadGameSceneType.NotDetermined, 1, true, 'LevelSelectSceneV2'],
  ['not before', LoadGameSceneType.NotDetermined, 5.7, false, 'StartScene'],
  ['after six seconds', LoadGameSceneType.NotDetermined, 6, false, 'LevelSelectSceneV2'],
] as const)('opens one of two scenes: %s', async (_, type, seconds, asked, scene) => {
  const play = await open('StartScene');
  FeignedGameControlScene.shouldLoadGameSceneType = type;
  const scenes = { feignedGameScene: 'LevelSelectScene', unfeignedGameScene: 'LevelSelectSceneV2' };
  for (const name of Object.values(scenes)) await library.fetch('scenes', name);
  engine.root?.add(new Node()).attach(FeignedGameControlScene, scenes);
  play.wait(seconds);
  if (asked) gameEvents.send(EventLoadGameScene);
  play.wait(0.2);
  expect(sceneName()).toBe(scene);
});
