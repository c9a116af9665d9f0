import { isTap, type Node, type WriteLevel } from '#kit';

/** The sizes of nesting dolls run from 0 to this. */
export const LARGEST = 2;

export interface NestingOptions<Doll> {
  /** The size of a doll at the start. Default: 0 for all. */
  readonly startSize?: (doll: Doll) => number;
  /** Whether one doll is put over another. */
  readonly meeting: (doll: Doll, other: Doll) => boolean;
  /** Whether dolls of different sizes go into each other too. Default: false. */
  readonly anySize?: boolean;
  /** Called when a doll has taken another one in: the place to give it the look of its new size. */
  readonly grown: (doll: Doll, size: number) => void;
  /** Whether a doll that is dropped over none costs a cross, as a tap does. Default: false. */
  readonly missIsWrong?: boolean;
  /** Called when a doll was tapped or dropped over none. */
  readonly refused: (doll: Doll) => void;
}

/**
 * Lets the player put each doll over another of the same size: it vanishes inside, and the other is one size larger
 * than both were. Returns the function that tells a doll's size.
 */
export function nestDolls<Doll extends Node>(
  level: WriteLevel,
  dolls: readonly Doll[],
  { startSize = () => 0, anySize = false, missIsWrong = false, meeting, grown, refused }: NestingOptions<Doll>,
): (doll: Doll) => number {
  const sizes = new Map(dolls.map((doll) => [doll, startSize(doll)]));
  const sizeOf = (doll: Doll) => sizes.get(doll) ?? 0;
  const matchOf = (doll: Doll) =>
    dolls.find(
      (other) => other !== doll && other.active && (anySize || sizeOf(other) === sizeOf(doll)) && meeting(doll, other),
    );
  for (const doll of dolls)
    level.clickTarget({
      elementNode: doll,
      stopPropagation: true,
      singlePoint: true,
      limitedRange: 'default',
      startCallback: () => {
        for (const one of dolls) one.z = one === doll ? 1 : 0;
      },
      endType: 'userCallback',
      endCallback: (event) => {
        const match = isTap(event) ? undefined : matchOf(doll);
        if (!match) {
          if (missIsWrong || isTap(event)) level.wrong(event, 'click');
          level.moveTargetTo(doll);
          refused(doll);
          return;
        }
        doll.active = false;
        sizes.set(match, Math.min(LARGEST, Math.max(sizeOf(doll), sizeOf(match)) + 1));
        grown(match, sizeOf(match));
        level.moveTargetTo(match);
      },
    });
  return sizeOf;
}
