/** How the level shows the player that a thing is the right one. */
import type { Node } from '#engine/node';
import { bob, pulse } from '#engine/smallMotions';

/** The tint for a word of the question once the player has found it: `word.tint = RED`. */
export const RED = 0xff0000;

/**
 * Lets a thing hop that was tapped and has to be carried: the player has found the right one, and sees that it comes
 * along. `drag` and `clickTarget` do this for whatever has a place to go.
 */
export function offer(thing: Node): void {
  if (thing.busy) return;
  const { position } = thing;
  const hop = thing.run(bob(), () => forget());
  // A finger that comes back for it finds it at rest, not busy.
  const forget = thing.on(
    'start',
    () => {
      forget();
      if (hop.over) return; // the level has sent the thing elsewhere
      hop.stop();
      thing.position = position;
    },
    { capture: true },
  );
}

/**
 * Shows that `thing` has been found: a hidden `ring` appears over it, or without one the thing turns `RED`. A tint only
 * darkens, so red suits a label or a pale picture.
 * @example
 * markFound(cat, ring);
 * markFound(word);
 */
export function markFound(thing: Node, ring?: Node): void {
  if (ring) Object.assign(ring, { position: thing.placeIn(ring.parent ?? thing), active: true });
  else thing.tint = RED;
  (ring ?? thing).run(pulse());
}
