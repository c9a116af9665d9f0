import {
  bubble,
  draw,
  fill,
  glass,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  shelf,
  sparkles,
  states,
} from '#draw';

const boy = (options: PersonOptions) => person('boy', 290, options);
const juice = (level: number) => glass(66, { level, liquid: 'orange' });
const strand = (x: number, colour: 'white' | 'sky') =>
  rect(20, 84, colour, 10)
    .at(x, 0)
    .turn(-x / 4);

export const pictures = {
  kitchen: placeCard('kitchen', { ground: 0.36, colouring: 'blue' }),
  ...states({
    role: person('mum', 370, { pose: 'hips', face: 'angry' }),
    mumToasting: person('mum', 370, { face: 'happy', hold: juice(0.8) }),
  }),
  shelf: shelf(400),
  ...states({
    boy: boy({ pose: 'coverMouth', face: 'sly' }),
    boyRewarded: boy({ pose: 'cheer', face: 'happy' }),
    boyFeasting: boy({
      face: 'yum',
      hold: draw('🍗', 90)
        .turn(180)
        .withSpots({ grip: [26, -30] }),
      reach: { right: [84, -22] },
    }),
    boyGaming: boy({ face: 'wow', hold: draw('🎮', 100) }),
    boyPlaying: boy({ face: 'happy', pose: 'lift', hold: draw('🚗', 110) }),
    boyMopping: boy({ face: 'hot', reach: { left: [-84, 10], right: [-78, -20] } }),
    boyGloating: boy({ face: 'happy', reach: { left: [-84, 10] } }),
    boyGuarding: boy({ face: 'angry', look: 'right', reach: { left: [-84, 10], right: [-78, -20] } }),
  }),
  /** The spilt orange juice. */
  urine_1: melt(
    fill(
      'M-150 6C-160 -30 -100 -34 -70 -30C-30 -50 50 -48 80 -32C130 -36 160 -14 140 10C130 40 50 34 20 40C-40 48 -140 40 -150 6Z',
      'orange',
    ),
    oval(40, 16, 'amber').at(-70, 4),
    oval(60, 14, 'amber').at(60, -12),
  ),
  /** "Don't spill it! I've just mopped!" */
  careful: bubble('别洒！我刚拖完！', 'middle'),
  chicken: draw('🍗', 100),
  game: draw('🎮', 105),
  car: draw('🚗', 110),
  /** A mop with cotton strands. */
  strip: group(
    rect(14, 230, 'tan', 7).at(0, 40),
    melt(
      ...[-32, -16, 0, 16, 32].map((x, i) => strand(x, i % 2 ? 'sky' : 'white')),
      rect(64, 22, 'blue', 8).at(0, 40),
    ).at(0, -105),
  ),
  /** The gleam of the clean floor. */
  light: sparkles(150),
};
