import { bubble, group, type PersonOptions, person, placeCard, rect, sparkles, states, stroke, word } from '#draw';

const monkeyKing = (options: PersonOptions) => {
  const figure = person('monkey', 330, { clothes: 'robe', colour: 'yellow', second: 'red', ...options });
  const circlet = stroke('M-60 5Q-25 -8 -8 0Q-3 -20 -18 -18M60 5Q25 -8 8 0Q3 -20 18 -18', 9, 'gold');
  return group(figure, circlet.at(figure.spot('head')[0], figure.spot('head')[1] + 44));
};

export const pictures = {
  sea: placeCard('underwater'),
  /** The cudgel: a red pillar with golden ends. */
  stick: group(
    rect(84, 500, 'red', 10),
    rect(20, 480, '#FF6B5A', 8).at(-20, 0).plain(),
    ...[-1, 1].map((end) => rect(98, 86, 'gold', 12).at(0, end * 222)),
    ...[...'金箍棒'].map((letter, i) => word(letter, 50, { colour: 'gold' }).at(0, 66 - i * 66)),
  ),
  ...states({
    monkey: monkeyKing({ face: 'strain', pose: 'push' }),
    monkeyCalling: monkeyKing({ face: 'talk', pose: 'shrug' }),
    monkeyAmazed: monkeyKing({ face: 'wow', pose: 'startle' }),
    monkeyGlad: monkeyKing({ face: 'smug', pose: 'hips' }),
  }),
  stars: sparkles(150),
  /** "It only obeys the spell!" */
  spell: bubble('它只听口诀！', 'left'),
  // The word's backing, and the question as one picture.
  rect: rect(100, 60, 'lemon', 12),
  title: word('让金箍棒变小', 44),
};
