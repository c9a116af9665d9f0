import { type Art, bubble, card, dizzyStars, draw, group, person, place, states, stroke, tree, withFace } from '#draw';

const apple = draw('🍎', 62);
const dizzyWolf = person('wolf', 330, { pose: 'sit', face: 'dizzy' });

const accident = (hitTree: Art) => group(hitTree.at(-60, 110), dizzyWolf.ink().at(20, 0), dizzyStars(170).at(20, 125));

/** A boxer's headband, which everybody takes for a bandage. */
const band = group(
  stroke('M66 -2L98 -18M66 2L94 18', 15, 'white').ink(),
  stroke('M-68 4Q0 -12 68 4', 26, 'white').ink(),
);
const boxer = person('wolf', 360, { pose: 'pump', face: 'strain' }).flip();

export const pictures = {
  farm: card(place('farm', 2556, 820, { ground: 0.42 })),
  ...states({
    wolf1: person('wolf', 360, { face: 'calm' }),
    wolfShrugging: person('wolf', 360, { pose: 'shrug', face: 'whistle' }),
    /** With the headband on, and showing what it is for. */
    boxing: group(boxer.ink(), band.at(boxer.spot('eyes')[0], boxer.spot('eyes')[1] + 42)),
  }),
  band,
  /** "A kung fu headband!" */
  headband: bubble('功夫头带！', 'middle'),
  /** The wolf who has run into the apple tree. */
  ...states({
    wolf2: accident(group(apple.ink().at(-70, -235), tree(470, { fruit: 'red' }).ink())),
    /** On its own legs, with a plaster and a suitcase. */
    treeComplains: accident(
      group(
        stroke('M-30 200V316H-66M26 200V316H-4', 18, 'ink').plain(),
        withFace(tree(470).ink(), 'angry', { at: [-25, 115], width: 150 }),
        draw('🩹', 74).turn(20).at(50, 160),
        draw('🧳', 110).at(-130, -210),
      ).at(-62, 88),
    ),
  }),
  /** "I'm moving out!" */
  treeMoves: bubble('我搬家！', 'middle'),
  /** The tree: "I'm the one it hurts!" */
  treesWords: bubble('疼的是我好吗！', 'middle'),
  apple,
  /** "The bang was over there!" */
  sheep: group(
    person('sheep', 300, { pose: 'point', face: 'shock' }).flip().ink(),
    bubble('咚声在那边！', 'middle').at(0, 190),
  ),
  /** "Not me!" */
  notMe: bubble('不是我呀！', 'middle'),
};
