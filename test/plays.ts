/**
 * Turns plays into tests. A folder's `plays.ts` lists how each level is won, and the mistakes that its trick invites:
 *
 *     export const plays: LevelPlays = { LevelKa9_501: { 'tap cat': 'tick won', 'tap dog': 'cross lost' } };
 *
 * The first play that wins is the solution. A quick and an unsteady hand (test/hands.ts) play it too, and must win. A
 * level whose rule is about pace or precision says so in a row of its table, with the reason:
 *
 *     'no quick hand': 'the soup spills when it is carried fast',
 *     'no unsteady hand': 'the thread has to go through the eye of the needle',
 */
import { describe, expect, test, vi } from 'vitest';
import { NARROWEST, TICK } from '#engine/engine';
import { library, openScene } from '#engine/loader';
import type { Level } from '#level/level';
import { open, type Play } from '#play';
import { type HandStyle, QUICK, UNSTEADY } from './hands';
import { headless } from './player';
import { perform, type Setup, splitSetup } from './sentences';
import { AFTERMATH, EXCUSES, isFault, isWin, outcomeOf, type Plays, rowsOf, solutionIn } from './table';

export type { Plays };

// A test file's first play loads the whole game, which takes a busy machine long.
vi.setConfig({ testTimeout: 60_000 });

/** The plays of several levels, by the level's name. */
export type LevelPlays = Readonly<Record<string, Plays>>;

/** Opens a scene anew, with the chance and the date that a play asks for. */
type Start = (setup: Setup) => Promise<Play>;

/**
 * Declares the tests of these levels, at the narrowest width: one for each play, and one for each further hand.
 * @param openLevel Starts a new game and opens a level. Default: `open`, which finds the levels of the game.
 */
export function plays(levels: LevelPlays, openLevel = open): void {
  for (const [level, table] of Object.entries(levels)) {
    const start: Start = (setup) => openLevel(level, { width: NARROWEST, ...setup });
    playing(level, start, table);
    const solution = solutionIn(table);
    if (!solution) continue;
    // Where no finger moves, pace and drops play no part, and two opposite corners are enough.
    const moves = /\b(drag2?|pull|rub|sweep|circle|pinch) /.test(solution);
    const declare = (title: string, styles: readonly HandStyle[]) =>
      describe(level, () => test(title, () => winWith(styles, start, solution)));
    if (moves && !table[EXCUSES.quick]) declare('a quick hand wins', [QUICK]);
    if (!table[EXCUSES.unsteady]) declare('an unsteady hand wins', moves ? UNSTEADY : UNSTEADY.slice(0, 2));
  }
}

/** Declares one test for each play of a table. `start` opens the scene anew before each. */
export function playing(name: string, start: Start, table: Plays): void {
  describe(name, () => {
    for (const [row, outcome] of rowsOf(table))
      test(row, async () => {
        const { setup, sentences } = splitSetup(row);
        expect(await record(await start(setup), sentences)).toBe(outcome);
      });
  });
}

/** Plays a solution in each of these styles. Rejects at the first that doesn't win. */
export async function winWith(styles: readonly HandStyle[], start: Start, solution: string): Promise<void> {
  const { setup, sentences } = splitSetup(solution);
  for (const style of styles) {
    const play = begin(await start(setup));
    try {
      // Things may stand elsewhere on the way, so `see` is passed over: only the win counts.
      await perform({ ...headless(play), see() {}, seeAt() {} }, sentences, style);
      for (let waited = 0; waited < AFTERMATH && !play.record.some(isWin); waited += 0.25) play.wait(0.25);
      const outcome = end(play);
      if (!isWin(outcome)) throw new Error(`"${solution}" gives ${outcome ? `"${outcome}"` : 'nothing'}`);
    } catch (error) {
      throw new Error(`Not won ${style.name}: ${(error as Error).message}`);
    }
  }
}

/** Opens a level made for one test: a subclass of `Base` whose `openTouch` calls `wire`. */
export async function openWith<L extends Level>(
  Base: abstract new () => L,
  wire: (level: L) => void,
  setup: Setup = {},
): Promise<Play> {
  class TriedLevel extends (Base as unknown as new () => Level) {
    openTouch() {
      wire(this as unknown as L);
    }
  }
  const play = await open('StartScene', setup);
  library.offer({ tried: async () => ({ scenes: { TriedLevel: async () => ({ TriedLevel }) } }) });
  await library.openBundle('tried');
  await library.fetch('scenes', 'TriedLevel');
  openScene('TriedLevel');
  return play.wait(3 * TICK);
}

/** Performs sentences in the running level, waits 4 s, and returns the sounds, marks and results in order. */
export async function record(play: Play, sentences: string): Promise<string> {
  await perform(headless(begin(play)), sentences);
  return end(play.wait(AFTERMATH));
}

/** Waits until a level can be played, and empties its record. */
function begin(play: Play): Play {
  // After a second the top bar and the dialogs have come too.
  play.ready().wait(1);
  play.record.length = 0;
  return play;
}

/** Returns the outcome of a play. Throws if the game has logged an error. */
function end(play: Play): string {
  const error = play.platform.logged.find(({ level, text }) => level === 'error' && isFault(text));
  if (error) throw new Error(error.text);
  return outcomeOf(play.record);
}
