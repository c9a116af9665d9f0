import {
  bubble,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  person,
  placeCard,
  rect,
  states,
  withFace,
  word,
} from '#draw';

const HEIGHT = 430;
const mud = (size: number) =>
  melt(oval(size, size * 0.7, 'bark'), oval(size * 0.4, size * 0.35, 'bark').at(size * 0.45, size * 0.25));
/** A towel that is folded into a rabbit: its ears are the corners, and its body is rolled up. */
const towelRabbit = group(
  ...[-1, 1].map((side) =>
    group(rect(38, 96, 'white', 18), rect(38, 9, 'cyan').at(0, 22), rect(38, 5, 'cyan').at(0, 10))
      .turn(9 * side)
      .at(24 * side, 68),
  ),
  rect(140, 78, 'white', 38).at(0, -44),
  withFace(oval(112, 92, 'white'), 'smile', { width: 66 }).at(0, 6),
).ink();
/** The same towel unfolded, with the mud that it has wiped off. */
const towel = (face: Face) =>
  group(
    melt(...[-54, 54].map((x) => fill('M-20 14L0 -22L20 14Z', 'white', 10).at(x, 84)), rect(152, 160, 'white', 12)),
    ...[-62, -48].map((y, i) =>
      rect(152, i ? 5 : 9, 'cyan')
        .plain()
        .at(0, y),
    ),
    mud(40).plain().at(-44, 46),
    mud(32).plain().at(46, -24),
    withFace(rect(90, 70, 'white'), face, { width: 74 })
      .plain()
      .at(0, 12),
  );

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
    rabbit1: towelRabbit,
    /** With the marks of its work. */
    rabbit2: towel('happy'),
    /** "And who wipes me?" */
    rabbitAsking: group(towel('pout').ink(), bubble('那谁来擦我？', 'left').at(20, 150)),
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
