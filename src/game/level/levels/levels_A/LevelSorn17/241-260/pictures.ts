import {
  type Art,
  bubble,
  type Colour,
  card,
  draw,
  type Face,
  fill,
  frame,
  group,
  oval,
  person,
  place,
  rect,
  ring,
  states,
  stroke,
  table,
  type Who,
  window,
  word,
} from '#draw';

/** It is sure of itself, and laughs at whoever throws it. */
const cheekyEgg = (...mouth: readonly Art[]) =>
  group(
    draw('🥚', 200),
    ...[-1, 1].flatMap((side) => [
      oval(17, 22, 'ink').at(side * 30, 2),
      oval(6, 7, 'white').at(side * 30 - 3, 6),
      oval(24, 13, 'blush').at(side * 46, -18),
    ]),
    stroke('M-46 -30L-20 -22M46 -30L20 -22', 6, 'ink'),
    ...mouth,
  );
const brick = group(
  fill('M-90 -10L-60 -44H96V16L70 54H-90Z', '#C9421B'),
  fill('M-90 -10L-60 -44H96L70 -10Z', '#FF9D6B'),
  rect(160, 64, '#F2622E').at(-10, -22),
  ...[-48, 4, 56].map((x) => oval(30, 13, '#A93414').at(x, 27)),
);

const mug = (colour: Colour, sign: Art, ...above: readonly Art[]) =>
  group(
    ...above,
    ring(74, 78, 16, colour).at(56, -8),
    rect(112, 120, colour, 18),
    rect(112, 22, 'white', 10).at(0, 52),
    sign.at(0, -10),
  );
const warm = mug('pink', draw('❤️', 56));
const steam = stroke('M0 0q-12 -14 0 -26t0 -26', 8, 'silver').at(0, 66);
const ice = draw('🧊', 52);
/** It sits towards us with bare soles, and has its first hair. */
const thirsty = (face: Face) =>
  group(
    person('baby', 330, { pose: 'sit', face, clothes: 'pyjamas', colour: 'yellow', second: 'yellow' }),
    stroke('M-4 -108Q-24 -134 2 -140Q22 -140 12 -124', 9, 'brownHair'),
    ...[-1, 1].flatMap((side) => [
      oval(56, 62, 'skin').at(side * 44, -138),
      oval(30, 26, 'blush').at(side * 44, -146),
      ...[-20, -7, 7, 20].map((x) => oval(14, 16, 'skinShade').at(side * 44 + x, 20 - x * x * 0.03 - 134)),
    ]),
  );
const sofa = group(
  rect(380, 210, 'teal', 50).at(0, 50),
  rect(300, 90, '#2AA583', 24).at(0, -60),
  ...[-1, 1].map((side) => rect(80, 150, '#2AA583', 34).at(side * 180, -40)),
);

/** With its blunt end up an egg looks like the head of a baby from behind. Only the eggs have speckles. */
const egg = fill('M-70 -8C-70 -56 -40 -84 0 -84S70 -56 70 -8C70 44 36 84 0 84S-70 44 -70 -8Z', 'skin');
const speckled = (...spots: readonly (readonly [x: number, y: number])[]) =>
  group(egg, ...spots.map(([x, y]) => oval(10, 10, 'skinShade').at(x, y)));
const reeds = (count: number, y: number) =>
  Array.from({ length: count }, (_, i) => rect(44, 22, 'wood', 10).at((i - (count - 1) / 2) * 54, y));
const basket = group(
  fill('M-244 -70H244L206 80H-206Z', 'tan', 16),
  ...[...reeds(8, 28), ...reeds(7, -8), ...reeds(8, -44)],
  rect(504, 34, 'wood', 16).at(0, 66),
);

const teeth = (...on: readonly Art[]) =>
  group(
    fill('M-132 -50Q0 -26 132 -50Q134 58 0 60Q-134 58 -132 -50Z', '#8E2340'),
    fill('M-118 -38Q0 -16 118 -38Q116 46 0 47Q-116 46 -118 -38Z', 'white', 6),
    stroke('M-116 6Q0 22 116 6M-78 -32V34M-40 -26V42M0 -24V46M40 -26V42M78 -32V34', 4, 'lilac'),
    ...on,
  ).scale(0.9, 0.86);
