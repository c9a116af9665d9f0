import { bubble, bust, fill, group, melt, placeCard, states, stroke, tears } from '#draw';

/** The back of a hand that lies over his mouth, on an arm that comes up from below. */
const hand = group(
  stroke('M70 40Q106 80 124 130', 74, 'skin').ink(),
  melt(
    stroke('M46 -44Q30 -76 34 -96', 34, 'skin'),
    ...[-36, -2, 32, 62].map((y, i) =>
      melt(
        stroke(`M60 ${y + 6}Q0 ${y + 4} ${[-78, -90, -84, -62][i]} ${y}`, 38, '#DE9C82'),
        stroke(`M64 ${y + 6}Q0 ${y + 4} ${[-78, -90, -84, -62][i]} ${y}`, 34, 'skin'),
      ),
    ),
    stroke('M62 -20V50', 66, 'skin'),
  ).ink(),
  stroke('M76 50Q106 84 118 120', 58, 'skin').plain(),
  fill('M66 146L158 100L196 172Q176 200 96 200Z', 'blue', 14).ink(),
);

export const pictures = {
  livingRoom: placeCard('livingRoom', { ground: 0.2 }),
  // His eyes are shut with laughter, which looks like crying as long as nobody sees the mouth.
  ...states({
    boy: bust('boy', 380, { face: 'happy', without: ['rightArm'] }),
    boyCaught: bust('boy', 380, { face: 'sly' }),
  }),
  effect: tears(330),
  hand,
  /** "Waaah!" */
  wail: bubble('呜哇哇——'),
  /** "Pfff…" */
  snigger: bubble('噗…', 'right'),
};
