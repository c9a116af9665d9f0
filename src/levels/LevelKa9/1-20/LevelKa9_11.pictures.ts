import { animal, button, type Face, frame, groundShadow, group, hearts, melt, rect, states, word } from '#draw';

const sheep = (colour: 'coal' | 'white', face: Face) => animal('sheep', 150, { colour, face }).ink();

/** A black field and a white one, each with a sheep of its colour, and a gap between them. */
const fields = (face: Face) =>
  group(
    melt(rect(190, 110, 'coal', 20), word('黑', 66, { colour: 'white' }))
      .ink()
      .at(-155, -110),
    melt(rect(190, 110, 'white', 20), word('白', 66))
      .ink()
      .at(155, -110),
    groundShadow(490, 30).at(0, -172),
    sheep('coal', face).flip().at(-150, 18),
    sheep('white', face).at(150, 18),
  );

export const pictures = {
  /** The question, with a gap for its second character. */
  text_1: frame(440, 60, word('黑', 44).at(-164, 0), word('白之间是什么？', 44).at(39, 0)),
  text_2: frame(84, 84, word('和', 44, { colour: 'white' })),
  ...states({ color: fields('puzzled'), sheepCross: fields('angry'), sheepFriends: fields('love') }),
  blank: word('?', 100, { colour: 'amber', rim: 'ink' }),
  answerWord: word('和', 92, { colour: 'red' }),
  hearts: hearts(110),
  button: button(210, 100, 'white'),
};
