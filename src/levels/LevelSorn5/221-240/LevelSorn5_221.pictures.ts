import {
  bubble,
  bust,
  card,
  draw,
  group,
  hearts,
  pair,
  person,
  place,
  rect,
  row,
  sign,
  smoke,
  states,
  steam,
} from '#draw';

const shelf = rect(230, 16, 'wood', 6);
const potato = draw('🍠', 84);

export const pictures = {
  customIcon: row([bust('dad', 62), bust('lady', 62), bust('uncle', 62)], 18),
  street: card(place('street', 2600, 820, { ground: 0.5, colouring: 'evening' })),
  /** A rack of roast sweet potatoes. */
  stall: group(
    rect(214, 330, 'coal', 12),
    rect(186, 300, 'amber', 8).plain(),
    ...[30, -52, -134].map((y) => shelf.at(0, y)),
    sign('烤红薯').at(0, 204),
  ),
  steam: steam(90),
  potato1: potato,
  potato2: potato,
  potato3: potato,
  ...states({
    couple1: group(pair('dad', 'lady', 345, { left: { face: 'love' } }), hearts(60).at(0, 120)),
    couple2: group(pair('dad', 'lady', 345, { pose: 'hug' }), hearts(60).at(0, 190)),
    couple3: group(
      person('dad', 345, { face: 'sick', pose: 'coverMouth' }).ink().at(-75, 0),
      person('lady', 345, { face: 'sick', pose: 'coverMouth' }).ink().at(75, 0),
    ),
  }),
  ...states({
    man1: person('uncle', 312, { face: 'sad', pose: 'carry' }),
    man2: person('uncle', 312, { face: 'pout', pose: 'fold' }),
    man3: person('uncle', 312, { face: 'smug', pose: 'hips' }),
  }),
  /** His stomach says: "Rumble". */
  rumble: bubble('咕噜噜…', 'middle'),
  /** "Do you smell something?" */
  whiff: bubble('好像有点味儿？', 'right'),
  fart1: smoke(70, { colour: 'lime' }),
  fart2: smoke(95, { colour: 'lime' }),
  fart3: smoke(120, { colour: 'lime' }),
};
