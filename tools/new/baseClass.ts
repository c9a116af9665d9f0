/** Which base class a new level extends. `src/mechanics/trick/series.ts` tells how the classes differ. */
import { parseLevelName } from '../../test/levelFolders';

/** The series of each class, without the `Level` that their names begin with. */
const seriesByClass = {
  FirstLevel: ['', '2', '3', 'Other2', 'Pel2', 'Pel3', 'Pel4', '_qv1', '_qv5'],
  Ka1Level: ['Ka1', 'Ka2', 'Ka3', 'Ka4'],
  KaLevel: ['Ka5', 'Ka6', 'Ka8', 'Ka9', 'Ka10'],
  SornLevel: ['Sorn1', 'Sorn5', 'Sorn17', 'Sorn18'],
  EarlySorn17Level: [],
  Sorn13Level: ['Sorn13'],
  WriteLevel: ['Sorn7', 'Ka12', 'KaIP1', 'KaIP2', 'IP1', 'IP2'],
};

export type BaseClass = keyof typeof seriesByClass;

export const baseClasses = Object.keys(seriesByClass) as BaseClass[];

/** The class that a level usually extends. Undefined for an unknown series. */
export function baseClassOf(level: string): BaseClass | undefined {
  const { series, number = 0 } = parseLevelName(level) ?? {};
  if (series === 'LevelSorn5' && (number === 100 || number >= 122)) return 'WriteLevel';
  if (series === 'LevelSorn17' && number <= 160) return 'EarlySorn17Level';
  // The two seesaws use none of WriteLevel's operations.
  if (level === 'LevelKaIP1_3' || level === 'LevelKaIP2_3') return 'KaLevel';
  return baseClasses.find((base) => seriesByClass[base].some((name) => `Level${name}` === series));
}
