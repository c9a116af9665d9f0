import {
  animal,
  bubble,
  bucket,
  draw,
  type Face,
  fill,
  foam,
  group,
  melt,
  mug,
  oval,
  person,
  placeCard,
  rect,
  states,
} from '#draw';

const bear = (face: Face) => person('bear', 470, { face });
const tub = melt(
  ...[-150, 150].map((x) => oval(50, 60, 'gold').at(x, -120)),
  fill('M-205 -90H205Q200 90 130 110H-130Q-200 90 -205 -90Z', 'white', 10),
  rect(450, 34, 'smoke', 17).at(0, 95),
);
const mud = (width: number) =>
  oval(width, width * 0.5, 'bark')
    .plain()
    .fade(0.7);

const duck = animal('duck', 96, { pose: 'sit', colour: 'yellow' });
/** A chain of beads through these points. */
const beads = (...points: readonly (readonly [number, number])[]) =>
  group(...points.map((at) => oval(13, 13, 'silver').at(...at)));

export const pictures = {
  bathroom: placeCard('bathroom', { ground: 0.36 }),
  ...states({ girl: bear('pout'), bearBored: bear('bored'), bearHappy: bear('happy') }),
  /** The raincoat that the bear bathes in. */
  clothes: person('bear', 470, { only: 'top', clothes: 'coat', colour: 'yellow', second: 'amber' }),
  ...states({
    bathtub1: group(tub, mud(50).at(-110, 20), mud(34).at(-60, -30)),
    bathtub2: tub,
  }),
  foam: foam(290),
  /** The duck is the handle of the stopper. */
  ...states({
    plug: group(beads([34, -30], [46, -36], [58, -40], [70, -42], [82, -42], [94, -42]), duck),
    plugPulled: group(
      beads([34, -30], [48, -32], [62, -36], [74, -44], [82, -56], [86, -70], [87, -84]),
      group(oval(50, 22, 'coal').at(87, -106), rect(36, 16, 'ink', 5).at(87, -98)),
      duck,
    ),
  }),
  spoon: draw('🥄', 120),
  cup: mug(110),
  bucket: bucket(130),
  /** "That will take until next year!" */
  tooSlow: bubble('舀到明年？', 'left'),
  /** "Don't pull, tap me!" */
  tapMe: bubble('别拽，点我！', 'middle'),
};
