import {
  type Art,
  bubble,
  card,
  draw,
  fill,
  frame,
  group,
  oval,
  person,
  place,
  rect,
  states,
  stroke,
  table,
  type Who,
  window,
} from '#draw';

/** It is sure of itself. */
const egg = group(
  draw('🥚', 200),
  ...[-1, 1].flatMap((side) => [
    oval(17, 22, 'ink').at(side * 30, 2),
    oval(6, 7, 'white').at(side * 30 - 3, 6),
    oval(24, 13, 'blush').at(side * 46, -18),
  ]),
  stroke('M-46 -30L-20 -22M46 -30L20 -22M-14 20Q8 30 18 12', 6, 'ink'),
);
const brick = group(
  fill('M-90 -10L-60 -44H96V16L70 54H-90Z', '#C9421B'),
  fill('M-90 -10L-60 -44H96L70 -10Z', '#FF9D6B'),
  rect(160, 64, '#F2622E').at(-10, -22),
  ...[-48, 4, 56].map((x) => oval(30, 13, '#A93414').at(x, 27)),
);

const watching = (face: 'happy' | 'whistle') => {
  const stand = (who: Who, x: number, y: number, height: number): Art => person(who, height, { face }).ink().at(x, y);
  return group(
    stand('man', -96, 12, 236),
    stand('lady', 0, 8, 228),
    stand('worker', 98, 12, 232),
    stand('grandma', -52, -18, 200),
    stand('uncle', 50, -18, 206),
  );
};

export const pictures = {
  levelSorn17_244: {
    brick,
    ...states({ egg1: egg, egg2: draw('🐣', 224, { swap: { '#d3d3d3': 'tan' } }) }),
  },
  LevelSorn17_244: {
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
  },
  levelSorn17_257: {
    road: card(place('palace', 510, 700, 0.56)),
    emperor: person('emperor', 330, { clothes: 'trunks', second: 'rose', pose: 'hips' }),
    boy: person('boy', 180, { pose: 'point', face: 'happy' }),
    bubble: bubble('他没穿衣服！', 'left'),
    crowd: watching('happy'),
  },
  LevelSorn17_257: {
    emperor2: person('emperor', 330, { clothes: 'trunks', second: 'rose', pose: 'wave', face: 'happy' }),
    crowd2: watching('whistle'),
  },
};
