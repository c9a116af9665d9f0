/*
 * Draws a farm scene in which a bear hangs from two balloons above a haystack, with a hen and her
 * egg. Balloons and strings are separate pictures, so the level can pop one or cut the other. The
 * bear, hen, sun and strings come in states that the level swaps as the bear falls and lands.
 */
import {
  animal,
  bubble,
  burst,
  cloud,
  egg,
  fill,
  groundShadow,
  group,
  line,
  person,
  placeCard,
  rect,
  states,
  stroke,
  sun,
} from '#draw';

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

/**
 * The top edge is 85 above the origin, which is -235 in the level. The bear's landing point there
 * depends on this height.
 */
const haystack = group(
  fill('M-150 80Q-160 -85 0 -85Q160 -85 150 80Q0 100 -150 80Z', 'yellow', 6),
  stroke(
    'M-100 50l10 -45M-50 65l4 -40M-55 -10l12 -35M10 35v-45M60 65l-4 -40M60 -10l-12 -35M108 45l-12 -40',
    5,
    'amber',
  ),
).ink();

/**
 * Each row is x, y and turn in degrees. No straw lies between x -110 and 110, where the bear comes
 * down.
 */
const STRAWS = [
  [-150, 10, 30],
  [-115, 90, -20],
  [-185, -50, 70],
  [110, 105, 25],
  [180, -40, -70],
] as const;

/**
 * A cut string keeps about 42% of both width and height (24 of 57, 47 of 112), so it hangs at the
 * same slant as the whole one.
 */
export const pictures = {
  bg: placeCard('farm', { colouring: 'morning' }, groundShadow(360).at(-4, -365)),
  haystack,
  ...states({
    hen: animal('hen', 110, { pose: 'sit', face: 'sleep' }),
    henStartled: animal('hen', 110, { pose: 'fly', face: 'shock' }),
    henProud: animal('hen', 110, { face: 'smug' }),
  }),
  /** Neither has a knot: only the strings tell that the sun and the cloud are balloons. */
  ...states({
    balloon_1: sun(150, 'smile').pad(0, 12),
    sunPatched: group(
      sun(150, 'pout'),
      ...[40, -40].map((angle) => rect(64, 20, 'tan', 10).turn(angle).at(34, 42).ink()),
    ),
  }),
  balloon_2: cloud(180).centre().pad(0, 12),
  ...states({ sunString: string(57, 112), sunStringCut: string(24, 47) }),
  ...states({ cloudString: string(-55, 118), cloudStringCut: string(-23, 50) }),
  ...states({
    bear: person('bear', 260, { pose: 'cheer', face: 'worry' }).hovering(),
    bearScared: person('bear', 260, { pose: 'cheer', face: 'scared' }).hovering(),
    bearLanded: person('bear', 260, { pose: 'sit', face: 'happy' }),
    bearBalancing: person('bear', 260, { pose: 'sit', face: 'scared', look: 'up' }),
  }),
  egg: egg(58).hovering(),
  /** "Hatch it for me!" */
  request: bubble('帮我孵着！', 'middle'),
  bang: burst(170, { frame: 3 }),
  puff: burst(170, { frame: 3 }).shape('white').ink(),
  flyingHay: group(...STRAWS.map(([x, y, angle]) => rect(7, 46, 'yellow', 3).turn(angle).at(x, y))),
};
