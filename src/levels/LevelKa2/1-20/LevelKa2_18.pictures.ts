import {
  bubble,
  type Colour,
  draw,
  fill,
  group,
  melt,
  oval,
  person,
  placeCard,
  plate,
  poly,
  sign,
  states,
  steps,
  word,
} from '#draw';

const RADIUS = 184;
/** A sixth of the wheel, whose middle lies at `angle` degrees clockwise from the top. */
const field = (angle: number, colour: Colour) =>
  fill(
    `M0 0L${-RADIUS / 2} ${-RADIUS * 0.866}A${RADIUS} ${RADIUS} 0 0 1 ${RADIUS / 2} ${-RADIUS * 0.866}Z`,
    colour,
  ).turn(angle);

export const pictures = {
  playground: placeCard('playground'),
  /** The wheel's stand. */
  rotary_table_1: group(
    poly(
      [
        [-30, 60],
        [30, 60],
        [95, -265],
        [-95, -265],
      ],
      'wood',
      8,
    ),
    oval(408, 408, 'rose').at(0, 55),
  ),
  rotary_table_2: melt(
    oval(2 * RADIUS, 2 * RADIUS, 'white'),
    ...steps(8, 308, 60).map((angle, i) => field(angle, i === 2 ? 'silver' : i % 2 ? 'lemon' : 'sky')),
    oval(56, 56, 'rose'),
    oval(24, 24, 'white'),
  ),
  /** "Thank you for your custom": no prize. */
  text: word('谢谢\n惠顾', 38),
  hot_dog: draw('🌭', 100),
  pointer: poly(
    [
      [-26, 30],
      [26, 30],
      [0, -34],
    ],
    'red',
    8,
  ),
  ...states({
    role: person('kid', 290, { face: 'wow', pose: 'cheer' }),
    boyCrying: person('kid', 290, { face: 'cry' }),
    boyEating: person('kid', 290, { face: 'yum', pose: 'carry', hold: '🌭' }),
  }),
  plate: group(plate(170, 50), sign('样品').fit({ width: 90 }).at(0, -38)),
  /** "I want to win it myself!" */
  remark: bubble('我要自己转到的！'),
};
