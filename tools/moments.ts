/** The moments of a level at which the tools try what a tap or a drag does. */
import { NARROWEST } from '#engine/engine';
import { open, type Play } from '../test/play';
import { headless } from '../test/player';
import { perform, splitSetup } from '../test/sentences';
import { AFTERMATH, isWin, solutionIn } from '../test/table';
import type { PlayedLevel } from './levelsNamed';

/** How an act turns out. */
export type Outcome = 'wins' | 'costs' | 'free' | 'off the screen';

export interface Moment {
  /** The sentences that lead here. Empty for the level as it opens. */
  readonly before: string;
  /** Opens the level anew and plays it up to here. */
  begin(): Promise<Play>;
}

/**
 * The level as it opens, and just before the last act of its solution.
 * @param after sentences that lead to another moment, which is then the only one
 */
export function momentsOf({ level, plays }: PlayedLevel, after?: string): Moment[] {
  const { setup, sentences } = splitSetup(solutionIn(plays) ?? '');
  const acts = sentences.split(',').filter((sentence) => !/^\s*see\b/.test(sentence));
  const last = acts.findLastIndex((act) => !/^\s*(wait|pull|lift)\b/.test(act));
  const moments = after === undefined ? ['', acts.slice(0, last).join().trim()] : [after];
  return [...new Set(moments)].map((before) => ({
    before,
    async begin() {
      const play = await open(level, { width: NARROWEST, ...setup });
      play.ready().wait(1);
      await perform({ ...headless(play), see() {}, seeAt() {} }, before);
      play.record.length = 0;
      return play;
    },
  }));
}

/** Does one act, and waits for what follows. */
export async function outcomeOf(play: Play, act: string): Promise<Outcome> {
  try {
    await perform(headless(play), act);
  } catch {
    return 'off the screen';
  }
  for (let waited = 0; waited < AFTERMATH && !play.record.some(isWin); waited += 0.25) play.wait(0.25);
  if (play.record.some(isWin)) return 'wins';
  return play.record.some((note) => /^(cross|lost)/.test(note)) ? 'costs' : 'free';
}
