/**
 * How levels are won, and the mistakes that their tricks are about, as a table:
 *
 *     plays({ LevelSorn17_97: { 'drag smile to face': 'tick won', 'drag smile 0 100': 'cross lost' } });
 */
import { describe, expect, test, vi } from 'vitest';
import { TICK } from '#engine/engine';
import { library, openScene } from '#engine/loader';
import type { Level } from '#level/level';
import { open, type Play } from '#play';
import { headless } from './player';
import { perform } from './sentences';

// The first play of a file reads the whole game in, which takes a busy machine long.
vi.setConfig({ testTimeout: 60_000 });

/** What is done, and what the player then hears and sees. */
export type Plays = Readonly<Record<string, string>>;

export type LevelPlays = Readonly<Record<string, Plays>>;

export function plays(levels: LevelPlays): void {
  for (const [level, table] of Object.entries(levels)) playing(level, () => open(level), table);
}

/** The same for any start. */
export function playing(name: string, start: () => Promise<Play>, table: Plays): void {
  describe(name, () => {
    for (const [sentences, said] of Object.entries(table))
      test(sentences, async () => {
        expect(await record(await start(), sentences)).toBe(said);
      });
  });
}

/** A level that no table knows, to try the kit with; it is wired as the test says. */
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

/** Plays the running level to the end of what the sentences set off, and tells what was noted. */
export async function record(play: Play, sentences: string): Promise<string> {
  // The top bar and the dialogs have come too.
  play.ready().wait(1);
  play.record.length = 0;
  await perform(headless(play), sentences);
  play.wait(4);
  // An error ends only what it happened in, so it would not show. The next level may not be there yet.
  const error = play.platform.logged.find(({ level, text }) => level === 'error' && !text.startsWith('Loading scene'));
  if (error) throw new Error(error.text);
  return without(play.record, { cross: 'lose', won: 'win' }).join(' ');
}

/** The sounds that come with these marks and results go without saying. */
function without(record: readonly string[], usual: Readonly<Record<string, string>>): string[] {
  return record.filter((_, i) => {
    const next = record[i + 1]?.split(' ')[0] ?? '';
    return usual[next] === undefined || usual[next] !== record[i];
  });
}
