import type { Drawing } from '../draw';
import { type Colour, darker } from '../palette';
import {
  type Clothes,
  cast,
  type Ears,
  type Extra,
  type Face,
  type Hair,
  type Hat,
  type Look,
  type Member,
  type Pose,
  type Who,
} from './cast';

/** Half widths and lengths of a body. The neck lies at 0, the trunk ends at `trunk`, the shoes stand below `feet`. */
interface Build {
  readonly trunk: number;
  readonly shoulder: number;
  readonly hip: number;
  readonly arm: number;
  readonly leg: number;
  readonly thick: number;
  readonly feet: number;
}

const childBuild: Build = { trunk: 34, shoulder: 17, hip: 15, arm: 15, leg: 13, thick: 12, feet: 64 };
const adultBuild: Build = { trunk: 44, shoulder: 20, hip: 17, arm: 19, leg: 20, thick: 13, feet: 88 };

/** A figure with all that its drawing needs to know. */
export interface Figure extends Build {
  readonly child: boolean;
  readonly face: Face;
  readonly pose: Pose;
  readonly hair: Hair;
  readonly hairColour: Colour;
  readonly clothes: Clothes;
  readonly colour: Colour;
  readonly second: Colour;
  readonly skin: Colour;
  readonly skinShade: Colour;
  readonly muzzle: Colour;
  readonly ears: Ears | undefined;
  readonly hat: Hat | undefined;
  readonly hold: Drawing | undefined;
  has(extra: Extra): boolean;
}

export function figureOf(who: Who, look: Look): Figure {
  const member: Member = cast[who];
  const all = { ...member, ...look };
  const extras = new Set([...(member.extra ?? []), ...(look.extra ?? [])]);
  return {
    ...(all.child ? childBuild : adultBuild),
    child: all.child ?? false,
    face: all.face ?? 'smile',
    pose: all.pose ?? 'stand',
    hair: all.hair ?? 'short',
    hairColour: all.hairColour ?? 'hair',
    clothes: all.clothes ?? 'shirt',
    colour: all.colour ?? 'blue',
    second: all.second ?? 'coal',
    skin: all.fur ?? 'skin',
    skinShade: all.fur ? darker(all.fur, 0.16) : 'skinShade',
    muzzle: all.muzzle ?? 'white',
    ears: all.ears,
    hat: all.hat,
    hold: all.hold,
    has: (extra) => extras.has(extra),
  };
}
