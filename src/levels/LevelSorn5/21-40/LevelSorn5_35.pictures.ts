import {
  type Art,
  balloon,
  bubble,
  type Colour,
  door,
  draw,
  type Face,
  group,
  melt,
  oval,
  type Pose,
  person,
  placeCard,
  rect,
  ring,
  sign,
  sparkles,
  states,
  stroke,
} from '#draw';

/** The outline of a key, leaning to the right. */
const keyShape = (colour: Colour) =>
  melt(
    ring(66, 66, 20, colour).at(-38, 0),
    rect(88, 20, colour, 8).at(32, 0),
    rect(16, 26, colour, 5).at(40, -16),
    rect(16, 26, colour, 5).at(66, -16),
  );
const loose = (art: Art) => art.turn(-20).pad(8, 10);

const rabbit = (face: Face, pose: Pose) => person('rabbit', 330, { face, pose });

export const pictures = {
  kitchen: placeCard('kitchen', { ground: 0.36 }),
  door1: group(door(210, 320, { colour: 'tan' }).ink(), sign('储藏室').fit({ height: 52 }).at(0, 90)),
  door2: door(210, 320, { open: true, colour: 'tan' }),
  /** The little bear, full of honey. */
  girl: person('bear', 250, { pose: 'sit', face: 'yum', hold: draw('🍯', 96).ink() }),
  ...states({
    knocking: bubble('咚咚咚！', 'middle'),
    /** "Two characters don't open a door!" */
    onlyWords: bubble('两个字开不了门！', 'middle'),
  }),
  ...states({
    boy1: rabbit('worry', 'shrug'),
    boyPulling: rabbit('strain', 'push'),
    boy2: rabbit('shock', 'coverMouth'),
  }),
  ...states({
    /** A key-shaped biscuit. */
    prop1: loose(
      group(
        keyShape('tan').ink(),
        ...(
          [
            [-62, 8],
            [-30, -26],
            [4, 2],
            [34, -2],
            [62, 4],
          ] as const
        ).map(([x, y]) => oval(9, 9, 'bark').at(x, y).plain()),
      ),
    ),
    cookieCrumbs: group(
      ...(
        [
          [-40, 0, 34],
          [-6, -12, 26],
          [24, 4, 30],
          [52, -10, 20],
        ] as const
      ).map(([x, y, size]) => oval(size, size * 0.7, 'tan').at(x, y)),
    ),
  }),
  ...states({
    /** A key of ice. */
    prop2: loose(group(keyShape('sea').ink(), sparkles(50, { colour: 'white' }).at(-50, 20))),
    puddle: melt(oval(130, 40, 'sea'), oval(70, 30, 'sea').at(50, -14)),
  }),
  ...states({
    /** A key-shaped balloon. */
    prop3: loose(group(keyShape('rose').ink(), stroke('M-50 14Q-58 0 -46 -12', 6, 'white').plain())),
    balloonBurst: balloon(120, { colour: 'rose', popped: true, string: false }),
  }),
};
