/**
 * Turns plays into tests. A folder's `plays.ts` lists how each level is won, and the mistakes that its trick invites:
 *
 *     export const plays: LevelPlays = { LevelKa9_9: { 'tap cat': 'tick won', 'tap dog': 'cross lost' } };
 */
import { describe, expect, test, vi } from 'vitest';
import { TICK } from '#engine/engine';
import { library, openScene } from '#engine/loader';
import type { Level } from '#level/level';
import { open, type Play } from '#play';
import { headless } from './player';
import { perform } from './sentences';

// A test file's first play loads the whole game, which takes a busy machine long.
vi.setConfig({ testTimeout: 60_000 });

/** Plays as a table: the sentences that a player performs, and the sounds, marks and results that must follow. */
export type Plays = Readonly<Record<string, string>>;

/** The plays of several levels, by the level's name. */
export type LevelPlays = Readonly<Record<string, Plays>>;

/** Declares one test for each play of these levels. */
export function plays(levels: LevelPlays): void {
  for (const [level, table] of Object.entries(levels)) playing(level, () => open(level), table);
}

/** Declares one test for each play of a table. `start` opens the scene anew before each. */
export function playing(name: string, start: () => Promise<Play>, table: Plays): void {
  describe(name, () => {
    for (const [sentences, said] of Object.entries(table))
      test(sentences, async () => {
        expect(await record(await start(), sentences)).toBe(said);
      });
  });
}

/** Opens a level made for one test: a subclass of `Base` whose `openTouch` calls `wire`. */
export async function openWith<L extends Level>(Base: abstract new () => L, wire: (level: L) => void): Promise<Play> {
  class TriedLevel extends (Base as unknown as new () => Level) {
    openTouch() {
      wire(this as unknown as L);
    }
  }
  const play = await open('StartScene');
  library.offer({ tried: async () => ({ scenes: { TriedLevel: async () => ({ TriedLevel }) } }) });
  await library.openBundle('tried');
  await library.fetch('scenes', 'TriedLevel');
  openScene('TriedLevel');
  return play.wait(3 * TICK);
}

/** Performs sentences in the running level, waits 4 s, and returns the sounds, marks and results in order. */
export async function record(play: Play, sentences: string): Promise<string> {
  // After a second the top bar and the dialogs have come too.
  play.ready().wait(1);
  play.record.length = 0;
  await perform(headless(play), sentences);
  play.wait(4);
  // The engine logs errors and goes on, so the log is checked. A next level that doesn't exist yet is no fault.
  const error = play.platform.logged.find(({ level, text }) => level === 'error' && !text.startsWith('Loading scene'));
  if (error) throw new Error(error.text);
  return without(play.record, { cross: 'lose', won: 'win' }).join(' ');
}

/** Drops each sound that directly precedes the mark or result it usually comes with. `usual`: sounds by mark. */
function without(record: readonly string[], usual: Readonly<Record<string, string>>): string[] {
  return record.filter((_, i) => {
    const next = record[i + 1]?.split(' ')[0] ?? '';
    return usual[next] === undefined || usual[next] !== record[i];
  });
}
