import { bubble, cloth, draw, group, type PersonOptions, person, placeCard, rect, states, word } from '#draw';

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
  /** "Extra! Cat seen in the park!" */
  news: group(
    rect(360, 200, 'paper', 6).ink(),
    word('号外！', 46, { colour: 'red' }).plain().at(-72, 66),
    word('公园惊现\n猫脸人', 44).plain().at(-72, -24),
    rect(128, 160, 'lemon', 4).ink().at(100, 0),
    draw('🐱', 116).at(100, 0),
  ),
};
