import {
  type Art,
  bowl,
  bubble,
  draw,
  type Face,
  group,
  oval,
  person,
  placeCard,
  plate,
  rect,
  states,
  stroke,
} from '#draw';

const server = (face: Face, pose: 'hips' | 'shrug' | 'cheer') =>
  person('auntie', 330, { face, pose, hat: 'chef', extra: ['apron'] });
/** Serving tongs, whose jaws open to the lower left. */
const tongs = (content: Art[] = []) =>
  group(
    stroke('M70 70Q0 60 -62 -30', 15, 'silver'),
    ...content,
    stroke('M70 70Q60 0 -18 -66', 15, 'silver'),
    oval(26, 26, 'stone').at(70, -70).at(0, 140),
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
    bowl(70, 44).at(135, 44),
  ),
  ...states({ folder1: tongs(), folder2: tongs([draw('🍖', 92).at(-44, -50)]) }),
  meat: group(draw('🍖', 96).at(-24, 0), draw('🍖', 96).at(26, 6)),
  shake: bubble('哎呀，手抖了一下', 'right'),
};
