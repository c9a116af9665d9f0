/** What the hero holds. Each thing's origin is where his hand is; his head is 68 wide. */
import { type Colour, draw, fill, melt, oval, rect, ring, stroke, word } from '#draw';

const book = (colour: Colour, x: number, y: number) =>
  melt(rect(40, 10, colour, 2), rect(36, 3.6, 'paper').at(2.5, -1)).at(x, y);

/** A pile of books on a string, carried before the chest. */
export const bookPile = melt(
  book('navy', 0, 2),
  book('red', -2, 12),
  book('leaf', 1, 22),
  stroke('M0 3V-27', 2.2, 'paper'),
);

const oldKey = (colour: Colour) => melt(stroke('M0 8V38M0 28H8M0 36H9', 5, colour), ring(17, 17, 5, colour).at(0, -4));

/** The keys to every door, on a ring. */
export const keyRing = melt(
  oldKey('amber').turn(28).at(0, -6),
  oldKey('silver').turn(-26).at(2, -6),
  ring(20, 20, 4, 'gold').at(0, -3),
);

/** The list of those who passed the examination. */
export const list = melt(
  rect(36, 46, 'yellow', 1).at(0, 22),
  word('榜', 30, { colour: 'crimson', weight: 0.6 }).at(0, 26),
  rect(44, 6, 'crimson', 3).at(0, 46),
  rect(44, 6, 'crimson', 3).at(0, -2),
);

/** A flat cake with sesame seeds. */
export const sesameCake = melt(
  oval(38, 36, '#D98E3F').at(0, 15),
  oval(31, 29, '#F2BC6B').at(0, 16),
  ...[
    [-8, 20],
    [0, 26],
    [8, 21],
    [-9, 11],
    [0, 17],
    [9, 12],
  ].map(([x, y], i) =>
    oval(3, 5, 'white')
      .turn(i * 50)
      .at(x!, y!),
  ),
);

/** A registrar's book. */
export const ledger = melt(
  rect(34, 44, 'navy', 2).at(0, 16),
  rect(17, 27, 'paper', 1).at(3, 20),
  word('簿', 15, { weight: 0.5 }).at(3, 21),
  stroke('M-12 5V-37', 2, 'white', { dash: [5, 5] }),
);

/** The token that makes a magistrate's word an order. */
export const token = melt(
  fill('M-15 8V-40Q-8 -42 0 -52Q8 -42 15 -40V8Z', 'tan', 3),
  fill('M-15 -36V-40Q-8 -42 0 -52Q8 -42 15 -40V-36Z', 'red', 3),
  word('令', 25, { colour: 'bark', weight: 1 }).at(0, 20),
);

/** The parasol that grateful people give to a good prefect. */
export const parasol = melt(
  stroke('M0 30V-40', 5, 'wood'),
  fill('M-33 -26C-26 -46 -12 -54 0 -56C12 -54 26 -46 33 -26Z', 'red', 2),
  stroke('M-13 -28Q-10 -44 0 -54Q10 -44 13 -28', 2, 'crimson'),
  stroke('M-33 -24H33', 7, 'gold', { dash: [4, 2.6], flat: true }),
  oval(8, 8, 'gold').at(0, 58),
);

/** A grand tutor's staff. */
export const staff = melt(
  stroke('M0 60V-28', 6, 'wood'),
  stroke('M0 -26C-2 -46 18 -50 18 -36C18 -28 8 -28 9 -35', 7, 'gold'),
  oval(7, 7, 'red').at(0, 24),
);

/** A commander's banner, for the west. */
export const banner = melt(
  stroke('M0 58V-40', 5, 'wood'),
  fill('M2 -38H42L33 -20L42 -2H2Z', 'red', 2),
  word('西', 26, { colour: 'white', weight: 1 }).at(18, 20),
  fill('M-5 -40L0 -52L5 -40Z', 'gold', 2),
);

/** A decree on yellow silk. */
export const decree = melt(
  rect(36, 46, 'yellow', 1).at(0, -20),
  word('旨', 27, { colour: 'crimson', weight: 0.6 }).at(0, -23),
  rect(46, 7, 'red', 3.5).at(0, 2),
  rect(46, 7, 'red', 3.5).at(0, -43),
);

/** A sceptre of jade. */
export const sceptre = melt(
  stroke('M-6 34C-2 14 8 10 2 -10C0 -18 2 -24 6 -28', 8, '#5CC896'),
  fill('M-6 -28C-12 -40 2 -48 8 -40C16 -46 26 -36 18 -28C14 -20 -2 -20 -6 -28Z', '#5CC896', 3),
  oval(8, 8, 'gold').at(7, 32),
  stroke('M-6 36V46', 5, 'red'),
);

/** A songbird in its cage. */
export const birdcage = melt(
  stroke('M0 -1V8', 4, 'wood'),
  fill('M-22 50V26C-22 8 -10 6 0 6C10 6 22 8 22 26V50Z', '#FFF3CF', 2),
  draw('🐤', 25).at(1, -35),
  stroke('M-22 48V26C-22 8 -10 6 0 6C10 6 22 8 22 26V48M-8 48V9M8 48V9', 3, 'wood'),
  rect(52, 8, 'red', 3).at(0, -51),
);

/** An ivory tablet, to hold before the emperor. */
export const tablet = melt(fill('M-7 9L-6 -48Q0 -54 6 -48L7 9Z', 'paper', 3), stroke('M2 -40V0', 1.6, 'sandDeep'));
