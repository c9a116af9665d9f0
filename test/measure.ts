/** The measurements that the bench takes inside the page. */
import { preloadPictures } from '#catalogue/resUtils';
import { engine } from '#engine/engine';
import { openScene } from '#engine/loader';
import type { Node } from '#engine/node';
import { onSceneReady } from '#play';
import type { Browser } from '../src/browser/browser';

const FRAMES = 40;

export interface Measures {
  /** Fetches a level's pictures, then opens it. Returns the seconds from opening until it is drawn and ready. */
  enter(scene: string): Promise<number>;
  /** Milliseconds of code for one tick and one rendered frame of the running scene: the median of 40. */
  frame(): Promise<number>;
}

const nextFrame = () => new Promise(requestAnimationFrame);

export const measures = (browser: Browser): Measures => ({
  async enter(scene) {
    preloadPictures(scene);
    // The game preloads pictures too, so their download doesn't count.
    for (let i = 0; i < 3 || browser.loading; i += 1) await nextFrame();
    const start = performance.now();
    await new Promise<void>((resolve, reject) => {
      openScene(scene, (ok) => {
        if (!ok) reject(new Error(`"${scene}" did not open`));
        else onSceneReady(engine.root as Node, resolve);
      });
    });
    // Its pictures are decoded by now, and drawn in the next frame. Further looks are decoded while the player reads.
    await nextFrame();
    return (performance.now() - start) / 1000;
  },
  async frame() {
    const times: number[] = [];
    for (let i = 0; i < FRAMES; i += 1) {
      // Lets the graphics card finish the last frame.
      await nextFrame();
      const start = performance.now();
      browser.pass(1);
      browser.draw({ force: true });
      times.push(performance.now() - start);
    }
    return times.sort((a, b) => a - b)[FRAMES / 2] as number;
  },
});
