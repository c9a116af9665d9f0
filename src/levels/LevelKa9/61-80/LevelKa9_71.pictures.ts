import {
  animal,
  bubble,
  card,
  cardLayer,
  cloud,
  draw,
  fill,
  frame,
  group,
  melt,
  oval,
  person,
  place,
  poly,
  states,
  stroke,
  sun,
  withFace,
} from '#draw';

/** A row of icicles that follows the arch of the cave. */
const icicles = [34, 56, 40, 62, 36].map((length, i) =>
  fill(`M-13 0H13L0 ${length}Z`, 'ice', 5).at(36 * i - 182, 52 - 10 * (i - 2) ** 2),
);

const iceCave = melt(
  fill('M-300 372V-60C-240 -90 -206 -196 -140 -204C-80 -204 -60 -130 -20 -84S18 30 38 100S44 280 62 372Z', '#A9D8F2'),
  fill(
    'M-222 -128C-196 -168 -174 -200 -140 -204C-100 -204 -80 -166 -52 -126Q-72 -96 -92 -124Q-112 -80 -136 -116Q-160 -84 -178 -126Q-198 -100 -222 -128Z',
    'white',
    3,
  ),
  stroke('M-20 -44L-2 6M22 150L28 200M-236 -40L-222 -62', 7, 'ice'),
  fill('M-236 372C-246 60 -196 -56 -110 -56S26 60 16 372Z', 'duskLow'),
  fill('M-236 372L-237 310Q-110 284 17 310L16 372Z', 'ice'),
  ...icicles,
  stroke('M-208 2Q-170 -60 -110 -60T-12 2', 20, '#A9D8F2'),
);

/** The patch of grass that the sun has thawed. */
const thaw = oval(250, 130, 'meadow').at(175, -330).plain();

const sunbeam = poly(
  [
    [115, 215],
    [185, 215],
    [300, -330],
    [52, -330],
  ],
  'lemon',
).plain();

export const pictures = {
  // Mirrored, so that the cave hides the cottage: the wolf would rather go there.
  cave: card(frame(510, 820, place('snow', 510, 820).flip(), iceCave)),
  beam: cardLayer(thaw, sunbeam.fade(0.28)),
  ...states({ sun: sun(170, 'happy'), sunChilled: sun(170, 'freeze') }),
  /** The cloud, as the catalogue spells it. */
  could: withFace(cloud(180), 'sly', { width: 70, at: [0, -6] }),
  /** The wolf to the sun that is brought to him: "It's too cold in here, get out!" */
  getOut: bubble('里面太冷，快出去！', 'middle'),
  tenant: group(animal('penguin', 250, { face: 'happy' }).ink(), draw('🧳', 110).ink().at(100, -72)),
  /** The penguin: "Air conditioning! I'll take it!" */
  mine: bubble('有空调！我租了！', 'middle'),
  ...states({
    role_2: person('wolf', 310, { pose: 'fold', face: 'freeze' }),
    wolfSneezing: person('wolf', 310, { pose: 'fold', face: 'sneeze', tilt: 12 }),
    /** So warm that he needs an ice cream. */
    role_1: person('wolf', 310, {
      pose: 'sit',
      face: 'happy',
      extra: ['sunglasses'],
      reach: { right: [66, -70] },
      hold: draw('🍦', 90, { swap: { '#ffdea7': '#FF9EC6' } }).at(0, 30),
    }),
  }),
};
