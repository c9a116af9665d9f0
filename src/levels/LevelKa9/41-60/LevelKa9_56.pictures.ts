import {
  animal,
  bubble,
  button,
  type Colour,
  card,
  draw,
  fence,
  fill,
  frame,
  group,
  melt,
  oval,
  person,
  place,
  rect,
  states,
  stroke,
  word,
} from '#draw';

/** The height of the crow. */
const CROW = 290;

const sprinkle = (colour: Colour, x: number, y: number, angle: number) =>
  rect(5, 12, colour, 2).turn(angle).at(x, y).plain();
/** A doughnut with the tip of the beak in its hole. */
const doughnut = group(
  oval(64, 96, 'tan'),
  oval(54, 84, 'pink').plain(),
  sprinkle('yellow', 13, 28, 30),
  sprinkle('white', -8, 31, 80),
  sprinkle('blue', 20, 4, -20),
  sprinkle('yellow', 12, -28, 60),
  sprinkle('white', -10, -30, -40),
  melt(fill('M8 -15Q-30 -10 -50 8Q-24 18 8 15Z', 'amber', 3), stroke('M8 3Q-20 5 -48 8', 3, 'bark')).ink(),
);

const speech = (text: string) => bubble(word(text, 38), 'middle');

export const pictures = {
  village: card(frame(510, 590, place('village', 510, 590, 0.3), fence(340, 110).at(110, -228))),
  ...states({
    bird: animal('crow', CROW, { open: true, face: 'sly' }),
    crowLaughing: animal('crow', CROW, { open: true, face: 'happy' }),
    crowBaffled: animal('crow', CROW, { face: 'shock' }),
    crowSpoilt: animal('crow', CROW, { face: 'smug' }),
  }),
  // "You're sure to get it wrong!", "Told you so!", "He can't answer either!", "Don't I speak well?", and at last, with
  // its beak in a doughnut, "Mm, mm, mm …" and "Mm, a crow's beak!"
  ...states({
    speechTaunting: speech('你肯定会答错！'),
    speechGloating: speech('哇哈哈，我就说吧！'),
    speechJealous: speech('他也答不对！'),
    speechVain: speech('我说话好听吧？'),
    speechConfessing: speech('唔，是乌鸦嘴！'),
    speechMumbling: speech('唔唔唔……'),
  }),
  ...states({
    grandpaPaying: person('grandpa', 240, { pose: 'give', face: 'happy', hold: draw('🍩', 84) }),
    grandpa: person('grandpa', 240, { pose: 'coverEars', face: 'strain' }),
    grandpaRelieved: person('grandpa', 240, { pose: 'cheer', face: 'happy', reach: { right: [70, 0] } }),
  }),
  circle: doughnut,
  button: button(244, 96, 'lemon'),
  mosquito: animal('mosquito', 70),
  mouse: animal('mouse', 62),
  frog: animal('frog', 64),
  rooster: animal('rooster', 74),
};
