import { animal, bubble, group, panel, placeCard, states, stroke, word } from '#draw';

const tile = (character: string) => group(panel(140, 140, 'paper').ink(), word(character, 100));
const brush = (d: string) => stroke(d, 13, 'red').plain();

export const pictures = {
  beach: placeCard('beach', { ground: 0.62 }),
  ...states({
    role: animal('elephant', 225, { face: 'puzzled' }).flip(),
    elephantSneezing: animal('elephant', 225, { face: 'sneeze', pose: 'sit' }).flip(),
    elephantGlad: animal('elephant', 225, { face: 'happy' }).flip(),
    elephantScreaming: animal('elephant', 225, { face: 'shock' }).flip(),
  }),
  ...states({
    mouse: animal('mouse', 95, { face: 'puzzled' }),
    mouseGlad: animal('mouse', 95, { face: 'happy' }),
    mouseScared: animal('mouse', 95, { face: 'shock' }),
  }),
  /** "Aah! A mouse!" */
  scream: bubble(word('啊！老鼠！', 38), 'topLeft'),
  /** The mouse is afraid of mice too. */
  where: bubble('哪儿？', 'right'),
  /** "I'm only half!" */
  onlyHalf: bubble('我只有一半！', 'middle'),
  board: panel(200, 210, 'paper').ink(),
  text_1: tile('中'),
  // The halves of 尖 are flatter than the characters on the tiles.
  ...states({ text_2: tile('大'), bigHalf: brush('M-62 -4H62M0 -20Q-4 34 -58 52M2 0Q18 38 60 52') }),
  ...states({ text_3: tile('小'), smallHalf: brush('M0 -48V16M-28 -30L-54 4M28 -30L54 4') }),
  text_4: tile('太'),
};
