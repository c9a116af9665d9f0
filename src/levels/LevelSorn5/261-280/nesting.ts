import type { Node, WriteLevel } from '#kit';

/** The sizes of nesting dolls run from 0 to this. */
export const LARGEST = 2;

export interface NestingOptions<Doll> {
  /** The size of a doll at the start. Default: 0 for all. */
  readonly startSize?: (doll: Doll) => number;
  /** Whether one doll is put over another. */
  readonly meeting: (doll: Doll, other: Doll) => boolean;
  /** Called when a doll has taken another one in: the place to give it the look of its new size. */
  readonly grown: (doll: Doll, size: number) => void;
  /** The joke of a mistake: the doll was tapped, or dropped over none of its size. */
  readonly refused: (doll: Doll) => void;
}

/**
 * Lets the player put each doll over another of the same size: it vanishes inside, and the other is one size larger.
 * Returns the function that tells a doll's size.
 */
export function nestDolls<Doll extends Node>(
  level: WriteLevel,
  dolls: readonly Doll[],
  { startSize = () => 0, meeting, grown, refused }: NestingOptions<Doll>,
): (doll: Doll) => number {
  const sizes = new Map(dolls.map((doll) => [doll, startSize(doll)]));
  const sizeOf = (doll: Doll) => sizes.get(doll) ?? 0;
  for (const doll of dolls)
    level.clickTarget<Doll>({
      elementNode: doll,
      stopPropagation: true,
      singlePoint: true,
      limitedRange: 'default',
      startCallback: () => {
        for (const one of dolls) one.z = one === doll ? 1 : 0;
      },
      endType: 'crashCallback',
      crashFunReturnArr: () => {
        const match = dolls.find(
          (other) => other !== doll && other.active && sizeOf(other) === sizeOf(doll) && meeting(doll, other),
        );
        return [match !== undefined, match];
      },
      endCallback: (_event, match) => {
        if (!match) return;
        doll.active = false;
        sizes.set(match, Math.min(LARGEST, sizeOf(match) + 1));
        grown(match, sizeOf(match));
        level.moveTargetTo(match);
      },
      wrongCallback: () => refused(doll),
    });
  return sizeOf;
}
