import {
  bubble,
  type Colour,
  darker,
  draw,
  group,
  house,
  lighter,
  melt,
  person,
  placeCard,
  rect,
  ring,
  smoke,
  states,
  steps,
  word,
} from '#draw';

/** An old block of flats, marked for demolition; and what is left of it. */
function block(colour: Colour, floors: number) {
  const height = floors * 66 + 60;
  const windows = steps(1, floors, 1).flatMap((floor) =>
    [-22, 22].map((x) => rect(26, 32, floor % 2 ? 'ice' : 'night', 3).at(x, height - 66 * floor + 16)),
  );
  const standing = melt(
    rect(92, height, colour, 4).at(0, height / 2),
    rect(92, 14, darker(colour)).at(0, height - 7),
    ...windows,
    rect(28, 44, 'wood', 3).at(0, 22),
    ring(50, 50, 5, 'red').at(0, 78),
    word('拆', 30, { colour: 'red' }).at(0, 78),
  );
  const bricks = [-34, -12, 12, 34, -22, 2, 24, -8, 12].map((x, i) =>
    rect(26, 18, i % 2 ? colour : lighter(colour), 3)
      .turn((i % 3) * 12 - 12)
      .at(x, 10 + 17 * (i > 6 ? 2 : i > 3 ? 1 : 0)),
  );
  return [standing, group(smoke(90).at(0, 62).plain().fade(0.8), ...bricks.map((brick) => brick.ink()))] as const;
}

const [house1, rubble1] = block('amber', 6);
const [house2, rubble2] = block('pink', 5);
const [house3, rubble3] = block('lime', 6);
const [house4, rubble4] = block('cyan', 5);

export const pictures = {
  hills: placeCard('hills', { ground: 0.36 }),
  ...states({ house_1_1: house1, house_1_2: rubble1 }),
  ...states({ house_2_1: house2, house_2_2: rubble2 }),
  ...states({ house_3_1: house3, house_3_2: rubble3 }),
  ...states({ house_4_1: house4, house_4_2: rubble4 }),
  hut: house(112),
  ...states({
    foremanAghast: person('bear', 230, { face: 'shock', pose: 'gasp', hat: 'helmet' }),
    foreman: person('bear', 230, { face: 'worry', pose: 'shrug', hat: 'helmet' }),
    foremanCheering: person('bear', 230, { face: 'happy', pose: 'cheer', hat: 'helmet' }),
    foremanTreated: person('bear', 230, { face: 'yum', hat: 'helmet', hold: draw('🍯', 84) }),
  }),
  ...states({
    /** "The money is enough for one push!" */
    budget: bubble('钱只够推一下！'),
    /** "That's MY office!" */
    myHut: bubble('那是我办公室！'),
    saved: bubble('哗啦啦，真省钱！'),
    /** "What's left buys honey!" */
    honey: bubble('省下的买蜂蜜！'),
  }),
};
