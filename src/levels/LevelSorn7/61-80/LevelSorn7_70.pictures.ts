import {
  type Art,
  animal,
  bubble,
  draw,
  type Face,
  flame,
  foam,
  group,
  melt,
  oval,
  type PersonOptions,
  pan,
  person,
  placeCard,
  rect,
  states,
  withFace,
} from '#draw';

const firefighter = (options: PersonOptions) =>
  person('jogger', 280, { hat: 'helmet', colour: 'orange', hold: '🧯', ...options });
const grandma = (options: PersonOptions) => person('grandma', 268, { look: 'right', ...options });
const grandpa = (options: PersonOptions) => person('grandpa', 282, { look: 'right', ...options });
/** Somebody with a cap of foam from the fire extinguisher. */
const foamed = (one: Art) =>
  group(
    one.ink(),
    foam(84)
      .ink()
      .at(...one.spot('top')),
  );
const blaze = (face: Face) => group(pan(156).at(16, -82), withFace(flame(170), face, { width: 74, at: [0, -34] }));

export const pictures = {
  kitchen: placeCard('kitchen', { ground: 0.4, colouring: 'blue' }),
  ...states({ boy: firefighter({ face: 'worry' }), firefighterProud: firefighter({ face: 'happy', pose: 'cheer' }) }),
  ...states({
    girl: grandma({ face: 'worry', look: 'left' }),
    grandmaSulking: grandma({ face: 'pout', pose: 'fold' }),
    grandmaHappy: foamed(grandma({ face: 'happy', pose: 'wide' })).at(-22, 0),
  }),
  ...states({
    mom: grandpa({ face: 'worry' }),
    grandpaSulking: grandpa({ face: 'pout', pose: 'fold', look: 'left' }),
    grandpaHappy: foamed(grandpa({ face: 'happy', pose: 'wide' }))
      .flip()
      .at(10, 0),
  }),
  stove: group(
    rect(210, 150, 'smoke', 10),
    rect(150, 74, 'coal', 8).at(0, -22),
    ...[-60, -20, 20, 60].map((x) => oval(20, 20, 'stone').at(x, 44)),
  ),
  ...states({
    fire: blaze('sly'),
    fireLaughing: blaze('happy'),
    fireBegging: blaze('cry'),
    fireShocked: blaze('shock'),
  }),
  /** The pan under a heap of foam. */
  foam: group(pan(156).at(16, -36), foam(116)),
  /** "Me first!", which both call. */
  meFirst: bubble('先救我！', 'middle'),
  /** The fire: "Mercy!" */
  mercy: bubble('别喷！我错了！', 'middle', 'lemon'),
  /** Foam that shoots from the extinguisher up to the pan. */
  jet: melt(
    ...[
      [0, -150, 30],
      [22, -118, 40],
      [32, -78, 52],
      [28, -32, 64],
      [6, 16, 78],
      [-28, 62, 96],
      [-62, 108, 116],
    ].map(([x, y, size]) => oval(size!, size!, 'white').at(x!, y!)),
  ).ink(),
  hmph: bubble('哼！', 'middle'),
  /** A cupboard with a cat in it, and its sliding door. */
  cabinet1: group(
    rect(300, 130, 'wood', 10),
    rect(280, 110, 'bark', 6).plain(),
    animal('cat', 84, { pose: 'sit', face: 'sleep' }).ink().at(72, -14),
    draw('🫖', 74).ink().at(-76, -18),
  ),
  cabinet2: group(rect(146, 114, 'tan', 8), rect(10, 44, 'gold', 5).at(-52, 0)),
};
