/** Endless motions that draw the eye: light and stars behind something new, and a pointing hand. */
import { fadeTo, forever, inTurn, moveBy, scaleTo, turnBy } from '#engine/actions';
import type { Node } from '#engine/node';

/** Lets a light turn and a group of stars twinkle for ever, behind something that the player has gained. */
export function celebrate(light: Node | undefined, stars: Node | undefined): void {
  light?.runAs('celebrate', forever(turnBy(360, 3)));
  stars?.runAs('celebrate', forever(inTurn(fadeTo(0, 0.8), fadeTo(255, 0.8))));
  for (const star of stars?.children ?? []) {
    const { scale } = star;
    star.runAs('celebrate', forever(inTurn(scaleTo(0.6 * scale, 0.8), scaleTo(scale, 0.8))));
  }
}

/** Lets a hand point for ever: `seconds` towards the thing and as long back. */
export function point(hand: Node, seconds: number): void {
  hand.position = hand.startPos;
  hand.runAs('point', forever(inTurn(moveBy({ x: -10, y: 10 }, seconds), moveBy({ x: 10, y: -10 }, seconds))));
}
