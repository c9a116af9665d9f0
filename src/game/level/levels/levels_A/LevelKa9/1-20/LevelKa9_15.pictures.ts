import { card, draw, group, line, person, place, rect, ring, states, stroke } from '#draw';

/** The boy before, during and after his throw. */
const boy = states({
  role_1: person('boy', 285, { pose: 'carry', hold: '🏀' }),
  /** The catalogue lists this pose, but the scene doesn't show it. */
  role_2: person('boy', 285, { pose: 'lift', hold: '🏀' }),
  role_3: person('boy', 285, { pose: 'lift', face: 'strain' }),
  boyCheering: person('boy', 285, { pose: 'lift', face: 'happy' }),
});
/** A double arrow on the backboard, the sign that it slides. */
const upAndDown = stroke('M0 -24V24M-10 -15L0 -26L10 -15M-10 15L0 26L10 15', 7, 'red');
/** The net: cords from the rim down to a narrower mouth, far enough apart to see a ball between them. */
const net = group(
  ...[-2, -1, 0, 1, 2].flatMap((n) =>
    [-1, 1].map((side) => stroke(`M${n * 28} -46L${n * 19 + side * 11} 46`, 5, 'white')),
  ),
  stroke('M-50 -8Q0 6 50 -8', 5, 'white'),
);

export const pictures = {
  ...boy,
  ball: draw('🏀', 84),
  /** The rim, of which the far half stays in view. */
  ball_box_1: ring(136, 34, 10, 'orange'),
  /** The backboard. */
  ball_box_2: group(
    rect(190, 130, 'white', 14),
    ring(190, 130, 9, 'red', 14),
    ring(76, 56, 7, 'red', 4).at(0, -14),
    ...[-1, 1].map((side) => upAndDown.at(side * 65, 8)),
  ),
  /** The near half of the rim, with the net. */
  ball_box_3: group(
    net.at(0, -46),
    line(
      [
        [-63, 0],
        [-44, -14],
        [44, -14],
        [63, 0],
      ],
      10,
      'orange',
      { curve: true },
    ),
  ),
  /** The pole, with a slot and notches for the hoop to slide in. */
  ball_box_4: group(
    rect(44, 580, 'stone', 10),
    rect(12, 540, 'coal', 6),
    ...Array.from({ length: 14 }, (_, i) => rect(24, 7, 'coal', 3).at(6, 247 - i * 38)),
  ),
  court: card(place('meadow', 510, 700)),
};
