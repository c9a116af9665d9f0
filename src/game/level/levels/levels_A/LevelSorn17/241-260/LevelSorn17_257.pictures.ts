import { type Art, bubble, card, frame, group, person, place, rect, states, type Who } from '#draw';

/** The crowd: four onlookers with this face, and the man who stands next to the boy. */
const onlookers = (face: 'happy' | 'whistle', man: Art) => {
  const stand = (who: Who, x: number, y: number, height: number): Art => person(who, height, { face }).ink().at(x, y);
  return group(
    stand('lady', 0, 8, 228),
    stand('worker', 88, 12, 232),
    stand('grandma', -40, -18, 200),
    stand('uncle', 50, -18, 206),
    man.ink().at(-100, 0),
  );
};
/** The crowd beside the boy, and innocently in front of him. */
const { crowd, crowdWhistling } = states({
  /** The man would rather not hear what the boy says, and reaches out for his mouth. */
  crowd: onlookers('happy', person('man', 236, { face: 'worry', pose: 'point' }).flip()),
  crowdWhistling: onlookers('whistle', person('man', 236, { face: 'whistle' })),
});

export const pictures = {
  road: card(frame(510, 700, place('palace', 510, 700, 0.56), rect(414, 265, '#A5D8BE').plain().at(0, 181))),
  emperor: person('emperor', 305, { clothes: 'trunks', second: 'rose', pose: 'hips' }),
  boy: person('boy', 180, { pose: 'wave', face: 'happy' }).flip(),
  /** The boy: "I don't think he's wearing…" */
  bubble: bubble('他好像没穿…', 'left'),
  crowd,
  emperorWaving: person('emperor', 305, { clothes: 'trunks', second: 'rose', pose: 'wave', face: 'happy' }),
  crowdWhistling,
  hush: bubble('嘘！', 'left'),
  /** The boy again: "I can't see!" */
  complaint: bubble('看不见啦！', 'left'),
};
