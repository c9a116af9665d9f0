import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import type { Finger, FingerEvent } from '#engine/fingers';
import type { Node } from '#engine/node';
import { runningLevel } from '../runningLevel';

/** The seconds for which a finger rests on a thing before it taps again, and those between two further taps. */
const FIRST_WAIT = 0.4;
const NEXT_WAIT = 0.13;
/** The seconds between two taps when this many have been repeated. */
const QUICK_WAIT = 0.08;
const SLOW_TAPS = 10;

class HeldTaps extends Component {
  #finger: Finger | undefined;
  #losses = 0;
  #repeated = 0;
  /** The seconds until the next tap. */
  #wait = 0;

  override onLoad(): void {
    const begin = ({ finger }: FingerEvent) => {
      // Each repeated tap begins a touch of the same finger.
      if (finger === this.#finger) return;
      this.#finger = finger;
      this.#losses = losses();
      this.#repeated = 0;
      this.#wait = FIRST_WAIT;
    };
    // Before the press itself may be answered with a loss.
    this.node.on('start', begin, { capture: true });
  }
  override update(seconds: number): void {
    const finger = this.#finger;
    if (!finger?.down) return;
    if (!this.#goesOn(finger)) this.end();
    this.#wait -= seconds;
    if (this.#wait > 0) return;
    this.#repeated += 1;
    this.#wait = this.#repeated < SLOW_TAPS ? NEXT_WAIT : QUICK_WAIT;
    engine.fingers.tap(finger);
  }
  end(): void {
    this.#wait = Number.POSITIVE_INFINITY;
  }

  #goesOn(finger: Finger): boolean {
    const reached = engine.root && engine.fingers.ownerAt(finger.point, engine.root);
    return reached === engine.fingers.ownerOf(finger) && losses() === this.#losses && !runningLevel()?.gameOver;
  }
}

const losses = (): number => runningLevel()?.loseTime ?? 0;

/**
 * Lets a finger that holds `thing` tap it again and again: after 0.4 s, then some eight times a second, and twelve
 * times after the tenth, until it lifts or leaves the thing, or the level counts a loss or ends. Use it where each tap
 * goes one step on and many are needed; not on what wins, chooses or opens something.
 * @returns A function that ends the taps of the finger that is down now.
 * @example
 * this.touch(pump, () => inflate());
 * repeatWhileHeld(pump);
 */
export function repeatWhileHeld(thing: Node): () => void {
  const taps = thing.attach(HeldTaps);
  return () => taps.end();
}
