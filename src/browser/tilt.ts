import type { Motion } from '#engine/motion';

/** The reading of a phone halfway between upright and lying, in g. Levels ask for 0.72 to 0.77. */
const HALF = 0.74;
const UPRIGHT: Motion = { x: 0, y: -1, z: 0 };

/** An arrow key. */
export type Arrow = 'left' | 'right' | 'up' | 'down';
/** The reading for each arrow key, without and with Shift. */
const poses: Readonly<Record<Arrow, { readonly plain: Motion; readonly shift: Motion }>> = {
  left: { plain: { x: -1, y: 0, z: 0 }, shift: { x: -HALF, y: -HALF, z: 0 } },
  right: { plain: { x: 1, y: 0, z: 0 }, shift: { x: HALF, y: -HALF, z: 0 } },
  /** Upside down; with Shift, face up. */
  up: { plain: { x: 0, y: 1, z: 0 }, shift: { x: 0, y: 0, z: 1 } },
  /** Face down; with Shift, halfway there. */
  down: { plain: { x: 0, y: 0, z: -1 }, shift: { x: 0, y: -HALF, z: -HALF } },
};

/** Simulates the motion sensor from the keys that are held, for devices without one. */
export class Tilt {
  /** The arrow key that is held. Without one the phone is upright. */
  arrow: Arrow | undefined;
  /** Whether Shift is held. */
  shift = false;
  #shakes = 0;

  /** Whether readings of a shake are still to come. */
  get shaking(): boolean {
    return this.#shakes > 0;
  }
  /** Makes the next ten readings, which is one second, those of a shaken phone. */
  shake(): void {
    this.#shakes = 10;
  }
  /** Drops the readings of a shake that are still to come, so that they don't shake the next level. */
  endShake(): void {
    this.#shakes = 0;
  }
  /** Returns the next reading, in g. */
  read(): Motion {
    if (this.#shakes > 0) {
      this.#shakes -= 1;
      return { x: this.#shakes % 2 ? 3 : -3, y: -1, z: 0 };
    }
    return this.arrow ? poses[this.arrow][this.shift ? 'shift' : 'plain'] : UPRIGHT;
  }
}
