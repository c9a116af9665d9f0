import {
  animal,
  bubble,
  bust,
  card,
  chilled,
  draw,
  type Face,
  flame,
  group,
  type PersonOptions,
  panel,
  person,
  place,
  rect,
  row,
  sign,
  smoke,
  states,
  steam,
  word,
} from '#draw';

const shelf = rect(230, 16, 'wood', 6);
const potato = draw('🍠', 84);
const dragon = (face: Face) => animal('dinosaur', 236, { face }).flip();
/** Two who wait for the bus in the snow. Once it is warm, they hold their hands out to the dragon. */
const friends = (options: PersonOptions, draw: typeof person = person) =>
  group(
    draw('man', 300, options).ink().at(-60, 0),
    draw('lady', 282, { ...options, clothes: 'jumper', colour: 'purple', second: 'plum' })
      .ink()
      .at(56, -9),
  );

export const pictures = {
  customIcon: row([bust('man', 38), bust('lady', 38), animal('dinosaur', 74, { face: 'happy' })], 14),
  street: card(place('snow', 2600, 820, { ground: 0.5, colouring: 'evening' })),
  /** A rack of roast sweet potatoes. */
  stall: group(
    rect(214, 330, 'coal', 12),
    rect(186, 300, 'amber', 8).plain(),
    ...[30, -52, -134].map((y) => shelf.at(0, y)),
    sign('烤红薯').at(0, 204),
  ),
  steam: steam(76),
  /** The stall's board on the pavement. */
  board: group(
    ...[-36, 36].map((x) => rect(12, 150, 'bark', 5).at(x, -8)),
    panel(120, 112, 'lemon', 10).at(0, 20).ink(),
    draw('🍠', 56).ink().at(0, 40),
    word('烤红薯', 32).at(0, -10),
  ),
  potato1: potato,
  potato2: potato,
  potato3: potato,
  ...states({
    couple1: friends({}, chilled),
    couple2: friends({ face: 'sneeze', pose: 'coverMouth' }),
    couple3: friends({ face: 'happy', reach: { left: [-84, 9], right: [-47, -18] } }),
  }),
  ...states({
    man1: dragon('sad'),
    man2: dragon('pout'),
    man3: dragon('happy'),
  }),
  /** The fed dragon's breath. */
  blaze: flame(84),
  /** The dragon's stomach says: "Rumble". */
  rumble: bubble('咕噜噜…', 'middle'),
  /** "A bit warmer! Is there more?" */
  more: bubble('暖了一点！还有吗？', 'right'),
  /** "It's hot! Ice cream!" */
  tooHot: bubble('热得想吃冰', 'middle'),
  fart1: smoke(64, { colour: 'white' }),
  fart2: smoke(64, { colour: 'white' }),
  fart3: smoke(64, { colour: 'white' }),
};
