import type { Drawing } from '../draw';
import type { Colour } from '../palette';

/**
 * A figure's expression. `happy` laughs with an open mouth, `cry` wails, `pout` has one silent tear, `strain` grits its
 * teeth, `sick` turns green, `hot` sweats and pants. `mouthless` is `smile` without the mouth; `none` is a blank face,
 * without glasses, beard or mask either.
 */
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

/**
 * The position of a figure's arms and legs; the figure always faces the viewer. `wave`, `point` and `give` use the arm
 * on the right of the picture. `hips` has its hands on its hips, `carry` before its belly, `back` behind its back.
 * `cheer` and `lift` raise both arms, `hug` spreads them, `bow` holds them close. `sit` shows the soles.
 */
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

/**
 * A hairstyle. `side` has a side parting, `tuft` a spiky fringe, `updo` is pinned up with a blossom, `none` is bald.
 */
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

/**
 * What a figure wears. `shirt` comes with long trousers, `shorts` with a T-shirt. `robe` and `gown` reach the feet,
 * `coat` is a doctor's coat, `vest` has no sleeves, `trunks` are for swimming. `none` is for animals.
 */
export type Clothes =
  'shirt' | 'shorts' | 'dress' | 'suit' | 'robe' | 'gown' | 'coat' | 'vest' | 'trunks' | 'pyjamas' | 'none';

/**
 * A detail added to a figure. `belly` makes it stout, `scarf` is a fairy's floating ribbon, `stripes` are on the shirt,
 * `flower` is in the hair, `darkEyes` are tired rings, `spots` are on the face, `mask` is a burglar's.
 */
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

/** One of the kit's own hats, or any `Drawing` to put on the head: `'👑'`, `'🎩'`, `'🎓'`. */
export type Hat = 'imperial' | 'helmet' | 'cap' | 'chef' | 'straw' | Drawing;

/** Changes to a member of the cast. The members' own hair, clothes and colours are listed in cast.ts. */
export interface PersonOptions {
  /** The expression. Default: `'smile'`. */
  face?: Face;
  /** The position of arms and legs. Default: `'stand'`. */
  pose?: Pose;
  /** The hairstyle. Default: the cast member's own. */
  hair?: Hair;
  /** The colour of the hair. Default: the cast member's own, mostly `'hair'` (dark brown). */
  hairColour?: Colour;
  /** The kind of clothes. Default: the cast member's own. */
  clothes?: Clothes;
  /** The main colour of the clothes. Default: the cast member's own. */
  colour?: Colour;
  /** The colour of trousers, shorts and a cap, and of a robe's belt and collar. Default: the cast member's own. */
  second?: Colour;
  /** A hat. Default: the cast member's own; most have none. */
  hat?: Hat;
  /** A drawing to hold in the hand on the right of the picture, two thirds as large as the head. Default: none. */
  hold?: Drawing;
  /** Details to add to those that the cast member has anyway. */
  extra?: readonly Extra[];
  /**
   * Draws only this part, with the size and position that it has on the standing figure. `'head'` includes hair and
   * hat. Default: the whole figure.
   */
  only?: 'head' | 'body' | 'hair' | 'hat';
}
