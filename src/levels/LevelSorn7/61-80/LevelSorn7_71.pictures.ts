import {
  type Art,
  bigFace,
  bust,
  draw,
  type Face,
  fill,
  group,
  hearts,
  melt,
  panel,
  person,
  placeCard,
  ring,
  stroke,
  wateringCan,
} from '#draw';

/** One way to feed a baby, on a card with room for a mark in the lower right corner. */
const wayToFeed = (...figures: Art[]) => group(panel(228, 262, 'paper', 20), ...figures);
const baby = (face: Face) => person('baby', 128, { face, pose: 'sit' });
const bottle = draw('🍼', 70);

/** A mother with her baby under a shawl, of which only its sleepy head peeps out. */
const mother = group(
  bust('mum', 96, { face: 'calm', colour: 'pink' }).at(-8, 24),
  melt(
    fill('M-82 116C-84 20 -48 -12 -10 -6C34 -2 66 40 62 116Z', 'lilac'),
    stroke('M-62 104C-60 60 -40 24 -8 14M-28 108C-24 80 -10 54 10 42', 4, 'purple'),
  ).ink(),
  bigFace('baby', 58, { face: 'yum' }).turn(-30).at(22, -34),
  hearts(50).at(72, 84),
);

export const pictures = {
  nursery: placeCard('bedroom', { ground: 0.3, colouring: 'blue' }),
  people1: wayToFeed(mother),
  /** Dad waters the baby. */
  people2: wayToFeed(
    bust('dad', 92, { face: 'whistle' }).ink().at(42, 44),
    baby('shock').ink().at(-58, -62),
    wateringCan(92).flip().ink().at(-6, -2),
  ),
  /** Lao Wang holds the bottle the wrong way round. */
  people3: wayToFeed(
    bust('uncle', 92, { face: 'smug' }).ink().at(42, 44),
    baby('puzzled').ink().at(-62, -62),
    bottle.turn(105).ink().at(2, -34),
  ),
  /** Grandpa drinks the milk himself. */
  people4: wayToFeed(
    bust('grandpa', 92, { face: 'yum' }).ink().at(-14, 44),
    baby('cry').ink().at(-62, -62),
    bottle.turn(-20).ink().at(32, 6),
  ),
  case: ring(70, 70, 6, 'grey', 14),
  // The marks, with a margin for the finger.
  right: stroke('M-26 2L-8 22L28 -22', 17, 'green').ink().pad(10),
  wrong: stroke('M-22 -22L22 22M22 -22L-22 22', 17, 'red').ink().pad(10),
  tray: panel(440, 112, 'white', 24),
};
