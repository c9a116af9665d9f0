/** Reads the phone's accelerometer and sends its readings to the game. */
import { deviceEvents } from '#engine/events';
import type { Motion } from '#engine/motion';

/** Gravity in m/s². */
const G = 9.81;
const TICKS_PER_READING = 6;
/** A sensor that works sends its first reading sooner than this. */
const PATIENCE_TICKS = 60;

/**
 * Converts a browser's acceleration in m/s² to the game's, in g: y is -1 for an upright phone, x is 1 with the right
 * edge down, z is 1 face up. `apple` devices report the opposite signs.
 */
export function reading({ x, y, z }: Motion, apple: boolean): Motion {
  const [a, b, c] = [x / G, y / G, z / G];
  return apple ? { x: a, y: b, z: -c } : { x: -a, y: -b, z: c };
}

const force = ({ x, y, z }: Motion): number => Math.hypot(x, y, z);
const isApple = (): boolean =>
  /iPhone|iPad|iPod/.test(navigator.userAgent) || (navigator.userAgent.includes('Mac') && navigator.maxTouchPoints > 1);

/** Why no readings come: the player has not been asked for them, or there is no sensor that the page may read. */
export type Lack = 'permission' | 'sensor';

/** Asks the player. Safari sends no readings before; browsers without this function need no permission. */
const requestPermission = (): (() => Promise<string>) | undefined =>
  (window.DeviceMotionEvent as { requestPermission?(): Promise<string> } | undefined)?.requestPermission;

/** Sends ten `motion` events a second on `deviceEvents` while it is on. */
export class MotionSensor {
  #on = false;
  #hasSensor = false;
  #strongest: Motion | undefined;
  #ticks = 0;
  /** The ticks for which the sensor has been on without a reading, since the start or since `ask`. */
  #silentTicks = 0;
  #asked = false;

  /** @param fallback supplies the readings on a device without a sensor */
  constructor(private readonly fallback: () => Motion) {}

  /** Whether readings are sent. Default: false. */
  get on(): boolean {
    return this.#on;
  }
  set on(on: boolean) {
    this.#on = on;
    this.#strongest = undefined;
    if (on) window.addEventListener('devicemotion', this.#listener);
    else window.removeEventListener('devicemotion', this.#listener);
  }

  /** What the sensor lacks, once it has been on for a second without a reading. */
  get lack(): Lack | undefined {
    if (!this.#on || this.#hasSensor || this.#silentTicks < PATIENCE_TICKS) return undefined;
    return requestPermission() && !this.#asked ? 'permission' : 'sensor';
  }
  /** Lets the browser ask the player for the permission to read the sensor. Browsers do so only during a click. */
  ask(): void {
    this.#asked = true;
    this.#silentTicks = 0;
    // Whatever the answer, only readings tell whether the sensor can be used.
    requestPermission()?.().catch(() => {});
  }

  /** Call once a tick. Sends the strongest reading of each tenth of a second, so that no short shake is missed. */
  tick(): void {
    if (!this.#on) return;
    this.#ticks += 1;
    this.#silentTicks += 1;
    if (this.#ticks % TICKS_PER_READING !== 0) return;
    const motion = this.#hasSensor ? this.#strongest : this.fallback();
    this.#strongest = undefined;
    if (motion) deviceEvents.send('motion', motion);
  }

  readonly #listener = ({ accelerationIncludingGravity: raw }: DeviceMotionEvent): void => {
    // A device without a sensor sends one event, with null values.
    if (raw?.x == null || raw.y == null || raw.z == null) return;
    this.#hasSensor = true;
    const now = reading({ x: raw.x, y: raw.y, z: raw.z }, isApple());
    if (!this.#strongest || force(now) > force(this.#strongest)) this.#strongest = now;
  };
}
