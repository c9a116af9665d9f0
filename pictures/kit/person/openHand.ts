import { type Art, LINE } from '../art';
import type { Point } from '../box';
import { type Colour, darker, lighter } from '../palette';
import { fill, rect, stroke } from '../shapes';
import { group, melt } from '../together';
import { between, edgeOf, ellipse, partsIf, pathThrough } from './pen';

export type Finger = 'thumb' | 'index' | 'middle' | 'ring' | 'little';

export interface OpenHandOptions {
  /** The fingers that are bent into the palm. Default: none. */
  folded?: readonly Finger[];
  /** Draws only one finger, or the hand without fingers, where it lies in the whole hand. Default: the whole hand. */
  only?: Finger | 'palm';
  /** The colour of the sleeve. Default: `'blue'`. */
  sleeve?: Colour;
  /** Default: `'skin'`. */
  skin?: Colour;
}

/** The root of each finger, its tip, and its tip when it is folded, in a hand 200 high (y down). */
const fingers: Record<Finger, readonly [root: Point, tip: Point, folded: Point]> = {
  little: [
    [31, 2],
    [58, -48],
    [29, 16],
  ],
  ring: [
    [13, -8],
    [28, -78],
    [11, 14],
  ],
  middle: [
    [-8, -10],
    [-8, -89],
    [-8, 13],
  ],
  index: [
    [-28, -6],
    [-44, -76],
    [-27, 14],
  ],
  thumb: [
    [-30, 40],
    [-72, 4],
    [2, 34],
  ],
};

/**
 * A raised hand with five separate fingers, its palm to the viewer and its thumb on the left. `height` is that of the
 * open hand with its cuff, whose middle is the origin. Spots: `palm`, `wrist`, and each finger's tip by its name.
 *
 * @example openHand(400, { folded: ['thumb', 'ring', 'little'] })
 */
export function openHand(
  height: number,
  { folded = [], only, sleeve = 'blue', skin = 'skin' }: OpenHandOptions = {},
): Art {
  const palm = melt(
    fill('M-38 -8Q-2 -26 40 0C44 34 36 52 24 64V80H-24V64C-42 52 -42 24 -38 -8Z', skin, 2),
    stroke('M-20 14Q6 22 28 12M-22 24Q-4 34 -6 52', 2.2, edgeOf(skin)),
    rect(62, 24, sleeve, 6).at(0, -88),
    rect(62, 7, darker(sleeve), 3).at(0, -78),
  ).withSpots({ palm: [0, -26], wrist: [0, -70] });
  const names = (Object.keys(fingers) as Finger[]).filter((name) => !only || name === only);
  const scale = height / 200;
  if (only && only !== 'palm' && folded.includes(only)) return looseFold(only, skin, scale);
  const parts = names.map((name) => (folded.includes(name) ? foldedFinger(name, skin) : fingerOf(name, skin)));
  return melt(...(!only || only === 'palm' ? [palm] : []), ...parts).scale(scale);
}

function fingerOf(name: Finger, skin: Colour): Art {
  const [root, tip] = fingers[name];
  const width = widthOf(name);
  return melt(
    stroke(pathThrough(root, tip), width, skin),
    stroke(pathThrough(between(root, tip, 0.88), tip), width * 0.45, lighter(skin, 0.45)),
  ).withSpots({ [name]: [tip[0], -tip[1]] });
}

/** A finger that is bent into the palm and grows out of it. */
function foldedFinger(name: Finger, skin: Colour): Art {
  const [, , tip] = fingers[name];
  const width = widthOf(name);
  const bone = name === 'thumb' ? `M-24 40Q-16 35 ${tip.join(' ')}` : foldedBone(name);
  return melt(
    // A folded thumb smooths the crease beside it.
    ...partsIf(name === 'thumb', stroke('M-14 45H-4', 17, skin)),
    stroke(bone, width + 2, edgeOf(skin)),
    stroke(bone, width - 1, skin),
    // Its ball is one with the palm.
    ...partsIf(name === 'thumb', fill('M-27 38L-30.5 43L-23 47L-17 45Z', skin, 13)),
    ellipse(tip[0] + (name === 'thumb' ? 2 : 0), tip[1] + 2, width * 0.24, width * 0.2, lighter(skin, 0.45)),
  ).withSpots({ [name]: [tip[0], -tip[1]] });
}

/** A folded finger to lay on a palm: it has an outline only round the knuckle, which stands out above the palm. */
function looseFold(name: Finger, skin: Colour, scale: number): Art {
  const finger = foldedFinger(name, skin).scale(scale);
  const [root, , [x, y]] = fingers[name];
  if (name === 'thumb')
    return finger
      .boxed(
        stroke(pathThrough(root, [x, y]), widthOf(name) + 2, skin)
          .scale(scale)
          .pad(LINE).box,
      )
      .plain();
  const inPalm = stroke(`M${x} ${y}V${y - 12}`, widthOf(name) + 5, skin).scale(scale);
  return group(
    stroke(foldedBone(name), widthOf(name) + 2, skin)
      .scale(scale)
      .ink(),
    inPalm.plain(),
    finger.plain(),
  );
}

function foldedBone(name: Finger): string {
  const [root, open, tip] = fingers[name];
  return pathThrough(between(root, open, 0.12), tip);
}

const widthOf = (name: Finger) => (name === 'thumb' ? 23 : name === 'little' ? 18 : 20.5);
