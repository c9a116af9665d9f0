/** Prints the bench's figures. */

/** The middle value, which a moment of load on the machine doesn't move. */
export const median = (values: readonly number[]): number =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] as number;

/** A value with three significant digits at most. */
export const rounded = (value: number): number => Number(value.toPrecision(3));

/** Prints a figure beside its limit. Above the limit, the process will exit with 1. */
export function check(what: string, value: number, unit: string, limit: number): void {
  const holds = value <= limit;
  console.log(`${holds ? 'ok  ' : 'FAIL'}  ${what}: ${rounded(value)} ${unit} (limit ${limit})`);
  if (!holds) process.exitCode = 1;
}

/** Prints a line that has no limit. */
export function note(line: string): void {
  console.log(`      ${line}`);
}
