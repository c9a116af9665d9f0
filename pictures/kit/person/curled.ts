import type { Art } from '../art';
import { darker } from '../palette';
import { fill, stroke } from '../shapes';
import { group, melt } from '../together';
import type { cast, Who } from './cast';
import { figureOf } from './figure';
import { partsIf } from './pen';
import { person } from './person';

type Animal = { [W in Who]: (typeof cast)[W] extends { ears: string } ? W : never }[Who];

/** An animal of the cast, curled up asleep with its head on the left: about `width` wide, centred and already inked. */
export function curled(who: Animal, width: number): Art {
  const { skin, ears } = figureOf(who, {});
  const fur = ears === 'wool' ? 'white' : skin;
  const shade = darker(fur, 0.16);
  const parts = [
    melt(
      fill('M-70 46C-84 -6 -50 -52 14 -52C74 -52 98 -10 92 24C88 50 60 52 0 52C-40 52 -66 54 -70 46Z', fur),
      stroke('M44 34C14 24 26 -16 60 -10', 5, shade),
    ),
    ...partsIf(ears === 'flop' || ears === 'point', stroke('M80 32C70 46 40 44 6 42', 20, shade)),
    person(who, 172, { only: 'head', face: 'sleep' }).centre().at(-40, -2),
  ];
  return group(...parts.map((part) => part.scale(width / 180).ink())).centre();
}
