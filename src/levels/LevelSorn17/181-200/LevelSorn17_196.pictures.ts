import {
  animal,
  bubble,
  type Colour,
  type Face,
  fill,
  glow,
  group,
  melt,
  nest,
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

const feather = (length: number, colour: Colour) =>
  group(
    fill(
      `M0 0C-34 ${-length * 0.4} -20 ${-length * 0.8} 6 ${-length}C14 ${-length * 0.7} 34 ${-length * 0.4} 0 0Z`,
      colour,
    ),
    fill(
      `M0 0C-14 ${-length * 0.3} -8 ${-length * 0.5} 4 ${-length * 0.66}C8 ${-length * 0.5} 14 ${-length * 0.3} 0 0Z`,
      'yellow',
    ),
  );
/** A firebird's chick, whose tail feathers stand up like a flame. */
const firebird = (face: Face) =>
  group(
    melt(
      feather(100, 'amber').turn(-58),
      feather(100, 'amber').turn(58),
      feather(132, 'orange').turn(-30),
      feather(132, 'orange').turn(30),
      feather(165, 'red'),
    )
      .ink()
      .at(4, -46),
    animal('chick', 112, { face, colour: 'orange' }).at(0, -26),
  );

/** The bear holds its hand out to where the cone is. */
const bear = (face: Face) =>
  person('bear', 360, { face, clothes: 'trunks', colour: 'blue', second: 'navy', reach: { right: [135, -30] } });

export const pictures = {
  beach: placeCard(
    'beach',
    { ground: 0.6, colouring: 'evening' },
    // The shadows of the pot and of the bear.
    oval(110, 30, 'wood').plain().fade(0.45).at(-175, -182),
    oval(180, 38, 'wood').plain().fade(0.45).at(5, -248),
  ),
  ...states({ cactus: cactus('calm'), cactusScared: cactus('scared'), cactusProud: cactus('happy') }),
  /** A tall planter, which tempts one to light it. */
  pot: melt(
    fill('M-46 -20H46L16 62H-16Z', 'orange', 4),
    rect(108, 24, 'amber', 6).at(0, 26),
    rect(72, 14, 'amber', 6).at(0, -62),
  ),
  wood: nest(190, 80),
  ...states({ fire: firebird('smile'), fireFed: firebird('yum') }),
  // Cut at the edge of the card.
  glow: glow(330).crop(258, 330, -34, 0).endsAt('right'),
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
  ...states({ bear: bear('yum'), bearCross: bear('angry'), bearAmazed: bear('wow') }),
  /** "Hands off! I've only had one lick!" */
  protest: bubble('不给！我才舔一口！', 'middle'),
  /** "Carry my ice cream for a while!" */
  favour: bubble('冰淇淋你先顶着！', 'middle'),
};
