/** How a figure is given a costume together with things that have an outline of their own. */
import type { Art } from '../art';
import type { Point } from '../box';
import { closedHand } from '../person/hands';
import { CROWN } from '../person/head';
import { between } from '../person/pen';
import { group } from '../together';
import { tiltAt, type Worn, wearing } from './wearing';

type Hand = 'leftHand' | 'rightHand';

/** A thing beside a figure's clothes, drawn for a head that is 68 units wide. */
export interface Carried {
  readonly thing: Art;
  /** The spot of the figure on which the thing's origin lies, or two spots that have it in their middle. */
  readonly at: readonly [string, string?];
  /** The hands that close round the thing. Default: none. */
  readonly hands?: readonly Hand[];
  /** Draws the thing behind the figure. Default: false. */
  readonly behind?: boolean;
}

/** A thing in one hand, by default the one on the right of the picture. */
export const held = (thing: Art, hand: Hand = 'rightHand'): Carried => ({ thing, at: [hand], hands: [hand] });

/** A thing in both hands, its origin in the middle between them. */
export const heldInBoth = (thing: Art): Carried => ({
  thing,
  at: ['leftHand', 'rightHand'],
  hands: ['leftHand', 'rightHand'],
});

/** A thing behind the figure, its origin on this spot. */
export const behind = (spot: string, thing: Art): Carried => ({ thing, at: [spot], behind: true });

/**
 * Puts clothes on a figure, which share its outline, and then gives it things, which have their own.
 *
 * @example equipped(longCape('red'), held(pipa()))(person('fairy', 300))
 */
export const equipped =
  (...things: readonly (Worn | Carried)[]) =>
  (figure: Art): Art => {
    const [[x, y], [topX, topY]] = [figure.spot('head'), figure.spot('top')];
    const unit = Math.hypot(topX - x, topY - y) / CROWN;
    const placed = (art: Art, from: string, to = from): Art => {
      const [middleX, middleY]: Point = between(figure.spot(from), figure.spot(to), 0.5);
      return art
        .scale(unit)
        .turn(from === to ? tiltAt(figure, from) : 0)
        .ink()
        .at(middleX, middleY);
    };
    const carried = things.filter((thing) => 'thing' in thing);
    return group(
      ...carried.filter((one) => one.behind).map(({ thing, at }) => placed(thing, ...at)),
      wearing(...things.filter((thing) => 'spot' in thing))(figure).ink(),
      ...carried
        .filter((one) => !one.behind)
        .flatMap(({ thing, at, hands = [] }) => [
          placed(thing, ...at),
          ...hands.map((hand) => placed(fists[hand], hand)),
        ]),
    );
  };

const looks = { colour: 'skin', size: 0.87, paw: false } as const;
const fists = { leftHand: closedHand(looks, 1).plain(), rightHand: closedHand(looks, -1).plain() };
