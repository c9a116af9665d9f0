import { barbell, card, draw, fill, group, oval, person, place, rect, states, stroke, word } from '#draw';

/** A green banknote. */
const note = group(rect(130, 70, 'green', 8), rect(114, 54, 'lime', 5), word('¥', 62, { weight: 1 }));
/** The left wing of a banknote that flies away. */
const wing = fill(
  'M0 8C-6 -16 -30 -34 -66 -32C-56 -24 -60 -18 -66 -16C-54 -12 -54 -4 -58 0C-44 4 -20 14 0 8Z',
  'white',
  4,
);

/** The wallet, so full that it hardly closes. */
const full = group(
  note.turn(-8).at(-12, 66).ink(),
  note.turn(5).at(6, 50).ink(),
  group(
    rect(176, 108, 'wood', 22),
    rect(152, 84, '#B97C66', 14),
    rect(64, 40, 'bark', 18).at(64, 0),
    oval(18, 18, 'gold').at(50, 0),
  )
    .ink()
    .at(0, -20),
);

/** The empty wallet: nobody is at home but a moth. */
const empty = group(
  fill('M-88 -16Q-40 4 0 2T88 -16L84 40Q0 52 -84 40Z', 'wood', 10).ink(),
  stroke('M-42 10Q-33 22 -24 10M24 10Q33 22 42 10M-13 34Q0 22 13 34', 6, 'ink').plain(),
  oval(11, 16, 'cyan').plain().at(-34, -27),
  draw('🦋', 56).grey().at(50, 62).ink(),
);
/** The wallet before and after the diet. */
const { wallet, walletEmpty } = states({ wallet: full, walletEmpty: empty.at(0, -34) });

export const pictures = {
  girl: person('lady', 330, { face: 'hot', pose: 'run' }).scale(1.12, 1),
  ball: draw('🏀', 110),
  /** A table tennis paddle with its ball. */
  balls: draw('🏓', 110),
  barbell: barbell(190),
  baseball: draw('⚾', 90),
  wallet,
  room: card(place('room', 510, 700, 0.5)),
  wingedBanknote: group(wing.at(-56, 8), wing.flip().at(56, 8), note).scale(0.74),
  walletEmpty,
  girlShocked: person('lady', 330, { face: 'shock', pose: 'shrug' }).scale(1.12, 1),
};
