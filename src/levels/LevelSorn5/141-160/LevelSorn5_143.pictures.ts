import { bubble, cardLayer, draw, group, lastWord, type PersonOptions, person, placeCard, states, word } from '#draw';

const woman = (options: PersonOptions) => person('woman', 420, { clothes: 'jumper', colour: 'lilac', ...options });
/** She puts her summer hat on at last. */
const cheering = woman({ face: 'happy', pose: 'cheer' });
const flakes = [
  [-200, 60, 40],
  [-120, 190, 54],
  [-20, 110, 38],
  [90, 200, 46],
  [190, 90, 56],
  [140, -60, 36],
  [-190, -90, 46],
] as const;

export const pictures = {
  winter: placeCard('snow', { ground: 0.44 }),
  spring: placeCard('garden', { ground: 0.44 }),
  snowfall: cardLayer(...flakes.map(([x, y, size]) => draw('❄️', size).at(x, y))),
  ...states({
    girl: woman({ face: 'calm' }),
    womanFreezing: woman({ face: 'freeze', pose: 'fold' }),
    womanHappy: group(
      cheering.ink(),
      draw('👒', 165)
        .at(...cheering.spot('top'))
        .at(0, 6),
    ),
    coat1: woman({ clothes: 'coat', colour: 'red', second: 'navy', only: 'clothes' }),
    coat2: draw('🧣', 84)
      .at(...woman({}).spot('neck'))
      .at(0, -22),
  }),
  /** What she would wear in summer. */
  bikini: draw('👒', 130),
  /** "Winter hasn't gone far yet!" */
  stillHere: bubble('冬天还没走远呢！'),
  // The question: "How do you chase away" and "winter?".
  text1: word('怎样才能赶走', 44, { colour: 'white' }),
  text2: lastWord(98, 76, '冬天', 44),
};
