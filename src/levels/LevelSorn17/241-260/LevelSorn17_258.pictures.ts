import {
  type Art,
  bubble,
  type Colour,
  draw,
  group,
  hearts,
  ice,
  mug,
  type PersonOptions,
  person,
  pillow,
  placeCard,
  steam,
  stroke,
  table,
  tears,
  word,
} from '#draw';

/** A mug of water with a sign on its side. The margin lets a mug that is held just above another pour into it. */
const water = (colour: Colour, sign: Art) => mug(125, { colour, level: 1, liquid: 'sea', content: sign }).pad(18);

/** The mug marked "ice". */
const coldMug = water('blue', word('冰', 52, { colour: 'white' }));
/** The mug of warm water: just right. */
const warmMug = water('amber', word('温', 52, { colour: 'white' }));

/** The sitting baby, and what it holds. All its looks have one size, since the scene places it by its lap. */
const baby = (options: PersonOptions, ...held: readonly Art[]) =>
  group(person('baby', 370, { pose: 'sit', clothes: 'jumper', ...options }).ink(), ...held)
    .crop(300, 350, 0, -15)
    .plain();

export const pictures = {
  room: placeCard(
    'livingRoom',
    0.52,
    pillow(330, { colour: 'pink' }).scale(1, 0.55).at(0, -45),
    table(480, 110, 'tan').at(0, -345),
  ),
  man1: baby({ face: 'cry' }),
  babyHot: baby({ face: 'hot', reach: { left: [-120, -40], right: [120, -40] } }),
  babyCold: baby({ face: 'freeze', reach: { left: [20, -85], right: [-20, -100] } }),
  babyEager: baby({ face: 'wow', reach: { left: [-125, -50], right: [125, -50] } }),
  // Registered, but never shown.
  man2: baby({ face: 'happy' }),
  babyDrinking: baby({ face: 'yum', reach: { left: [-56, -100], right: [56, -100] } }, warmMug.scale(0.75).at(10, -95)),
  babyRattling: baby(
    { face: 'puzzled', reach: { left: [-60, -70], right: [88, -20] } },
    draw('🍼', 104).turn(25).at(92, 18),
  ),
  milk: draw('🍼', 125).turn(40),
  /** "Rattle, rattle: it's a toy!" */
  rattle: bubble('沙沙沙……\n是摇铃！', 'left'),
  /** "Burp!" */
  burp: bubble('嗝～', 'right'),
  tears: tears(440),
  hearts: hearts(120),
  /** The mug marked "hot". */
  water1: water('red', word('热', 52, { colour: 'white' })),
  steam: steam(90),
  water2: coldMug,
  iceCubes: group(ice(62).turn(-14).at(-22, 0), ice(62).turn(12).at(22, 3)),
  water3: warmMug,
  pouring: group(stroke('M-46 8Q-76 20 -78 92', 18, 'sea'), coldMug.turn(-65)),
  tooHot: bubble('太热了', 'right'),
  tooCold: bubble('太冷了', 'left'),
};
