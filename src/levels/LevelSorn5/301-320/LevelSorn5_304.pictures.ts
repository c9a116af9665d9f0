import { bubble, cloth, draw, group, type PersonOptions, person, placeCard, rect, states } from '#draw';

const HEIGHT = 540;
const woman = (options: PersonOptions) => person('lady', HEIGHT, { clothes: 'jumper', colour: 'cyan', ...options });
const monkey = (options: PersonOptions) => person('monkey', 270, { hold: '📷', ...options });

export const pictures = {
  park: placeCard('park', { ground: 0.42 }),
  ...states({
    girl: woman({ face: 'shy' }),
    womanRedder: woman({ face: 'hot' }),
  }),
  /** Her coat, over a jumper. */
  clother: woman({ only: 'top', clothes: 'coat', colour: 'rose', second: 'white' }),
  eraser: group(rect(130, 70, 'white', 12), rect(84, 70, 'blue', 4).at(23, 0)),
  handkerchief: group(cloth(270, { colour: 'lemon' }), draw('🐱', 160).at(-8, 0)),
  ...states({ monkey: monkey({ face: 'wow' }), monkeyPuzzled: monkey({ face: 'puzzled' }) }),
  /** "Where does the cat come from?" */
  wonder: bubble('哪来的猫？', 'right'),
};
