import {
  bubble,
  type Colour,
  type Face,
  foam,
  group,
  lighter,
  panel,
  person,
  placeCard,
  sparkles,
  states,
  stroke,
  word,
} from '#draw';

const god = (face: Face) =>
  group(
    person('grandpa', 500, {
      face,
      clothes: 'robe',
      colour: 'cyan',
      second: 'navy',
      hair: 'topknot',
      hairColour: 'white',
      extra: ['beard'],
      without: ['glasses'],
      reach: { left: [-145, -45], right: [145, -45] },
    }),
    foam(290).at(0, -225),
  );

const shiny = (caption: string, colour: Colour) =>
  group(panel(170, 100, colour), stroke('M-62 -32H-20', 6, lighter(colour, 0.7)), word(caption, 40));

export const pictures = {
  river: placeCard('river', { ground: 0.45 }),
  ...states({ godAsking: god('smile'), godDoubting: god('bored'), godPleased: god('happy') }),
  bt1: shiny('金按钮', 'gold'),
  bt2: shiny('银按钮', 'silver'),
  skip: group(panel(146, 84, 'tan'), word('跳过', 40)),
  sparkles: sparkles(70),
  ...states({
    boy: person('kid', 220, { face: 'wow' }),
    boyBlushing: person('kid', 220, { face: 'shy', pose: 'back' }),
    boyCheering: person('kid', 220, { face: 'happy', pose: 'lift' }),
  }),
  /** "Is that really yours?" */
  really: bubble('真是你掉的？', 'middle'),
  /** "I've fished everything out!" */
  allOut: bubble('掉的我都捞上来了！', 'middle'),
  /** "An honest child! Take them all." */
  honest: bubble('真诚实，都送你！', 'middle'),
};
