import { type Art, card, draw, fill, frame, group, oval, place, rect, states, stroke, table, window } from '#draw';

/** The egg, with this mouth. It is sure of itself, and laughs at whoever throws it. */
const cheekyEgg = (...mouth: readonly Art[]) =>
  group(
    draw('🥚', 200),
    ...[-1, 1].flatMap((side) => [
      oval(17, 22, 'ink').at(side * 30, 2),
      oval(6, 7, 'white').at(side * 30 - 3, 6),
      oval(24, 13, 'blush').at(side * 46, -18),
    ]),
    stroke('M-46 -30L-20 -22M46 -30L20 -22', 6, 'ink'),
    ...mouth,
  );
/** A brick with three holes, seen from a little above. */
const brick = group(
  fill('M-90 -10L-60 -44H96V16L70 54H-90Z', '#C9421B'),
  fill('M-90 -10L-60 -44H96L70 -10Z', '#FF9D6B'),
  rect(160, 64, '#F2622E').at(-10, -22),
  ...[-48, 4, 56].map((x) => oval(30, 13, '#A93414').at(x, 27)),
);

export const pictures = {
  brick,
  ...states({
    egg1: cheekyEgg(stroke('M-14 20Q8 30 18 12', 6, 'ink')),
    egg2: draw('🐣', 224, { swap: { '#d3d3d3': 'tan' } }),
  }),
  eggLaughing: cheekyEgg(fill('M-22 14H22Q22 48 0 48Q-22 48 -22 14Z', '#8E2340')),
  kitchen: card(
    frame(
      510,
      700,
      place('room', 510, 700, 0.36),
      window(190, 200, place('hills', 190, 200))
        .ink()
        .at(110, 190),
      table(330, 230).ink().at(-60, -75),
    ),
  ),
};
