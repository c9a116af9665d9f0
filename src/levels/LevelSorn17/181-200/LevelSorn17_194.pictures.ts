/*
 * Draws the pieces for a scene in which a painter lacks colours, mostly as pairs of states before
 * and after a change. Small builders make each pair from one shape, so the two pictures keep the
 * same outline when the level swaps them. The builders for the palette, painter, easel and rainbow
 * differ only in what is passed in.
 */
import {
  type Art,
  bubble,
  bush,
  type Colour,
  cloud,
  fill,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rainbow,
  rect,
  shower,
  states,
  stool,
  stroke,
  sun,
  withFace,
} from '#draw';

/**
 * Matched to the wells by index, so the order here is the order on the palette. A seventh colour
 * would have no well and would not show.
 */
const COLOURS: readonly Colour[] = ['red', 'orange', 'yellow', 'green', 'blue', 'purple'];

const WELLS = [
  [-56, -10],
  [-46, 22],
  [-16, 38],
  [18, 38],
  [48, 22],
  [-30, -34],
] as const;
/**
 * A well without a colour falls back to paper, so an empty list gives six blank wells and the full
 * list fills all six.
 */
const palette = (colours: readonly Colour[]) =>
  melt(
    fill('M-80 0C-80 -76 80 -76 80 -6C80 22 40 10 34 32C28 70 -80 66 -80 0Z', 'tan'),
    oval(22, 18, 'bark').at(6, -20),
    ...WELLS.map(([x, y], i) => oval(27, 25, colours[i] ?? 'paper').at(x, y)),
  );

const brush = melt(stroke('M0 24V-44', 9, 'wood'), fill('M-8 -44Q-16 -64 0 -84Q16 -64 8 -44Z', 'paper')).withSpots({
  grip: [0, 0],
});
/**
 * The options are spread last, so a caller can override the pose or the brush as well as set the
 * face.
 */
const painter = (options: PersonOptions) =>
  person('neighbour', 340, {
    hat: 'cap',
    second: 'crimson',
    extra: ['apron', 'moustache'],
    pose: 'give',
    hold: brush,
    ...options,
  });
/**
 * The painting goes on top of the white sheet; with no arguments the sheet stays blank.
 */
const easel = (...painting: readonly Art[]) =>
  group(
    stroke('M-16 -100L-56 170M16 -100L56 170M-72 76H72', 12, 'wood').ink(),
    rect(150, 140, 'white', 4),
    ...painting,
  );

/**
 * The bushes come after the bow and so cover its ends. Only the bow is greyed for the drained
 * state, and the bushes keep their colour.
 */
const overHills = (bow: Art) => group(bow, ...[-190, 190].map((x) => bush(104).at(x, -6)));

export const pictures = {
  hills: placeCard('hills', { ground: 0.4 }),
  ...states({ sun: sun(150, 'smile'), sunCross: sun(150, 'angry') }),
  ...states({ cloud1: withFace(cloud(180, 'grey'), 'pout'), cloudCrying: withFace(cloud(180, 'grey'), 'cry') }),
  cloud2: withFace(cloud(170), 'sleep'),
  rain1: shower(160, 190, 1),
  rain2: shower(160, 190, 2),
  rain3: shower(160, 190, 3),
  /** Its ends lie behind bushes. */
  ...states({ rainbow: overHills(rainbow(458)), rainbowDrained: overHills(rainbow(458).grey()) }),
  ...states({
    man: painter({ face: 'worry' }),
    manShrugging: painter({ face: 'sad' }),
    manInspired: painter({ face: 'wow' }),
  }),
  ...states({ easel: easel(), easelPainted: easel(rainbow(128).at(0, -30)) }),
  stool: stool(75),
  palette1: palette([]),
  palette2: palette(COLOURS),
  /** "If only I could dip into it!" */
  dip: bubble('能蘸一点就好了！', 'left'),
  /** "Give me back my colours!" */
  giveBack: bubble('还我颜色！', 'top'),
  /** "One colour isn't enough. I need them all!" */
  wish: bubble('我要五颜六色的！', 'left'),
  /** The white cloud: "I'm asleep, and can't walk." */
  asleep: bubble('我睡着呢，走不动', 'topRight'),
  /** The sun: "I'm on duty, and can't leave." */
  onDuty: bubble('我在值班，走不开', 'topLeft'),
};
