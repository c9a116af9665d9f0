import { animal, bubble, button, card, type Face, frame, group, hearts, melt, place, rect, states, word } from '#draw';

const sheep = (colour: 'coal' | 'white', face: Face) => animal('sheep', 146, { colour, face }).ink();

/** A black sheep and a white one, each behind the sign of its own bank, `apart` units from the middle. */
const flock = (face: Face, apart: number) =>
  frame(
    507,
    320,
    ...(['coal', 'white'] as const).map((colour, i) => {
      const side = i ? 1 : -1;
      const sign = melt(rect(130, 84, colour, 14), word(i ? '白' : '黑', 56, { colour: i ? 'ink' : 'white' })).ink();
      const one = sheep(colour, face);
      return group((i ? one : one.flip()).at(side * apart, 60), sign.at(side * 172, -92));
    }),
  );

export const pictures = {
  /** The question, with a gap for its second character. */
  text_1: frame(440, 60, word('黑', 44).at(-164, 0), word('白之间是什么？', 44).at(39, 0)),
  text_2: frame(48, 84, word('和', 44, { colour: 'white' })),
  gorge: card(place('gorge', 510, 460, 0.5)),
  ...states({
    color: flock('puzzled', 148),
    sheepCross: flock('angry', 148),
    sheepFriends: flock('love', 84),
    sheepAmazed: flock('shock', 148),
  }),
  blank: word('?', 100, { colour: 'amber', rim: 'ink' }),
  /** The word is a bridge. */
  answerWord: group(rect(206, 86, 'wood', 12).ink(), word('和', 78, { colour: 'red', rim: 'white' })),
  hearts: hearts(110),
  panda: animal('panda', 170, { pose: 'sit', face: 'smile' }),
  /** "Black and white? That's me!" */
  called: bubble('黑和白？叫我呀？', 'middle'),
  /** "Ask me? The question mark asks you!" */
  asksYou: bubble('问我？问号在问你呢！', 'left'),
  button: button(210, 100, 'white'),
};
