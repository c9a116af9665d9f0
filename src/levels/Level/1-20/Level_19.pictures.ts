import {
  type Art,
  animal,
  bubble,
  type Colour,
  draw,
  type Face,
  fill,
  glow,
  group,
  melt,
  oval,
  placeCard,
  rect,
  states,
  withFace,
} from '#draw';

const WHOLE = 'M62 0A62 62 0 1 1 -62 0A62 62 0 1 1 62 0Z';
/** Two mouthfuls are missing, which leaves a crescent. */
const BITTEN = 'M36 -51A62 62 0 1 0 36 51A30 30 0 0 1 6 0A30 30 0 0 1 36 -51Z';

/** A round biscuit, iced in a colour, on its plate. */
const biscuit = (shape: string, colour: Colour, ...icing: readonly Art[]) =>
  group(
    melt(oval(220, 168, 'smoke'), oval(176, 140, 'white')).ink(),
    group(fill(shape, 'tan'), fill(shape, colour).scale(0.82).plain(), ...icing).at(0, 4),
  );

const mouse = (face: Face) => animal('mouse', 170, { face, pose: 'sit' });
const crumbs = group(...[-60, -20, 25, 66].map((x, i) => oval(12, 9, 'tan').at(x, i % 2 ? 4 : -6)));

export const pictures = {
  table: placeCard(
    'restaurant',
    {},
    group(
      melt(rect(490, 446, 'tan', 22), rect(462, 418, 'paper', 12)).ink(),
      ...[68, -142].map((y) => rect(462, 20, 'tan').at(0, y)),
    ).at(0, 153),
  ),
  // A crescent in icing, one that a tooth has made, a tooth, and a full moon.
  1: biscuit(WHOLE, 'navy', draw('🌙', 70).plain()),
  2: biscuit(BITTEN, 'lemon'),
  3: biscuit(WHOLE, 'sky', draw('🦷', 66).plain()),
  4: withFace(biscuit(WHOLE, 'yellow'), 'sleep', { width: 90 }),
  moonScared: withFace(biscuit(WHOLE, 'yellow'), 'scared', { width: 90 }),
  shine: glow(290),
  ...states({
    mouseInnocent: mouse('whistle'),
    mouse: mouse('chew'),
    mouseShy: mouse('shy'),
    mouseHungry: mouse('yum'),
  }),
  crumbs,
  /** "That's a moon without a tooth!" and "That's a tooth without a moon!" */
  noTooth: bubble('有月，可是没牙！', 'left'),
  noMoon: bubble('有牙，可是没月！', 'left'),
  /** The full moon: "Help, an eclipse!" In Chinese, that is "eating the moon". */
  eclipse: bubble('救命！月食来啦！', 'top'),
  /** "That bite was me." */
  confession: bubble('这一口是我咬的…', 'left'),
};
