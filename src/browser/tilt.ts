import type { Motion } from '#engine/motion';

/** Between upright and lying: levels ask for 0.72 to 0.77. */
const HALF = 0.74;
const UPRIGHT: Motion = { x: 0, y: -1, z: 0 };

export type Arrow = 'left' | 'right' | 'up' | 'down';
const poses: Readonly<Record<Arrow, { readonly whole: Motion; readonly shift: Motion }>> = {
  left: { whole: { x: -1, y: 0, z: 0 }, shift: { x: -HALF, y: -HALF, z: 0 } },
  right: { whole: { x: 1, y: 0, z: 0 }, shift: { x: HALF, y: -HALF, z: 0 } },
  /** Head down; with shift face up. */
  up: { whole: { x: 0, y: 1, z: 0 }, shift: { x: 0, y: 0, z: 1 } },
  /** Face down. */
  down: { whole: { x: 0, y: 0, z: -1 }, shift: { x: 0, y: -HALF, z: -HALF } },
};

/** Lies in the hand as the keys say, where there is no sensor. */
export class Tilt {
  arrow: Arrow | undefined;
  shift = false;
  #shakes = 0;

  /** A second of it. */
  shake(): void {
    this.#shakes = 10;
  }
  read(): Motion {
    if (this.#shakes > 0) {
      this.#shakes -= 1;
      return { x: this.#shakes % 2 ? 3 : -3, y: -1, z: 0 };
    }
    return this.arrow ? poses[this.arrow][this.shift ? 'shift' : 'whole'] : UPRIGHT;
  }
}
