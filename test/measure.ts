/** What the page tells of its own pace. */
import { preloadPictures } from '#catalogue/resUtils';
import { engine } from '#engine/engine';
import { openScene } from '#engine/loader';
import type { NodeEvent } from '#engine/node';
import type { Browser } from '../src/browser/browser';

const FRAMES = 40;

export interface Measures {
  /** Goes to a level whose pictures have been fetched; answers how many seconds pass until it is seen and ready. */
  enter(scene: string): Promise<number>;
  /** Milliseconds of code for a frame of the running scene. */
  frame(): Promise<number>;
}

const nextFrame = () => new Promise(requestAnimationFrame);

export const measures = (browser: Browser): Measures => ({
  async enter(scene) {
    preloadPictures(scene);
    // The time before is not ours.
    for (let i = 0; i < 3 || browser.loading; i += 1) await nextFrame();
    const start = performance.now();
    await new Promise<void>((resolve, reject) => {
      openScene(scene, (ok) => {
        if (!ok) reject(new Error(`"${scene}" did not open`));
        const { root } = engine;
        root?.on('onReady', ({ data }: NodeEvent) => {
          if (data === root.components[0]) resolve();
        });
      });
    });
    // Its pictures are decoded and drawn only now, and nobody touches what is not seen.
    do await nextFrame();
    while (browser.loading);
    return (performance.now() - start) / 1000;
  },
  async frame() {
    const times: number[] = [];
    for (let i = 0; i < FRAMES; i += 1) {
      // Between two frames the graphics card gets its time.
      await nextFrame();
      const start = performance.now();
      browser.pass(1);
      browser.draw({ force: true });
      times.push(performance.now() - start);
    }
    // The middle one: now and then something else takes the machine.
    return times.sort((a, b) => a - b)[FRAMES / 2] as number;
  },
});
