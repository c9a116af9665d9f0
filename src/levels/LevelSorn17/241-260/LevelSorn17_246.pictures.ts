/*
 * Draws a robed, white-bearded figure rising from river foam, a child, two shiny buttons with a
 * plainer one for skipping, and exercise books in several colours. Figures, books and shiny
 * buttons come from builders, so their variants differ only in what is passed in.
 */
import {
  bubble,
  type Colour,
  type Face,
  foam,
  group,
  lighter,
  melt,
  panel,
  person,
  placeCard,
  rect,
  sparkles,
  states,
  stroke,
  word,
} from '#draw';

/**
 * The foam comes after the person and so covers the lower end of the robe.
 */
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

/**
 * All measures follow from `size`: 90 gives a cover of 90 by 108 with a spine 9 wide at x -39.6,
 * and 150 keeps the same proportions.
 */
const exerciseBook = (colour: Colour, size: number) =>
  melt(
    rect(size, size * 1.2, colour, 8),
    rect(size * 0.1, size * 1.2, 'navy', 4).at(-size * 0.44, 0),
    word('作业', size * 0.36),
  ).ink();

/**
 * The streak of light has fixed coordinates that suit a panel of 170 by 100.
 */
const shiny = (caption: string, colour: Colour) =>
  group(panel(170, 100, colour), stroke('M-62 -32H-20', 6, lighter(colour, 0.7)), word(caption, 40));

export const pictures = {
  river: placeCard('river', { ground: 0.45 }),
  ...states({ godAsking: god('smile'), godDoubting: god('bored'), godPleased: god('happy') }),
  bt1: shiny('金按钮', 'gold'),
  bt2: shiny('银按钮', 'silver'),
  skip: group(panel(146, 84, 'tan'), word('跳过', 40)),
  sparkles: sparkles(70),
  homework: exerciseBook('white', 90),
  /** Three times as much as he had thrown in. */
  goldHomework: group(
    exerciseBook('white', 150).at(20, 60),
    exerciseBook('silver', 150).at(0, 20),
    exerciseBook('gold', 150).at(-20, -20),
  ),
  ...states({
    boy: person('kid', 220, { face: 'wow' }),
    boyBlushing: person('kid', 220, { face: 'shy', pose: 'back' }),
    boyCheering: person('kid', 220, { face: 'happy', pose: 'lift' }),
    boyShocked: person('kid', 220, { face: 'shock', pose: 'lift' }),
  }),
  /** "Is that really yours?" */
  really: bubble('真是你掉的？', 'middle'),
  /** "I've fished everything out!" */
  allOut: bubble('掉的我都捞上来了！', 'middle'),
  /** "Your homework, in three copies!" */
  homeworkToo: bubble('作业还你三份！', 'middle'),
  /** "An honest child! Take them all." */
  honest: bubble('真诚实，都送你！', 'middle'),
};
