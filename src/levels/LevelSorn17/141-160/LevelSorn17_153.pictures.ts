import {
  bubble,
  bust,
  card,
  die,
  draw,
  type Face,
  fill,
  frame,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  portrait,
  rect,
  speedLines,
  states,
  stroke,
  word,
} from '#draw';

const DOME = 'M-150 110V0C-150 -190 150 -190 150 0V110Z';

const girl = (face: Face, options: PersonOptions) => person('girl', 290, { face, ...options });
const dad = (face: Face, options: PersonOptions) => person('dad', 400, { face, ...options });

export const pictures = {
  room: placeCard('livingRoom', { colouring: 'pink', ground: 0.45 }),
  // The cloth, with the corner of a board game: the plane's field, and the track that begins there.
  table: card(
    frame(
      510,
      820,
      melt(rect(540, 480, 'wallGreen'), ...[-200, -100, 0, 100, 200].map((x) => rect(40, 480, 'meadow').at(x, 0)))
        .ink()
        .at(0, -220),
      oval(136, 136, 'pink').ink().at(180, -108),
      ...(['lemon', 'cyan', 'lime'] as const).map((colour, i) =>
        oval(50, 50, colour)
          .ink()
          .at(190, -250 - 56 * i),
      ),
    ),
  ),
  num1: die(140, 1),
  num2: die(140, 2),
  num3: die(140, 3),
  num4: die(140, 4),
  num5: die(140, 5),
  num6: die(140, 6),
  // The die lies loose under a sealed glass dome.
  dome: group(
    fill(DOME, 'cyan').plain().fade(0.18),
    stroke(DOME, 5, 'navy').plain(),
    stroke('M-122 0Q-118 -76 -60 -106', 10, 'white').plain(),
    melt(rect(340, 46, 'red', 18), rect(300, 8, 'gold', 4)).at(0, -120),
  ),
  ...states({ plane: draw('🛩️', 120), planeFlying: group(draw('🛩️', 150), speedLines(70, 60).at(-110, -50)) }),
  rules: melt(rect(136, 46, 'lemon', 8), word('6点起飞', 29)),
  ...states({
    girl: girl('wow', { pose: 'stand' }),
    girlPouting: girl('pout', { pose: 'stand' }),
    girlCheering: girl('happy', { pose: 'cheer', look: 'up' }),
  }),
  ...states({
    dad: dad('smug', { pose: 'fold' }),
    dadLaughing: dad('happy', { pose: 'hips' }),
    dadDizzy: dad('dizzy', { pose: 'shrug' }),
  }),
  /** Dad as a pilot. */
  portrait: portrait(86, 104, { content: bust('dad', 46, { face: 'smug' }) }),
  /** "Is that all? The room didn't even shake!" */
  tease: bubble('就这点劲儿？\n屋子都没晃！', 'right'),
  /** "The whole house is spinning…" */
  giddy: bubble('整个屋子\n都在晃……', 'right'),
  /** "Dad, you haven't even boarded!" */
  notAboard: bubble('爸，你还没\n登机呢！', 'left'),
};
