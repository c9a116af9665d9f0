// The animals of the farm, but for its birds. Coordinates have y down.
import type { Art } from '../art';
import type { Point } from '../box';
import { darker, lighter } from '../palette';
import { fill, stroke } from '../shapes';
import { melt } from '../together';
import { eyes, face, mouth } from './face';
import { FOUR_LEGGED, fourLegs } from './fourLegs';
import { leafEars, nose, skull } from './heads';
import { CREAM, dot, edged, ellipse, fluff, mirrored, PINK, put } from './pen';
import type { Look, Species } from './species';

/** A horse's head on a neck that rises `length` from the origin. */
function horseHead(look: Look, length: number): Art {
  const { colour, second } = look;
  return melt(
    put(
      -14,
      -length,
      fill(
        `M4 -32C36 -36 38 -14 43 -2L38 -2Q40 10 47 17L41 19Q42 ${length - 18} 50 ${length - 14}Q30 ${length - 8} 14 20Z`,
        second,
        3,
      ),
    ),
    stroke(`M2 0L-8 ${-length}`, 31, colour),
    put(
      -14,
      -length,
      leafEars(colour, PINK, 15, -20, 68),
      edged(colour, fill('M-29 -2C-29 -38 29 -38 29 -2C29 14 22 20 20 32H-20C-22 20 -29 14 -29 -2Z', colour)),
      fill('M0 -18Q6 -6 5 16H-5Q-6 -6 0 -18Z', lighter(colour, 0.8)),
      edged(colour, ellipse(0, 28, 23, 16, lighter(colour, 0.65))),
      mirrored(ellipse(9, 21, 2, 2.8, darker(colour, 0.45))),
      fill('M12 -31C2 -42 -22 -34 -19 -15Q-12 -17 -8 -22Q-6 -16 -2 -14Q12 -18 12 -31Z', second, 2),
      eyes(look),
      mouth(look, 14),
    ),
  );
}

const horseOf = (look: Look, size: Point, legs: Point, neck: number): Art =>
  fourLegs(look, {
    size,
    legs,
    hooves: '#5A4048',
    tail: fill('M-2 -4C22 -20 30 4 27 18Q26 28 33 34C14 38 8 24 9 12Q9 3 -2 4Z', look.second, 2),
    headAt: [-size[0] * 0.6, -4],
    head: horseHead(look, neck),
  });

export const horse: Species = {
  colour: '#C98552',
  second: '#6B3D2E',
  poses: FOUR_LEGGED,
  draw: (look) => horseOf(look, [50, 27], [33, 14], 52),
};

export const pony: Species = {
  colour: '#F7D9A8',
  second: '#F2708F',
  poses: FOUR_LEGGED,
  draw: (look) => horseOf(look, [39, 23], [18, 13], 40),
};

export const cow: Species = {
  colour: 'white',
  second: '#574B5E',
  poses: FOUR_LEGGED,
  draw: (look) =>
    fourLegs(look, {
      size: [46, 30],
      legs: [15, 15],
      hooves: '#5A4048',
      coat: [
        fill('M4 -30Q22 -29 33 -21Q32 -5 20 -9Q4 -8 4 -30Z', look.second),
        fill('M-8 8Q-2 -2 8 4Q18 8 11 17Q-10 24 -8 8Z', look.second),
        ellipse(33, 6, 6, 7, look.second),
      ],
      tail: melt(stroke('M0 0Q16 0 16 20', 4, look.colour), fill('M16 16Q26 28 17 35Q7 29 16 16Z', look.second)),
      headAt: [-36, -30],
      head: melt(
        mirrored(fill('M13 -27Q24 -31 23 -43Q35 -32 25 -20Z', '#F5D28E', 2)),
        leafEars(look.second, PINK, 27, -12, 8),
        dot(0, 43, 6.5, 'gold'),
        skull(look.colour),
        fill('M4 -31Q26 -30 33 -12Q22 -10 17 -16Q4 -16 4 -31Z', look.second),
        edged(PINK, ellipse(0, 24, 25, 15, '#FFC6CC')),
        mirrored(ellipse(10, 18, 2.2, 3, '#D9707F')),
        eyes(look),
        mouth(look, 10),
      ),
    }),
};

export const pig: Species = {
  colour: '#FFB9C5',
  second: '#FF8FA6',
  poses: FOUR_LEGGED,
  draw: (look) =>
    fourLegs(look, {
      size: [39, 29],
      legs: [8, 13],
      hooves: darker(look.second, 0.25),
      tail: stroke('M0 0C16 4 22 -12 14 -12C7 -12 12 2 25 -4', 3.6, look.second),
      headAt: [-28, -18],
      head: melt(
        skull(look.colour),
        mirrored(fill('M13 -29Q26 -42 39 -35Q41 -22 34 -14Q24 -18 13 -29Z', look.second, 2)),
        eyes(look),
        mouth(look, 6),
        ellipse(0, 11.5, 10.5, 7.5, look.second),
        mirrored(ellipse(3.8, 11.5, 1.8, 2.8, darker(look.second, 0.5))),
      ),
    }),
};

function sheepOf(look: Look, [x, y]: Point, legLength: number): Art {
  const { colour: wool, second: skin } = look;
  const curl = stroke('M-4 0Q0 6 5 0', 1.8, darker(wool, 0.18));
  return fourLegs(look, {
    size: [x, y],
    legs: [legLength, 9],
    legColour: skin,
    hooves: '#5A4048',
    coat: [
      fluff(x - 4, y - 4, 12, x * 0.28, darker(wool, 0.1)),
      put(0, -3, fluff(x - 6, y - 7, 12, x * 0.28, wool)),
      ...[put(x * 0.25, -y * 0.45, curl), put(x * 0.6, 0, curl), put(x * 0.1, y * 0.3, curl)],
    ],
    tail: edged(wool, put(13, -3, fluff(4, 4, 6, 4.5, wool))),
    headAt: [-x * 0.8, -y * 0.85],
    head: melt(
      leafEars(skin, PINK, 24, -8, -18),
      edged(skin, ellipse(0, 2, 30, 28, skin)),
      edged(
        wool,
        mirrored(dot(22, -17, 8, wool), dot(13, -27, 10, wool), dot(7, -19, 7.5, wool)),
        dot(0, -30, 10, wool),
      ),
      face(look),
      nose('#F56C8B'),
    ),
  });
}

export const sheep: Species = {
  colour: 'white',
  second: '#F6D9BD',
  poses: ['walk', 'walk2', 'lie'],
  draw: (look) => sheepOf(look, [40, 27], 19),
};

export const lamb: Species = { ...sheep, second: CREAM, draw: (look) => sheepOf(look, [27, 19], 16) };
