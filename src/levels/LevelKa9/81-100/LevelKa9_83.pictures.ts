import {
  type AnimalOptions,
  animal,
  bubble,
  confetti,
  draw,
  type Face,
  fill,
  flame,
  frame,
  group,
  lilyPad,
  melt,
  oval,
  panel,
  placeCard,
  rect,
  ring,
  states,
  stroke,
  tree,
  word,
} from '#draw';

/** The near bank, on which the duckling and the rocket stand. */
const bank = group(oval(1000, 470, '#EDDBB0'), oval(980, 440, '#C9DB95')).plain();

/** The ugly duckling, with a tuft that no comb has ever seen. */
function duckling(options: AnimalOptions) {
  const duck = animal('duck', 170, { colour: '#B5ADA3', ...options }).flip();
  const [x, y] = duck.spot('head');
  return group(stroke('M-4 4Q-16 -14 -26 -12M0 4Q-2 -20 6 -24M4 4Q14 -8 26 -8', 7, '#8F877E').at(x, y + 38), duck);
}

const star = animal('duck', 180, { colour: '#B5ADA3', face: 'happy', open: true }).flip();
const [headX, headY] = star.spot('head');

/** A toy rocket. */
const rocket = group(
  fill('M-46 60L-88 126H-34ZM46 60L88 126H34Z', 'red', 8).ink(),
  rect(56, 24, 'coal', 6).at(0, -132).ink(),
  melt(
    fill('M0 -150C62 -96 66 40 44 122H-44C-66 40 -62 -96 0 -150Z', 'white', 6),
    fill('M0 -150C24 -130 40 -104 48 -76H-48C-40 -104 -24 -130 0 -150Z', 'red', 6),
    rect(90, 10, 'amber', 4).at(0, -108),
  ).ink(),
  ring(98, 98, 10, 'blue').at(0, 34).ink(),
  oval(80, 80, 'ice').at(0, 34).plain(),
  draw('⭐', 50).at(0, -56),
);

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
  confetti: confetti(460, 240),
  ...states({
    ducksBored: audience('bored'),
    ducksDizzy: audience('dizzy'),
    ducksAdoring: audience('wow'),
    /** They hold up a board and a pen: "An autograph, please!" */
    ducksBegging: group(
      rect(10, 120, 'wood').ink().at(-66, 70),
      group(panel(190, 84, 'white', 10), word('求签名', 54, { colour: 'red' }))
        .turn(-6)
        .at(-66, 150),
      audience('love'),
      draw('🖊️', 70).ink().at(78, -20),
    ),
  }),
  fire: rocket.centre(),
  flames: flame(96, { wild: true }).turn(180),
  ...states({
    duck_1: duckling({ face: 'sad' }),
    duckStartled: duckling({ face: 'shock', pose: 'fly' }),
    duckSinging: duckling({ face: 'strain', pose: 'fly', open: true }),
  }),
  /** The duckling as a star: all that the porthole shows of it are its head and its sunglasses. */
  duck_2: group(
    frame(82, 82, rect(82, 82, 'sky').plain(), star.at(-headX, -headY - 8), draw('🕶️', 62).ink().at(-2, 2)).rounded(41),
  ),
  squawk: bubble('嘎——！'),
  /** "Divine!" */
  encore: bubble('天籁之音！', 'top'),
};
