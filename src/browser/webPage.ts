import { engine } from '#engine/engine';
import type { WebPage } from '#engine/platform';

/** Opens a web page in a frame on the stage. The page's scripts, forms and links to elsewhere are switched off. */
export function openWebPage(stage: HTMLElement, url: string): WebPage {
  const frame = document.createElement('iframe');
  frame.setAttribute('sandbox', '');
  frame.src = url;
  stage.append(frame);
  return {
    place({ x, y, width, height }) {
      const { stage } = engine;
      // Shares of the stage, so that the frame also follows a window that changes its size.
      Object.assign(frame.style, {
        position: 'absolute',
        border: 0,
        left: `${(100 * x) / stage.width}%`,
        bottom: `${(100 * y) / stage.height}%`,
        width: `${(100 * width) / stage.width}%`,
        height: `${(100 * height) / stage.height}%`,
      });
    },
    close: () => frame.remove(),
  };
}
