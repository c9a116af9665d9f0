// Reptiles, the frog and the snail. Coordinates have y down.
import type { Art } from '../art';
import { darker, lighter, mix } from '../palette';
import { fill, stroke } from '../shapes';
import { melt } from '../together';
import { eyeColour, eyes, face, isOpen, mouth } from './face';
import { dot, edged, ellipse, grounded, lit, mirrored, partsIf, plump, put, spotted, strideOf } from './pen';
import type { Look, Species } from './species';

export const tortoise: Species = {
  colour: '#B5DE6B',
  second: '#4FA05A',
  poses: ['walk', 'walk2', 'hide'],
  draw(look) {
    const { colour, second } = look;
    const shell = spotted(
      { back: [0, -50], tail: [47, -2] },
      lit(second, fill('M-46 -4C-46 -66 46 -66 46 -4Z', second)),
      fill(
        'M-10 -36L0 -43L12 -37L12 -22L0 -15L-11 -22ZM21 -35Q33 -27 37 -14L22 -14L20 -22ZM-20 -35Q-33 -27 -37 -14H-21L-19 -22Z',
        mix(second, colour, 0.5),
        3,
      ),
      stroke('M-45 -3H45', 9, '#F3D98B'),
    );
    if (look.pose === 'hide')
      return melt(
        grounded(shell),
        put(-20, -9, fill('M-21 0C-21 -32 21 -32 21 0Z', darker(second, 0.6))),
        put(-20, -19, melt(fill('M-31 18C-34 -30 34 -30 31 18Z', colour), eyes(look)).scale(0.55)),
      ).withSpots({
        mouth: [-20, 10],
      });
    const leg = (x: number, swing: number, shade: number) =>
      grounded(fill('M-6 0H6L7 18H-9Z', darker(colour, shade), 6).turn(swing * 20)).at(x, 0);
    const stride = strideOf(look);
    return melt(
      leg(-30, -stride, 0.22),
      leg(16, stride, 0.22),
      leg(-16, stride, 0),
      leg(30, -stride, 0),
      fill('M40 -22L60 -15Q48 -11 38 -14Z', colour, 3),
      stroke('M-34 -27Q-52 -27 -56 -44', 20, colour),
      put(0, -17, shell),
      put(-58, -52, melt(edged(colour, ellipse(0, 1, 32, 29, colour)), face(look)).scale(0.85)),
    );
  },
};

export const snail: Species = {
  colour: '#FBDD9D',
  second: '#F28C5A',
  poses: ['walk', 'walk2', 'hide'],
  draw(look) {
    const { colour, second } = look;
    const shell = spotted(
      { back: [0, -36] },
      plump(37, 36, second),
      stroke(
        'M2 2C-6 4 -8 -8 2 -10C16 -11 18 12 0 15C-24 16 -26 -20 0 -23C20 -24 32 -6 27 12',
        3.6,
        darker(second, 0.3),
      ),
      stroke('M-27 -14Q-22 -26 -11 -29', 3, lighter(second, 0.6)),
    );
    if (look.pose === 'hide')
      return put(16, -36, spotted({ head: [-26, 22], eyes: [-26, 22], mouth: [-26, 26], tail: [30, 26] }, shell));
    const end = 64 + strideOf(look) * 8;
    return spotted(
      { tail: [end - 6, -5] },
      fill(`M-58 -50C-62 -14 -54 0 -30 0H${end}Q${end - 6} -12 36 -18L-10 -24L-14 -50Z`, colour),
      stroke(`M-38 -2.5H${end - 8}`, 5, darker(colour, 0.1)),
      put(16, -47, shell),
      put(
        -42,
        -56,
        melt(
          mirrored(stroke('M10 -22Q11 -36 18 -44', 4.5, colour), dot(19, -46, 6, second)),
          edged(colour, ellipse(0, 2, 31, 29, colour)),
          face(look),
        )
          .scale(0.85)
          .turn(strideOf(look) * -5),
      ),
    );
  },
};

export const frog: Species = {
  colour: '#7FD141',
  second: '#EDF9BF',
  poses: ['jump'],
  draw(look) {
    const { colour, second } = look;
    const deep = darker(colour, 0.16);
    const toes = stroke('M0 0L-6 3M0 0V4M0 0L7 3', 5, colour);
    const jumps = look.pose === 'jump';
    const limbs = jumps
      ? [
          stroke('M14 -22Q40 -14 30 10', 11, deep),
          put(30, 13, toes),
          stroke('M20 -38L46 -44', 8, colour),
          put(49, -45, toes.turn(-100)),
        ]
      : [ellipse(0, 0, 13, 19, deep).turn(28).at(31, 21), put(38, -6.5, toes)];
    return spotted(
      { back: [24, -36], tail: [0, -6] },
      mirrored(...limbs),
      put(0, -27, plump(28, 24, colour)),
      ellipse(0, -23, 17, 17, second),
      ...partsIf(!jumps, mirrored(edged(colour, stroke('M20 -28L15 -9', 7, colour), put(15, -7.5, toes)))),
      put(
        0,
        -58,
        edged(colour, ellipse(0, 0, 41, 23, colour), mirrored(dot(17, -23, 17, colour))),
        mirrored(dot(16.5, -20, 10.5, eyeColour(look, lighter(colour, 0.2))), ellipse(29, 3, 6, 4, 'blush')),
        put(0, -23.5, eyes(look, { cheeks: false }).scale(1.2)),
        put(0, -21, mouth(look).scale(1.4)),
      ),
    );
  },
};

