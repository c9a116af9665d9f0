import { type Art, bubble, draw, type Face, group, oval, person, placeCard, plate, rect, states, stroke } from '#draw';

const server = (face: Face, pose: 'hips' | 'shrug' | 'cheer') =>
  person('auntie', 330, { face, pose, hat: 'chef', extra: ['apron'] });
/** Serving tongs with blue grips, whose jaws open to the lower left. */
const tongs = (...content: readonly Art[]) =>
  group(
    stroke('M70 -70Q-10 -70 -66 24', 17, 'silver'),
    stroke('M70 -70Q24 -70 -14 -42', 24, 'blue'),
    ...content,
    stroke('M70 -70Q70 10 -24 66', 17, 'silver'),
    stroke('M70 -70Q70 -24 42 14', 24, 'blue'),
    oval(34, 34, 'navy').at(68, 68),
  );

export const pictures = {
  canteen: placeCard('restaurant', { colouring: 'mint' }),
  ...states({
    girl: server('smile', 'hips'),
    girlCross: server('angry', 'hips'),
    girlBeaten: server('shock', 'shrug'),
  }),
  /** The counter with a tray of meat and the player's plate. */
  table: group(
    rect(500, 300, 'wood', 12),
    rect(510, 230, 'tan', 12).at(0, 35),
    rect(236, 160, 'silver', 16).at(-118, 40),
    rect(212, 136, 'stone', 10).at(-118, 40),
    ...[
      [-170, 66],
      [-112, 74],
      [-62, 62],
      [-160, 14],
      [-104, 20],
      [-60, 10],
    ].map(([x, y]) => draw('🍖', 74).at(x!, y!)),
    plate(200, 130).at(135, 40),
  ),
  ...states({ folder1: tongs(), folder2: tongs(draw('🍖', 100).at(-46, -46)) }),
  meat: group(draw('🍖', 96).at(-24, 0), draw('🍖', 96).at(26, 6)),
  shake: bubble('哎呀，手抖了一下', 'right'),
};
