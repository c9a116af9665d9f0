import {
  type Art,
  bubble,
  bust,
  button,
  card,
  draw,
  type Face,
  fill,
  frame,
  group,
  melt,
  oval,
  panel,
  person,
  place,
  poly,
  portrait,
  rect,
  row,
  safe,
  states,
  stroke,
  word,
} from '#draw';

const zero = stroke('M-15 -30H15V30H-15Z', 9, 'crimson');
const five = stroke('M15 -30H-15V0H15V30H-15', 9, 'crimson');
const note = group(
  panel(230, 150, 'lemon', 10),
  word('密码', 30).plain().at(0, 46),
  row([zero, zero, five, five], 12).plain().at(0, -18),
);
/** The fox from behind: without a face, and without his white belly. */
const blank = person('fox', 250, { face: 'none', without: ['tail'] });
const fromBehind = group(
  blank.ink(),
  oval(104, 92, 'orange')
    .plain()
    .at(...blank.spot('head')),
  oval(50, 74, 'orange')
    .plain()
    .at(...blank.spot('belly')),
);
const fox = (face: Face) => bust('fox', 115, { face });
const mirror = (...image: readonly Art[]) =>
  portrait(320, 400, {
    content: frame(
      284,
      364,
      rect(284, 364, 'sky').plain(),
      stroke('M-125 -110L-75 -165M-125 -70L-40 -165M85 -20L130 -70', 9, 'white').plain(),
      ...image,
    ),
  });

export const pictures = {
  bedroom: card(place('bedroom', 510, 590, { ground: 0.25, colouring: 'lilac' })),
  /** The mirror, in which the note reads 2200 until the fox turns his back on it. */
  picture: mirror(fox('sly').at(0, 55), note.flip().at(0, -95)),
  mirrorLaughing: mirror(fox('happy').at(0, 55), note.flip().at(0, -95)),
  mirrorBehind: mirror(
    fromBehind.hovering().endsAt('bottom').at(0, -96),
    melt(
      fill('M-10 0C-44 -40 -50 -96 -4 -136C40 -104 40 -44 10 0Z', 'orange'),
      fill('M-34 -92Q-30 -116 -4 -136Q24 -116 30 -88L14 -98L0 -84L-16 -98Z', 'white'),
    )
      .ink()
      .turn(14)
      .at(24, -212),
  ),
  /** His image has begun to eat already. */
  mirrorEating: mirror(
    person('fox', 330, { face: 'chew', hold: draw('🍗', 130), without: ['tail'] })
      .hovering()
      .endsAt('bottom')
      .at(-10, -80),
  ),
  /** "Yummy! Thanks!" */
  thanks: bubble('真香，谢啦！', 'right'),
  /** "You believe me?" */
  fooled: bubble('我的话你也信？', 'right'),
  /** "Guess away, the drumstick is mine!" */
  guessed: bubble('猜吧，鸡腿归我！', 'right'),
  /** The fox holds his note to the mirror, and then to us. */
  ...states({
    foxSideways: group(
      poly(
        [
          [0, 60],
          [34, 74],
          [34, -54],
          [0, -66],
        ],
        'yellow',
        4,
      )
        .ink()
        .at(78, -40),
      person('fox', 280, { pose: 'sideGive', face: 'sly' }).ink(),
    ),
    foxServed: person('fox', 280, { face: 'wow', hold: draw('🍗', 110) }),
    foxFront: group(
      person('fox', 280, { face: 'happy', reach: { left: [-92, -78], right: [92, -78] } }).ink(),
      note.scale(0.8).at(0, -86),
    ),
  }),
  safe: safe(130),
  safeEmptied: safe(130, { open: true }),
  safeOpen: safe(130, { open: true, content: draw('🍗', 65) }),
  box: panel(300, 80),
  button: button(150, 80),
};
