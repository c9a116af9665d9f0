import {
  bubble,
  bucket,
  bust,
  draw,
  type Face,
  fill,
  ghost,
  group,
  oval,
  person,
  placeCard,
  rect,
  ring,
  sparkles,
  splash,
  states,
} from '#draw';

const cleaner = (face: Face, pose: 'hips' | 'cheer') => person('worker', 290, { face, pose });
const slots = [-44, -22, 0, 22, 44];
const tuft = fill(
  'M-34 50Q-50 -30 -26 -40Q-16 -58 0 -44Q18 -60 28 -40Q50 -26 34 50Q20 20 10 50Q0 16 -12 50Q-20 20 -34 50Z',
  'hair',
);

export const pictures = {
  street: placeCard('brickYard', { ground: 0.86 }),
  sewer: group(rect(170, 90, 'stone', 12), ...slots.map((x) => rect(12, 62, 'night', 6).at(1.4 * x, 0))),
  ...states({
    hair: tuft,
    /** The ghost with clean hair, at last. */
    ghost: group(ghost(190, { face: 'happy' }).at(0, 50), tuft.scale(1.1).at(0, 160)),
  }),
  wellcover: group(
    oval(310, 310, 'stone'),
    ring(262, 262, 10, 'grey'),
    ...[-80, -40, 0, 40, 80].flatMap((x) =>
      [-80, -40, 0, 40, 80].filter((y) => x * x + y * y < 10000).map((y) => rect(24, 24, 'grey', 5).at(x, y)),
    ),
  ),
  /** The cleaner in the shining cover. */
  reflection: group(
    bust('worker', 112, { face: 'happy' }).centre().fade(0.6),
    sparkles(90).at(95, 85),
    sparkles(60).at(-105, -70),
  ),
  paint2: splash(210, 'rose'),
  ...states({ cleaner: cleaner('worry', 'hips'), cleanerHappy: cleaner('happy', 'cheer') }),
  paint: bucket(110, { level: 1, liquid: 'rose' }),
  shampoo: draw('🧴', 130),
  /** "I only wash hair!" */
  onlyHair: bubble('我只洗头发！', 'right'),
  /** "That only makes it messier!" */
  messier: bubble('越涂越花啦！'),
};
