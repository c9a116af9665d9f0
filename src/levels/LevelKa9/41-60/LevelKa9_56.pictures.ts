import { animal, bubble, button, card, draw, fence, frame, group, person, place, rect, states, word } from '#draw';

/** The height of the crow. */
const CROW = 290;

const speech = (text: string) => bubble(word(text, 38), 'middle');

export const pictures = {
  village: card(frame(510, 590, place('village', 510, 590, 0.3), fence(340, 110).at(110, -228))),
  ...states({
    bird: animal('crow', CROW, { open: true, face: 'sly' }),
    crowLaughing: animal('crow', CROW, { open: true, face: 'happy' }),
    crowSilenced: animal('crow', CROW, { face: 'shock' }),
  }),
  // "You're sure to get it wrong!", "Told you so!", and at last only "Mmph".
  ...states({
    speechTaunting: speech('你肯定会答错！'),
    speechGloating: speech('哇哈哈，我就说吧！'),
    speechMuffled: speech('唔唔唔……'),
  }),
  ...states({
    grandpa: person('grandpa', 240, { pose: 'coverEars', face: 'strain' }),
    grandpaRelieved: person('grandpa', 240, { pose: 'cheer', face: 'happy' }),
  }),
  /** The ribbon round the beak. */
  circle: group(rect(18, 40, 'rose', 8).ink(), draw('🎀', 54).turn(-20).at(-8, 26)),
  button: button(244, 96, 'lemon'),
  mosquito: animal('mosquito', 70),
  mouse: animal('mouse', 62),
  frog: animal('frog', 64),
  rooster: animal('rooster', 74),
};
