import {
  type Art,
  bubble,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  poly,
  rect,
  ring,
  states,
  stool,
  type Who,
} from '#draw';

const [WIDTH, HEIGHT] = [140, 390];

/** A figure whose feet stand `lift` units above the threshold. */
const visitor = (who: Who, height: number, lift = 0, options: PersonOptions = {}) =>
  person(who, height, options).at(0, (height - HEIGHT) / 2 + lift + 8);
/** A visitor in a doorway, of the doorway's size, and the shadow on the door's paper. */
const inDoorway = (art: Art) => art.crop(WIDTH, HEIGHT);
/** The shadow of `who` on the door's paper: a lamp behind her draws it out to any `height`. */
const shadow = (who: Who, height: number) =>
  inDoorway(
    person(who, 220)
      .shape('stone')
      .scale(1, height / 220)
      .at(0, (height - HEIGHT) / 2 + 8),
  )
    .plain()
    .fade(0.75);

const short = visitor('woman', 225);
const hatted = group(
  short,
  poly(
    [
      [-46, -16],
      [46, -16],
      [0, 130],
    ],
    'purple',
    8,
  ).at(...short.spot('top')),
);
/** The tallest of the three, who sits on the floor behind her door. */
const sitter = (options: PersonOptions = {}) => visitor('lady', 262, 0, { pose: 'sit', ...options });
const raised = group(stool(86).at(0, 60 - HEIGHT / 2), visitor('clerk', 218, 100));

const leaf = group(
  rect(WIDTH, HEIGHT, 'tan', 4),
  rect(WIDTH - 16, HEIGHT - 20, 'paper').plain(),
  ...[-90, 0, 90].map((y) => rect(WIDTH, 5, 'tan').plain().at(0, y)),
);

export const pictures = {
  hall: placeCard('palace'),
  frame: group(rect(WIDTH + 16, HEIGHT + 16, 'wood', 6), rect(WIDTH, HEIGHT, 'wall').plain()),
  /** Short, in a tall hat. */
  girl1: inDoorway(hatted),
  /** The tallest of the three. */
  ...states({
    girl2: inDoorway(sitter()),
    tallestWaiting: inDoorway(sitter({ face: 'wink' })),
    /** She has to come out of the doorway to stand up. */
    tallestStanding: visitor('lady', 430, -30, { face: 'happy', pose: 'hips' }),
  }),
  /** Short, on a stool. */
  girl3: inDoorway(raised),
  shadow1: shadow('woman', 350),
  shadow2: inDoorway(sitter().shape('stone')).plain().fade(0.75),
  shadow3: shadow('clerk', 300),
  ...states({ door_close: leaf, door_open: rect(12, HEIGHT, 'tan', 4).at(4 - WIDTH / 2, 0) }),
  /** "The hat counts too!" and "So does the stool!" */
  hatCounts: bubble('帽子也算个子！', 'middle'),
  stoolCounts: bubble('凳子也算个子！', 'middle'),
  /** A round paper lantern on its cord, large enough for a head. */
  lantern: melt(
    rect(8, 80, 'wood').at(0, 124),
    oval(212, 164, 'red'),
    oval(104, 164, 'rose'),
    rect(92, 20, 'gold', 6).at(0, 78),
    rect(92, 20, 'gold', 6).at(0, -78),
  ),
  /** "Who turned off the light?" */
  whoTurnedOff: bubble('谁把灯关了？', 'top'),
  /** "My legs have gone to sleep!" */
  numbLegs: bubble('坐得腿都麻啦！', 'middle'),
  /** White, to be tinted like the key that fits. */
  lock: group(rect(50, 62, 'white', 12), oval(16, 16, 'ink').plain().at(0, 8), rect(8, 22, 'ink').plain().at(0, -6)),
  key: group(
    rect(20, 92, 'white', 6).at(0, -30),
    rect(26, 16, 'white', 3).at(18, -66),
    rect(20, 16, 'white', 3).at(16, -40),
    ring(64, 64, 18, 'white').at(0, 40),
  ),
};
