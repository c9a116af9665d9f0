import {
  type Art,
  bubble,
  type Colour,
  curtain,
  type Face,
  group,
  type Pose,
  panel,
  person,
  placeCard,
  rect,
  rod,
  states,
  stroke,
  umbrella,
  word,
} from '#draw';

/** A plaque that hangs on a string from a nail. */
const plaque = (text: string, colour: Colour) =>
  group(
    stroke('M-34 26L0 -14L34 26', 5, 'bark').at(0, 52),
    rect(14, 14, 'silver', 7).at(0, 64),
    panel(96, 96, colour, 18).ink(),
    word(text, 62, { colour: 'white' }),
  );

/** A lift behind its frame. `doors` lie in its middle. */
const lift = (...doors: readonly Art[]) => group(rect(176, 300, 'stone', 10), group(...doors).at(0, -6)).ink();
const shutLift = lift(...[-38, 38].map((x) => rect(73, 280, 'silver').at(x, 0)));
/** A lift with a light on and a floor. */
const openLift = lift(
  rect(150, 280, 'lemon'),
  rect(150, 50, 'sand').at(0, -115),
  ...[-68, 68].map((x) => rect(14, 280, 'silver').at(x, 0)),
);
const lifts = (right: Art) => group(shutLift.at(-108, 0), right.at(108, 0));

const waiting = (face: Face, pose: Pose) =>
  group(
    person('boss', 250, { face, pose }).at(-62, 30).ink(),
    person('auntie', 236, { face, pose }).at(6, 6).ink(),
    person('cook', 262, { face, pose }).at(70, -14).ink(),
  );
const grandpa = (face: Face, pose: Pose) => person('grandpa', 300, { face, pose });

export const pictures = {
  lobby: placeCard('room', { ground: 0.42, colouring: 'mint' }),
  wc: lifts(shutLift),
  wcOpen: lifts(openLift),
  female: plaque('上', 'green'),
  men: plaque('下', 'orange'),
  ...states({
    queue: waiting('bored', 'fold'),
    queueAmazed: waiting('shock', 'scratch'),
    queueCrammed: waiting('strain', 'stand'),
  }),
  ...states({
    girl1: grandpa('worry', 'stand'),
    /** He hides under the umbrella, and believes that nobody sees him. */
    girl2: group(grandpa('sly', 'carry'), umbrella(230, 190, { colour: 'amber' }).at(0, 40)),
    grandpaShrugging: grandpa('puzzled', 'shrug'),
    grandpaWaving: grandpa('happy', 'wave'),
  }),
  /** The lift: "Ding! Going up!" */
  goingUp: bubble('叮——上楼喽！', 'middle', 'lemon'),
  /** "What? It goes down now?" */
  goingDown: bubble('咦，改下楼了？', 'middle'),
  umbrella: umbrella(150, 140, { colour: 'amber' }),
  /** A curtain on a stand. */
  curtain: group(
    rect(10, 220, 'silver', 4).at(-48, 0),
    rect(10, 220, 'silver', 4).at(48, 0),
    rect(40, 10, 'silver', 4).at(-48, -108),
    rect(40, 10, 'silver', 4).at(48, -108),
    curtain(92, 170, 'lime').at(0, 16).ink(),
    rod(124).at(0, 106),
  ),
};
