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

/** The melon that is the pony's body. */
const melon = melt(
  oval(164, 118, 'green'),
  ...[-2, -1, 0, 1, 2].map((n) => stroke(`M${n * 14} -50Q${n * 42} 0 ${n * 14} 50`, 8, 'teal')),
);
/** The bunch of bananas that the pony stands on. */
const bananas = group(
  ...[1, 1, -1, -1].map((way, i) =>
    banana(104)
      .turn(74)
      .scale(way, 1)
      .at(i * 28 - 42, 0),
  ),
  rect(76, 18, 'bark', 8).at(0, 50).ink(),
).centre();
/** The grapes that the pony wags. */
const grapes = draw('🍇', 96).turn(-20).centre();
/** The pony's head, with this eye. */
const ponyHead = (...eye: readonly Art[]) =>
  melt(
    draw('🐴', 136, { without: [6], swap: { '#1c1c1c': 'rose' } }),
    oval(20, 12, 'blush').at(-28, -12),
    oval(6, 8, 'ink').at(-58, -16),
    ...eye,
  );
/** The whole pony, with each piece where the scene has its slot. */
const pony = group(ponyHead().at(-58, 66), melon.at(5, -12), bananas.at(5, -88), grapes.at(96, 2));

export const pictures = {
  fruit_1: melon,
  fruit_2: bananas,
  fruit_3: grapes,
  ...states({
    horse_1: ponyHead(oval(12, 17, 'ink').at(-23, 16), oval(4, 5, 'white').at(-25, 20)),
    headHappy: ponyHead(stroke('M-32 -12Q-23 -24 -14 -12', 5, 'ink')),
  }),
  /** The pony's shadow. */
  horse_2: frame(320, 290, pony.shape('meadowDeep'), word('?', 110, { colour: 'white' }).at(5, -12)),
  ...states({
    girlWorried: person('girl', 210, { face: 'worry' }),
    girlRiding: person('girl', 210, { pose: 'cheer', face: 'happy' }),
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
