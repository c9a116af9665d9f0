import {
  bubble,
  burst,
  cardShade,
  draw,
  type Face,
  flame,
  frame,
  groundShadow,
  group,
  melt,
  oval,
  person,
  placeCard,
  poly,
  rect,
  smoke,
  states,
  stroke,
  zzz,
} from '#draw';

/** A firework as long as a bed, lying with its tip to the right. */
const rocket = melt(
  poly(
    [
      [130, 72],
      [225, 0],
      [130, -72],
    ],
    'yellow',
    8,
  ),
  rect(320, 116, 'red', 14).at(-25, 0),
  ...[-150, 100].map((x) => rect(22, 116, 'gold').at(x, 0)),
  draw('🎆', 84).at(-25, -4),
).ink();

const sleeper = (face: Face, tilt: number) =>
  group(rocket, person('dwarf', 390, { pose: 'sit', face, tilt }).ink().pin('seat', [10, 62]));

export const pictures = {
  cave: placeCard('cave', 0.42, groundShadow(430).at(15, -178)),
  ...states({ role: sleeper('sleep', 12), dwarfYawning: sleeper('yawn', -12), dwarfAwake: sleeper('shock', 0) }),
  fuse: frame(
    510,
    820,
    stroke('M-170 100C-245 100 -245 225 -130 232S60 215 50 262S-150 275 -140 318S60 365 150 345', 9, 'tan').ink(),
  ),
  fire: group(burst(70, { frame: 1 }).at(0, -16), flame(62).at(0, 6)).pad(14),
  smoke: smoke(80, { colour: 'grey' }),
  snore: zzz(90),
  // "Five more minutes…"
  mumble: bubble('再睡五分钟', 'left'),
  // "Who turned off the light?"
  complaint: bubble('谁把灯关了？', 'right'),
  darkness: cardShade('night', 0.8),
  glimmer: oval(150, 110, 'lemon').plain().fade(0.3),
};
