import type { Art } from '../art';
import type { Point } from '../box';
import type { Drawing } from '../draw';
import type { Colour } from '../palette';

/**
 * A figure's expression. `blink` is `smile` with shut eyes, `talk` is `smile` with an open mouth. `happy` laughs, `cry`
 * wails, `pout` has one silent tear, `strain` grits its teeth, `sick` turns green and `furious` red, `freeze` pale with
 * a red nose, `hot` sweats and pants, `wow` has stars in its eyes, `yum` licks its lips, `chew` has full cheeks.
 * `mouthless` is `smile` without the mouth; `none` is a blank face, without glasses, beard or mask either.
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
  | 'blink'
  | 'talk'
  | 'smug'
  | 'dizzy'
  | 'sneeze'
  | 'freeze'
  | 'scared'
  | 'furious'
  | 'puzzled'
  | 'bored'
  | 'yawn'
  | 'wow'
  | 'yum'
  | 'chew'
  | 'kiss'
  | 'mouthless'
  | 'none';

/**
 * A pose seen from the front. `wave`, `point`, `give`, `think` and `salute` use the arm on the right of the picture.
 * `hips` has its hands on its hips, `carry` before its belly, `back` behind its back; `fold` folds its arms. `cheer` is
 * each member's own joy, or raised arms for a figure that holds something or is unhappy. `lift` raises both arms, `hug`
 * spreads them, `bow` holds them close. `sit` is on the ground and shows the soles; `seated` is for a chair or sofa,
 * and `desk` is `seated` with the forearms on a table. `lie` has its head on the left.
 *
 * `hop`, `pump` (a fist), `dance`, `cheeks` (both hands on them), `thank` (a hand on the heart), `wide` (arms) and
 * `clasp` are joys; `droop`, `wring` and `wipe` are sorrows; `startle`, `gasp` and `scratch` are wonders.
 */
export type FrontPose =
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
  | 'back'
  | 'fold'
  | 'think'
  | 'salute'
  | 'coverMouth'
  | 'coverEyes'
  | 'coverEars'
  | 'seated'
  | 'desk'
  | 'lie'
  | 'fall'
  | 'hop'
  | 'pump'
  | 'dance'
  | 'cheeks'
  | 'thank'
  | 'wide'
  | 'clasp'
  | 'droop'
  | 'wring'
  | 'wipe'
  | 'startle'
  | 'gasp'
  | 'scratch';

/** A pose seen from the side, facing right; `flip()` the figure to face left. `side` stands still. */
export type SidePose =
  'side' | 'sideWalk' | 'sideRun' | 'sideGive' | 'sideSeated' | 'sneak' | 'push' | 'kneel' | 'kick' | 'swim';

/** The position of a figure's body, arms and legs. */
export type Pose = FrontPose | SidePose;

/** Where a figure looks, in the picture before any `flip()`. */
export type Look = 'left' | 'right' | 'up' | 'down';

/**
 * A hairstyle. `side` has a side parting, `tuft` a spiky fringe, `updo` is pinned up with a blossom, `curl` is a baby's
 * one lock, `none` is bald.
 */
export type Hair =
  | 'short'
  | 'tuft'
  | 'side'
  | 'curly'
  | 'long'
  | 'wavy'
  | 'bob'
  | 'pigtails'
  | 'bun'
  | 'ponytail'
  | 'updo'
  | 'topknot'
  | 'balding'
  | 'curl'
  | 'none';

/**
 * What a figure wears. `shirt` comes with long trousers, `shorts` with a T-shirt. `robe` and `gown` reach the feet,
 * `skirt` comes with a blouse, `coat` is a doctor's coat, `vest` has no sleeves, `trunks` is a striped swimsuit with a
 * top, `furs` is Santa's suit. `none` is for animals: a person gets the swimsuit.
 */
export type Clothes =
  | 'shirt'
  | 'shorts'
  | 'dress'
  | 'suit'
  | 'robe'
  | 'gown'
  | 'coat'
  | 'vest'
  | 'trunks'
  | 'pyjamas'
  | 'skirt'
  | 'jumper'
  | 'dungarees'
  | 'uniform'
  | 'furs'
  | 'spacesuit'
  | 'none';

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
  | 'beads'
  | 'lashes'
  | 'earrings'
  | 'sunglasses'
  | 'wrinkles';

/** One of the kit's own hats, or any `Drawing` to put on the head: `'👑'`, `'🎩'`, `'🎓'`. */
export type Hat =
  | 'imperial'
  | 'helmet'
  | 'cap'
  | 'chef'
  | 'straw'
  | 'santa'
  | 'pointed'
  | 'police'
  | 'army'
  | 'nurse'
  | 'space'
  | 'veil'
  | Drawing;

/**
 * The parts of a figure that can be left out. `beard` includes the moustache, `held` is the thing in the hand, and
 * `backHair` is the loose hair or veil that hangs behind the shoulders.
 */
export type LoosePart =
  | 'head'
  | 'tail'
  | 'hair'
  | 'backHair'
  | 'hat'
  | 'eyes'
  | 'brows'
  | 'mouth'
  | 'glasses'
  | 'beard'
  | 'shoes'
  | 'leftArm'
  | 'rightArm'
  | 'held';

/**
 * The parts of a figure that can be drawn alone. `head` includes hair and hat, `body` is all the rest. `clothes` are
 * `top` (with sleeves) and `bottom` (trousers or skirt) together. Left and right are those of the picture.
 */
export type Part = LoosePart | 'body' | 'clothes' | 'top' | 'bottom';

/** Changes to a member of the cast. The members' own hair, clothes and colours are listed in cast.ts. */
export interface PersonOptions {
  /** The expression. Default: `'smile'`. */
  face?: Face;
  /**
   * The position of body, arms and legs. `'stand'` is straight and still. Default: at ease, or as the member of the
   * cast does with this face: see moods.ts.
   */
  pose?: Pose;
  /** The frame of `sideWalk` and `sideRun`, from 0 to 3; higher numbers go round again. Default: 0. */
  step?: number;
  /**
   * Points for the hands to reach, in design units from the figure's origin. Left and right are those of the picture.
   * An arm bends for a near point and stretches for a far one. Default: the hands of the pose.
   */
  reach?: { left?: Point; right?: Point };
  /** Turns the head to the right of the picture. Default: true in poses seen from the side. */
  turned?: boolean;
  /** Tilts the head clockwise, in degrees. Default: that of the pose, mostly 0. */
  tilt?: number;
  /** Turns eyes and face this way. Default: that of the pose, mostly straight at the viewer. */
  look?: Look;
  /** Leans the figure clockwise about its feet, in degrees. Default: that of the pose, mostly 0. */
  lean?: number;
  /** The colour of the skin, or of an animal's fur. Default: the cast member's own. */
  skin?: Colour;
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
  /**
   * A thing to hold in the hand on the right of the picture, and in both hands where they meet, as in `carry`. An emoji
   * is drawn two thirds as large as the head; an `Art` keeps its size. The hand closes round the spot `grip` or
   * `handle` of an `Art`, and takes one without by its edge. Default: none.
   */
  hold?: Drawing | Art;
  /** A thing to hold in the hand on the left of the picture, like `hold`. Default: none. */
  holdLeft?: Drawing | Art;
  /** Details to add to those that the cast member has anyway. */
  extra?: readonly Extra[];
  /** Draws only this part, with the size and position that it has on the figure. Default: the whole figure. */
  only?: Part;
  /** Parts to leave out, so that a level can lay them over the figure as pictures of their own. Default: none. */
  without?: readonly LoosePart[];
}
