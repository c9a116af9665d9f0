import {
  type Art,
  animal,
  bubble,
  type Colour,
  card,
  type Face,
  fill,
  group,
  line,
  melt,
  oval,
  place,
  states,
  stroke,
  withFace,
  word,
} from '#draw';

/** The x of each of the nine rings that carry a pair of legs. */
const RINGS = Array.from({ length: 9 }, (_, i) => -112 + 40 * i);

const leg = (colour: Colour, shoe: Colour) =>
  melt(
    line(
      [
        [0, 0],
        [0, -72],
      ],
      8,
      colour,
    ),
    oval(28, 19, shoe).at(-5, -76),
  ).ink();
const nearLeg = leg('leaf', 'red');
const farLeg = leg('teal', 'crimson');

const head = (face: Face) =>
  group(
    ...[-1, 1].map((side) =>
      melt(
        line(
          [
            [0, 0],
            [side * 14, 44],
          ],
          6,
          'leaf',
        ),
        oval(20, 20, 'amber').at(side * 14, 46),
      )
        .at(side * 20, 50)
        .ink(),
    ),
    withFace(oval(124, 124, 'lime'), face),
  );

const caterpillar = (face: Face) =>
  group(
    ...RINGS.map((x) => farLeg.at(x + 5, 7)),
    ...RINGS.map((x) => nearLeg.at(x, 0)),
    ...RINGS.map((x, i) =>
      oval(60, 84, i % 2 ? 'lime' : '#B4E85A')
        .at(x, 6 * Math.sin(i * 1.3))
        .ink(),
    ).reverse(),
    head(face).at(-178, 22),
  );

/** The y of each ring of the caterpillar when it stands up. */
const STOREYS = Array.from({ length: 9 }, (_, i) => 128 - 36 * i);

/** It stands up and shows its belly, with a row of nine shoes on either side. */
const standing = (face: Face, numbers: readonly Art[] = []) =>
  group(
    ...STOREYS.flatMap((y) => [nearLeg.turn(90).at(-18, y), farLeg.turn(90).flip().at(18, y)]),
    ...STOREYS.map((y, i) =>
      melt(oval(96, 62, i % 2 ? 'lime' : '#B4E85A'), oval(56, 40, 'lemon').at(0, -2))
        .at(0, y)
        .ink(),
    ).reverse(),
    head(face).at(0, 196),
    ...numbers,
  );
const legNumbers = STOREYS.flatMap((y, i) => [
  word(String(i + 1), 28, { rim: 'white' }).at(-122, y),
  word(String(i + 10), 28, { rim: 'white' }).at(126, y),
]);

/** The loose laces of the first shoe, with their tips. They hang down outside the numbers. */
const laces = [
  [-160, -14],
  [-206, -44],
].map(([x = 0, y = 0]) =>
  melt(
    stroke(`M-96 -138C-120 -176 ${x - 26} -176 ${x - 8} -130S${x + 22} -80 ${x} ${y}`, 9, 'white'),
    stroke(`M${x} ${y}l-4 14`, 10, 'amber'),
  ).ink(),
);

/** The fallen leaf on which it strolls: yellow, so that its green legs stand out. */
const leaf = melt(
  stroke('M200 0Q228 2 240 22', 12, 'amber'),
  fill('M-240 -6Q-130 -66 60 -52Q190 -44 214 0Q180 66 20 68Q-140 66 -240 -6Z', 'lemon'),
  stroke('M-205 0Q0 30 208 2M-90 14L-130 34M-10 18L-56 50M70 16L26 52M146 10L108 46', 4, 'amber'),
).ink();

export const pictures = {
  pond: card(group(place('pond', 510, 590, 0.5), leaf.at(0, -165))),
  butterfly: animal('butterfly', 100),
  ...states({
    insect: caterpillar('smile'),
    insectTripping: caterpillar('dizzy'),
    insectStanding: standing('shy'),
    insectCounted: standing('happy', legNumbers),
    /** "My lace is undone!" */
    insectUntied: standing('cry', [...laces, ...legNumbers, bubble('鞋带松了！', 'right').at(-146, 240)]),
  }),
};
