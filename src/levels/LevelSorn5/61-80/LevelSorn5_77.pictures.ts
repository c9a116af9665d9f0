import {
  animal,
  bubbles,
  type Colour,
  type Face,
  fill,
  glass,
  group,
  melt,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  withFace,
  word,
} from '#draw';

const guest = (who: 'cat' | 'dog', options: PersonOptions) => person(who, 430, options);

/** Two glasses of water, one in each hand. */
const withWater: PersonOptions = {
  face: 'happy',
  hold: glass(120, { level: 0.7 }),
  holdLeft: glass(120, { level: 0.7 }),
};

/** A bubbling potion that seems to know something. */
const potion = (liquid: Colour, face: Face) =>
  group(
    bubbles(70, { count: 4 }).at(6, 96).plain(),
    withFace(
      melt(
        fill('M-22 -70H22V-28L66 44Q72 66 46 66H-46Q-72 66 -66 44L-22 -28Z', 'ice'),
        fill('M-38 -2H38L62 46Q64 60 46 60H-46Q-64 60 -62 46Z', liquid),
        rect(60, 14, 'white', 6).at(0, 70),
      ),
      face,
      { at: [0, -30], width: 66 },
    ),
  );

export const pictures = {
  cave: placeCard('cave'),
  shelf: group(rect(480, 26, 'wood', 8)),
  ...states({
    girl: guest('cat', { face: 'dizzy' }),
    catSick: guest('cat', { face: 'sick', pose: 'coverMouth' }),
    catRefreshed: guest('cat', withWater),
    boy: guest('dog', { face: 'puzzled', pose: 'shrug' }),
    dogRefreshed: guest('dog', withWater),
  }),
  ...states({ mouse: animal('mouse', 76, { face: 'hot' }), kitten: animal('cat', 112, { face: 'shock' }) }),
  questionMark: word('喵？', 64, { colour: 'white', rim: 'plum' }),
  pee: potion('lime', 'sly'),
  poison: potion('purple', 'smug'),
  title1: word('小猫渴坏了，快给它', 40),
  title2: word('两杯水', 40, { colour: 'white' }).pad(8, 18),
};
