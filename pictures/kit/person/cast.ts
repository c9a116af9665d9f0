import type { Colour } from '../palette';
import type { PersonOptions } from './options';

/** The shape of an animal's ears, which also chooses its snout: `side` is a monkey's, `wool` a sheep's. */
export type Ears = 'flop' | 'point' | 'long' | 'round' | 'wool' | 'pig' | 'side';

/** The usual appearance of a member of the cast. */
export interface CastMember extends PersonOptions {
  /** Gives the figure a shorter body, and so a larger head for its height. */
  child?: boolean;
  /** An animal's colour, in place of skin. */
  fur?: Colour;
  /** The colour of an animal's muzzle, belly and inner ears. */
  muzzle?: Colour;
  /** Makes the figure an animal. */
  ears?: Ears;
}

const animal = { child: true, hair: 'none', clothes: 'none' } as const;

/** The people and animals that `person` can draw. */
export const cast = {
  boy: { child: true, hair: 'tuft', clothes: 'shorts', colour: 'blue', second: 'navy' },
  girl: { child: true, hair: 'pigtails', clothes: 'dress', colour: 'rose' },
  kid: { child: true, hair: 'short', hairColour: 'brownHair', clothes: 'shorts', colour: 'lime', second: 'bark' },
  baby: { child: true, hair: 'none', clothes: 'vest', colour: 'lemon', second: 'white' },
  man: { hair: 'side', clothes: 'shirt', colour: 'teal', second: 'coal' },
  woman: { hair: 'long', clothes: 'dress', colour: 'purple' },
  lady: { hair: 'bob', hairColour: 'brownHair', clothes: 'dress', colour: 'orange' },
  uncle: { hair: 'balding', clothes: 'vest', colour: 'white', second: 'navy', extra: ['moustache', 'belly'] },
  grandpa: {
    hair: 'balding',
    hairColour: 'hairGrey',
    clothes: 'shirt',
    colour: 'tan',
    second: 'bark',
    extra: ['moustache', 'glasses'],
  },
  grandma: { hair: 'bun', hairColour: 'hairGrey', clothes: 'dress', colour: 'plum', extra: ['glasses'] },
  teacher: { hair: 'bun', clothes: 'suit', colour: 'navy', extra: ['glasses'] },
  boss: { hair: 'side', clothes: 'suit', colour: 'coal', extra: ['tie'] },
  doctor: { hair: 'short', clothes: 'coat', colour: 'white', second: 'blue' },
  worker: { hair: 'short', clothes: 'shirt', colour: 'orange', second: 'navy', hat: 'helmet' },
  thief: { hair: 'short', clothes: 'shirt', colour: 'white', second: 'coal', extra: ['stripes', 'mask'] },
  emperor: {
    hair: 'topknot',
    clothes: 'robe',
    colour: 'yellow',
    second: 'red',
    hat: 'imperial',
    extra: ['moustache'],
  },
  empress: { hair: 'updo', clothes: 'robe', colour: 'red', second: 'gold', extra: ['flower'] },
  fairy: { hair: 'updo', clothes: 'robe', colour: 'pink', second: 'white', extra: ['scarf'] },
  heroine: { hair: 'ponytail', clothes: 'robe', colour: 'crimson', second: 'coal' },
  archer: { hair: 'topknot', clothes: 'robe', colour: 'leaf', second: 'bark' },
  monk: { hair: 'none', clothes: 'robe', colour: 'amber', second: 'crimson' },
  prince: { hair: 'side', hairColour: 'brownHair', clothes: 'suit', colour: 'blue', hat: '👑' },
  princess: { hair: 'long', hairColour: 'amber', clothes: 'gown', colour: 'pink', hat: '👑' },
  bride: { hair: 'long', clothes: 'gown', colour: 'white', extra: ['flower'] },
  groom: { hair: 'side', clothes: 'suit', colour: 'coal', extra: ['tie'] },
  dog: { ...animal, fur: 'tan', muzzle: '#FFE3BF', ears: 'flop' },
  cat: { ...animal, fur: 'amber', muzzle: '#FFE9C4', ears: 'point' },
  wolf: { ...animal, fur: '#8F93AD', muzzle: '#E4E6F0', ears: 'point' },
  fox: { ...animal, fur: 'orange', muzzle: 'white', ears: 'point' },
  rabbit: { ...animal, fur: '#F7F3FA', muzzle: 'white', ears: 'long' },
  bear: { ...animal, fur: 'wood', muzzle: '#E3BC97', ears: 'round' },
  monkey: { ...animal, fur: 'bark', muzzle: '#F1C9A5', ears: 'side' },
  pig: { ...animal, fur: '#FFB3C1', muzzle: '#FF8FA6', ears: 'pig' },
  sheep: { ...animal, fur: '#FBE7D3', muzzle: '#FBE7D3', ears: 'wool' },
} as const satisfies Record<string, CastMember>;

/** The name of a member of the cast: a person (`'boy'`, `'empress'`) or an upright animal (`'dog'`). */
export type Who = keyof typeof cast;
