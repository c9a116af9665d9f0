import {
  type AnimalKind,
  type Art,
  animal,
  bubble,
  draw,
  type Face,
  group,
  hearts,
  panel,
  placeCard,
  ring,
  states,
  stroke,
} from '#draw';

/** A mother and her baby, on a card with room for a mark in the lower right corner. */
const family = (...figures: Art[]) => group(panel(228, 262, 'paper', 20), ...figures);
const pairOf = (kind: AnimalKind, height: number, face: Face = 'smile') =>
  family(
    animal(kind, height, { face }).ink().at(24, 34),
    animal(kind, height * 0.5, { face, open: true })
      .ink()
      .at(-62, -66),
  );

/** Her baby is a picture of its own. */
const whaleMother = (face: Face) => family(animal('whale', 92, { face }).ink().at(8, 52));

export const pictures = {
  nursery: placeCard('beach', { ground: 0.5 }),
  ...states({ people1: whaleMother('smile'), refusing1: whaleMother('worry') }),
  ...states({
    whaleBaby: animal('whale', 180, { open: true }).flip(),
    whaleBabyFull: animal('whale', 180, { face: 'happy' }).flip(),
  }),
  /** "Burp! Has mum shrunk?" */
  burp: bubble('嗝！妈妈变小了？', 'left'),
  ...states({ people2: pairOf('penguin', 150), refusing2: pairOf('penguin', 150, 'sick') }),
  ...states({ people3: pairOf('tortoise', 90), refusing3: pairOf('tortoise', 90, 'sick') }),
  ...states({ people4: pairOf('duck', 146), refusing4: pairOf('duck', 146, 'sick') }),
  /** The little whale's bottle. */
  milk: group(draw('🍼', 66).turn(-30).ink().at(-4, -46), hearts(46).at(-84, 10)),
  case: ring(70, 70, 6, 'grey', 14),
  // The marks, with a margin for the finger.
  right: stroke('M-26 2L-8 22L28 -22', 17, 'green').ink().pad(10),
  wrong: stroke('M-22 -22L22 22M22 -22L-22 22', 17, 'red').ink().pad(10),
  tray: panel(440, 112, 'white', 24),
};
