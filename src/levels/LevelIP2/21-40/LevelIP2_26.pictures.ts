import { bubble, button, card, draw, group, oval, type PersonOptions, person, place, rect, states } from '#draw';

const princess = (options: PersonOptions) => person('princess', 344, options);
const rival = (options: PersonOptions) =>
  person('princess', 344, { colour: 'lime', hair: 'updo', hairColour: 'wood', ...options });
/** Without his crown, which the copy wears upside down, but with room for it. */
const prince = (options: PersonOptions) => person('prince', 370, { without: ['hat'], ...options }).pad(0, 55);

export const pictures = {
  bg: card(place('palace', 852, 820, { ground: 0.42, colouring: 'marble' }), 0),
  ...states({ girl1: princess({ face: 'sad' }), girl2: princess({ face: 'love', pose: 'hug' }) }),
  ...states({
    beier: rival({ face: 'smug' }),
    rivalSulking: rival({ face: 'pout', pose: 'hips' }),
  }),
  ...states({
    prince: prince({ face: 'smile' }),
    princeTorn: prince({ face: 'dizzy', pose: 'shrug' }),
  }),
  crown: draw('👑', 92),
  /** "Hey, my crown is upside down!" */
  crownWrong: bubble('咦，王冠贴反啦？', 'middle'),
  /** The blue shade and the handles of a selected text. */
  selection: group(
    rect(190, 390, 'blue').plain().fade(0.4),
    ...[-1, 1].map((side) =>
      group(rect(8, 390, 'blue'), oval(34, 34, 'blue').at(0, side * 205))
        .plain()
        .at(side * 95, 0),
    ),
  ),
  copy: button(170, 84, 'navy', '复制'),
  /** "If only there were two of me!" */
  torn: bubble('我又不会分身……', 'middle'),
  /** "We only want to dance with the prince!" */
  princeOnly: bubble('我们只想和王子跳！', 'left'),
};
