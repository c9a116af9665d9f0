import {
  animal,
  bubble,
  bush,
  cloud,
  type Face,
  fill,
  frame,
  groundShadow,
  group,
  line,
  melt,
  oval,
  person,
  placeCard,
  states,
  toyArrow,
  toyBow,
  withFace,
} from '#draw';

const archer = (face: Face, loaded = true) =>
  group(
    person('archer', 330, { face, turned: true, reach: { left: [30, -58], right: [100, -28] } }).ink(),
    toyBow(162, { drawn: loaded, colour: 'bark' }).turn(-10).at(95, -30).ink(),
    ...(loaded ? [toyArrow(115).turn(-10).at(140, -22).ink()] : []),
  ).crop(230, 380, 40, 0);

const target = melt(
  ...(['white', 'blue', 'white', 'red', 'yellow'] as const).map((colour, i) =>
    oval(180 - 34 * i, 180 - 34 * i, colour),
  ),
);

export const pictures = {
  hills: placeCard(
    'hills',
    0.4,
    groundShadow(200).at(155, -192),
    fill('M-46 -220H46Q44 150 72 205Q0 222 -72 205Q-44 150 -46 -220Z', 'wood').ink().at(155, 20),
    bush(400).at(170, 290),
    // What is left of his earlier shots, all on one spot.
    oval(62, 70, 'tan').plain().at(150, 10),
    ...[-12, 0, 10].map((shift) =>
      oval(26, 32, 'floorDeep')
        .plain()
        .at(150 + shift, 10 + (shift || -18)),
    ),
    line(
      [
        [180, -140],
        [177, -70],
      ],
      4,
      'bark',
    ).plain(),
  ),
  could: withFace(cloud(150), 'sleep'),
  could_1: cloud(110),
  ...states({
    owl: animal('owl', 95, { face: 'sleep' }),
    owlStartled: animal('owl', 95, { face: 'shock', pose: 'fly' }),
    owlAmused: animal('owl', 95, { face: 'wink' }),
  }),
  /** "What a marksman of a target!" */
  praise: bubble('靶子真准！', 'right'),
  role: archer('sly'),
  archerPuzzled: archer('puzzled', false),
  archerStunned: archer('shock', false),
  archerProud: archer('wow', false),
  ...states({
    target,
    /** It has caught the arrow between its teeth. */
    targetProud: group(
      withFace(target, 'smug', { width: 120, at: [0, 14] }).ink(),
      toyArrow(100).turn(-26).ink().at(-7, -12),
    ),
  }),
  /** "I caught it well!" */
  boast: bubble('是我接得准！', 'topRight'),
  arrowhead: frame(290, 150, toyArrow(128).turn(-26).ink()),
};
