/*
 * Draws the pictures for the level about counting fireflies in a meadow. Three lists of places
 * hold four, two and two fireflies, eight in all, and `swarm` turns such a list into one picture.
 * Pictures that replace one another are built from the same lists or helpers, so that a swap
 * changes the look and not the place.
 */
import {
  animal,
  bubble,
  card,
  type Face,
  fill,
  glow,
  group,
  melt,
  oval,
  person,
  place,
  sketch,
  states,
  stroke,
  torch,
} from '#draw';

/** The middles of the fireflies, from the middle of a frame that all their pictures share. */
const inTheAir = [
  [-130, 140],
  [-40, 60],
  [60, 150],
  [140, 70],
] as const;
/**
 * These sit lower than the foot of the grass in its own picture, but the level hangs the swarm 90
 * units higher than the grass. The first one thus ends up 65 units above the foot: hidden by
 * blades of 170, clear of blades of 34.
 */
const behindGrass = [
  [-70, -110],
  [75, -95],
] as const;
/**
 * Used for both `firefly2` and `specks`, so each speck lies exactly where its firefly appears.
 */
const farOff = [
  [-135, 0],
  [172, -10],
] as const;

const firefly = (size: number) =>
  group(
    glow(110).at(0, -14),
    oval(22, 34, 'white').fade(0.8).turn(40).at(18, 8).plain(),
    oval(22, 34, 'white').fade(0.8).turn(-40).at(-18, 8).plain(),
    melt(oval(24, 30, 'yellow').at(0, -16), oval(24, 26, 'coal').at(0, 8)),
  ).scale(size / 60);
const swarm = (places: readonly (readonly [number, number])[], size: number) =>
  group(...places.map(([x, y]) => firefly(size).at(x, y)));

const blades = (height: number) =>
  melt(
    ...Array.from({ length: 15 }, (_, i) => {
      // Fifteen blades stand 22 apart, from -154 to 154.
      const x = 22 * i - 154;
      const tip = x + 14 * Math.sin(i * 2.3);
      // The cosine keeps each blade between 0.72 and 1 times `height`, so high grass is at least
      // 122 units tall. The top is negative because y runs downwards in a path.
      const top = -height * (0.86 + 0.14 * Math.cos(i * 1.7));
      const tone = i % 2 === 0 ? 'leaf' : '#5DA52C';
      return fill(`M${x - 20} 0Q${x - 12} ${top * 0.6} ${tip} ${top}Q${x + 12} ${top * 0.6} ${x + 20} 0Z`, tone);
    }),
  ).at(0, -85);
const grandpa = (face: Face) => person('grandpa', 260, { face, pose: face === 'happy' ? 'cheer' : 'think' });

export const pictures = {
  meadow: card(place('meadow', 2556, 590, { colouring: 'night' })),
  ...states({ people: grandpa('puzzled'), grandpaHappy: grandpa('happy') }),
  ...states({
    firefly1: swarm([...inTheAir, ...behindGrass], 60),
    firefly2: swarm(farOff, 40),
    specks: group(...farOff.map(([x, y]) => oval(9, 9, 'lemon').plain().at(x, y))),
  }),
  ...states({ grass1: blades(170), grass2: blades(34) }),
  frog: group(torch(56, { on: true }).turn(-90).at(0, 52), animal('frog', 74, { face: 'sly' }).ink()),
  /** "Just making up the number!" */
  confession: bubble('凑个数！', 'middle'),
  /** "With me it's eight and a half!" */
  half: bubble('加我八只半！', 'middle'),
  /** All eight of them, as the figure 8. */
  formation: group(
    stroke('M0 0C-74 -34 -60 -110 0 -110S74 -34 0 0C-86 36 -70 124 0 124S86 36 0 0Z', 16, 'lemon').plain().fade(0.6),
    swarm(
      [
        [0, 110],
        [-52, 62],
        [52, 62],
        [0, 0],
        [-62, -56],
        [62, -56],
        [-28, -118],
        [28, -118],
      ],
      58,
    ),
  ),
  sickle: sketch('sickle', 130, 'silver'),
  /** "Some are too small to make out." */
  complaint: bubble('有的太小，看不清'),
};
