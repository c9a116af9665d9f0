import {
  type Art,
  curtain,
  door,
  type Face,
  group,
  type Pose,
  panel,
  person,
  placeCard,
  rect,
  rod,
  sign,
  states,
  stroke,
  tiledRoof,
  umbrella,
  word,
} from '#draw';

/** A plaque that hangs on a string from a nail. */
const plaque = (text: string, colour: 'pink' | 'blue') =>
  group(
    stroke('M-34 26L0 -14L34 26', 5, 'bark').at(0, 52),
    rect(14, 14, 'silver', 7).at(0, 64),
    panel(96, 96, colour, 18).ink(),
    word(text, 62, { colour: 'white' }),
  );

/** The washrooms: two doors under one roof. The right one can stand open. */
function washrooms(rightDoor: Art) {
  const doorway = (x: number, art: Art) =>
    group(rect(146, 214, 'smoke', 8).at(x, -68), art.at(x, -72 + (art.height - 196) / 2));
  return group(
    rect(440, 330, 'paper').at(0, -10).ink(),
    rect(440, 50, 'sea').at(0, -150).plain(),
    doorway(-108, door(120, 196, { colour: 'rose' })),
    doorway(108, rightDoor),
    tiledRoof(500, 70).at(0, 180),
    sign('洗手间').fit({ height: 54 }).at(0, 176),
  );
}

const waiting = (face: Face, pose: Pose) =>
  group(
    person('auntie', 240, { face, pose }).at(-62, 30).ink(),
    person('grandma', 236, { face, pose }).at(6, 6).ink(),
    person('lady', 262, { face, pose }).at(70, -14).ink(),
  );
const woman = (face: Face, pose: Pose) => person('woman', 300, { face, pose });

export const pictures = {
  park: placeCard('park', { ground: 0.4 }),
  wc: washrooms(door(120, 196, { colour: 'navy' })),
  wcOpen: washrooms(door(120, 196, { colour: 'navy', open: true })),
  female: plaque('女', 'pink'),
  men: plaque('男', 'blue'),
  ...states({ queue: waiting('bored', 'fold'), queueShocked: waiting('shock', 'stand') }),
  ...states({
    girl1: woman('worry', 'stand'),
    /** She hides under the umbrella, and believes that nobody sees her. */
    girl2: group(woman('sly', 'carry'), umbrella(230, 190, { colour: 'amber' }).at(0, 40)),
    girlBlushing: woman('shy', 'shrug'),
    girlCheering: woman('happy', 'cheer'),
  }),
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
