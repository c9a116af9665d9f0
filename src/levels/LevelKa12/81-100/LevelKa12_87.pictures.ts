import { button, card, draw, group, hearts, pair, panel, person, place, row, states, word } from '#draw';

const HEIGHT = 330;
const sum = word('一 + 一 = ？', 84);

export const pictures = {
  hills: card(place('hills', 510, 590, { ground: 0.4, colouring: 'morning' })),
  /** "One and one is …?" */
  title: group(panel(450, 130), sum),
  /** The signs of the sum, one above the other: together they are the character for "king". */
  solved: group(panel(450, 130, 'lemon'), row([word('一 + 一 =', 74), word('王', 100, { colour: 'red' })], 24)),
  ...states({
    man: person('dad', HEIGHT, { face: 'puzzled', pose: 'think' }),
    manCounting: person('dad', HEIGHT, { face: 'dizzy', pose: 'scratch' }),
    manHappy: person('dad', HEIGHT, { face: 'happy', pose: 'cheer' }),
  }),
  ...states({
    girl: person('lady', HEIGHT, { face: 'smile' }),
    womanGiggling: person('lady', HEIGHT, { face: 'happy', pose: 'coverMouth' }),
    womanHappy: person('lady', HEIGHT, { face: 'happy', pose: 'cheer' }),
  }),
  /** With a top hat on his head he gets a hug. */
  kiss: group(pair('dad', 'lady', HEIGHT, { pose: 'hug', left: { hat: '🎩' } }), hearts(90).at(130, 130)),
  book: draw('📕', 110),
  crown: draw('🎩', 110),
  button: button(150, 84, 'green', '确定'),
};
