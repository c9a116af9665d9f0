import type { Drawing } from '../draw';
import { type Colour, darker } from '../palette';
import { type CastMember, cast, type Ears, type Who } from './cast';
import type { Clothes, Extra, Face, Hair, Hat, PersonOptions, Pose } from './options';

/** The measures of a body, in the figure's own units: the neck is at 0 and y points down. */
interface Build {
  /** The y at which the trunk ends. */
  readonly trunk: number;
  /** Half the width of the shoulders. */
  readonly shoulder: number;
  /** Half the width of the hips. */
  readonly hip: number;
  /** The length of the upper arm, and of the forearm. */
  readonly arm: number;
  /** The length of the thigh, and of the shin. */
  readonly leg: number;
  /** The thickness of a limb. */
  readonly thick: number;
  /** The y of the shoes when the figure stands. */
  readonly feet: number;
}

const childBuild: Build = { trunk: 34, shoulder: 17, hip: 15, arm: 15, leg: 13, thick: 12, feet: 64 };
const adultBuild: Build = { trunk: 44, shoulder: 20, hip: 17, arm: 19, leg: 20, thick: 13, feet: 88 };

/** A cast member with a recipe's options applied and all defaults filled in. */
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

export function figureOf(who: Who, options: PersonOptions): Figure {
  const member: CastMember = cast[who];
  const all = { ...member, ...options };
  const extras = new Set([...(member.extra ?? []), ...(options.extra ?? [])]);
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
