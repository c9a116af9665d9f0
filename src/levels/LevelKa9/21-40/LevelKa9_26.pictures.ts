/*
 * Draws a rainy village scene: a girl, a cloud with changing faces, the rain, a frog and an
 * umbrella in three conditions. Small helpers build the parts that recur, so that the variants of
 * one thing differ only in face, colour or canopy. The level swaps these variants by key while the
 * figures stay in place.
 */
import {
  animal,
  type Colour,
  cardShade,
  cloud,
  type Face,
  fill,
  frame,
  group,
  melt,
  oval,
  person,
  placeCard,
  pond,
  rain,
  rect,
  states,
  stroke,
  withFace,
  word,
} from '#draw';

/**
 * One frame size for all faces keeps her from shifting when the level changes her mood.
 */
const girl = (face: Face) => frame(290, 350, person('girl', 320, { face, reach: { right: [118, -50] } }).ink());

/** The umbrella's stick, with the grip on the origin. */
const stick = group(
  stroke('M0 0V-375', 8, 'stone').ink(),
  stroke('M0 -20V36Q0 58 -20 58Q-38 58 -38 40', 15, 'bark').ink(),
);
/**
 * Flattened to 70 percent of its height before it is coloured; the face is added afterwards and so
 * isn't squashed.
 */
const rainCloud = (colour: Colour) => melt(cloud(420).scale(1, 0.7).shape(colour));
const streaks = (width: number, height: number) =>
  rain(width - 16, height)
    .crop(width, height)
    .endsAt('bottom');

/**
 * `rain_2` leaves a dry gap: its upper band is 310 high around y 305, so it ends at 150, just
 * where the side strips, 450 high around -75, begin. All three umbrellas share `stick` and a
 * height of 780, so the grip stays put as the canopy changes.
 */
export const pictures = {
  village: placeCard('village', 0.36, pond(330, 70).at(-30, -355), cardShade('dusk', 0.16)),
  ...states({
    could: withFace(rainCloud('lilac'), 'sly', { width: 100 }),
    cloudPouring: withFace(rainCloud('grey'), 'strain', { width: 100 }),
    cloudSneezing: withFace(rainCloud('lilac'), 'sneeze', { width: 150 }),
    cloudBeaten: withFace(rainCloud('lilac'), 'pout', { width: 100 }),
  }),
  achoo: word('阿嚏！', 40, { colour: 'navy', rim: 'white' }).turn(-8),
  rain_1: streaks(470, 600),
  rain_2: frame(470, 920, streaks(470, 310).at(0, 305), streaks(50, 450).at(-215, -75), streaks(60, 450).at(205, -75)),
  role: girl('sad'),
  girlSneezing: girl('sneeze'),
  girlDry: girl('happy'),
  umbrella_1: frame(
    110,
    780,
    stick,
    melt(fill('M0 -360L34 -120L17 -128L0 -114L-17 -128L-34 -120Z', 'yellow', 6), stroke('M0 -340V-122', 4, 'amber')),
  ),
  umbrella_2: frame(
    440,
    780,
    stick,
    melt(
      fill(
        'M-205 -215Q-190 -330 0 -330Q190 -330 205 -215Q155 -245 102 -215Q50 -245 0 -215Q-50 -245 -102 -215Q-155 -245 -205 -215Z',
        'yellow',
        4,
      ),
      stroke('M0 -328Q-85 -300 -102 -217M0 -328V-217M0 -328Q85 -300 102 -217', 4, 'amber'),
    ).at(0, 30),
  ),
  /** The storm has turned it into a bowl. */
  umbrellaInsideOut: frame(
    440,
    780,
    stick,
    melt(
      fill(
        'M-200 -372Q-170 -272 0 -268Q170 -272 200 -372Q150 -346 100 -372Q50 -346 0 -372Q-50 -346 -100 -372Q-150 -346 -200 -372Z',
        'yellow',
        4,
      ),
      stroke('M0 -270Q-80 -290 -100 -370M0 -270V-370M0 -270Q80 -290 100 -370', 4, 'amber'),
    ),
  ),
  switch_1: frame(66, 92, rect(34, 56, 'coal', 12)),
  switch_2: oval(24, 30, 'red'),
  ...states({ frog: animal('frog', 90), frogLeaping: animal('frog', 90, { pose: 'jump', face: 'happy' }) }),
};
