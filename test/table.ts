/** Reads a level's table of plays, and writes a record as such a table does. For the tests and for the tools. */

/** Plays as a table: the sentences that a player performs, and the sounds, marks and results that must follow. */
export type Plays = Readonly<Record<string, string>>;

/** The keys of the rows that are no plays: each excuses a level from one hand, and its value gives the reason. */
export const EXCUSES = { quick: 'no quick hand', unsteady: 'no unsteady hand' } as const;

/** The rows of a table that are plays. */
export const rowsOf = (table: Plays): [sentences: string, outcome: string][] =>
  Object.entries(table).filter(([key]) => key !== EXCUSES.quick && key !== EXCUSES.unsteady);

/** Whether an outcome, such as `tick won 1.5`, holds a win. */
export const isWin = (outcome: string): boolean => outcome.split(' ').includes('won');

/** The sentences of a table's first play that ends in a win. */
export const solutionIn = (table: Plays): string | undefined =>
  rowsOf(table).find(([, outcome]) => isWin(outcome))?.[0];

/** The sound that each mark or result usually comes with. */
const USUAL_SOUND: Readonly<Record<string, string>> = { cross: 'lose', won: 'win' };

/** The sounds of the prompts to upgrade, which may follow a win in the main order. */
const PROMPT_SOUNDS = ['upgrade', 'build'];

/**
 * A record as one line, without prompts and the sounds that directly precede the mark or result they usually come with.
 */
export const outcomeOf = (record: readonly string[]): string =>
  record
    .filter((entry, i) => USUAL_SOUND[record[i + 1]?.split(' ')[0] ?? ''] !== entry && !PROMPT_SOUNDS.includes(entry))
    .join(' ');

/** The seconds after a play's last sentence that still count for its outcome. */
export const AFTERMATH = 4;

/** Whether a logged error fails a play. A next level that doesn't exist yet is no fault. */
export const isFault = (error: string): boolean => !/^Loading scene .*No loaded bundle holds/.test(error);
