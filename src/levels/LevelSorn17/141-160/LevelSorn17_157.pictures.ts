import {
  type Art,
  basket,
  bubble,
  type Colour,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  person,
  placeCard,
  states,
  stroke,
} from '#draw';

const both = (half: Art) => melt(half, half.flip());

/**
 * A cat with its paws at its cheeks. Upside down it is a dog: the paws are its ears, and the blaze on the forehead is
 * its muzzle, with nose and tongue.
 */
const head = (blaze: Art, ...catsOnly: readonly Art[]) =>
  melt(
    both(melt(fill('M52 -108L118 -172L126 -52Z', 'tan', 10), fill('M80 -104L110 -138L113 -82Z', 'blush', 4))),
    oval(270, 250, 'tan'),
    blaze,
    both(melt(oval(44, 46, 'white'), oval(28, 32, 'ink'), oval(9, 9, 'white').at(4, 0)).at(56, -8)),
    ...catsOnly,
    both(
      melt(oval(70, 150, 'wood'), stroke('M-11 -70V-50M11 -70V-50', 4, 'bark'))
        .turn(18)
        .at(128, -56)
        .ink(),
    ),
  )
    .ink()
    .crop(370, 370);

/** The dog's muzzle, which is a faint marking on the cat. */
const muzzle = (fur: Colour, tongue: Colour, nose: Colour) =>
  melt(
    oval(124, 104, fur).at(0, 66),
    fill('M-17 -86V-104Q0 -126 17 -104V-86Z', tongue, 2),
    stroke('M0 -50V-72M-40 -70Q-20 -100 0 -72Q20 -100 40 -70', 5, 'wood'),
    oval(42, 30, nose).at(0, 42),
  );

const catMuzzle = melt(
  fill('M-13 38H13L0 53Z', 'rose', 5),
  stroke('M0 53V62M-28 62Q-14 82 0 62Q14 82 28 62', 5, 'ink'),
  both(stroke('M42 46L92 36M42 58H92M42 70L86 82', 3.5, 'ink')),
);

const monkey = (face: Face) => person('monkey', 190, { face, pose: 'cheer' }).turn(180);
const owner = (face: Face, pose: 'salute' | 'cheer') => person('kid', 210, { face, pose });

export const pictures = {
  garden: placeCard('garden', 0.63),
  branch: group(stroke('M-250 -10Q-130 6 -10 -6', 20, 'bark'), draw('🌿', 54).turn(60).at(0, 4)),
  ...states({ monkey: monkey('sly'), monkeyLaughing: monkey('happy'), monkeyStartled: monkey('shock') }),
  ...states({ owner: owner('cry', 'salute'), ownerGlad: owner('happy', 'cheer') }),
  basketBack: basket(370, { handle: false, only: 'back' }).scale(1, 0.7),
  basketFront: basket(370, { handle: false, only: 'front' }).scale(1, 0.7),
  cat: head(muzzle('#FBC27E', '#F0A860', 'wood'), catMuzzle),
  dog: head(muzzle('paper', 'pink', 'bark'), stroke('M-74 46Q-56 58 -38 46M74 46Q56 58 38 46', 6, 'wood')),
  /** "What cat? I see no cat." */
  whatCat: bubble('哪儿有猫呀？', 'left'),
  /** "Huh? Now there is a cat!" */
  nowCat: bubble('咦？来了只猫！', 'left'),
  woof: bubble('汪！汪！', 'right'),
};
