/** The simulated player's fingers, and the styles in which they move: steady, quick and unsteady. */
import type { Point } from '#engine/geometry';
import type { Player, Pointer } from './player';
import { minus, plus, times } from './vectors';
import type { Target } from './words';

/** How a player presses, moves and lets go. */
export interface HandStyle {
  /** Names the style in a failure. */
  readonly name: string;
  /** The units of an ordinary move in one tick. */
  readonly step: number;
  /** The side of a thing on which it is pressed: -1, 0 or 1 along each axis. `aim` in sight.ts says how far. */
  readonly lean: Point;
  /** How far from its goal a carried thing is let go, in units. */
  readonly slip: Point;
}

const NONE: Point = { x: 0, y: 0 };
const SLIP = 15;

export const STEADY: HandStyle = { name: 'steady', step: 10, lean: NONE, slip: NONE };
export const QUICK: HandStyle = { ...STEADY, name: 'at 40 units a step', step: 40 };
/** One style for each corner that is pressed and each side that is dropped to. */
export const UNSTEADY: readonly HandStyle[] = [
  { name: `pressing upper left, dropping ${SLIP} right`, lean: { x: -1, y: 1 }, slip: { x: SLIP, y: 0 } },
  { name: `pressing lower right, dropping ${SLIP} left`, lean: { x: 1, y: -1 }, slip: { x: -SLIP, y: 0 } },
  { name: `pressing upper right, dropping ${SLIP} high`, lean: { x: 1, y: 1 }, slip: { x: 0, y: SLIP } },
  { name: `pressing lower left, dropping ${SLIP} low`, lean: { x: -1, y: -1 }, slip: { x: 0, y: -SLIP } },
].map((style) => ({ ...STEADY, ...style }));

/** One finger that is down. Its points are in design units from the middle of the scene. */
export class Hand {
  /** Whether the finger has moved since it came down. */
  moved = false;

  /**
   * Puts a finger down on a place.
   * @param aside units to the right of the place, for one finger of a pair
   */
  static async press(player: Player, place: Target, style: HandStyle, aside = 0): Promise<Hand> {
    const middle = await player.locate(place);
    const at = await (aside ? player.aim(plus(middle, { x: aside, y: 0 }), style.lean) : player.aim(place, style.lean));
    return new Hand(player, await player.press(at), style, at, minus(at, middle));
  }
  private constructor(
    private readonly player: Player,
    private readonly pointer: Pointer,
    private readonly style: HandStyle,
    private at: Point,
    /** From the middle of the pressed place to the finger. */
    readonly grip: Point,
  ) {}

  /** The move that brings `tip` onto a place; without a tip, the middle of what was pressed. */
  async wayTo(place: Target, tip?: Target): Promise<Point> {
    const from = tip === undefined ? minus(this.at, this.grip) : await this.player.locate(tip);
    return minus(await this.player.locate(place), from);
  }

  /** Moves by a distance, in steps of at most `step` units, one each tick. */
  async move(by: Point, step = this.style.step): Promise<void> {
    const start = this.at;
    // A way of exactly one step may measure a little more.
    const steps = Math.max(1, Math.ceil(Math.hypot(by.x, by.y) / step - 1e-6));
    for (let i = 1; i <= steps; i += 1) {
      this.at = plus(start, times(by, i / steps));
      await this.pointer.move(this.at);
    }
    this.moved = true;
  }

  async lift(): Promise<void> {
    await this.pointer.lift();
  }
}
