import { engine } from '#engine/engine';

/** Shuffles a list in place with the engine's random numbers, and returns it. */
export function shuffle<T>(list: T[]): T[] {
  for (let left = list.length; left > 1; left--) {
    const at = Math.floor(engine.random() * left);
    [list[at], list[left - 1]] = [list[left - 1]!, list[at]!];
  }
  return list;
}
