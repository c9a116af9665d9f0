/** The device's motion sensor. */
import { engine } from './engine';

/** A reading of the motion sensor, in g. A phone that is held upright and still reads `{ x: 0, y: -1, z: 0 }`. */
export interface Motion {
  /** In g: 1 with the right edge down, -1 with the left edge down. */
  readonly x: number;
  /** In g: -1 upright, 1 upside down. */
  readonly y: number;
  /** In g: 1 face up, -1 face down. */
  readonly z: number;
}

/** Switches the sensor on or off. While it is on, `deviceEvents` sends each reading as `'motion'`. */
export function setMotion(on: boolean): void {
  engine.platform.motion(on);
}
