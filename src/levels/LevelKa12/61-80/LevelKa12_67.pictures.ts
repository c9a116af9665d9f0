import {
  type Art,
  bubble,
  type Colour,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  placeCard,
  poly,
  rect,
  states,
  stroke,
  withFace,
} from '#draw';

const round = (colour: Colour) => oval(66, 66, colour);
const star = (colour: Colour) =>
  poly(
    Array.from({ length: 10 }, (_, i) => {
      const [radius, angle] = [i % 2 ? 18 : 40, (i * Math.PI) / 5];
      return [radius * Math.sin(angle), radius * Math.cos(angle)] as const;
    }),
    colour,
    6,
  );
const heart = (colour: Colour) => fill('M0 34C-60 -6 -34 -44 0 -20C34 -44 60 -6 0 34Z', colour);

/** A button with two holes and a margin for the finger. */
const button = (shape: Art) =>
  melt(shape, ...[-8, 8].map((x) => oval(8, 8, 'ink').at(x, 0)))
    .ink()
    .pad(4);

const snowman = (face: Face, colour: Colour, hat: Art | undefined, ...dents: readonly Art[]) =>
  group(
    oval(222, 250, 'white').ink().at(0, -105),
    ...dents.map((dent) => dent.plain()),
    withFace(oval(164, 150, 'white'), face, { width: 112 })
      .at(0, 78)
      .ink(),
    melt(rect(150, 28, colour, 13), rect(30, 70, colour, 10).turn(-10).at(52, -34))
      .ink()
      .at(0, 10),
    ...(hat ? [hat.ink()] : []),
  );
const bucket = melt(fill('M-46 0L-34 -66H34L46 0Z', 'blue'), rect(112, 16, 'navy', 8))
  .turn(8)
  .at(8, 146);
const bow = melt(fill('M0 0L-52 -30V30Z', 'rose', 8), fill('M0 0L52 -30V30Z', 'rose', 8), oval(26, 26, 'red')).at(
  0,
  152,
);
/** A Christmas tree without its star. */
const firTree = group(
  draw('🌲', 200).ink(),
  ...(
    [
      [-6, 40, 'rose'],
      [24, 4, 'yellow'],
      [-34, -18, 'blue'],
      [40, -46, 'red'],
      [-10, -48, 'yellow'],
    ] as const
  ).map(([x, y, colour]) => oval(18, 18, colour).at(x, y).plain()),
);
const boy = (face: Face, wearsHat = true) =>
  snowman(face, 'blue', wearsHat ? bucket : undefined, round('ice').at(0, -158));
const girl = (face: Face) => snowman(face, 'rose', bow, star('ice').at(0, -48), heart('ice').at(0, -152));

export const pictures = {
  snow: placeCard('snow', { ground: 0.5 }),
  ...states({ boy: boy('sad'), boyShowingOff: boy('smug'), boyGlad: boy('happy', false) }),
  ...states({ girl: girl('sad'), girlTickled: girl('pout'), girlGlad: girl('happy') }),
  /** The snowman, to the tree: "Have my hat for it!" */
  swap: bubble('帽子赔给你！', 'middle'),
  /** A six-pack, pressed into the snow. */
  Abdominal_muscles: group(
    ...[-1, 1].flatMap((side) =>
      [0, 1, 2].map((i) =>
        stroke(`M${side * 6} ${i * 30 - 40}q${side * 24} -6 ${side * 40} 4q${side * 4} 20 ${side * -6} 22`, 7, 'stone'),
      ),
    ),
  ).plain(),
  /** Where the round button goes: the dent itself is all that shows. */
  JJ: round('ice').plain(),
  chest_1: button(star('yellow')),
  chest_2: button(heart('red')),
  ...states({ tree: firTree, treeHatted: group(firTree, bucket.ink().at(0, -64)) }),
  stone_1: button(round('green')),
  stone_2: button(star('yellow')),
  stone_3: button(heart('red')),
};
