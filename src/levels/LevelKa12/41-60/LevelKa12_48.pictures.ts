import {
  type Art,
  animal,
  bubble,
  draw,
  type Face,
  group,
  oval,
  person,
  placeCard,
  states,
  stroke,
  withFace,
} from '#draw';

/** The creatures stand so that their halves meet at y = 0. */
const fishBody = animal('fish', 212, { face: 'none' }).turn(90).centre().at(0, 12);
/** With scales, gills and a fish's round lips. */
const fish = (face: Face) =>
  group(
    withFace(fishBody, face, { width: 104, at: [0, 96] }),
    group(oval(62, 44, 'yellow').ink(), oval(32, 20, 'crimson')).at(0, 60),
    ...[
      [-30, 22],
      [0, 22],
      [30, 22],
      [-15, 6],
      [15, 6],
    ].map(([x, y]) => stroke('M-15 0Q0 18 15 0', 5, 'wood').plain().at(x!, y!)),
    ...[-1, 1].map((side) =>
      stroke(`M${70 * side} -16Q${54 * side} 0 ${70 * side} 16`, 6, 'wood')
        .plain()
        .at(0, 50),
    ),
  );
const man = (face: Face) => person('man', 320, { face, pose: 'fold' }).at(0, 25);
const horse = (face: Face) => animal('horse', 290, { face }).centre().at(80, 18);

/** The upper half of a creature that is whole, to stand on the lower one. */
const upper = (creature: Art) => creature.ink().crop(220, 190, 0, 95).endsAt('bottom', 'right');
/** The upper half on a stranger's legs, with a line along the cut. */
const lost = (creature: Art) => creature.crop(220, 190, 0, 95);
const lower = (creature: Art, width = 220) => creature.ink().crop(width, 150, 0, -75).endsAt('top');
/** The horse's legs, with its back, which rises on the right of the other half. */
const horseBody = horse('smile').ink();
/** A round pedestal on the stage. */
const pedestal = (x: number, y: number, width: number) =>
  group(oval(width, 44, 'plum').at(x, y - 12), oval(width, 44, 'purple').at(x, y));

export const pictures = {
  stage: placeCard('stage', { ground: 0.6 }, pedestal(-125, 36, 210), pedestal(125, 36, 210), pedestal(30, -360, 330)),
  fish_1: lost(fish('puzzled')),
  fishWhole: upper(fish('happy')),
  fish_2: lower(fish('puzzled')),
  people_2: lost(man('puzzled')),
  mermaid: lost(man('love')),
  personWhole: upper(man('happy')),
  people_1: lower(man('puzzled'), 120),
  horse_1: lost(horse('puzzled')),
  horseWhole: upper(horse('happy')),
  /** The magician's wand, out of which comes a bunch of flowers. */
  ...states({ wand: draw('🪄', 120), bouquet: draw('💐', 130) }),
  /** "No magic left!" */
  usedUp: bubble('没魔法了！', 'left'),
  puff: draw('💨', 230),
  /** The horse, which had a fish's tail: "I've learnt to swim!" */
  boast: bubble('我学会游泳啦！', 'right'),
  horse_2: group(
    oval(190, 110, '#C98552').ink().crop(190, 60, 0, 30).at(95, -32),
    horseBody.crop(250, 150, 105, -75),
    horseBody.crop(140, 60, 160, 30),
  ),
};
