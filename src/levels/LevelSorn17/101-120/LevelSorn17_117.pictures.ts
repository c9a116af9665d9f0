import {
  type AnimalOptions,
  animal,
  bubble,
  type Face,
  fill,
  group,
  melt,
  oval,
  placeCard,
  ring,
  smoke,
  states,
  stroke,
  umbrella,
  water,
  word,
} from '#draw';

/** A sweet potato in its purple skin, peeled and bitten at the upper end. */
const sweetPotato = group(
  fill('M-27 4C-32 -28 -20 -48 -6 -46Q0 -34 10 -39Q15 -30 23 -33C30 -22 30 -8 27 4Z', 'amber').ink(),
  fill('M-31 2L-18 -12L-7 3L4 -11L16 3L31 -9C38 24 20 54 4 66C-18 56 -36 32 -31 2Z', '#B0436B').ink(),
).turn(12);

/** The pig in its harness, with a sweet potato in its trotters. */
function pig(face: Face) {
  const body = animal('pig', 170, { face }).hovering();
  const harness = stroke('M0 0Q14 36 2 74', 13, 'navy').at(...body.spot('back'));
  const [x, y] = body.spot('back');
  const loop = ring(38, 38, 9, 'navy').ink();
  return group(loop.at(x + 4, y + 12), body, harness, sweetPotato.at(...body.spot('mouth')).at(-30, -34));
}

const shark = (look: AnimalOptions) => animal('shark', 150, look).turn(16);

export const pictures = {
  sea: placeCard('sea', { ground: 0.17, colouring: 'morning' }),
  water: water(502, 140).rounded(24).crop(502, 68, 0, -36).fade(0.6),
  ...states({
    shark: shark({ open: true }),
    sharkGloating: shark({ open: true, face: 'love' }),
    sharkSick: shark({ face: 'sick' }),
  }),
  sharkEating: group(shark({ face: 'yum' }).ink(), sweetPotato.scale(1.3).at(-96, 4)),
  /** It goes off as the pig did. */
  sharkFlying: group(
    animal('shark', 170, { face: 'wow' }).turn(38),
    melt(oval(110, 90, 'lime').at(0, -20), oval(90, 80, 'lime').at(50, 10), oval(80, 70, 'lime').at(-44, 6))
      .ink()
      .at(130, -112),
    word('噗！', 50, { colour: 'white', rim: 'leaf' }).at(134, -112),
  ),
  umbrella: umbrella(300, 369),
  ...states({ man: pig('worry'), pigStraining: pig('strain'), pigFlying: pig('happy') }),
  trail: group(...[0, 1, 2, 3, 4].map((i) => smoke(50 + 8 * i, { colour: 'lime' }).at(i % 2 ? 12 : -12, -70 * i))),
  /** A rumbling tummy. */
  rumble: word('咕噜', 30, { colour: 'leaf', rim: 'white' }).turn(-14),
  fart: group(
    melt(
      ...(
        [
          [-50, 0, 100],
          [10, 30, 120],
          [60, -10, 96],
          [0, -24, 100],
        ] as const
      ).map(([x, y, size]) => oval(size, size, 'lime').at(x, y)),
    ),
    word('噗！', 54, { colour: 'teal' }),
  ),
  /** "I've had too many sweet potatoes…" */
  tooMany: bubble('红薯吃多了，好胀！', 'middle'),
  /** "I'm flying too!" */
  meToo: bubble('我也飞啦！', 'right'),
  /** "I've lost my appetite." */
  lostAppetite: bubble('没胃口了', 'right'),
};
