/**
 * Tells the bench when the start scene and the first level are there. The bench adds this module to the players' build;
 * players never get it.
 */
import { engine } from '#engine/engine';
import { sceneName } from '#engine/loader';
import type { Node } from '#engine/node';
import { ResRequirer } from '#shell/resRequirer';

/** Moments of the start, in milliseconds since the page was requested. */
export interface StartTimes {
  /** The first frame of the loading scene. */
  readonly loadingScene: number;
  /** The start scene and all its parts have their pictures and answer touches. */
  readonly startScene: number;
}
declare global {
  interface Window {
    startTimes: Promise<StartTimes>;
    /** When a level can first be played, in milliseconds since the page was requested. */
    firstLevel: Promise<number>;
  }
}

const nextFrame = () => new Promise(requestAnimationFrame);

const isReady = ({ components }: Node): boolean =>
  components.every((one) => !(one instanceof ResRequirer) || one.isAllUsefulResHasData());
const isComplete = (node: Node): boolean => !node.active || (isReady(node) && node.children.every(isComplete));

async function watchStart(): Promise<StartTimes> {
  while (!engine?.root) await nextFrame();
  const loadingScene = performance.now();
  while (sceneName() !== 'StartScene' || !isComplete(engine.root)) await nextFrame();
  return { loadingScene, startScene: performance.now() };
}
async function watchFirstLevel(): Promise<number> {
  while (!/^Level(?!Select)/.test(sceneName()) || !engine.root || !isReady(engine.root)) await nextFrame();
  return performance.now();
}

window.startTimes = watchStart();
window.firstLevel = window.startTimes.then(watchFirstLevel);
