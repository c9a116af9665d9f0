import type { Art } from '../art';
import type { Point } from '../box';
import type { Face } from '../person/options';
import { group, melt } from '../together';
import { face } from './face';

export interface WithFaceOptions {
  /** The width of the face from cheek to cheek, in design units. Default: 0.62 of the thing's shorter side. */
  width?: number;
  /** The middle of the face. Default: the middle of the thing's box. */
  at?: Point;
  /** Shuts the eyes and keeps the rest of the expression. Default: false. */
  blink?: boolean;
}

/** The width of a face of the cast from cheek to cheek, and how far its middle lies below that of the head. */
const FACE = { width: 57, drop: 8 };

/**
 * Any thing with a face of the cast on it: an egg, the sun, a flame, a cloud. Adds the spots `head`, `eyes` and
 * `mouth`.
 *
 * @example withFace(draw('🥚', 160), 'worry', { at: [0, -15] })
 */
export function withFace(thing: Art, mood: Face, options: WithFaceOptions = {}): Art {
  const { left, right, bottom, top } = thing.box;
  const { width = 0.62 * Math.min(thing.width, thing.height), blink = false } = options;
  const { at = [(left + right) / 2, (bottom + top) / 2] } = options;
  const features = face({ face: mood, blink, open: false })
    .at(0, FACE.drop)
    .scale(width / FACE.width)
    .at(...at);
  return thing.kind === 'thing' ? melt(thing, features) : group(thing, features.plain());
}
