import type { Art } from '../art';
import type { Point } from '../box';
import type { Drawing } from '../draw';
import { type Colour, darker } from '../palette';
import { type CastMember, cast, type Ears, type Tail, type Temper, type Who } from './cast';
import { stanceFor } from './moods';
import type { Clothes, Extra, Face, Hair, Hat, Look, PersonOptions } from './options';
import type { Stance } from './poses';

/** The measures of a body, in the figure's own units: the foot of the neck is at 0 and y points down. */
interface Measures {
  /** The distance up to the middle of the head. */
  readonly neck: number;
  /** The y at which the trunk ends. */
  readonly trunk: number;
  /** Half the width of the shoulders. */
  readonly shoulder: number;
  /** Half the width of the waist. */
  readonly waist: number;
  /** Half the width of the hips. */
  readonly hip: number;
  /** The length of the upper arm, and of the forearm. */
  readonly arm: number;
  /** The factor by which a raised arm grows, so that the large head does not hide it. */
  readonly stretch: number;
  /** The length of the thigh, and of the shin. */
  readonly leg: number;
  /** The thickness of a limb. */
  readonly thick: number;
}

type Build = NonNullable<CastMember['build']>;

const builds: Record<Build, Measures> = {
  child: { neck: 27, trunk: 34, shoulder: 17, waist: 17, hip: 17, arm: 15, stretch: 1.62, leg: 14.5, thick: 11 },
  dwarf: { neck: 27, trunk: 42, shoulder: 21, waist: 20, hip: 20, arm: 17, stretch: 1.5, leg: 11, thick: 12 },
  woman: { neck: 38, trunk: 52, shoulder: 18.5, waist: 14, hip: 18, arm: 22, stretch: 1.3, leg: 28, thick: 10 },
  man: { neck: 36, trunk: 55, shoulder: 23, waist: 20.5, hip: 20, arm: 23, stretch: 1.28, leg: 27.5, thick: 12.5 },
};

/** A cast member with a recipe's options applied and all defaults filled in. */
export interface Figure extends Measures {
  readonly build: Build;
  /** Whether the figure has a child's proportions, as animals do too. */
  readonly child: boolean;
  readonly face: Face;
  readonly stance: Stance;
  readonly turned: boolean;
  readonly tilt: number;
  /** How far the head has sunk from its place on the neck. */
  readonly nod: number;
  /** How far the figure leans to the right about its feet, in degrees. */
  readonly sway: number;
  /** Where the figure looks, as a direction (y down). */
  readonly look: Point;
  readonly temper: Temper;
  readonly hair: Hair;
  readonly hairColour: Colour;
  readonly clothes: Clothes;
  readonly colour: Colour;
  readonly second: Colour;
  readonly skin: Colour;
  readonly skinShade: Colour;
  readonly muzzle: Colour;
  readonly ears: Ears | undefined;
  readonly tail: Tail | undefined;
  readonly whiskers: boolean;
  readonly hat: Hat | undefined;
  readonly hold: Drawing | Art | undefined;
  readonly holdLeft: Drawing | Art | undefined;
  has(extra: Extra): boolean;
}

const LOOKS: Record<Look, Point> = { left: [-1, 0], right: [1, 0], up: [0, -1], down: [0, 1] };

export function figureOf(who: Who, options: PersonOptions): Figure {
  const member: CastMember = cast[who];
  const all = { ...member, ...options };
  const extras = new Set([...(member.extra ?? []), ...(options.extra ?? [])]);
  const { build = 'man', clothes = 'shirt' } = all;
  const stance = stanceFor(member, options);
  const { neck, shoulder, waist, hip } = builds[build];
  const { nod = 0 } = stance;
  const look = all.look ?? stance.look;
  const belly = extras.has('belly') ? 1 : 0;
  const narrow = stance.side ? 0.8 : 1;
  return {
    ...builds[build],
    neck: neck - nod,
    shoulder: (shoulder + 2 * belly) * narrow,
    waist: (waist + 10 * belly) * narrow,
    hip: (hip + 5 * belly) * narrow,
    build,
    child: build === 'child',
    face: all.face ?? 'smile',
    stance,
    turned: all.turned ?? stance.side ?? false,
    tilt: all.tilt ?? stance.tilt ?? 0,
    nod,
    sway: all.lean ?? stance.sway ?? 0,
    look: look ? LOOKS[look] : [0, 0],
    temper: all.temper,
    hair: all.hair ?? 'short',
    hairColour: all.hairColour ?? 'hair',
    clothes: clothes === 'none' && !all.ears ? 'trunks' : clothes,
    colour: all.colour ?? 'blue',
    second: all.second ?? 'coal',
    skin: all.skin ?? 'skin',
    skinShade: all.skin ? darker(all.skin, 0.16) : 'skinShade',
    muzzle: all.muzzle ?? 'white',
    ears: all.ears,
    tail: all.tail,
    whiskers: all.whiskers ?? false,
    hat: all.hat,
    hold: all.hold,
    holdLeft: all.holdLeft,
    has: (extra) => extras.has(extra),
  };
}
