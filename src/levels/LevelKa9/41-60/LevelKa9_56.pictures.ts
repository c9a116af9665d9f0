import { animal, bubble, button, card, fence, frame, markerRing, person, place, states, word } from '#draw';

/** The height of the crow. */
const CROW = 290;

const speech = (text: string) => bubble(word(text, 38), 'middle');

export const pictures = {
  village: card(frame(510, 590, place('village', 510, 590, 0.3), fence(340, 110).at(110, -228))),
  ...states({
    bird: animal('crow', CROW, { open: true, face: 'sly' }),
    crowLaughing: animal('crow', CROW, { open: true, face: 'happy' }),
    crowBaffled: animal('crow', CROW, { face: 'shock', open: true }),
  }),
  // "You're sure to get it wrong!", "Told you so!", "He can't answer either!", "Don't I speak well?", and at last "What?
  // You got it right?!"
  ...states({
    speechTaunting: speech('你肯定会答错！'),
    speechGloating: speech('哇哈哈，我就说吧！'),
    speechJealous: speech('他也答不对！'),
    speechVain: speech('我说话好听吧？'),
    speechBaffled: speech('什么？你答对了？！'),
  }),
  ...states({
    grandpa: person('grandpa', 240, { pose: 'coverEars', face: 'strain' }),
    grandpaRelieved: person('grandpa', 240, { pose: 'cheer', face: 'happy' }).flip(),
  }),
  circle: markerRing(170, 120),
  button: button(244, 96, 'lemon'),
  mosquito: animal('mosquito', 70),
  mouse: animal('mouse', 62),
  frog: animal('frog', 64),
  rooster: animal('rooster', 74),
};