/** A crocodile's head, with the hinge of its jaws on the origin. */
function crocodileHead(look: Look): Art {
  const { colour, second } = look;
  const gape = look.open ? 34 : isOpen(look) ? 10 : 0;
  const teeth = (xs: readonly number[], tip: number) =>
    xs.map((x) => edged(colour, fill(`M${x - 4} 0L${x} ${tip}L${x + 4} 0Z`, 'white', 1)));
  const upper = melt(
    ...teeth([-62, -48, -34, -20], 7),
    edged(colour, fill('M6 0H-66C-78 0 -78 -20 -68 -22C-64 -29 -54 -28 -52 -21Q-20 -20 6 -28Z', colour)),
    ellipse(-62, -20, 2.4, 3, darker(colour, 0.55)),
  );
  return melt(
    ...partsIf(gape > 0, fill(`M6 2L-54 2Q-38 ${-gape * 0.4} -46 ${-gape}L0 -10Z`, '#B83A55')),
    ...partsIf(look.open, ellipse(-30, 0, 20, 6, '#FF8590'), ...teeth([-64, -53], -7)),
    edged(colour, fill('M14 0H-68Q-74 15 -56 16H0Q18 16 14 0Z', mix(colour, second, 0.6))),
    upper.turn(gape),
    edged(colour, fill('M-12 -22C-10 -40 36 -44 34 -8Q33 14 6 16Q-4 8 -6 0Z', colour)),
    put(
      10,
      -33,
      edged(colour, mirrored(dot(13, -2, 15, colour))),
      ellipse(0, 13, 21, 10, colour),
      mirrored(dot(13, 1, 9, eyeColour(look, lighter(colour, 0.2)))),
    ),
    ellipse(20, -8, 6, 4, 'blush'),
    put(10, -35, eyes(look, { cheeks: false })),
    spotted(
      { mouth: [-40, -gape * 0.3] },
      stroke(SULKY.has(look.face) ? 'M-6 0Q4 -2 10 5' : 'M-6 0Q5 2 10 -6', 2.6, 'ink'),
    ),
  );
}

const SULKY = new Set<Look['face']>([
  'sad',
  'cry',
  'pout',
  'angry',
  'furious',
  'scared',
  'worry',
  'bored',
  'sick',
  'strain',
]);

export const crocodile: Species = {
  colour: '#58B957',
  second: '#DDF0A5',
  poses: ['walk', 'walk2'],
  draw(look) {
    const { colour, second } = look;
    const ridge = fill('M-6 3L0 -7L6 3Z', darker(colour, 0.3), 3);
    const leg = (x: number, swing: number, shade: number) =>
      grounded(fill('M-6 0H6L5 18H-13Q-13 12 -6 11Z', darker(colour, shade), 5).turn(swing * 18)).at(x, 0);
    const stride = strideOf(look);
    return spotted(
      { back: [14, -54], tail: [92, -36] },
      leg(-16, -stride, 0.3),
      leg(30, stride, 0.3),
      ...[
        put(10, -55, ridge),
        put(26, -54, ridge.turn(10)),
        put(42, -49, ridge.turn(22)),
        put(58, -41, ridge.turn(15)),
        put(74, -39, ridge.turn(-10)),
      ],
      lit(
        colour,
        fill('M-36 -46C-10 -58 26 -58 52 -43Q80 -30 102 -50C100 -20 70 -9 30 -9H-14Q-40 -12 -36 -46Z', colour),
        fill('M-30 -18Q30 -24 72 -16Q54 -9 30 -9H-14Q-24 -10 -30 -18Z', second),
      ),
      leg(-2, stride, 0.08),
      leg(44, -stride, 0.08),
      put(-36, -34, crocodileHead(look).scale(1.25)),
    );
  },
};

export const snake: Species = {
  colour: '#62C86B',
  second: 'yellow',
  poses: [],
  draw(look) {
    const { colour, second } = look;
    const coil = (y: number, half: number) =>
      melt(
        edged(colour, stroke(`M${-half} ${y}H${half}`, 20, colour)),
        ...[-0.8, 0, 0.8].map((share) => put(half * share, y, fill('M-6 0L0 -5L6 0L0 5Z', second, 1))),
      );
    return spotted(
      { back: [18, -38], tail: [58, -28] },
      fill('M36 -20Q54 -18 58 -40Q70 -6 36 -1Z', colour, 2),
      coil(-11, 34),
      coil(-28, 23),
      stroke('M-4 -42C14 -52 -20 -60 -16 -80', 19, colour),
      put(
        -16,
        -92,
        edged(colour, ellipse(0, 4, 34, 26, colour)),
        fill('M-5 -15L0 -19L5 -15L0 -11Z', second, 1),
        ...partsIf(look.face === 'smile' && !look.open, stroke('M0 20V33L-4 38M0 33L4 38', 2.6, 'rose')),
        face(look),
        mirrored(dot(3, 10.5, 1.1, darker(colour, 0.5))),
      ),
    );
  },
};
