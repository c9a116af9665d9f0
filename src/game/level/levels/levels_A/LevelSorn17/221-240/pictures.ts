import {
  type Art,
  type Colour,
  card,
  curled,
  draw,
  fill,
  frame,
  group,
  line,
  melt,
  oval,
  type Point,
  person,
  place,
  poly,
  rect,
  shelf,
  states,
  stroke,
  word,
} from '#draw';

const corridor = () => {
  const [right, top] = [255, 290];
  const far: Point = [-40, 90];
  /** A point of the near opening, so far on its way to the far end. */
  const at = (x: number, y: number, way: number): Point => [x + (far[0] - x) * way, y + (far[1] - y) * way];
  const end = 0.8;
  const side = (a: Point, b: Point, colour: Colour) => poly([a, b, at(...b, end), at(...a, end)], colour);
  const corners: [Point, Point, Point, Point] = [
    [-right, -top],
    [right, -top],
    [right, top],
    [-right, top],
  ];
  const [lowLeft, lowRight, highRight, highLeft] = corners;
  const across = [0, 0.2, 0.37, 0.5, 0.6, 0.68, 0.745];
  return card(
    frame(
      2 * right,
      2 * top,
      rect(2 * right, 2 * top, 'wallGreen'),
      side(highLeft, highRight, 'white'),
      side(lowLeft, highLeft, 'wallBlue'),
      side(lowRight, highRight, 'wallBlue'),
      side(lowLeft, lowRight, 'floor'),
      ...[-0.6, -0.2, 0.2, 0.6].map((x) => line([[x * right, -top], at(x * right, -top, end)], 3, 'floorDeep')),
      ...across.map((way) => line([at(...lowLeft, way), at(...lowRight, way)], 3, 'floorDeep')),
      // Doors along both walls.
      ...[-right, right].flatMap((x) =>
        [0.1, 0.42, 0.62].map((way) => {
          const next = way + (1 - way) * 0.2;
          return poly([at(x, -top, way), at(x, 60, way), at(x, 60, next), at(x, -top, next)], 'tan');
        }),
      ),
    ),
  );
};

/** Stickers are flat: no corridor makes them larger. */
const sticker = (letter: string, colour: Colour) => {
  const art = (look: Parameters<typeof person>[2]) =>
    melt(
      melt(
        person('boy', 180, { colour, ...look }).ink(),
        word(letter, 36, { colour: 'white', weight: 1 }).at(0, -27),
      ).ink('white', 9),
    );
  return states({ [letter]: art({}), [`${letter}2`]: art({ pose: 'cheer', face: 'happy' }) });
};

/** A phone with a face: its eyes and its mouth come from outside. */
const phone = (screen: Colour, ...face: readonly Art[]) =>
  group(
    rect(210, 370, 'coal', 34),
    rect(182, 290, screen, 14).at(0, 10),
    rect(60, 10, 'stone', 5).at(0, 170),
    oval(30, 30, 'stone').at(0, -160),
    ...face,
  );
const clock = word('07:00', 58, { colour: 'white', weight: 1 }).at(0, 100);
const eyes = (white: number, black: number) =>
  [-1, 1].flatMap((side) => [
    oval(white, white * 1.18, 'white').at(side * 38, 30),
    oval(black, black * 1.2, 'ink').at(side * 36, 28),
    oval(26, 14, 'pink').at(side * 64, 0),
  ]);
const ringing = phone(
  'cyan',
  clock,
  ...eyes(34, 15),
  fill('M-36 14H36Q36 76 0 76Q-36 76 -36 14Z', '#8E2340'),
  oval(36, 18, '#FF8590').at(0, -64),
);
const scared = phone('cyan', clock, ...eyes(48, 11), oval(34, 46, '#8E2340').at(0, -52));
/** Its last face leaves room for the tick, which comes in its middle. */
const broken = phone(
  'night',
  stroke('M-62 -100L-26 -64M-26 -100L-62 -64M26 -100L62 -64M62 -100L26 -64M-46 72H46', 11, 'white'),
  fill('M4 78H36V92A16 16 0 0 1 4 92Z', 'rose'),
  stroke(
    'M30 -135L10 -100L40 -80L0 -62M10 -100L-40 -96L-70 -120M40 -80L91 -90M-91 90L-50 70L-40 100L0 110L-10 135M-50 70L-60 40',
    4,
    'lilac',
  ),
);
/** A socket with its plug, which is in when its pins can't be seen. */
const socket = (...parts: readonly Art[]) => group(rect(104, 104, 'white', 20).ink(), ...parts);
const { plug, pulled } = states({
  plug: socket(draw('🔌', 120, { without: [0] }).at(0, -14)),
  pulled: socket(...[-14, 14].map((x) => oval(12, 20, 'ink').at(x, 16)), draw('🔌', 120).at(0, -70)),
});
const sleepy = { clothes: 'pyjamas', colour: 'sea', extra: ['darkEyes'] } as const;

export const pictures = {
  levelSorn17_233: { icon: corridor() },
  LevelSorn17_233: {
    ...sticker('A', 'red'),
    ...sticker('B', 'green'),
    ...sticker('C', 'purple'),
    /** It lies level on three heads, so well that a cat sleeps on it. */
    ruler: group(
      melt(
        rect(470, 34, 'yellow', 6),
        ...Array.from({ length: 23 }, (_, i) =>
          rect(3, i % 5 === 1 ? 20 : 12, 'bark').at(i * 20 - 220, i % 5 === 1 ? 7 : 11),
        ),
      ).ink(),
      curled('cat', 170).at(0, 70),
      draw('💤', 60).at(100, 120).ink(),
    ),
  },
  levelSorn17_237: {
    hammer: draw('🔨', 240).turn(180),
    line: stroke('M-66 -66C-66 40 66 110 66 10', 12, 'plum'),
    ...states({ phone1: ringing, phone2: broken }),
    plug,
  },
  LevelSorn17_237: {
    pulled,
    scared,
    charged: group(rect(176, 76, 'cyan').plain(), word('还有电！', 42, { colour: 'white', weight: 1 })),
    room: card(place('room', 510, 700, 0.16)),
    ...states({
      boy: person('boy', 270, { ...sleepy, face: 'angry', pose: 'hips' }),
      boy2: group(person('boy', 270, { ...sleepy, face: 'sleep' }).ink(), draw('💤', 80).at(70, 140)),
    }),
  },
  levelSorn17_238: {
    shoe1: draw('👟', 150).turn(-39),
    shoe2: draw('👢', 170).flip(),
    shoe3: draw('👡', 156),
    shoe4: group(rect(14, 450, 'plum', 3).at(-68, -225), draw('👠', 150, { without: [1] })),
    shoe5: draw('🥾', 160),
    shoe6: draw('👠', 160, { swap: { '#ca0b4a': 'blue' } }),
  },
  LevelSorn17_238: { shelf: shelf(510) },
};