const portrait = (face: Face, dream: Art, ...sweat: readonly Art[]) =>
  card(
    frame(
      510,
      700,
      place('room', 510, 700, 0),
      person('groom', 840, { face }).ink().at(0, -265),
      ...sweat,
      bubble(dream, 'left').ink().at(120, 270),
    ),
  );

/** One of them would rather not hear what the boy says, and reaches out for his mouth. */
const watching = (face: 'happy' | 'whistle', man: Art) => {
  const stand = (who: Who, x: number, y: number, height: number): Art => person(who, height, { face }).ink().at(x, y);
  return group(
    stand('lady', 0, 8, 228),
    stand('worker', 88, 12, 232),
    stand('grandma', -40, -18, 200),
    stand('uncle', 50, -18, 206),
    man.ink().at(-100, 0),
  );
};
const { crowd, crowd2 } = states({
  crowd: watching('happy', person('man', 236, { face: 'worry', pose: 'point' }).flip()),
  crowd2: watching('whistle', person('man', 236, { face: 'whistle' })),
});

export const pictures = {
  levelSorn17_244: {
    brick,
    ...states({
      egg1: cheekyEgg(stroke('M-14 20Q8 30 18 12', 6, 'ink')),
      egg2: draw('🐣', 224, { swap: { '#d3d3d3': 'tan' } }),
    }),
  },
  LevelSorn17_244: {
    unhurt: cheekyEgg(fill('M-22 14H22Q22 48 0 48Q-22 48 -22 14Z', '#8E2340')),
    kitchen: card(
      frame(
        510,
        700,
        place('room', 510, 700, 0.36),
        window(190, 200, place('hills', 190, 200))
          .ink()
          .at(110, 190),
        table(330, 230).ink().at(-60, -75),
      ),
    ),
  },
  levelSorn17_257: {
    road: card(frame(510, 700, place('palace', 510, 700, 0.56), rect(414, 265, '#A5D8BE').plain().at(0, 181))),
    emperor: person('emperor', 305, { clothes: 'trunks', second: 'rose', pose: 'hips' }),
    boy: person('boy', 180, { pose: 'wave', face: 'happy' }).flip(),
    bubble: bubble('他好像没穿…', 'left'),
    crowd,
  },
  LevelSorn17_257: {
    emperor2: person('emperor', 305, { clothes: 'trunks', second: 'rose', pose: 'wave', face: 'happy' }),
    crowd2,
    hush: bubble('嘘！', 'left'),
    muffled: bubble('看不见啦！', 'left'),
  },
  levelSorn17_258: {
    ...states({
      man1: thirsty('cry'),
      man2: group(
        thirsty('happy').ink(),
        warm.scale(0.7).at(0, -92),
        ...[-1, 1].map((side) => stroke(`M${side * 38} 62Q${side * 74} 82 ${side * 42} 96`, 24, 'yellow')),
        ...[-1, 1].map((side) => oval(30, 30, 'skin').at(side * 38, -98)),
      ),
    }),
    ...states({
      water1: mug('red', word('烫', 50, { colour: 'white' }), steam.at(-28, 0), steam, steam.at(28, 0)),
      water3: warm,
    }),
    water2: mug('blue', word('冰', 50, { colour: 'white' }), ice.turn(-12).at(-22, 72), ice.turn(14).at(24, 76)),
  },
  LevelSorn17_258: {
    room: card(
      frame(510, 700, place('room', 510, 700, 0.5), sofa.ink().at(0, 110), table(470, 160, 'tan').ink().at(0, -260)),
    ),
    ...states({ burnt: thirsty('hot'), frozen: thirsty('strain') }),
    tooHot: bubble('太热了', 'right'),
    tooCold: bubble('太冷了', 'left'),
  },
  levelSorn17_259: {
    egg1: speckled([-30, 40], [12, 52], [34, 22], [-8, 14], [-44, 4]),
    egg2: speckled([-14, 66], [22, 58], [-38, 48], [4, 44], [40, 36], [-20, 14], [16, 6]),
    baby: person('baby', 230, { face: 'sleep' }),
  },
  LevelSorn17_259: {
    farm: card(place('hills', 510, 570, 0.5)),
    baby2: person('baby', 230, { face: 'happy', pose: 'cheer' }),
    basket,
  },
  levelSorn17_260: {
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
  },
  LevelSorn17_260: {
    worried: portrait('sad', draw('💔', 70), draw('💧', 74).at(146, -84)),
    proud: portrait('happy', draw('💕', 70)),
  },
};
