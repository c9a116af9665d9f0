import {
  bubble,
  bust,
  draw,
  type Face,
  fill,
  foam,
  group,
  melt,
  oval,
  type Pose,
  person,
  placeCard,
  rect,
  ring,
  sparkles,
  splash,
  states,
  withFace,
  word,
} from '#draw';

const dog = (face: Face, pose: Pose) =>
  person('dog', 290, { face, pose, clothes: 'pyjamas', colour: 'cyan', second: 'cyan' });
const sheep = (face: Face) => bust('sheep', 96, { face });

export const pictures = {
  street: placeCard('room', { ground: 0.44, colouring: 'blue' }),
  /** A bath tub on two feet, which hides who sits in it. */
  sewer: group(
    ...[-1, 1].map((side) => rect(24, 26, 'gold', 8).at(54 * side, -56)),
    fill('M-88 -50H88Q84 50 48 50H-48Q-84 50 -88 -50Z', 'white'),
    rect(194, 22, 'smoke', 11).at(0, 50),
  ),
  ...states({
    hair: melt(oval(50, 40, 'white').at(-26, -4), oval(56, 50, 'white').at(6, 4), oval(44, 36, 'white').at(36, -6)),
    /** The sheep with the hairdo of its dreams. */
    ghost: group(sheep('love').at(0, 30), foam(130).at(0, 110), foam(84).at(6, 150)),
  }),
  /** A round mirror in a golden frame. */
  wellcover: group(
    oval(310, 310, 'gold'),
    oval(262, 262, 'ice').ink(),
    ring(262, 262, 8, 'amber').plain(),
    fill('M-90 20L-20 100H20L-76 -10ZM-60 -50L70 90L84 70L-46 -74Z', 'white').plain().fade(0.8),
  ),
  /** The dog's double waves back. */
  reflection: group(
    bust('dog', 116, { face: 'happy', clothes: 'pyjamas', colour: 'cyan' }).centre().fade(0.85),
    sparkles(90).at(95, 85),
    sparkles(60).at(-105, -70),
  ),
  /** The sheep from the tub squeezes in beside the dog. */
  reflectionCrowded: group(
    bust('dog', 96, { face: 'wow', clothes: 'pyjamas', colour: 'cyan' }).centre().at(-52, -22),
    splash(70, 'green').at(-52, 62),
    group(sheep('love'), foam(110).at(0, 76)).centre().at(50, -4),
  ).scale(0.95),
  /** Toothpaste, which is ticklish: "Ha ha, that tickles!" */
  ...states({
    paint2: splash(210, 'green'),
    paint2Ticklish: group(
      withFace(splash(210, 'green'), 'happy', { width: 110, at: [0, 20] }),
      word('哈哈痒！', 32, { rim: 'white' }).at(0, -50),
    ),
  }),
  /** The toothpaste in its new home. */
  runaway: withFace(splash(118, 'green'), 'sly', { width: 62 }),
  ...states({
    cleaner: dog('puzzled', 'think'),
    cleanerCurious: dog('wow', 'startle'),
    cleanerHappy: dog('happy', 'wave'),
  }),
  paint: draw('🪥', 120),
  shampoo: draw('🧴', 130),
  /** "Where do they do such hair?" */
  lendIt: bubble('这发型\n哪做的？', 'left'),
  /** "I only wash hair!" */
  onlyHair: bubble('我只洗头发！', 'right'),
  /** "The more you brush, the messier it gets!" */
  messier: bubble('越刷越花啦！'),
};
