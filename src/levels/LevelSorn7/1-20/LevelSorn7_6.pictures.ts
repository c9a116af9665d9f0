import {
  bubble,
  cardLayer,
  type Face,
  fill,
  group,
  line,
  openHand,
  person,
  placeCard,
  rect,
  states,
  sword,
} from '#draw';

const mulan = (face: Face) => person('heroine', 400, { face, hair: 'bob' });
/** Turns a thing that stands upright into the direction of the sheath. */
const SLANT = -27;

export const pictures = {
  yard: placeCard('garden', { ground: 0.5, colouring: 'morning' }),
  ...states({
    girl: mulan('smile'),
    girlPouting: mulan('pout'),
    girlHappy: mulan('happy'),
    /** The long hair, which hangs behind her down to her knees. */
    hair: fill('M-70 -130C-80 -60 -105 40 -92 118Q-60 132 0 124Q60 132 92 118C105 40 80 -60 70 -130Z', 'hair', 8),
    /** A few strokes too many. */
    body: person('heroine', 400, { face: 'wow', hair: 'tuft' }),
  }),
  sword: sword('blue')
    .fit({ height: 430 })
    .turn(180 + SLANT),
  /** A hand that holds the sheath. */
  hand: cardLayer(
    line(
      [
        [150, -260],
        [215, -420],
      ],
      74,
      'blue',
    ).ink(),
    group(rect(54, 265, 'bark', 20).at(0, -88), rect(62, 26, 'gold', 8).at(0, 32))
      .turn(SLANT)
      .at(95, -205),
    openHand(150, { folded: ['thumb', 'index', 'middle', 'ring', 'little'] })
      .turn(-25)
      .at(140, -270),
  ),
  spirit1: fill('M-130 0Q0 60 130 0Q0 24 -130 0Z', 'cyan'),
  spirit2: fill('M-170 0Q0 110 170 0Q0 45 -170 0Z', 'cyan'),
  glimpse: bubble('才露了个头，\n一口气拔高点！', 'right'),
};
