import {
  cardLayer,
  cardShade,
  draw,
  fill,
  frame,
  type GhostOptions,
  ghost,
  glow,
  group,
  oval,
  placeCard,
  rect,
  states,
  stroke,
  table,
  withFace,
} from '#draw';

const spook = (options: GhostOptions) => ghost(218, options);

/** A bulb of garlic with plump white cloves, violet stripes and roots. */
const garlic = group(
  stroke('M-14 44L-20 60M-5 46L-6 64M5 46L7 63M14 44L21 59', 5, 'wood').plain(),
  fill('M-9 -20Q-7 -44 -13 -60L11 -64Q8 -44 9 -20Z', 'white').ink(),
  ...[-30, 30].map((x) => oval(58, 74, 'white').ink().at(x, -12)),
  oval(58, 86, 'white').ink().at(0, -10),
  stroke('M-40 -4Q-46 12 -38 30M40 -4Q46 12 38 30M-8 -18Q-14 12 -8 40M8 -18Q14 12 8 40', 5, 'purple').plain(),
);

export const pictures = {
  land: placeCard('cellar', { ground: 0.34 }),
  darkness: cardShade('night', 0.5),
  glow: cardLayer(glow(480).at(70, 170)),
  /** A lantern on a chain, with an empty socket above the middle of the picture. */
  lamp: frame(
    204,
    400,
    rect(8, 140, 'coal').at(0, 190),
    fill('M-64 -64H64L78 84H-78Z', 'smoke', 8).fade(0.5).ink(),
    rect(34, 36, 'silver', 6).ink().at(0, 62),
    fill('M-24 -30H24L92 34H-92Z', 'gold', 8).ink().at(0, 104),
    rect(180, 26, 'gold', 10).ink().at(0, -92),
  ).endsAt('top'),
  /** A bulb of garlic, which is proud of its new work. */
  ...states({ pear: garlic, pearShining: withFace(draw('🧄', 115).ink(), 'happy', { width: 62, at: [0, -14] }) }),
  desk: table(290, 190),
  water: draw('🫖', 115),
  ...states({
    girl1: spook({ face: 'scared' }),
    princessPouting: spook({ face: 'pout' }),
    girl2: spook({ face: 'happy', pose: 'boo' }),
  }),
};
