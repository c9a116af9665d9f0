import { bubble, draw, group, lastWord, type PersonOptions, person, placeCard, states, word } from '#draw';

const woman = (options: PersonOptions) => person('woman', 420, { clothes: 'jumper', colour: 'lilac', ...options });
/** She puts her summer hat on at last. */
const cheering = woman({ face: 'happy', pose: 'cheer' });

export const pictures = {
  winter: placeCard('snow', { ground: 0.44 }),
  spring: placeCard('garden', { ground: 0.44 }),
  flake: draw('❄️', 54).plain(),
  ...states({
    girl: woman({ face: 'calm' }),
    womanSneezing: woman({ face: 'sneeze', pose: 'fold' }),
    womanFreezing: woman({ face: 'freeze', pose: 'fold' }),
    womanHappy: group(
      cheering.ink(),
      draw('👒', 165)
        .at(...cheering.spot('top'))
        .at(0, 6),
    ),
    coat1: woman({ clothes: 'coat', colour: 'red', second: 'navy', only: 'clothes' }).crop(420, 326, 0, 47),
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
