import {
  type Art,
  bubble,
  bust,
  type Colour,
  draw,
  glass,
  group,
  type PersonOptions,
  placeCard,
  rect,
  sparkles,
  states,
  steam,
  stink,
  word,
} from '#draw';

/** A tall glass of something nasty, with a label that says what. */
const nastyDrink = (liquid: Colour, label: Art) =>
  group(glass(250, { level: 0.95, liquid }), rect(88, 88, 'white', 16).at(0, -14), label.plain().at(0, -14));

/** The host, in his best suit and very pleased with his riddle. */
const fox = (options: PersonOptions) =>
  bust('fox', 210, { clothes: 'suit', colour: 'plum', extra: ['tie'], ...options });

export const pictures = {
  table: placeCard('tableTop', { ground: 0.48, colouring: 'blue' }),
  ...states({
    foxSly: fox({ face: 'sly', pose: 'shrug' }),
    foxLaughing: fox({ face: 'happy', pose: 'hips' }),
    foxBeaten: fox({ face: 'shock', pose: 'cheer' }),
    // Green to the tips of its paws.
    foxDrinking: fox({ face: 'hot', pose: 'coverMouth', skin: '#D8AC50' }),
  }),
  drug: nastyDrink('purple', word('药', 64)),
  pee: nastyDrink('#C9C23A', draw('🧦', 68)),
  // Pale, and easy to overlook behind the fumes.
  water: glass(210, { level: 0.85, liquid: 'sea' }),
  bitterFumes: steam(120, { colour: 'purple' }),
  smellyFumes: stink(130),
  tooBitter: bubble('够苦吧！', 'right'),
  tooSmelly: bubble('够味儿吧！', 'left'),
  /** "Who lifts it has chosen it!" */
  lifted: bubble('端起来就算选啦！', 'right'),
  /** "So this one is for me?" */
  myRound: bubble('这杯归我喝？', 'right'),
  sparkles: sparkles(120),
};
