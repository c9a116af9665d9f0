import type { Box } from '#engine/geometry';
import { type Node, worldBox } from '#engine/node';
import { glide } from './carrying';
import { meet } from './overlap';

/** The options of `Slots`. */
export interface SlotsOptions {
  /** The seconds in which things move into a slot or home; 0 is at once. Default: 0.12. */
  readonly seconds?: number;
}

/**
 * Places that each hold one thing. It moves the things and keeps track of them; the level judges.
 * @example
 * const slots = new Slots(boxes);
 * this.drag(cards, {
 *   drop: (touch, card) => {
 *     if (!slots.drop(card)) this.wrong(touch);
 *     else if (slots.hold([ace, king, queen])) this.right(touch);
 *   },
 * });
 */
export class Slots<T extends Node = Node> {
  readonly #contents = new Map<Node, T>();

  constructor(
    /** The nodes that mark the slots, in any parent. */
    readonly places: readonly Node[],
    private readonly options: SlotsOptions = {},
  ) {}

  /** The thing in each slot, in the order of `places`; `undefined` for a free slot. */
  get things(): readonly (T | undefined)[] {
    return this.places.map((slot) => this.#contents.get(slot));
  }

  /** Whether every slot holds a thing. */
  get full(): boolean {
    return this.#contents.size === this.places.length;
  }

  /** Whether the slots hold exactly these things, in this order. */
  hold(things: readonly (T | undefined)[]): boolean {
    return this.things.every((thing, i) => thing === things[i]);
  }

  /** The slot that holds `thing`, if any does. */
  slotOf(thing: T): Node | undefined {
    return this.places.find((slot) => this.#contents.get(slot) === thing);
  }

  /**
   * The first slot whose own box `thing` overlaps.
   * @param by The part of the thing that must overlap the slot, such as `middleOf(thing, 0.5)`. Default: all of it.
   */
  under(thing: Node | Box, by: Node | Box = thing): Node | undefined {
    return this.places.find((slot) => meet(by, worldBox(slot)));
  }

  /**
   * Puts a dropped thing into the slot `under` it, or else sends it home. Returns whether it found a slot.
   * @param by The part of the thing that must overlap the slot, such as `middleOf(thing, 0.5)`. Default: all of it.
   */
  drop(thing: T, by: Node | Box = thing): boolean {
    const slot = this.under(thing, by);
    if (slot) this.put(thing, slot);
    else this.sendHome(thing);
    return slot !== undefined;
  }

  /**
   * Moves `thing` into a slot. A thing that lay there takes the slot that `thing` has left, or else goes home.
   * @param slot Default: the slot that holds the thing already, or else the first free one. Without any, it goes home.
   */
  put(thing: T, slot = this.slotOf(thing) ?? this.places.find((one) => !this.#contents.has(one))): void {
    if (!slot) {
      this.sendHome(thing);
      return;
    }
    const left = this.slotOf(thing);
    const other = this.#contents.get(slot);
    if (left) this.#contents.delete(left);
    if (other && other !== thing) {
      if (left) this.#fill(left, other);
      else this.sendHome(other);
    }
    this.#fill(slot, thing);
  }

  /** Takes `thing` out of its slot, if it is in one, and moves it to its `startPos`. */
  sendHome(thing: T): void {
    const slot = this.slotOf(thing);
    if (slot) this.#contents.delete(slot);
    glide(thing, thing.startPos, this.#seconds);
  }

  #fill(slot: Node, thing: T): void {
    this.#contents.set(slot, thing);
    glide(thing, slot.placeIn(thing.parent ?? thing), this.#seconds);
  }

  get #seconds(): number {
    return this.options.seconds ?? 0.12;
  }
}
