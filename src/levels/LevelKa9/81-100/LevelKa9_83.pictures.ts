import {
  type AnimalOptions,
  animal,
  beam,
  bubble,
  campFire,
  confetti,
  draw,
  type Face,
  flame,
  group,
  lilyPad,
  oval,
  placeCard,
  rect,
  states,
  stroke,
  tree,
} from '#draw';

/** The near bank, on which the duckling and the fire stand. */
const bank = group(oval(1000, 470, '#EDDBB0'), oval(980, 440, '#C9DB95')).plain();

/** The ugly duckling, with a tuft that no comb has ever seen. */
function duckling(options: AnimalOptions) {
  const duck = animal('duck', 170, { colour: '#B5ADA3', ...options }).flip();
  const [x, y] = duck.spot('head');
  return group(stroke('M-4 4Q-16 -14 -26 -12M0 4Q-2 -20 6 -24M4 4Q14 -8 26 -8', 7, '#8F877E').at(x, y + 38), duck);
}

const star = animal('duck', 170, { colour: 'amber', pose: 'fly', face: 'happy', open: true }).flip();
const [headX, headY] = star.spot('head');

/** Mother duck and her two pretty children, afloat. */
const audience = (face: Face) =>
  group(
    animal('duck', 170, { pose: 'sit', face }).ink().at(30, 40),
    ...[-66, 40].map((x) =>
      animal('duck', 104, { pose: 'sit', colour: 'yellow', face })
        .ink()
        .at(x, x < 0 ? -10 : -24),
    ),
  );

export const pictures = {
  bg: placeCard('pond', { ground: 0.6, colouring: 'evening' }, bank.at(0, -390)),
  tree: tree(250),
  /** A lily pad with a microphone: the obvious road to fame. */
  stage: group(
    lilyPad(200, 62).flip().ink(),
    group(oval(44, 14, 'coal'), rect(8, 90, 'coal', 4).at(0, 45))
      .ink()
      .at(68, 2),
    draw('🎤', 66).ink().at(62, 104),
  ),
  spotlight: beam(240, 440),
  confetti: confetti(460, 240),
  ...states({ ducksBored: audience('bored'), ducksDizzy: audience('dizzy'), ducksAdoring: audience('wow') }),
  /** The hearth. Its flames are a picture of their own, so that they can flicker. */
  fire: campFire(220, { on: false }),
  flames: flame(190, { wild: true }),
  ...states({
    duck_1: duckling({ face: 'sad' }),
    duckStartled: duckling({ face: 'shock', pose: 'fly' }),
    duckSinging: duckling({ face: 'strain', pose: 'fly', open: true }),
    /** The duckling as a star, with a flame for a tuft. */
    duck_2: group(
      flame(70, { wild: true }).at(headX, headY + 62),
      star.ink(),
      draw('🕶️', 84)
        .ink()
        .at(...star.spot('eyes')),
    ),
  }),
  squawk: bubble('嘎——！'),
};
