import {
  animal,
  bubble,
  cardShade,
  draw,
  fill,
  group,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  type Who,
} from '#draw';

/** Paper glasses with a red and a blue lens. */
const glasses = (width: number) =>
  group(rect(130, 48, 'white', 14), rect(48, 30, 'red', 8).at(-31, 0), rect(48, 30, 'blue', 8).at(31, 0)).scale(
    width / 130,
  );

/** Somebody in the audience, with or without glasses. */
function viewer(who: Who, options: PersonOptions, wears = true) {
  const figure = person(who, 385, { pose: 'seated', ...options });
  return wears ? group(figure.ink(), glasses(96).at(...figure.spot('eyes'))) : figure.ink();
}
const couple = (options: PersonOptions) => group(viewer('man', options).at(-70, 0), viewer('lady', options).at(70, 0));

const seat = group(
  rect(210, 200, 'red', 34).at(0, 30),
  rect(170, 130, 'rose', 26).at(0, 44),
  rect(190, 60, 'rose', 22).at(0, -52),
  ...[-104, 104].map((x) => rect(34, 130, 'crimson', 14).at(x, -40)),
);

const inTheDark = viewer('woman', { face: 'worry' }, false);
const inSunglasses = group(inTheDark, draw('🕶️', 120).at(...inTheDark.spot('eyes')));

const film = animal('shark', 150, { open: true, face: 'happy' });

const shark = group(film.ink(), draw('🕶️', 74).at(...film.spot('eyes')));

export const pictures = {
  cinema: placeCard(
    'room',
    { colouring: 'lilac', ground: 0.3 },
    fill('M-50 -230L-250 410H250L50 -230Z', 'lemon').plain().fade(0.35),
    rect(200, 20, 'wood', 6).at(0, 222),
    // The row in which they sit.
    ...[-170, -30, 150].map((x) => rect(114, 300, 'crimson', 30).at(x, -80)),
  ),
  projector: draw('📽️', 150),
  ...states({
    couple: couple({ face: 'happy' }),
    coupleStartled: couple({ face: 'shock' }),
    coupleProtesting: group(couple({ face: 'pout' }), bubble('这是我们的！', 'middle').at(0, 225)),
  }),
  ...states({
    girl1: viewer('woman', { face: 'dizzy' }, false),
    girl2: viewer('woman', { face: 'scared' }, false),
    girlThrilled: viewer('woman', { face: 'happy', pose: 'cheeks' }),
    girlInSunglasses: inSunglasses,
  }),
  darkness: cardShade('night', 0.7),
  chair1: seat,
  chair2: seat,
  sunglasses: draw('🕶️', 120),
  /** "Is there a power cut?" */
  powerCut: bubble('停电了？', 'middle'),
  /** The shark: "How 3D you look!" */
  so3d: bubble('哇，你们\n好立体！', 'right'),
  /** It leaps out of the film, in the sunglasses that lay on the floor. */
  ...states({
    shark: shark.flip().turn(20),
    /** With the popcorn in its jaws. */
    sharkMunching: group(
      shark,
      draw('🍿', 54)
        .turn(-60)
        .ink()
        .at(...film.spot('mouth')),
    )
      .flip()
      .turn(20),
  }),
  popcorn: draw('🍿', 90),
  glasses: glasses(140).turn(-12).pad(8, 14),
};
