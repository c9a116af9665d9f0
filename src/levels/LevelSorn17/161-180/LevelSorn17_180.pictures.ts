import {
  type AnimalOptions,
  type Art,
  animal,
  bubble,
  type Colour,
  fill,
  groundShadow,
  group,
  melt,
  oval,
  person,
  placeCard,
  states,
  stroke,
  word,
  zzz,
} from '#draw';

const leaf = (colour: Colour, x: number, y: number, angle: number) =>
  melt(fill('M-34 0Q-4 -30 34 0Q-4 30 -34 0Z', colour), stroke('M-42 0H20', 3, 'bark'))
    .turn(angle)
    .at(x, y)
    .ink();
const twig = stroke('M-84 0H84M-20 0L16 -26M34 0L62 20', 10, 'wood').ink();
const cone = melt(
  fill('M0 -40C30 -20 36 34 0 36C-36 34 -30 -20 0 -40Z', 'wood'),
  stroke('M-14 -16q7 9 14 0q7 9 14 0M-22 2q7 10 15 0q7 10 14 0q8 10 15 0M-20 20q10 10 20 0q10 10 20 0', 3, 'bark'),
).ink();

/** A heap of litter with its shadow, which lies `drop` units below its middle. */
const heap = (drop: number, ...pieces: Art[]) => group(groundShadow(190, 50).at(0, -drop), ...pieces).scale(1.1);

const tent = melt(
  fill('M-100 0L0 -125L100 0Z', 'blue', 8),
  fill('M0 -100L-36 3H36Z', 'night'),
  fill('M0 -100L36 3L58 -22Z', 'cyan', 3),
);

const clearing = group(oval(480, 300, '#E9D3A3'), oval(400, 230, '#F1DFB6')).plain();

/** The colour of a dinosaur. */
const GREEN = '#6FD0A8';
const fullDinosaur = animal('dinosaur', 300, { face: 'happy', open: true });
const dinosaur = (options: AnimalOptions) => animal('dinosaur', 190, options);
const hungryDinosaur = dinosaur({ face: 'happy', open: true });
const [mouthX, mouthY] = hungryDinosaur.spot('mouth');

export const pictures = {
  camp: placeCard('forest', { ground: 0.58 }, clearing.at(0, -160)),
  tent: tent.standing(),
  // The three heaps of litter: pine cones, twigs and dry leaves.
  balloon: heap(26, cone.turn(-50).at(-52, 0), cone.turn(70).at(52, -4), cone.turn(10).at(0, 14)),
  curtain: heap(30, twig.turn(18), twig.flip().turn(-24), twig.turn(-4).at(6, -22)),
  garbage: heap(
    32,
    leaf('amber', 0, 44, -30),
    leaf('orange', -36, 18, 30),
    leaf('tan', 38, 16, -60),
    leaf('red', 0, 4, 10),
    leaf('amber', -60, -20, -15),
    leaf('orange', 58, -22, 25),
    leaf('yellow', -2, -30, 170),
  ),
  ...states({
    lighter1: dinosaur({ pose: 'lie', face: 'sleep' }),
    lighter2: group(
      hungryDinosaur,
      group(oval(56, 66, 'crimson').ink(), oval(34, 24, 'rose').plain().at(0, -17)).at(mouthX - 4, mouthY - 4),
    ),
    /** As round as a ball, and "Burp!" */
    dinosaurFull: group(
      melt(
        fullDinosaur,
        oval(216, 204, GREEN).at(30, -24),
        oval(150, 124, '#C5F0DC').at(42, -50),
        fullDinosaur.crop(120, 200, -105, 80),
      ).ink(),
      word('嗝！', 80, { colour: 'purple' }).at(-190, 120),
    ),
  }),
  /** "Aah!", in front of its open mouth. */
  fire: bubble('啊——', 'right'),
  /** "Still hungry!" */
  stillHungry: bubble('还饿呢！', 'right'),
  snore: zzz(60),
  ...states({
    bear: person('bear', 270, { face: 'worry', pose: 'shrug' }),
    bearAmazed: person('bear', 270, { face: 'wow', pose: 'cheer' }),
    bearHatted: person('bear', 270, { face: 'shock', pose: 'stand' }),
    bearGlad: person('bear', 270, { face: 'happy', pose: 'cheer', look: 'down', hold: '🏆️' }),
  }),
  /** "And I have no broom." */
  mess: bubble('连把扫帚都没有', 'right'),
  /** "Now it's a mess over there." */
  onlyMoved: bubble('换个地方还是乱', 'right'),
  /** "The wind blew it back." */
  blownBack: bubble('风又吹回来啦', 'right'),
  /** What the dinosaur mumbles in its sleep: "So hungry." */
  dream: bubble('呼……好饿呀……', 'right'),
  /** "My tent!" */
  myTent: bubble('我的帐篷！', 'right'),
  /** "The cleaning cup is yours!" */
  thanks: bubble('清洁冠军就是你！', 'right'),
};
