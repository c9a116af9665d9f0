import {
  bubble,
  campFire,
  type Face,
  fill,
  flame,
  group,
  melt,
  oval,
  person,
  placeCard,
  rect,
  states,
  stroke,
  withFace,
} from '#draw';

const cactus = (face: Face) =>
  withFace(
    melt(
      rect(70, 150, 'green', 35),
      stroke('M-30 20Q-58 20 -56 -20M30 4Q58 4 56 -36', 26, 'green'),
      stroke('M-14 -56L-18 -64M14 -58L18 -66M-12 46V54M14 38V46', 3, 'white'),
    ),
    face,
    { width: 52, at: [0, 14] },
  );

/** The bear holds its hand out to where the cone is. */
const bear = (face: Face) =>
  person('bear', 360, { face, clothes: 'trunks', colour: 'blue', second: 'navy', reach: { right: [135, -30] } });

export const pictures = {
  beach: placeCard(
    'beach',
    { ground: 0.6, colouring: 'evening' },
    // The shadows of the pot and of the bear.
    oval(130, 34, 'wood').plain().fade(0.45).at(-175, -155),
    oval(180, 38, 'wood').plain().fade(0.45).at(5, -248),
  ),
  ...states({ cactus: cactus('calm'), cactusScared: cactus('scared') }),
  pot: melt(fill('M-46 -20H46L34 40H-34Z', 'orange', 4), rect(108, 24, 'amber', 6).at(0, 26)),
  wood: campFire(200, { on: false }).ink().crop(210, 112, 0, -55),
  fire: flame(135, { wild: true }),
  icecream1: melt(
    fill('M-46 -58H46L0 72Z', 'tan', 6),
    stroke('M-30 -50L20 10M0 -54L30 -18M30 -50L-20 10M0 -54L-30 -18M-14 24L8 46M14 24L-8 46', 3, 'wood'),
    rect(108, 18, 'amber', 8).at(0, 58),
  ),
  icecream2: group(
    oval(112, 50, 'pink').ink().at(0, -30),
    oval(86, 44, 'pink').ink(),
    fill('M-28 -16Q-30 -40 6 -62Q6 -44 22 -36Q34 -14 0 -10Q-22 -8 -28 -16Z', 'pink'),
  ),
  ...states({ bear: bear('yum'), bearCross: bear('angry'), bearAmazed: bear('shock') }),
  /** "Hands off! Not until it melts!" */
  protest: bubble('不给！化了也不给！', 'middle'),
  /** "Where is my ice cream?" */
  outcry: bubble('我的冰淇淋呢？', 'middle'),
  puddle: melt(oval(110, 26, 'pink'), oval(40, 14, 'pink').at(52, -10)),
};
