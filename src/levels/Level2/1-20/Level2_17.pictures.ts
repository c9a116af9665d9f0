import {
  animal,
  bubble,
  bucket,
  card,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  rect,
  ring,
  sparkles,
  states,
  steps,
} from '#draw';

const ASPHALT = '#CFCBDA';
const paintbrush = melt(
  rect(16, 70, 'wood', 8).at(0, 18),
  rect(58, 22, 'silver', 5).at(0, 60),
  rect(54, 42, 'rose', 12).at(0, 90),
).withSpots({ grip: [0, 8] });
/** The middles and sizes of the puddles that make up a spill. */
const SPLASHES = [
  [4, 108, 64, 70],
  [6, 70, 62, 90],
  [-6, 30, 96, 100],
  [4, -20, 70, 100],
  [-4, -66, 86, 96],
  [8, -112, 50, 64],
  [-44, 84, 20, 20],
  [48, -20, 22, 26],
  [-46, -122, 16, 16],
  [46, 120, 15, 15],
] as const;
const painter = (options: PersonOptions) => person('worker', 340, options);

export const pictures = {
  /** A road seen from above, with a pavement at its near side. */
  road: card(
    melt(
      rect(510, 820, ASPHALT),
      ...steps(0, 16).map((i) => oval(14, 8, '#C3BFD0').at(((i * 137) % 460) - 230, 330 - ((i * 71) % 480))),
      rect(510, 80, '#BFE3A0').at(0, 380),
      rect(510, 14, '#EFE6D6').at(0, 334),
      rect(510, 200, '#EFE6D6').at(0, -310),
      ...steps(-204, 256, 102).map((x) => rect(4, 200, '#DCCFB9').at(x, -310)),
      rect(510, 18, '#B9B3C6').at(0, -205),
    ),
  ),
  manholeCover: melt(
    oval(232, 232, 'stone'),
    ring(216, 216, 8, 'coal'),
    ring(150, 150, 5, 'coal'),
    ...steps(0, 360, 30).map((angle) => rect(7, 24, 'coal', 3).at(0, 90).turn(angle)),
    ...[-46, 46].map((x) => oval(16, 16, 'coal').at(x, 0)),
  ),
  /** Spilt paint with splashes, and with room for wide strokes. */
  line: group(
    melt(...SPLASHES.map(([x, y, width, height]) => oval(width, height, 'rose').at(x, y))).ink(),
    oval(26, 12, 'white').fade(0.6).at(-18, 40).plain(),
    oval(16, 9, 'white').fade(0.6).at(-12, -66).plain(),
  ).pad(8, 0),
  /** What is under the manhole cover. */
  shaft: oval(226, 226, 'night'),
  ...states({
    mole: animal('mole', 190, { face: 'happy' }),
    molePuzzled: animal('mole', 190, { face: 'puzzled' }),
  }),
  /** "Hee hee, that tickles!" */
  tickled: bubble('嘻嘻，好痒！', 'middle'),
  /** "Who is tickling my roof?" */
  awake: bubble('谁在挠我家屋顶？', 'middle'),
  /** "And where's my lovely pink roof?" */
  whereIsPink: bubble('我的粉色屋顶呢？', 'middle'),
  ...states({
    brush: painter({ face: 'worry', pose: 'wave', hold: paintbrush }),
    painterKeen: painter({ face: 'happy', pose: 'cheer', hold: paintbrush }),
    painterRelieved: painter({ face: 'love', pose: 'cheer' }),
  }),
  sparkles: sparkles(130),
  barrel: bucket(140, { level: 0.9, liquid: 'rose' }),
  /** "Shall I paint all of it?" */
  offer: bubble('要不全刷成粉色？'),
  /** "It was fading! Don't stop!" */
  urge: bubble('变淡了！别停呀'),
};
