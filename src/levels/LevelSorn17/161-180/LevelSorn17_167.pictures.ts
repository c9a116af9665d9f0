import {
  bubble,
  chequers,
  type Face,
  fill,
  group,
  inCar,
  melt,
  placeCard,
  rect,
  states,
  stroke,
  sun,
  withFace,
} from '#draw';

const rock = (face: Face) =>
  withFace(
    melt(
      fill('M-52 150L-62 70L-48 10L-60 -50L-36 -112L4 -140L22 -104L48 -88L42 -20L62 50L54 150Z', '#D9A577', 10),
      fill('M22 -104L48 -88L42 -20L62 50L54 150H22L42 54L26 -18Z', '#BE8659', 6),
      stroke('M-40 70L-14 88L-22 116M-34 -90L-10 -104M-44 24L-20 30', 4, 'wood'),
    ),
    face,
    { width: 80, at: [-8, 36] },
  ).scale(1.25, 1.4);

const driven = (face: Face) => inCar('rabbit', 168, { face, paint: 'blue', faceWidth: 75.2 });
const wing = fill('M0 0Q-20 -52 -78 -56Q-74 -36 -58 -32Q-64 -16 -42 -14Q-40 4 0 0Z', 'white', 4).at(-24, -10);

export const pictures = {
  desert: placeCard('desert', { ground: 0.42 }),
  ...states({ sun: sun(150, 'hot'), sunAmazed: sun(150, 'wow') }),
  // The road, with the finish line across it.
  line: group(
    rect(508, 120, 'road'),
    stroke('M-230 34H150', 6, 'white', { dash: [34, 28] }),
    chequers(20, 2, 6).at(178, 0),
  ).plain(),
  // The margin takes in the road below, so that a car that is put down on the line has arrived.
  flag: melt(rect(10, 300, 'wood', 5).at(-44, 20), chequers(26, 4, 3).flip().at(13, 124)).crop(120, 400, 10, -20),
  ...states({
    stone: rock('sleep'),
    stoneCross: rock('angry'),
    stoneAmazed: rock('shock'),
    stoneFlying: group(wing.scale(1.9).at(-20, 20), wing.scale(1.9).flip().at(20, 20), rock('happy')),
  }),
  ...states({
    car: driven('worry'),
    carDizzy: driven('dizzy'),
    carFlying: group(driven('wow'), wing),
    carArrived: group(driven('happy'), wing),
  }),
  /** "I haven't moved in 30,000 years." */
  rooted: bubble('我三万年没挪过窝', 'middle'),
  /** "Who is tickling me?" */
  bumped: bubble('谁在给我挠痒痒？', 'middle'),
  /** "The finish stays where it is!" */
  flagStays: bubble('终点可不许搬！', 'middle'),
  /** "Then I'll fly too!" */
  meToo: bubble('那我也飞！', 'topRight'),
  /** "Nobody told me that it can fly!" */
  outcry: bubble('没人说它会飞呀！', 'right'),
};
