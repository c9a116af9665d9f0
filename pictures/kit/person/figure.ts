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

/** A figure with all that its drawing needs to know. */
export interface Figure {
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
