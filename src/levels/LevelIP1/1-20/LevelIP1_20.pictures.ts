import {
  bubble,
  cardLayer,
  cardShade,
  draw,
  fill,
  frame,
  type GhostOptions,
  ghost,
  glow,
  group,
  lightSwitch,
  placeCard,
  rect,
  states,
  stroke,
  table,
  withFace,
} from '#draw';

const spook = (options: GhostOptions) => ghost(218, options);

/** A bulb of garlic with white skin, violet stripes and roots. */
const garlic = group(
  stroke('M-14 50L-20 66M-5 52L-6 70M5 52L7 69M14 50L21 65', 5, 'wood').plain(),
  draw('🧄', 115).shape('white').ink(),
  stroke('M-6 -22Q-34 8 -16 46M6 -22Q34 8 16 46M0 -24V48', 5, 'purple').plain(),
);

/**
 * A switch that has nothing to switch on, and its complaint: "There's no light in there, so what shall I switch on?"
 */
export const idleSwitch = {
  lightSwitch: lightSwitch(92),
  lightSwitchOn: lightSwitch(92, { on: true }),
  noLight: bubble('里面是空的，\n叫我开什么？', 'left'),
};

export const pictures = {
  ...idleSwitch,
  land: placeCard('cellar', { ground: 0.34 }),
  darkness: cardShade('night', 0.5),
  glow: cardLayer(glow(480).at(70, 170)),
  /** A lantern on a chain, with an empty socket above the middle of the picture. */
  lamp: frame(
    204,
    472,
    rect(8, 140, 'coal').at(0, 190),
    fill('M-64 -64H64L78 84H-78Z', 'smoke', 8).fade(0.5).ink(),
    rect(34, 36, 'silver', 6).ink().at(0, 62),
    fill('M-24 -30H24L92 34H-92Z', 'gold', 8).ink().at(0, 104),
    rect(180, 26, 'gold', 10).ink().at(0, -92),
  ).endsAt('top'),
  /** A bulb of garlic, which is proud of its new work. */
  ...states({
    pear: garlic,
    pearShining: withFace(draw('🧄', 115).ink(), 'happy', { width: 62, at: [0, -14] }),
    pearCheeky: withFace(draw('🧄', 115).ink(), 'smug', { width: 62, at: [0, -14] }),
  }),
  desk: table(290, 190),
  water: draw('🫖', 115),
  ...states({
    girl1: spook({ face: 'scared' }),
    princessPouting: spook({ face: 'pout' }),
    girl2: spook({ face: 'happy', pose: 'boo' }),
    /** "With garlic about, no ghost dares to come!" */
    timidOutwitted: group(
      spook({ face: 'smug', pose: 'boo' }).ink(),
      bubble('有大蒜，\n鬼不敢来！', 'middle').at(-24, 166),
    ),
  }),
};
