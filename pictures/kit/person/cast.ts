import type { Drawing } from '../draw';
import type { Colour } from '../palette';

export type Face =
  | 'smile'
  | 'happy'
  | 'calm'
  | 'sad'
  | 'cry'
  | 'pout'
  | 'angry'
  | 'shock'
  | 'sleep'
  | 'wink'
  | 'love'
  | 'strain'
  | 'worry'
  | 'sick'
  | 'hot'
  | 'sly'
  | 'shy'
  | 'whistle'
  | 'mouthless'
  | 'none';

export type Pose =
  | 'stand'
  | 'wave'
  | 'cheer'
  | 'hips'
  | 'shrug'
  | 'point'
  | 'give'
  | 'carry'
  | 'lift'
  | 'run'
  | 'walk'
  | 'sit'
  | 'jump'
  | 'bow'
  | 'hug'
  | 'back';

export type Hair =
  | 'short'
  | 'tuft'
  | 'side'
  | 'curly'
  | 'long'
  | 'bob'
  | 'pigtails'
  | 'bun'
  | 'ponytail'
  | 'updo'
  | 'topknot'
  | 'balding'
  | 'none';

export type Clothes =
  'shirt' | 'shorts' | 'dress' | 'suit' | 'robe' | 'gown' | 'coat' | 'vest' | 'trunks' | 'pyjamas' | 'none';

export type Extra =
  | 'glasses'
  | 'moustache'
  | 'beard'
  | 'tie'
  | 'apron'
  | 'belly'
  | 'scarf'
  | 'stripes'
  | 'flower'
  | 'darkEyes'
  | 'spots'
  | 'mask'
  | 'badge'
  | 'beads';

/** A hat of the house, or a drawing on the head: `👑`, `🎩`, `🎓`. */
export type Hat = 'imperial' | 'helmet' | 'cap' | 'chef' | 'straw' | Drawing;

export interface Look {
  face?: Face;
  pose?: Pose;
  hair?: Hair;
  hairColour?: Colour;
  clothes?: Clothes;
  colour?: Colour;
  /** Trousers, shorts, belt. */
  second?: Colour;
  hat?: Hat;
  /** A drawing in the right hand of the picture. */
  hold?: Drawing;
  extra?: readonly Extra[];
  /** Only this part, in the place and size it has on the whole figure. */
  only?: 'head' | 'body' | 'hair' | 'hat';
}

export type Ears = 'flop' | 'point' | 'long' | 'round' | 'wool' | 'pig' | 'side';

/** What a figure always looks like. Animals have fur and ears; a child has a shorter body. */
export interface Member extends Look {
  child?: boolean;
  fur?: Colour;
  muzzle?: Colour;
  ears?: Ears;
}

const animal = { child: true, hair: 'none', clothes: 'none' } as const;

/** The cast: who plays in the game, and how they always look. */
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
} as const satisfies Record<string, Member>;

export type Who = keyof typeof cast;
