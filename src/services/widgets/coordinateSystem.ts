import { engine } from '#engine/engine';
import type { Box, Point } from '#engine/geometry';
import { windowAboveBanner } from '../bannerAd';

/** The pixels of the host's window that a design unit takes. The stage is centred above the banner. */
function pixelsPerUnit(): number {
  const [window, { width, height }] = [windowAboveBanner(), engine.stage];
  return Math.min(window.width / width, window.height / height);
}

/** Converts a point of the stage to the pixels of the host's window, which count from the top left. */
function pointConvertGLtoUI({ x, y }: Point): Point {
  const [window, { width, height }, scale] = [windowAboveBanner(), engine.stage, pixelsPerUnit()];
  return { x: window.width / 2 + (x - width / 2) * scale, y: window.height / 2 - (y - height / 2) * scale };
}

/** The height on the stage, in design units, of what lies `y` pixels below the top of the host's window. */
export const heightOnStage = (y: number): number =>
  engine.stage.height / 2 + (windowAboveBanner().height / 2 - y) / pixelsPerUnit();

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
