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
  ring,
  smoke,
  states,
  steps,
} from '#draw';

const kid = (options: PersonOptions) => person('kid', 330, options);

/** A cook behind his smoking grill. */
const griller = (options: PersonOptions) =>
  group(
    person('uncle', 290, { extra: [], ...options }).ink(),
    ...[-50, 50].map((x) => rect(10, 70, 'coal').at(x, -112)),
    rect(140, 44, 'coal', 10).at(0, -66),
    rect(140, 10, 'red', 4).at(0, -48),
    ...[-40, 0, 40].map((x) => draw('🍢', 62).at(x, -26)),
    smoke(64).at(74, 6),
  );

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
    /** "Ten more, please!" */
    kidFeasting: group(
      kid({ face: 'yum', pose: 'cheer', hold: draw('🍢', 66).flip(), holdLeft: draw('🍢', 66) }).ink(),
      bubble('再来十串！', 'middle').at(0, 245),
    ),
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
  /** A torn mask that is still being sewn. */
  needle: group(
    ...[-1, 1].map((side) => ring(44, 50, 6, 'silver').at(54 * side, 0)),
    rect(104, 70, 'sky', 18).ink(),
    ...[-14, 4].map((y) => rect(78, 4, 'white', 2).at(0, y)),
    // The tear, as dark as what lies behind it.
    fill('M-8 -36L14 -36L4 -14L16 6L2 36L-6 36L2 8L-10 -12Z', 'paper').ink(),
    draw('🪡', 70).at(38, 24),
  ),
  ...states({
    griller: griller({ pose: 'shrug', face: 'shy' }),
    grillerBusy: griller({ pose: 'cheer', face: 'happy' }),
  }),
  /** "Look, blue sky! More!" */
  seen: bubble('哇，有蓝天！再来！', 'middle'),
  /** "Sorry, I burnt them!" */
  sorry: bubble('对不住，\n烤糊了！', 'left'),
  /** "Still all grey!" */
  stillGrey: bubble('戴上还是灰蒙蒙！', 'left'),
  /** "It isn't plugged in!" */
  unplugged: bubble('没插电，吹不动！', 'middle'),
  /** "No time to sew a mask!" */
  tooSlow: bubble('缝口罩来不及啦！', 'right'),
};
