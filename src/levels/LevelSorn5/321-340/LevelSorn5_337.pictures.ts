/*
 * Draws the penguin, the bottle and the scarf of one level, each state from shared parts. The
 * scarf is a single drawing that is fitted to 84 units inside the bottle and 62 when jammed, and
 * left at its full size when loose. The one round the penguin's neck is drawn separately, as a
 * band with a hanging end.
 */
import { animal, bottle, bubble, draw, type Face, group, placeCard, rect, states, stroke, withFace } from '#draw';

const scarf = draw('🧣', 150);
/**
 * The shocked penguin borrows its mouth spot from this one to place the scarf. Keep both at size
 * 290, or the scarf shifts when the face changes.
 */
const warmPenguin = animal('penguin', 290, { face: 'happy' });
/** The scarf round the penguin's neck, with one end hanging down. Its origin is the beak. */
const wornScarf = group(
  group(rect(40, 96, 'red', 8).at(0, -48), rect(40, 16, 'crimson').at(0, -78))
    .turn(-8)
    .at(30, -40)
    .ink(),
  stroke('M-92 24Q0 74 92 24', 38, 'red').ink(),
  stroke('M-30 45Q-32 56 -28 68M0 49Q-2 60 2 72', 6, 'crimson').plain(),
  rect(44, 48, 'crimson', 16).turn(-6).at(34, -44).ink(),
);

/** The penguin, which shivers. */
const cold = (face: Face) =>
  group(
    animal('penguin', 290, { face }).ink(),
    ...[-1, 1].map((side) =>
      stroke('M0 -24q-12 12 0 24t0 24', 5, 'blue')
        .plain()
        .scale(side, 1)
        .at(116 * side, 84),
    ),
  );

export const pictures = {
  snow: placeCard('snow'),
  ...states({
    girl1: cold('freeze'),
    penguinBonked: cold('dizzy'),
    girl2: group(warmPenguin, wornScarf.at(...warmPenguin.spot('mouth'))),
    penguinCaught: group(animal('penguin', 290, { face: 'shock' }), wornScarf.at(...warmPenguin.spot('mouth'))),
  }),
  ...states({
    bottle1: bottle(320, { content: scarf.fit({ width: 84 }) }),
    jammed: group(bottle(320), scarf.fit({ width: 62 }).ink().at(0, 30)),
    bottle2: bottle(320, { open: true }),
    bottleCold: withFace(bottle(320, { open: true }), 'freeze', { width: 100, at: [0, -50] }),
  }),
  cork: rect(37, 37, 'tan', 8),
  /** The scarf. */
  underwear: scarf,
  /** "It's stuck fast!" */
  stuck: bubble('卡得死死的！', 'right'),
  /** "That's my scarf!" */
  owner: bubble('那是我的围巾！', 'right'),
};
