import {
  type Art,
  type Colour,
  card,
  fill,
  group,
  lighter,
  oval,
  person,
  place,
  rect,
  states,
  stroke,
  word,
} from '#draw';

/** A glass, filled; a paper label says with what. */
function glass(colour: Colour, label: string, ...more: readonly Art[]): Art {
  return group(
    fill('M-66 -88H66L54 88H-54Z', '#E4F5FF', 6),
    fill('M-58 -50H58L49 80H-49Z', colour, 4),
    ...more,
    oval(116, 16, lighter(colour, 0.35)).at(0, 50),
    ...(label ? [rect(66, 66, 'white', 12).at(0, -24), word(label, 50).at(0, -24)] : []),
  );
}

/** The table, seen from a little above, so that glasses stand one behind the other. */
const table = group(
  rect(26, 130, 'bark', 6).at(-205, -110),
  rect(26, 130, 'bark', 6).at(205, -110),
  fill('M-210 -70H210L240 50H-240Z', 'tan', 10),
  rect(490, 26, 'wood', 8).at(0, -62),
);

export const pictures = {
  /** The poison. */
  drug: glass('purple', '毒'),
  pee: glass('yellow', '尿'),
  /** A glass of water, whose straw shows behind the other glasses. */
  water: group(stroke('M10 60L26 -140L66 -156', 16, 'rose').ink(), glass('sea', '').ink()),
  room: card(place('room', 510, 640, 0.3)),
  ...states({
    boyThirsty: person('boy', 330, { face: 'hot' }),
    boyDrinking: group(
      person('boy', 330, { face: 'whistle', pose: 'carry' }).ink(),
      stroke('M4 20L-2 -12', 9, 'rose').ink(),
      glass('sea', '').scale(0.56).at(0, -64).ink(),
      ...[-38, 38].map((x) => oval(32, 36, 'skin').at(x, -70).ink()),
    ),
  }),
  table,
};
