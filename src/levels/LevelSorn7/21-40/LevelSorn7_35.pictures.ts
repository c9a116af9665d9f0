import { animal, bubble, draw, type Face, fill, group, melt, oval, person, placeCard, rect, states, word } from '#draw';

const HEIGHT = 430;
const rabbit = (face: Face) => animal('rabbit', 170, { pose: 'sit', face });
const mud = (size: number) =>
  melt(oval(size, size * 0.7, 'bark'), oval(size * 0.4, size * 0.35, 'bark').at(size * 0.45, size * 0.25));

export const pictures = {
  moon: placeCard('moon', { ground: 0.5 }),
  ...states({
    girl: person('fairy', HEIGHT, { face: 'worry', pose: 'shrug' }),
    /** Her clean face. */
    face: person('fairy', HEIGHT, { face: 'happy', pose: 'shrug', only: 'head' }),
  }),
  /** "A little more!" */
  request: bubble('再多擦几下！', 'left'),
  /** The mud on her cheeks. */
  inquire: group(mud(38).at(-42, -14), mud(34).flip().at(44, -16), mud(24).at(-6, 44)).ink('bark', 2),
  ...states({
    rabbit1: rabbit('smile'),
    rabbit2: group(
      animal('rabbit', 170, { pose: 'sit', face: 'dizzy', colour: 'grey' }).ink(),
      mud(44).ink('bark', 2).at(10, -30),
    ),
  }),
  /** A drop of mud. */
  shit: fill('M0 -22Q20 4 14 16A16 16 0 0 1 -14 16Q-20 4 0 -22Z', 'bark'),
  disturb1: draw('🌵', 120),
  disturb2: draw('🥮', 105),
  disturb3: draw('🪨', 110),
  /** The pestle with which the rabbit pounds its herbs. */
  club: melt(
    rect(24, 130, 'wood', 10),
    rect(46, 44, 'tan', 14).at(0, 50),
    rect(46, 44, 'tan', 14).at(0, -50),
    word('药', 22).at(0, 50),
  )
    .ink()
    .pad(14, 0),
};
