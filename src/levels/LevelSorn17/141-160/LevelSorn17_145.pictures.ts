/*
 * Draws the pictures for a desert evening scene: a sweet potato toasting on a rack, a fire, and a
 * bear in a chef's hat. One potato builder serves both the potato toasted below and the one turned
 * over, and the later pictures add sunglasses and then butter on top of the second.
 */
import {
  bubble,
  campFire,
  draw,
  type Face,
  fill,
  flame,
  group,
  melt,
  person,
  placeCard,
  rect,
  states,
  steam,
  stroke,
  withFace,
  zzz,
} from '#draw';

const TUBER = 'M-170 6Q-150 -70 -40 -72Q110 -76 174 -2Q120 72 -30 70Q-146 70 -170 6Z';

/** A sweet potato whose toasted side is down or up. */
const potato = (face: Face, toasted: 'down' | 'up') => {
  // Used as a vertical factor: 1 leaves the toasted patch at the bottom, -1 mirrors it to the top.
  const side = toasted === 'down' ? 1 : -1;
  // The flip applies to the inner patch alone, so outline and stalk stay put. The patch still fits
  // because the tuber reaches about as far above its origin as below it: the patch's edge at 70
  // moves to -70.
  const body = melt(
    stroke('M168 -2q22 -4 26 -22', 7, '#D9708F'),
    fill(TUBER, '#E889A3', 4),
    melt(
      fill('M-120 50Q20 22 146 26Q90 72 -30 70Q-90 70 -120 50Z', toasted === 'down' ? 'orange' : 'amber'),
      stroke('M-40 46l-6 16M0 42l-6 20M40 38l-6 22M80 36l-6 16', 7, 'bark'),
    ).scale(1, side),
  );
  // The face sits at (-86, -6) when toasted below and (-86, 6) when toasted above. The sunglasses
  // in `sunbather` use the same x of -86, so the two must move together.
  return withFace(body, face, { width: 96, at: [-86, -6 * side] });
};

/**
 * The brush points down: its handle runs from 50 to -20 and the amber head is centred at -54. The
 * grip at 20 lies on the bare handle, above the silver band.
 */
const butterBrush = melt(
  stroke('M0 -50V20', 12, 'wood'),
  rect(40, 16, 'silver', 4).at(0, -24),
  rect(50, 50, 'amber', 12).at(0, -54),
)
  .ink()
  .withSpots({ grip: [0, 20] });
/** Melted butter that runs down a back. */
const butter = group(
  fill(
    'M-44 -70Q80 -84 164 -10Q156 8 142 -8Q134 30 116 2Q100 -18 90 14Q78 44 62 8Q48 -20 34 10Q20 30 8 -6Q-4 -26 -16 -20Q-40 -20 -44 -70Z',
    'lemon',
    4,
  ).ink(),
  stroke('M-10 -54Q60 -60 112 -30', 10, 'white').plain(),
);

/**
 * `bearButtering` needs a reach and a brush, which this helper doesn't take, so it repeats the
 * size, pose and hat. Change them in both places.
 */
const bear = (face: Face) => person('bear', 240, { face, pose: 'sit', hat: 'chef' });

const sunbather = group(potato('happy', 'up'), draw('🕶️', 130).at(-86, 24));

/**
 * `potatoButtered` reuses `sunbather` and draws the butter last, so it covers the toasted back and
 * otherwise matches `boy2`.
 */
export const pictures = {
  desert: placeCard('desert', { colouring: 'evening', ground: 0.64 }),
  ...states({
    bear: bear('sleep'),
    bearDrooling: bear('yum'),
    /** It reaches down with a brush full of butter. */
    bearButtering: person('bear', 240, {
      face: 'happy',
      pose: 'sit',
      hat: 'chef',
      reach: { left: [-66, -50] },
      holdLeft: butterBrush,
    }),
  }),
  snore: zzz(70),
  logs: campFire(210, { on: false }),
  fire: flame(330, { wild: true }),
  shelf: group(stroke('M-170 0L-200 230M170 0L200 230', 14, 'stone'), rect(420, 18, 'silver', 9)),
  ...states({
    boy1: potato('hot', 'down'),
    boyScorched: potato('cry', 'down'),
    boy2: sunbather,
    potatoButtered: group(sunbather, butter),
  }),
  steam: steam(80),
  /** "My back is so hot!" */
  complaint: bubble('背好烫！', 'left'),
  /** "Are you helping me or the fire?" */
  hotter: bubble('你帮我还是帮火？', 'left'),
  /** "Sun cream, please!" */
  relief: bubble('啊，舒服！\n给我抹点防晒油', 'left'),
};
