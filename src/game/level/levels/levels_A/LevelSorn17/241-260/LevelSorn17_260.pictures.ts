import {
  type Art,
  bubble,
  card,
  draw,
  type Face,
  fill,
  frame,
  group,
  oval,
  person,
  place,
  states,
  stroke,
} from '#draw';

/** A wide grin, with these stains on its teeth. */
const teeth = (...stains: readonly Art[]) =>
  group(
    fill('M-132 -50Q0 -26 132 -50Q134 58 0 60Q-134 58 -132 -50Z', '#8E2340'),
    fill('M-118 -38Q0 -16 118 -38Q116 46 0 47Q-116 46 -118 -38Z', 'white', 6),
    stroke('M-116 6Q0 22 116 6M-78 -32V34M-40 -26V42M0 -24V46M40 -26V42M78 -32V34', 4, 'lilac'),
    ...stains,
  ).scale(0.9, 0.86);
/** The whole card: the man in his best suit, and how he imagines his date. */
const portrait = (face: Face, dream: Art, ...sweat: readonly Art[]) =>
  card(
    frame(
      510,
      700,
      place('room', 510, 700, 0),
      person('groom', 1000, { face }).ink().pin('mouth', [0, -171]),
      ...sweat,
      bubble(dream, 'left').ink().at(120, 270),
    ),
  );

export const pictures = {
  ...states({
    mouth1: teeth(
      stroke('M-62 -30Q-46 -10 -58 14', 13, 'leaf'),
      fill('M12 -16L46 -22L38 6L18 8Z', 'green', 6),
      ...[
        [-98, -14],
        [-22, 30],
        [62, 28],
        [98, -20],
      ].map(([x = 0, y = 0]) => oval(20, 15, 'amber').at(x, -y)),
    ),
    mouth2: group(teeth(), draw('✨', 84).at(118, 2).ink(), draw('✨', 60).flip().at(-112, -30).ink()),
  }),
  manWorried: portrait('sad', draw('💔', 70), draw('💧', 74).at(146, -84)),
  manProud: portrait('happy', draw('💕', 70)),
};
