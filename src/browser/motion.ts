/** How the phone lies in the hand. */
import { deviceEvents } from '#engine/events';
import type { Motion } from '#engine/motion';

const G = 9.81;
/** Ticks between two readings. */
const PAUSE = 6;

/** The browser's acceleration in the game's sense: upright y is -1, right edge down x is 1, face up z is 1. */
export function reading({ x, y, z }: Motion, apple: boolean): Motion {
  const [a, b, c] = [x / G, y / G, z / G];
  return apple ? { x: a, y: b, z: -c } : { x: -a, y: -b, z: c };
}

const force = ({ x, y, z }: Motion): number => Math.hypot(x, y, z);
const isApple = (): boolean =>
  /iPhone|iPad|iPod/.test(navigator.userAgent) || (navigator.userAgent.includes('Mac') && navigator.maxTouchPoints > 1);

export class MotionSensor {
  #on = false;
  #answers = false;
  #strongest: Motion | undefined;
  #ticks = 0;
  #permission: 'unasked' | 'open' | 'settled' = 'unasked';

  /** @param instead what is told where no sensor answers */
  constructor(private readonly instead: () => Motion) {}

  get on(): boolean {
    return this.#on;
  }
  /** However often it is switched on, there is one listener. */
  set on(on: boolean) {
    this.#on = on;
    this.#strongest = undefined;
    if (on) window.addEventListener('devicemotion', this.#listener);
    else window.removeEventListener('devicemotion', this.#listener);
  }

  /** Called in each lift, the only moment in which we may ask: in the first, and again where it is needed. */
  allow(): void {
    const { requestPermission } = (window.DeviceMotionEvent ?? {}) as { requestPermission?(): Promise<string> };
    if (!requestPermission || this.#permission === 'settled' || (this.#permission === 'open' && !this.#on)) return;
    this.#permission = 'open';
    requestPermission().then(
      () => {
        this.#permission = 'settled';
      },
      () => {},
    );
  }

  /** Ten readings a second, each the strongest of its tenth: a shake is over before anyone looks. */
  tick(): void {
    if (!this.#on) return;
    this.#ticks += 1;
    if (this.#ticks % PAUSE !== 0) return;
    const told = this.#answers ? this.#strongest : this.instead();
    this.#strongest = undefined;
    if (told) deviceEvents.send('motion', told);
  }

  readonly #listener = ({ accelerationIncludingGravity: raw }: DeviceMotionEvent): void => {
    // A device without a sensor answers once, with nothing.
    if (raw?.x == null || raw.y == null || raw.z == null) return;
    this.#answers = true;
    const now = reading({ x: raw.x, y: raw.y, z: raw.z }, isApple());
    if (!this.#strongest || force(now) > force(this.#strongest)) this.#strongest = now;
  };
}
