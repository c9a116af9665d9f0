/*
 * Draws a lakeside in which a flower's stalk and a swan's neck are the two halves of one heart.
 * Both come from the same path, which the swan mirrors, so the halves fit by construction. In path
 * strings y grows downwards, while in `at` and `crop` it grows upwards: the stalk's foot at path y
 * 160 has its shadow at -160.
 */
import {
  type Art,
  animal,
  bubble,
  bush,
  type Face,
  fence,
  fill,
  groundShadow,
  group,
  hearts,
  house,
  lilyPad,
  melt,
  oval,
  person,
  placeCard,
  states,
  stroke,
  sun,
  withFace,
} from '#draw';

// The flower, the swan and the heart are drawn round one origin: the middle of the heart that they form.
const LEFT_HALF = 'M0 125C-55 85 -120 30 -115 -40C-110 -115 -20 -120 -8 -62';

const bell = fill(
  'M-12 -74Q-38 -70 -38 -40Q-38 -24 -48 -14L-28 -19L-14 -8L0 -19L20 -14Q12 -26 12 -42Q12 -72 -12 -74Z',
  'purple',
  3,
);
/**
 * The blossom comes last, so that it covers the upper end of the stalk at -8 -62. It must
 * therefore be drawn round the heart's origin, as `bell` and `kisser` are.
 */
const bellflower = (blossom: Art) =>
  group(
    groundShadow(150).at(-25, -160),
    fill('M-6 160Q-90 165 -135 105Q-50 100 -6 160Z', 'green'),
    fill('M-100 30Q-160 20 -168 -40Q-110 -25 -100 30Z', 'green'),
    melt(stroke(LEFT_HALF, 14, 'leaf'), stroke('M0 160V125', 14, 'leaf')),
    blossom,
  );
/** In love, the flower opens wide and shows its face. */
const kisser = group(
  bell.scale(1.6).at(-8, -46).ink(),
  withFace(oval(62, 56, 'pink'), 'kiss', { width: 60 })
    .at(-34, 16)
    .ink(),
);

/**
 * The crop of 250 by 306 supplies the denominators of the swan's anchor in the scene, so the
 * numbers have to change together. Its left edge is at 105 - 125 = -20, which puts the anchor at
 * -20 + 32 = 12, to the right of the heart's middle.
 */
const swan = (face: Face) =>
  group(
    melt(
      fill('M8 125Q40 85 110 95Q175 105 215 60Q225 170 120 172Q15 175 8 125Z', 'white'),
      stroke(LEFT_HALF, 27, 'white').flip(),
    ),
    fill('M95 120Q140 85 190 95Q175 150 120 148Q98 142 95 120Z', 'smoke'),
    fill('M8 -52L30 -40L2 -10Z', 'orange', 6),
    withFace(oval(64, 58, 'white'), face, { width: 52 }).at(28, 68),
  )
    .ink()
    .crop(250, 306, 105, -33);

/**
 * Stroked in sand first and then filled with sea, so the water hides the inner half of the 22 wide
 * line and about 11 units remain as a beach.
 */
const SHORE = 'M-280 -85Q-70 -110 30 -30Q120 25 280 15V430H30Q30 320 -70 290Q-200 260 -280 170Z';
const ripple = stroke('M-24 0Q-12 9 0 0Q12 9 24 0', 4, 'white').plain();

/**
 * The plant's crop is centred 70 to the left of the heart's middle and 35 below it. The level's
 * `HEART_OFFSET` of 70 and 35 undoes just that, so a new crop needs a new offset.
 */
export const pictures = {
  lakeside: placeCard(
    'meadow',
    0.64,
    fence(250, 55).at(135, 75),
    bush(100, { fruit: 'pink' }).at(20, 85),
    stroke(SHORE, 22, 'sand').plain(),
    fill(SHORE, 'sea').plain(),
    ripple.at(-190, -90),
    ripple.at(60, -70),
    ripple.at(200, -230),
    ripple.at(70, -270),
    lilyPad(110, 42).at(175, -95),
    lilyPad(76, 30).at(105, -135),
    bush(150, { fruit: 'purple' }).at(-205, -365),
  ),
  ...states({
    plant: bellflower(bell).ink().crop(210, 310, -70, -35),
    plantKissing: bellflower(kisser).ink().crop(210, 310, -70, -35),
  }),
  bird: swan('smile'),
  swanInLove: swan('love'),
  swanPuzzled: swan('puzzled'),
  heart: fill(
    'M0 125C-55 85 -120 30 -115 -40C-110 -115 -20 -120 0 -55C20 -120 110 -115 115 -40C120 30 55 85 0 125Z',
    'rose',
  )
    .plain()
    .crop(250, 270),
  ...states({ sun: sun(150, 'smile'), sunDizzy: sun(150, 'dizzy') }),
  ...states({ home: house(190), houseOpen: house(190, { open: true, lit: true }) }),
  grandma: person('grandma', 140, { face: 'dizzy', pose: 'fall' }),
  complaint: bubble('别搬我家！', 'right'),
  hearts: hearts(110),
  frog: animal('frog', 120, { face: 'kiss' }),
  /** "Me too! I'm a prince!" */
  myTurn: bubble('也亲我，我是王子', 'right'),
};
