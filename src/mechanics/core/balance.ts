import { type Action, turnTo } from '#engine/actions';
import type { Node } from '#engine/node';
import { meet } from './overlap';

/**
 * A balance or a seesaw: its beam turns by one degree for each unit of weight that one pan holds more than the other. A
 * turn takes 1 s, in which the beam is `busy` and the loads ride on their pans. The level judges.
 * @example
 * const balance = new Balance(beam, leftPan, rightPan, (coin) => (coin === fake ? 4 : 12));
 * this.drag(coins, { when: () => !beam.busy, drop: (_touch, coin) => balance.drop(coin) });
 */
export class Balance<T extends Node = Node> {
  /** The pan on which each load lies. */
  readonly #pans = new Map<T, Node>();

  /** The pans lie inside the `beam`. A load is set onto the anchor of its pan. */
  constructor(
    private readonly beam: Node,
    private readonly leftPan: Node,
    private readonly rightPan: Node,
    private readonly weightOf: (thing: T) => number,
  ) {}

  /** The weight on the right pan minus that on the left, and so the beam's final `rotation`. 0 is level. */
  get tilt(): number {
    const weightOn = (pan: Node) => this.loadsOn(pan).reduce((sum, thing) => sum + this.weightOf(thing), 0);
    return weightOn(this.rightPan) - weightOn(this.leftPan);
  }

  /** The things that lie on a pan. */
  loadsOn(pan: Node): T[] {
    return [...this.#pans.keys()].filter((thing) => this.#pans.get(thing) === pan);
  }

  /** Lays `thing` on a pan, and weighs. */
  put(thing: T, pan: Node): void {
    this.#pans.set(thing, pan);
    this.#weigh();
  }

  /**
   * Lays a dropped thing on the pan that it overlaps, or else sets it back to its `startPos` at once. Returns whether
   * the balance weighs anew, which it does unless the thing neither lay nor lies on a pan.
   */
  drop(thing: T): boolean {
    const pan = [this.leftPan, this.rightPan].find((one) => meet(thing, one));
    if (pan) {
      this.put(thing, pan);
      return true;
    }
    Object.assign(thing, { position: thing.startPos, rotation: 0 });
    const wasLoad = this.#pans.delete(thing);
    if (wasLoad) this.#weigh();
    return wasLoad;
  }

  #weigh(): void {
    const turn = turnTo(this.tilt, 1);
    const turnWithLoads: Action = {
      begin: (beam, run) => {
        const advance = turn.begin(beam, run);
        return (seconds) => {
          const leftOver = advance(seconds);
          for (const [thing, pan] of this.#pans)
            Object.assign(thing, { position: pan.placeIn(thing.parent ?? thing), rotation: beam.rotation });
          return leftOver;
        };
      },
    };
    this.beam.runAs('weigh', turnWithLoads);
  }
}
