import { barbell, card, draw, fill, group, melt, oval, person, place, rect, states, stroke, word } from '#draw';

const spots = { '#636363': 'wood', '#9b9b9b': 'silver', '#d3d3d3': 'smoke' } as const;

const note = group(rect(130, 70, 'green', 8), rect(114, 54, 'lime', 5), word('¥', 62, { weight: 1 }));
const wing = fill(
  'M0 8C-6 -16 -30 -34 -66 -32C-56 -24 -60 -18 -66 -16C-54 -12 -54 -4 -58 0C-44 4 -20 14 0 8Z',
  'white',
  4,
);

/** So full that it hardly closes. */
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

/** Nobody is at home but a moth. */
const empty = group(
  fill('M-88 -16Q-40 4 0 2T88 -16L84 40Q0 52 -84 40Z', 'wood', 10).ink(),
  stroke('M-42 10Q-33 22 -24 10M24 10Q33 22 42 10M-13 34Q0 22 13 34', 6, 'ink').plain(),
  oval(11, 16, 'cyan').plain().at(-34, -27),
  draw('🦋', 56).grey().at(50, 62).ink(),
);
const { wallet, wallet2 } = states({ wallet: full, wallet2: empty.at(0, -34) });

const strong = { clothes: 'vest', colour: 'red', second: 'coal', face: 'strain' } as const;
const { lifting, man2 } = states({
  lifting: group(barbell(430).at(0, 108).ink(), person('man', 340, { ...strong, pose: 'lift' })),
  /** He pulls himself up by his hair. */
  man2: group(
    melt(
      fill(
        'M-30 -150Q-10 -176 -12 -196Q-18 -222 -32 -230L-12 -228L0 -240L12 -228L32 -230Q18 -222 12 -196Q10 -176 30 -150Z',
        'hair',
      ),
      person('man', 340, { ...strong, pose: 'back' }),
      ...[-1, 1].flatMap((side) => [
        stroke(`M${side * 54} 52C${side * 150} 30 ${side * 130} -130 ${side * 16} -196`, 28, 'skin'),
        oval(32, 36, 'skin').at(side * 13, 198),
      ]),
    ).ink(),
    barbell(430).at(0, -130).ink(),
    stroke('M-56 -218L-80 -232M-66 -192H-92M56 -218L80 -232M66 -192H92', 7, 'red').plain(),
  ),
});

export const pictures = {
  levelSorn17_261: {
    bus: draw('🚌', 144),
    elephant: draw('🐘', 146),
    house: draw('🏠', 142),
    man: lifting,
  },
  LevelSorn17_261: { street: card(place('street', 510, 700, 0.46)), man2 },
  levelSorn17_272: {
    girl: person('lady', 330, { face: 'hot', pose: 'run' }).scale(1.12, 1),
    ball: draw('🏀', 110),
    balls: draw('🏓', 110),
    barbell: barbell(190),
    baseball: draw('⚾', 90),
    wallet,
  },
  LevelSorn17_272: {
    room: card(place('room', 510, 700, 0.5)),
    money: group(wing.at(-56, 8), wing.flip().at(56, 8), note).scale(0.74),
    wallet2,
    girl2: person('lady', 330, { face: 'shock', pose: 'shrug' }).scale(1.12, 1),
  },
  levelSorn17_274: {
    cow: draw('🐄', 200).flip(),
    ox: draw('🐂', 200),
    son: draw('🐄', 130, { without: [1], swap: spots }),
  },
  LevelSorn17_274: {
    meadow: card(
      group(
        place('hills', 510, 740, 0.6),
        draw('🌳', 190).at(150, 150),
        draw('🌷', 60).at(-200, -130),
        draw('🌷', 60).at(190, -20),
        draw('🌾', 90).at(-190, -300),
      ),
    ),
    heart: draw('❤️', 90),
    love: draw('❤️', 38),
  },
};
