import { engine } from '#engine/engine';
import type { Box, Point } from '#engine/geometry';
import { hostWindow } from '../bannerAd';

/** Converts a point of the stage to the pixels of the host's window, which count from the top left. */
function pointConvertGLtoUI({ x, y }: Point): Point {
  const [window, stage] = [hostWindow(), engine.stage];
  return { x: (x * window.width) / stage.width, y: window.height - (y * window.height) / stage.height };
}

/** Converts from the stage (design units, y up) to the host's window (its pixels, y down). */
export const CoordinateSystem = {
  pointConvertGLtoUI,
  /** Another name for `pointConvertGLtoUI`. */
  pConvertGLtoUI: pointConvertGLtoUI,
  /** Converts a box of the stage. In the result, `x` and `y` are the upper left corner. */
  rectConvertGLtoUI({ x, y, width, height }: Box): Box {
    const topLeft = pointConvertGLtoUI({ x, y: y + height });
    const bottomRight = pointConvertGLtoUI({ x: x + width, y });
    return { ...topLeft, width: bottomRight.x - topLeft.x, height: bottomRight.y - topLeft.y };
  },
};
