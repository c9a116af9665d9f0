import type { Art } from '../art';
import { mix } from '../palette';
import * as birds from './birds';
import * as breeds from './breeds';
import * as farm from './farm';
import * as forest from './forest';
import * as insects from './insects';
import * as legends from './legends';
import * as pets from './pets';
import * as pond from './pond';
import * as sea from './sea';
import type { AnimalOptions, Look, Species } from './species';
import * as wild from './wild';

/** Every kind of animal, by name. */
export const species = {
  ...pets,
  ...farm,
  ...forest,
  ...wild,
  ...pond,
  ...birds,
  ...sea,
  ...insects,
  ...breeds,
  ...legends,
};

/** The name of a kind of animal that `animal` can draw. */
export type AnimalKind = keyof typeof species;

/** The animals that swim, hover or sit in a hole. */
const FLOATING: readonly AnimalKind[] = [
  'fish',
  'shark',
  'whale',
  'bat',
  'bee',
  'mosquito',
  'butterfly',
  'worm',
  'mole',
  'spider',
  'dragon',
  'phoenix',
  'firebird',
];

/**
 * An animal on its own legs, heading left with its face turned to the viewer; `flip()` turns it round. `height` is that
 * of the standing animal with its ears and usual neck, whatever the options. The origin is the middle of the standing
 * animal, so the ground is y = -height / 2. Spots: `head`, `eyes`, `mouth`, `back`, `tail`, `feet`.
 *
 * @example animal('crocodile', 160, { face: 'sly', open: true })
 */
export function animal(kind: AnimalKind, height: number, options: AnimalOptions = {}): Art {
  const { draw, poses } = species[kind];
  const look = lookOf(species[kind], options);
  if (look.pose !== 'stand' && !poses.includes(look.pose))
    throw new Error(`The ${kind} has no pose "${look.pose}". It has: ${['stand', ...poses].join(', ')}`);
  const { left, right, bottom, top } = draw(lookOf(species[kind], {})).box;
  const art = draw(look);
  const placed = art
    .withSpots({ feet: [0, art.box.bottom] })
    .at(-(left + right) / 2, -(bottom + top) / 2)
    .scale(height / (top - bottom));
  return FLOATING.includes(kind) || ['fly', 'fly2'].includes(look.pose)
    ? placed
    : placed.standing({ ground: Math.min(placed.box.bottom, -height / 2) });
}

function lookOf(kind: Species, options: AnimalOptions): Look {
  const { face = 'smile', pose = 'stand', colour = kind.colour, second = kind.second } = options;
  const { blink = false, open = false, neck = 1, tailless = false } = options;
  return {
    face,
    pose,
    colour: face === 'sick' ? mix(colour, '#A8E07A', 0.35) : colour,
    second,
    blink,
    open,
    neck,
    tailless,
  };
}
