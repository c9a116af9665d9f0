import { engine } from './engine';
import type { Point } from './geometry';

/** In g. Upright y is -1, right edge down x is 1, face up z is 1. */
export interface Motion extends Point {
  readonly z: number;
}

/** While it is on, readings come as 'motion' on `deviceEvents`. */
export function setMotion(on: boolean): void {
  engine.platform.motion(on);
}
/** One long vibration, where the device has any. */
export function vibrate(): void {
  engine.platform.vibrate();
}
