/*
 * Draws a magician's table with a die, a top hat, a wand and the rabbit who turns out to change
 * the die. The level lowers the hat over the die, swaps the face and lifts it again. The
 * magician's and the rabbit's states carry the ending.
 */
import {
  bubble,
  bust,
  card,
  die,
  draw,
  type Face,
  fill,
  group,
  line,
  melt,
  panel,
  person,
  place,
  rect,
  row,
  states,
  word,
} from '#draw';

const magician = (face: Face) => bust('uncle', 150, { face, clothes: 'suit', colour: 'coal', extra: ['tie'] });

/**
 * The hat must hide the die while its face changes: its crown narrows from 144 to 124 units, still
 * wider than the die's 95. The red band follows that slant, with a half width of 62 + 28 / 14 = 64
 * at its lower edge.
 */
export const pictures = {
  bg: card(place('stage', 510, 590, { ground: 0.3, colouring: 'purple' })),
  tableTop: group(
    rect(496, 170, 'plum', 22).ink(),
    ...[-205, 20, 205].map((x, i) => draw('⭐', 26).at(x, i % 2 ? -50 : 30)),
  ),
  ...states({
    magician: magician('smug'),
    magicianLaughing: magician('happy'),
    magicianAmazed: magician('shock'),
  }),
  wand: group(
    melt(
      line(
        [
          [-60, 0],
          [60, 0],
        ],
        14,
        'coal',
      ),
      rect(24, 14, 'white').at(52, 0),
    )
      .ink()
      .turn(-14),
    draw('✨', 50).at(84, 26),
  ),
  dialect_1: die(95, 1),
  dialect_2: die(95, 2),
  dialect_3: die(95, 3),
  dialect_4: die(95, 4),
  dialect_5: die(95, 5),
  dialect_6: die(95, 6),
  ...states({
    /** Who changes the die under the hat. */
    rabbit: person('rabbit', 235, { face: 'shock', pose: 'carry', hold: die(52, 6) }),
    rabbitConjuring: person('rabbit', 235, { face: 'smug', pose: 'wave', hold: draw('🪄', 90) }),
  }),
  /** "Look, a man!" */
  myTurn: bubble('看，变出个人！', 'left'),
  /** The top hat that covers the die. */
  hat: melt(
    rect(200, 24, 'coal', 12).at(0, -70),
    fill('M-62 70L-72 -70H72L62 70Z', 'coal', 6),
    fill('M-64 42L-65 16H65L64 42Z', 'red'),
  ),
  allFaces: group(
    panel(480, 100),
    row([...([1, 2, 3, 4, 5, 6] as const).map((face) => die(50, face)), word('= 21', 42)], 4).centre(),
  ),
  /** "Let me show you another!" */
  again: bubble('再变一个给你看！', 'left'),
  /** "Who told you to come out?!" */
  notMe: bubble('谁让你出来的？！', 'left'),
};
