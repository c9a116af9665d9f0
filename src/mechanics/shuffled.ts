import { engine } from '#engine/engine';

/** The list in a random order. */
export function shuffled<T>(list: readonly T[]): T[] {
  const cards = [...list];
  for (let left = cards.length; left > 1; left--) {
    const at = Math.floor(engine.random() * left);
    [cards[at], cards[left - 1]] = [cards[left - 1]!, cards[at]!];
  }
  return cards;
}
