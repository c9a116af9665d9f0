import {
  type Art,
  banana,
  card,
  draw,
  frame,
  group,
  melt,
  oval,
  person,
  place,
  rect,
  states,
  stroke,
  word,
} from '#draw';

/** A pony without its head: a melon on a bunch of bananas, with grapes for a tail. */
const fruit = {
  fruit_1: melt(
    oval(164, 118, 'green'),
    ...[-2, -1, 0, 1, 2].map((n) => stroke(`M${n * 14} -50Q${n * 42} 0 ${n * 14} 50`, 8, 'teal')),
  ),
  fruit_2: group(
    ...[1, 1, -1, -1].map((way, i) =>
      banana(104)
        .turn(74)
        .scale(way, 1)
        .at(i * 28 - 42, 0),
    ),
    rect(76, 18, 'bark', 8).at(0, 50).ink(),
  ).centre(),
  fruit_3: draw('🍇', 96).turn(-20).centre(),
};
const ponyHead = (...eye: readonly Art[]) =>
  melt(
    draw('🐴', 136, { without: [6], swap: { '#1c1c1c': 'rose' } }),
    oval(20, 12, 'blush').at(-28, -12),
    oval(6, 8, 'ink').at(-58, -16),
    ...eye,
  );
/** Each part lies where the level has its place. */
const pony = group(ponyHead().at(-58, 66), fruit.fruit_1.at(5, -12), fruit.fruit_2.at(5, -88), fruit.fruit_3.at(96, 2));

export const pictures = {
  ...fruit,
  ...states({
    horse_1: ponyHead(oval(12, 17, 'ink').at(-23, 16), oval(4, 5, 'white').at(-25, 20)),
    happy: ponyHead(stroke('M-32 -12Q-23 -24 -14 -12', 5, 'ink')),
  }),
  horse_2: frame(320, 290, pony.shape('meadowDeep'), word('?', 110, { colour: 'white' }).at(5, -12)),
  ...states({
    role: person('girl', 210, { face: 'worry' }),
    rider: person('girl', 210, { pose: 'cheer', face: 'happy' }),
  }),
  picnic: card(
    group(
      place('meadow', 510, 690, 0.66),
      melt(
        rect(480, 250, 'wallPink', 14),
        ...[-3, -2, -1, 0, 1, 2, 3].map((n) => rect(30, 250, 'white').at(n * 64, 0)),
      ).at(0, -200),
    ),
  ),
};
