import {
  type Art,
  animal,
  type Colour,
  card,
  type Face,
  group,
  line,
  log,
  melt,
  oval,
  place,
  states,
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

const caterpillar = (face: Face, farLegs: Art[]) =>
  group(
    ...farLegs,
    ...RINGS.map((x) => nearLeg.at(x, 0)),
    ...RINGS.map((x, i) =>
      oval(60, 84, i % 2 ? 'lime' : '#B4E85A')
        .at(x, 6 * Math.sin(i * 1.3))
        .ink(),
    ).reverse(),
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
        .at(-178 + side * 20, 72)
        .ink(),
    ),
    withFace(oval(124, 124, 'lime'), face).at(-178, 22),
  );

const hiddenLegs = RINGS.map((x) => farLeg.at(x + 5, 7));

export const pictures = {
  pond: card(group(place('pond', 510, 590, 0.5), log(490).scale(1, 0.55).at(0, -190))),
  butterfly: animal('butterfly', 100),
  ...states({
    insect: caterpillar('smile', hiddenLegs),
    insectTripping: caterpillar('dizzy', hiddenLegs),
    insectCounted: group(
      caterpillar(
        'happy',
        RINGS.map((x) => farLeg.turn(180).at(x, 0)),
      ),
      ...RINGS.flatMap((x, i) => [
        word(String(i + 1), 28, { rim: 'white' }).at(x - 4, -106),
        word(String(i + 10), 26, { rim: 'white' }).at(x + 4, 108),
      ]),
    ),
  }),
};
