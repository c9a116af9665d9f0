import { bubble, bust, type Face, fill, group, littleStar, oval, placeCard, sparkles, states, word } from '#draw';

const actress = (face: Face) => bust('singer', 330, { face, hair: 'bun' });

/** The cat who played the clown, with stripes on her forehead and her cheeks. */
const tabby = group(
  bust('cat', 350, { face: 'happy', clothes: 'shirt', colour: 'green' }).ink(),
  ...[-46, 0, 46].map((x) =>
    fill('M-13 -40H13L0 44Z', 'bark')
      .plain()
      .at(x, x ? 118 : 112),
  ),
  ...[-1, 1].map((side) =>
    fill('M0 -13L-62 0L0 13Z', 'bark')
      .scale(side, 1)
      .plain()
      .at(side * 140, 2),
  ),
);

export const pictures = {
  stage: placeCard('stage', { ground: 0.2 }),
  ...states({
    girl: actress('bored'),
    actressTickled: actress('shy'),
    actressClean: tabby.pin('bottom', actress('happy').spot('bottom')),
    wig: bust('singer', 330, { hair: 'bun', only: 'hair' }),
    nose: group(oval(78, 78, 'red').ink(), oval(20, 14, 'white').turn(-35).plain().at(-16, 18)).at(0, -34),
    /** Her clown's paint, round the mouth and elsewhere. */
    acne: group(oval(190, 96, 'white').at(0, -112), fill('M-72 -14Q0 62 72 -14Q0 20 -72 -14Z', 'red', 8).at(0, -108)),
    /** Her own stripes, which peep out as soon as the cheeks are wiped. */
    stripes: group(
      ...[-1, 1].flatMap((side) =>
        [-64, -40].map((y) =>
          fill('M0 -8L-50 0L0 8Z', 'bark')
            .scale(side, 1)
            .plain()
            .at(side * 146, y),
        ),
      ),
    ),
    cheekPaint: group(...[-1, 1].map((side) => oval(56, 50, 'rose').at(side * 122, -50))),
    starPaint: group(...[-1, 1].map((side) => littleStar(30, 'blue').at(side * 74, 74))),
  }),
  /** Somebody else's ears, behind her hair. */
  ears: group(
    ...[-1, 1].map((side) =>
      group(
        fill('M-52 56Q-50 -40 -34 -56Q28 -26 52 56Z', 'amber').ink(),
        fill('M-32 56Q-32 -14 -25 -26Q12 0 28 56Z', 'tan').plain(),
      )
        .scale(-side, 1)
        .at(side * 100, 0),
    ),
  ),
  sparkles: sparkles(120),
  /** "Miaow... ahem." */
  slip: bubble('喵……咳咳！', 'left'),
  /** "Squeak!" */
  squeak: word('噗叽！', 56, { colour: 'crimson', rim: 'white' }).turn(-12),
  /** "My stripes are natural!" */
  born: bubble('我的条纹\n是天生的！', 'left'),
  /** "I'm further off, but still a clown!" */
  remark: bubble('变小了也还是花脸呀'),
};
