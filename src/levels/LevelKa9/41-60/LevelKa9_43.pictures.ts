import {
  animal,
  burst,
  type Colour,
  cloud,
  fill,
  groundShadow,
  group,
  line,
  person,
  placeCard,
  poly,
  rect,
  states,
  stroke,
  sun,
} from '#draw';

const knot = (colour: Colour) =>
  poly(
    [
      [0, 8],
      [-10, -8],
      [10, -8],
    ],
    colour,
    2,
  ).ink();
/** A thin string that runs down by `height` and to the right by `width`. */
const string = (width: number, height: number) =>
  line(
    [
      [0, 0],
      [width, -height],
    ],
    2,
    'grey',
  ).plain();

const haystack = group(
  fill('M-150 80Q-160 -85 0 -85Q160 -85 150 80Q0 100 -150 80Z', 'yellow', 6),
  stroke(
    'M-100 50l10 -45M-50 65l4 -40M-55 -10l12 -35M10 35v-45M60 65l-4 -40M60 -10l-12 -35M108 45l-12 -40',
    5,
    'amber',
  ),
).ink();

const STRAWS = [
  [-150, 10, 30],
  [-115, 90, -20],
  [-185, -50, 70],
  [140, 20, -35],
  [110, 105, 25],
  [180, -40, -70],
] as const;

export const pictures = {
  bg: placeCard('farm', { colouring: 'morning' }, groundShadow(360).at(-4, -365)),
  haystack,
  ...states({
    hen: animal('hen', 110, { pose: 'sit', face: 'sleep' }),
    henStartled: animal('hen', 110, { pose: 'fly', face: 'shock' }),
  }),
  balloon_1: group(knot('amber').at(0, -78), sun(150, 'smile')),
  balloon_2: group(knot('white').at(0, -56), cloud(180).centre()),
  sunString: string(50, 96),
  cloudString: string(-50, 108),
  ...states({
    bear: person('bear', 260, { pose: 'cheer', face: 'worry' }).hovering(),
    bearScared: person('bear', 260, { pose: 'cheer', face: 'scared' }).hovering(),
    bearLanded: person('bear', 260, { pose: 'sit', face: 'happy' }),
  }),
  bang: burst(170, { frame: 3 }),
  puff: burst(170, { frame: 3 }).shape('white').ink(),
  flyingHay: group(...STRAWS.map(([x, y, angle]) => rect(7, 46, 'yellow', 3).turn(angle).at(x, y))),
};
