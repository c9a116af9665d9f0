/*
 * Draws a football scene: a girl who shoots, a pig in goal, the goal with its net, a trophy and
 * two footballs, one golden and one flat. Both balls come from one function that takes their
 * colours, and the goal has a second state with the same frame and a dented net, so that a swap
 * moves only the mesh.
 */
import {
  bubble,
  type Colour,
  draw,
  fill,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  poly,
  rect,
  states,
  stroke,
  word,
} from '#draw';

const player = (options: PersonOptions) =>
  person('girl', 255, { clothes: 'shorts', colour: 'blue', ...options }).flip();
const keeper = (options: PersonOptions) => person('pig', 170, { clothes: 'shorts', colour: 'green', ...options });

const goal = group(
  rect(370, 210, 'white').plain().fade(0.35),
  ...[-150, -100, -50, 0, 50, 100, 150].map((x) => rect(3, 210, 'stone').plain().at(x, 0)),
  ...[-70, -25, 20, 65].map((y) => rect(370, 3, 'stone').plain().at(0, y)),
  stroke('M-185 105V-105H185V105', 13, 'white'),
);

/** The same goal, with a dent in its net. */
const goalBulging = group(
  rect(370, 210, 'white').plain().fade(0.35),
  ...[-150, -100, -50, 0, 50, 100, 150].map((x) =>
    stroke(`M${x} -105Q${x * (2 - Math.abs(x) / 185)} 0 ${x} 105`, 3, 'stone').plain(),
  ),
  ...[-78, -40, 0, 40, 78].map((y) =>
    stroke(`M-185 ${y}Q0 ${y * (2 - Math.abs(y) / 105)} 185 ${y}`, 3, 'stone').plain(),
  ),
  stroke('M-185 105V-105H185V105', 13, 'white'),
);

function football(leather: Colour, patches: Colour) {
  const patch = poly(
    [
      [0, 16],
      [15, 5],
      [9, -13],
      [-9, -13],
      [-15, 5],
    ],
    patches,
  ).plain();
  // One seam with a patch at its far end, to be turned about the centre. The seam runs from 12 to
  // 32 and so starts inside the middle patch, whose corners lie about 16 out. The outer patch is
  // squashed to half its height, as if seen at a slant, and ends at 42.5, within the ball's radius
  // of 45.
  const outer = group(rect(2.5, 20, patches).plain().at(0, 22), patch.scale(0.9, 0.5).turn(180).at(0, 36));
  // Five turns of 72 degrees make the full circle and match the five corners of the middle patch,
  // so each seam leaves from a corner.
  return group(oval(90, 90, leather).ink(), patch, ...[0, 72, 144, 216, 288].map((degrees) => outer.turn(degrees)));
}

/**
 * The path counts y downwards and `at` upwards: the rim at -62 is the top, and the foot at 30
 * rests on the plinth, whose upper edge is at -70 + 40 = -30.
 */
const cup = group(
  rect(120, 80, 'bark', 8).at(0, -70),
  word('冠军', 32, { colour: 'yellow' }).at(0, -70),
  fill('M-46 -62H46Q40 -22 12 -14V12L34 30H-34L-12 12V-14Q-40 -22 -46 -62Z', 'gold', 4),
);

export const pictures = {
  pitch: placeCard('playground', { ground: 0.62, colouring: 'evening' }, rect(520, 6, 'white').plain().at(0, -62)),
  ...states({ net: goal, netBulging: goalBulging }),
  /** The golden ball on the trophy. */
  ball_1: football('yellow', 'gold'),
  /** The trophy. */
  ball_2: cup,
  /** The flat ball. */
  ball_3: group(football('white', 'coal').scale(1.2, 0.6).at(0, -22), draw('🩹', 40).at(16, -16)).ink().crop(120, 110),
  ...states({
    role_1: player({ pose: 'side', face: 'calm' }),
    role_2: player({ pose: 'kick', face: 'strain' }),
    playerEager: player({ pose: 'sideRun', face: 'wow' }),
    playerCheering: player({ pose: 'cheer', face: 'happy' }),
  }),
  ...states({
    keeper: keeper({ face: 'yawn', pose: 'fold' }),
    keeperLaughing: keeper({ face: 'happy', pose: 'hips' }),
    keeperFallen: keeper({ face: 'dizzy', pose: 'fall' }),
  }),
  hiss: word('噗……', 38),
  ready: bubble('这回让我来踢！', 'middle'),
  /** The keeper, in the net with the ball. */
  caught: bubble('我接住啦！', 'middle'),
};
