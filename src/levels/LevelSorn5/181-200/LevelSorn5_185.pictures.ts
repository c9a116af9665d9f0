/*
 * Draws the artwork for a corridor with two hotel rooms: doors, signs, number plates, a guest, a
 * sleeping bear and their speech bubbles. The level's scene picks these drawings by their key in
 * `pictures`, so a key renamed here must be renamed there too. Drawings that stand in for one
 * another are bundled with `states`.
 */
import {
  bubble,
  clock,
  doorLeaf,
  draw,
  type Face,
  group,
  oval,
  panel,
  person,
  placeCard,
  rect,
  sign,
  states,
  word,
  zzz,
} from '#draw';

const numberPlate = (number: string) => group(panel(130, 84, 'white', 14), word(number, 54));
const guest = (face: Face, pose: 'hips' | 'cheer') =>
  group(draw('🧳', 110).at(-96, -86), person('boss', 270, { face, pose }));

/**
 * The dark opening in `doorBG` and both door leaves measure 156 by 318, so a shut door covers it
 * exactly.
 */
export const pictures = {
  corridor: placeCard('room', { colouring: 'pink' }),
  /** A doorway. */
  doorBG: group(rect(182, 336, 'bark', 8), rect(156, 318, 'night')),
  ...states({
    door1: group(
      rect(156, 318, 'tan', 4),
      rect(112, 100, 'wood', 8).at(0, -85),
      rect(112, 100, 'wood', 8).at(0, 85),
      oval(18, 18, 'gold').at(58, -8),
    ),
    door2: doorLeaf(156, 318, 'tan'),
  }),
  ...states({
    bear: person('bear', 215, { face: 'sleep', clothes: 'pyjamas' }),
    bearPuzzled: person('bear', 215, { face: 'puzzled', pose: 'scratch', clothes: 'pyjamas', look: 'up' }),
  }),
  /** "Taken" and "free". */
  sign1: sign('有人', { colour: 'pink' }).scale(0.8),
  sign2: sign('空房', { colour: 'lime' }).scale(0.8),
  key: draw('🔑', 74),
  clock: clock(104),
  snores: zzz(110),
  ...states({
    man: guest('pout', 'hips'),
    manHappy: guest('happy', 'cheer').at(-18, 0),
  }),
  /** "There's somebody snoring in there!" */
  ...states({
    refusal: bubble('那间有人在打呼噜！', 'right'),
    /** "I only sleep in 701!" */
    only701: bubble('我非701不睡！', 'right'),
  }),
  /** "Eh? I have moved house in my sleep?" */
  moved: bubble('咦？我睡着觉\n就搬家了？', 'left'),
  num701: numberPlate('701'),
  num702: numberPlate('702'),
};
