import type { Colour } from '../palette';
import type { PersonOptions } from './options';

/** The shape of an animal's ears, which also chooses its snout: `side` is a monkey's, `wool` a sheep's. */
export type Ears = 'flop' | 'point' | 'long' | 'round' | 'wool' | 'pig' | 'side';

/** The shape of an animal's tail. */
export type Tail = 'thin' | 'bushy' | 'puff' | 'curl';

/** The usual appearance of a member of the cast. */
export interface CastMember extends PersonOptions {
  /** The proportions of the body. Default: `'man'`. */
  build?: 'child' | 'dwarf' | 'woman' | 'man';
  /** The colour of an animal's muzzle, belly and inner ears. */
  muzzle?: Colour;
  /** Makes the figure an animal. */
  ears?: Ears;
  tail?: Tail;
  whiskers?: boolean;
}

const child = { build: 'child' } as const;
const woman = { build: 'woman' } as const;
const animal = { build: 'child', hair: 'none', clothes: 'none' } as const;
const grey = { hairColour: 'hairGrey' } as const;
const brown = { hairColour: 'brownHair' } as const;

/** The people and animals that `person` can draw. */
export const cast = {
  boy: { ...child, hair: 'tuft', clothes: 'shorts', colour: 'blue', second: 'navy' },
  girl: { ...child, hair: 'pigtails', clothes: 'dress', colour: 'rose', extra: ['lashes'] },
  kid: { ...child, ...brown, hair: 'short', clothes: 'shorts', colour: 'lime', second: 'bark' },
  baby: { ...child, ...brown, hair: 'curl', clothes: 'pyjamas', colour: 'yellow', second: 'yellow' },

  woman: { ...woman, hair: 'long', clothes: 'dress', colour: 'purple', extra: ['earrings'] },
  lady: { ...woman, ...brown, hair: 'bob', clothes: 'dress', colour: 'orange', extra: ['earrings'] },
  mum: { ...woman, ...brown, hair: 'bun', clothes: 'skirt', colour: 'pink', second: 'teal' },
  singer: { ...woman, hair: 'wavy', hairColour: '#C8552B', clothes: 'dress', colour: 'green', extra: ['earrings'] },
  clerk: { ...woman, hair: 'bob', clothes: 'skirt', colour: 'white', second: 'navy', extra: ['earrings'] },
  jogger: { ...woman, hair: 'ponytail', skin: '#E9B48C', clothes: 'jumper', colour: 'cyan', second: 'plum' },
  auntie: {
    ...woman,
    hair: 'curly',
    hairColour: 'plum',
    clothes: 'skirt',
    colour: 'red',
    second: 'coal',
    extra: ['belly', 'earrings'],
  },
  grandma: {
    ...woman,
    ...grey,
    hair: 'bun',
    clothes: 'skirt',
    colour: 'purple',
    second: 'plum',
    extra: ['glasses', 'wrinkles', 'belly'],
  },
  teacher: { ...woman, hair: 'bun', clothes: 'suit', colour: 'navy', extra: ['glasses'] },
  nurse: { ...woman, ...brown, hair: 'bob', clothes: 'dress', colour: '#FFC2DA', hat: 'nurse' },

  man: { hair: 'side', clothes: 'shirt', colour: 'teal', second: 'coal' },
  dad: { ...brown, hair: 'short', clothes: 'jumper', colour: 'red', second: 'navy', extra: ['glasses'] },
  neighbour: { hair: 'curly', skin: '#D9A074', clothes: 'jumper', colour: 'yellow', second: 'teal' },
  uncle: { hair: 'balding', clothes: 'vest', colour: 'white', second: 'navy', extra: ['moustache', 'belly'] },
  grandpa: {
    ...grey,
    hair: 'balding',
    clothes: 'shirt',
    colour: 'tan',
    second: 'bark',
    extra: ['moustache', 'glasses', 'wrinkles'],
  },
  boss: { hair: 'side', clothes: 'suit', colour: 'stone', extra: ['tie', 'belly'] },
  doctor: { hair: 'short', clothes: 'coat', colour: 'white', second: 'blue' },
  worker: { hair: 'short', clothes: 'dungarees', colour: 'orange', second: 'navy', hat: 'helmet' },
  farmer: { ...brown, hair: 'short', clothes: 'dungarees', colour: 'white', second: 'leaf', hat: 'straw' },
  cook: {
    hair: 'short',
    clothes: 'uniform',
    colour: 'white',
    second: 'stone',
    hat: 'chef',
    extra: ['moustache', 'belly'],
  },
  police: {
    hair: 'short',
    clothes: 'uniform',
    colour: 'blue',
    second: '#2B4A8B',
    hat: 'police',
    extra: ['tie', 'badge'],
  },
  soldier: { hair: 'short', clothes: 'uniform', colour: '#7FA348', second: '#5F8238', hat: 'army' },
  astronaut: { ...brown, hair: 'short', clothes: 'spacesuit', colour: 'white', second: 'white', hat: 'space' },
  thief: { hair: 'short', clothes: 'jumper', colour: 'white', second: 'coal', extra: ['stripes', 'mask'] },

  santa: {
    hair: 'short',
    hairColour: 'white',
    clothes: 'furs',
    colour: 'red',
    second: 'red',
    hat: 'santa',
    extra: ['beard', 'moustache', 'belly'],
  },
  dwarf: {
    build: 'dwarf',
    hair: 'short',
    hairColour: '#D9722E',
    clothes: 'uniform',
    colour: 'green',
    second: 'bark',
    hat: 'pointed',
    extra: ['beard', 'moustache', 'belly'],
  },
  emperor: { hair: 'topknot', clothes: 'robe', colour: 'yellow', second: 'red', hat: 'imperial', extra: ['moustache'] },
  empress: { ...woman, hair: 'updo', clothes: 'robe', colour: 'red', second: 'gold', extra: ['flower'] },
  fairy: { ...woman, hair: 'updo', clothes: 'robe', colour: 'pink', second: 'white', extra: ['scarf'] },
  heroine: { ...woman, hair: 'ponytail', clothes: 'robe', colour: 'crimson', second: 'coal' },
  archer: { hair: 'topknot', clothes: 'robe', colour: 'leaf', second: 'bark' },
  monk: { hair: 'none', clothes: 'robe', colour: 'amber', second: 'crimson' },
  prince: { ...brown, hair: 'side', clothes: 'suit', colour: 'blue', second: 'white', hat: '👑' },
  princess: { ...woman, hair: 'wavy', hairColour: 'amber', clothes: 'gown', colour: 'pink', hat: '👑' },
  bride: { ...woman, hair: 'bun', clothes: 'gown', colour: 'white', hat: 'veil', extra: ['flower', 'earrings'] },
  groom: { hair: 'side', clothes: 'suit', colour: '#4B4A6B', second: '#4B4A6B', extra: ['tie'] },

  dog: { ...animal, skin: 'tan', muzzle: '#FFE3BF', ears: 'flop', tail: 'thin' },
  cat: { ...animal, skin: 'amber', muzzle: '#FFE9C4', ears: 'point', tail: 'thin', whiskers: true },
  wolf: { ...animal, skin: '#8F93AD', muzzle: '#E4E6F0', ears: 'point', tail: 'bushy' },
  fox: { ...animal, skin: 'orange', muzzle: 'white', ears: 'point', tail: 'bushy' },
  rabbit: { ...animal, skin: '#F7F3FA', muzzle: 'white', ears: 'long', tail: 'puff', whiskers: true },
  bear: { ...animal, skin: 'wood', muzzle: '#E3BC97', ears: 'round' },
  monkey: { ...animal, skin: 'bark', muzzle: '#F1C9A5', ears: 'side', tail: 'thin' },
  pig: { ...animal, skin: '#FFB3C1', muzzle: '#FF8FA6', ears: 'pig', tail: 'curl' },
  sheep: { ...animal, skin: '#FBE7D3', muzzle: '#FBE7D3', ears: 'wool' },
} as const satisfies Record<string, CastMember>;

/** The name of a member of the cast: a person (`'boy'`, `'empress'`) or an upright animal (`'dog'`). */
export type Who = keyof typeof cast;
