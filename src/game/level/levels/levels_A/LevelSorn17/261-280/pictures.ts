import { barbell, card, draw, group, oval, person, place, rect, states, stroke } from '#draw';

const spots = { '#636363': 'wood', '#9b9b9b': 'silver', '#d3d3d3': 'smoke' } as const;

/** So full that it hardly closes. */
const wallet = group(
  draw('💵', 130).turn(-8).at(-8, 50).ink(),
  draw('💵', 130).turn(5).at(6, 36).ink(),
  group(
    rect(176, 108, 'wood', 22),
    rect(152, 84, '#B97C66', 14),
    rect(64, 40, 'bark', 18).at(64, 0),
    oval(18, 18, 'gold').at(50, 0),
  )
    .ink()
    .at(0, -20),
);

const strongman = person('man', 340, { clothes: 'vest', colour: 'red', second: 'coal', face: 'strain', pose: 'lift' });
const { lifting, man2 } = states({
  lifting: group(barbell(430).at(0, 108).ink(), strongman),
  /** He pulls himself up by his hair. */
  man2: group(
    stroke('M-40 -130Q-64 -212 -112 -112M40 -130Q64 -212 112 -112', 18, 'hair').ink(),
    strongman,
    barbell(430).at(0, -130),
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
    money: draw('💸', 120),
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
        draw('🌼', 50).at(-200, -130),
        draw('🌼', 50).at(190, -20),
        draw('🌾', 90).at(-190, -300),
      ),
    ),
    heart: draw('❤️', 90),
  },
};
