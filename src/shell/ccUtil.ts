/** Small helpers for lists and typed values. */
import { engine } from '#engine/engine';

/** Shuffles a list in place with the engine's random numbers, and returns it. */
export function shuffle<T>(list: T[]): T[] {
  for (let left = list.length; left > 1; left--) {
    const at = Math.floor(engine.random() * left);
    [list[at], list[left - 1]] = [list[left - 1]!, list[at]!];
  }
  return list;
}

/** Removes all white space from a text, also between its words. */
export const trim = (text: string): string => text.replace(/\s/g, '');

/** Whether a value is missing or loosely equals `''`, as 0, false and an empty list do. */
export const isEmpty = (value: unknown): boolean =>
  value === undefined || value === null || value === false || value === 0 || String(value) === '';

/** The characters of a text without its white space. An emoji counts as two. */
export const splitToArray = (text: string): string[] => trim(text).split('');

/** Whether a value can be read as a number. Spaces alone can: they read as 0. */
export const isRealNum = (value: unknown): boolean =>
  value !== '' && value !== undefined && value !== null && !Number.isNaN(Number(value));
