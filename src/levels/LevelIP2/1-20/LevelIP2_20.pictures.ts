import {
  bubble,
  type Colour,
  cardLayer,
  cardShade,
  desk,
  type Face,
  frame,
  ghost,
  glass,
  glow,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  stroke,
  withFace,
} from '#draw';
import { idleSwitch } from '../../LevelIP1/1-20/LevelIP1_20.pictures';

const princess = (options: PersonOptions) => person('princess', 345, options);

/** A firefly with a tail of two colours. */
const firefly = (face: Face, tail: Colour, stripes: Colour) =>
  group(
    oval(38, 78, 'ice').turn(-52).at(-36, 26).ink(),
    oval(38, 78, 'ice').turn(52).at(36, 26).ink(),
    melt(oval(72, 74, tail).at(0, -26), rect(62, 7, stripes, 3).at(0, -24), rect(50, 7, stripes, 3).at(0, -42)).ink(),
    stroke('M-12 -48Q-16 -66 -30 -66M12 -48Q16 -66 30 -66', 6, 'coal').plain(),
    withFace(oval(74, 62, 'rose').at(0, 24), face, { width: 60, at: [0, 22] }).ink(),
  );

export const pictures = {
  ...idleSwitch,
  land: placeCard('bedroom', { ground: 0.34, colouring: 'lilac' }),
  darkness: cardShade('night', 0.62),
  glow: cardLayer(glow(480).at(70, 170)),
  /** An empty paper lantern, above the middle of the picture. */
  lamp: frame(
    204,
    472,
    rect(8, 180, 'coal').at(0, 170),
    melt(oval(184, 150, 'rose'), oval(96, 150, 'pink'), rect(6, 150, 'rose'))
      .fade(0.7)
      .ink(),
    rect(92, 22, 'gold', 8).ink().at(0, 76),
    rect(92, 22, 'gold', 8).ink().at(0, -76),
    stroke('M-12 86V112M0 86V124M12 86V112', 6, 'gold').ink(),
  ).endsAt('top'),
  /** It sleeps by day, and its light is off. */
  ...states({
    pear: firefly('sleep', 'stone', 'coal'),
    pearShining: firefly('happy', 'lime', 'lemon'),
    /** "Who pays for the light?" */
    pearCheeky: group(firefly('sly', 'lime', 'lemon'), bubble('电费谁付？', 'topLeft').at(56, -122)),
  }),
  desk: desk(290, 190),
  water: glass(105, { level: 0.7 }),
  ...states({
    // Somebody hides behind her skirt, who fears the dark as well.
    girl1: group(ghost(125, { face: 'scared' }).at(-80, -104), princess({ pose: 'coverEars', face: 'scared' }).ink()),
    princessPouting: group(ghost(125, { face: 'sad' }).at(-80, -104), princess({ pose: 'shrug', face: 'pout' }).ink()),
    girl2: group(
      princess({ pose: 'cheer', face: 'happy' }).ink(),
      ghost(160, { pose: 'boo', face: 'happy' }).at(-52, -172),
      // "Ghosts fear the dark too!"
      bubble('鬼也怕黑！', 'middle').at(-42, -50),
    ),
    /** She points at the one who is to pay. */
    timidOutwitted: group(
      princess({ face: 'sly', pose: 'point' }).ink().flip().at(34, 0),
      ghost(170, { face: 'shock' }).at(-70, -90),
    ),
  }),
};
