import {
  bubble,
  draw,
  fill,
  frame,
  group,
  oval,
  type PersonOptions,
  panel,
  person,
  placeCard,
  rect,
  states,
  steps,
} from '#draw';

const kid = (options: PersonOptions) => person('kid', 330, options);

/** Smog as large as the card. */
const smog = frame(
  502,
  590,
  rect(502, 590, '#A8A3A0').plain(),
  ...steps(0, 6).flatMap((row) =>
    steps(0, 4).map((column) =>
      oval(190, 130, (row + column) % 2 ? 'grey' : '#A8A3A0')
        .at(column * 120 - 240 + (row % 2) * 40, row * 96 - 290)
        .plain(),
    ),
  ),
).rounded(24);

export const pictures = {
  street: placeCard('street'),
  ...states({
    kid: kid({ face: 'worry' }),
    kidCoughing: kid({ face: 'sneeze', pose: 'coverMouth' }),
    kidGlad: kid({ face: 'happy', pose: 'cheer' }),
  }),
  fog: smog,
  tray: panel(500, 190, 'paper'),
  glasses: draw('👓', 130).pad(6, 30),
  hairdyer: group(
    fill('M-20 10L10 10L18 72L-8 72Z', 'rose'),
    fill('M-50 -34H20A34 34 0 0 1 20 34L-50 22Z', 'pink'),
    rect(18, 64, 'coal', 5).at(-56, 6),
    oval(34, 34, 'white').at(22, 0),
  ),
  needle: draw('🪡', 115),
  /** "Still all grey!" */
  stillGrey: bubble('戴上还是灰蒙蒙！', 'left'),
  /** "It isn't plugged in!" */
  unplugged: bubble('没插电，吹不动！', 'middle'),
  /** "No time to sew a mask!" */
  tooSlow: bubble('缝口罩来不及啦！', 'right'),
};
