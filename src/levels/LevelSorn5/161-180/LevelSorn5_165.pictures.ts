import {
  bubble,
  bust,
  type Colour,
  draw,
  group,
  melt,
  openHand,
  oval,
  person,
  placeCard,
  states,
  stroke,
  tears,
} from '#draw';

/** The back of a hand that lies over his mouth. The wrist points down to the right, towards the sleeve. */
const fingers = (edge: number, colour: Colour) =>
  [-36, -4, 28, 58].map((y, i) => stroke(`M50 ${y + 6}Q0 ${y + 4} ${[-72, -84, -78, -58][i]} ${y}`, 34 + edge, colour));
const hand = melt(
  stroke('M36 -44Q22 -74 28 -92', 34, 'skin'),
  ...fingers(4, '#DE9C82').flatMap((edge, i) => [edge, fingers(0, 'skin')[i]!]),
  stroke('M52 -20V44', 66, 'skin'),
);

const sleeper = person('dad', 600, { face: 'puzzled', pose: 'fold', clothes: 'pyjamas' });

/** His hand makes a V, as for a photo. */
const victory = openHand(205, { folded: ['thumb', 'ring', 'little'], sleeve: 'cyan' });

export const pictures = {
  livingRoom: placeCard('livingRoom', { ground: 0.2 }),
  // His eyes are shut with laughter, which looks like crying as long as nobody sees the mouth.
  ...states({
    boy: bust('boy', 380, { face: 'happy', clothes: 'jumper', without: ['rightArm'] }),
    /** He laughs until the tears come. */
    boyCaught: bust('boy', 380, { face: 'happy', clothes: 'jumper', without: ['rightArm'] }),
  }),
  effect: tears(330),
  hand,
  victory,
  /** Dad, on whom somebody has drawn a cat's nose and whiskers while he slept. */
  dad: group(
    sleeper.ink(),
    oval(26, 20, 'ink')
      .at(...sleeper.spot('nose'))
      .plain(),
    ...[-1, 1].flatMap((side) =>
      [-12, 0, 12].map((y) =>
        stroke(`M${side * 24} ${26 + y / 2}L${side * 92} ${24 + y * 1.9}`, 7, 'ink')
          .at(...sleeper.spot('nose'))
          .plain(),
      ),
    ),
  ),
  /** "Who drew on me?" */
  whoDidIt: bubble('谁在我脸上画的？'),
  /** "Waaah!" */
  wail: bubble('呜哇哇——'),
  /** "I laughed till I cried!" */
  gotMe: bubble('哈哈，笑哭了！'),
  tissues: draw('🧻', 104),
  /** "Thank y… pfff! That tickles!" */
  ticklish: bubble('谢谢……噗！\n好痒！', 'right'),
  /** "Pfff…" */
  snigger: bubble('噗…', 'right'),
};
