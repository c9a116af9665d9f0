import {
  type Art,
  type Colour,
  card,
  darker,
  draw,
  frame,
  group,
  lighter,
  melt,
  oval,
  person,
  place,
  rect,
  states,
  word,
} from '#draw';

/** The colours of the ordinary books; red is kept for the switch. */
const spines: readonly Colour[] = ['navy', 'leaf', 'plum', 'tan', 'teal', 'purple', 'stone'];

/** Books side by side, no two neighbours alike; their feet stand on 0. */
function books(count: number, first: number): Art {
  const all = Array.from({ length: count }, (_, i) => {
    const height = 94 + ((i * 5 + first) % 4) * 8;
    const colour = spines[(i * 3 + first) % spines.length] as Colour;
    return group(rect(30, height, colour, 4), rect(30, 7, lighter(colour, 0.4)).at(0, height / 2 - 18)).at(
      i * 32,
      height / 2,
    );
  });
  return group(...all);
}

/** The bookcase, with a gap on its middle shelf for the red book. */
const bookcase = melt(
  rect(290, 470, 'wood', 10),
  ...[150, 0, -150].map((y) => rect(262, 132, darker('bark', 0.35)).at(0, y)),
  books(8, 1).at(-112, 84),
  books(4, 4).at(-112, -66),
  books(1, 2).at(112, -66),
  books(8, 0).at(-112, -216),
);

/** The back wall of the secret room, which has never seen daylight. */
const brickWall = group(
  rect(238, 406, '#3E2C3C'),
  ...Array.from({ length: 56 }, (_, i) => {
    const [row, column] = [Math.floor(i / 4), i % 4];
    const colour = (column * 5 + row * 3) % 4 ? '#7A4A4C' : '#8A5853';
    return rect(68, 26, colour, 4).at(column * 74 - 130 + (row % 2) * 37, 190 - row * 32);
  }),
).plain();

export const pictures = {
  /** The living room, where footprints lead up to the bookcase. */
  back_room_bg: card(
    frame(
      510,
      690,
      place('room', 510, 690, 0.3),
      ...[0, 1, 2].map((i) =>
        draw('👣', 44)
          .turn(60)
          .shape('floorDeep')
          .plain()
          .at(i * 58 - 30, i * 36 - 310),
      ),
    ),
  ),
  back_room_1: bookcase,
  /** The secret room: Lao Wang and his ice cream. */
  back_room_2: group(
    rect(262, 430, 'night', 8),
    frame(
      238,
      406,
      brickWall,
      rect(238, 50, 'bark').plain().at(0, -178),
      oval(200, 200, 'lemon').plain().fade(0.25).at(0, 155),
      draw('💡', 72).turn(180).ink().at(0, 164),
      person('uncle', 310, { pose: 'sit', face: 'shock' }).ink().at(0, -60),
      draw('🍦', 96).turn(-12).ink().at(62, -88),
    ),
  ),
  /** The red book, whose cover says "not a switch". */
  book: melt(
    rect(78, 122, 'red', 6),
    ...[-48, 48].map((y) => rect(78, 8, 'lemon').at(0, y)),
    word('不是\n开关', 32, { colour: 'white', weight: 1 }),
  ),
  ...states({
    role: person('woman', 310, { pose: 'hips', face: 'worry' }),
    womanPointing: person('woman', 310, { pose: 'point', face: 'happy' }),
  }),
};
