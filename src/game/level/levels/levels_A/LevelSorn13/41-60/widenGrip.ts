import { Node } from '#kit';

/** Lets a finger grab a narrow word beside its letters too. */
export function widenGrip(word: Node, width = 90, height = 90): void {
  const grip = word.add(Object.assign(new Node(), { width, height }));
  // A node that listens gets the touch, which then bubbles to the word.
  grip.on('start', () => {});
}
