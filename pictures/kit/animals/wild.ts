// The big animals of hot countries, and the dinosaur. Coordinates have y down.
import { darker, lighter } from '../palette';
import { fill, stroke } from '../shapes';
import { melt } from '../together';
import { eyes, face, mouth } from './face';
import { FOUR_LEGGED, fourLegs } from './fourLegs';
import { leafEars, nose, roundEars, skull, tuftedSkull } from './heads';
import { CREAM, dot, edged, ellipse, fluff, lit, mirrored, PINK, put, spotted } from './pen';
import type { Species } from './species';

export const lion: Species = {
  colour: '#FBC454',
  second: '#CF6A2C',
  poses: FOUR_LEGGED,
  draw: (look) =>
    fourLegs(look, {
      size: [42, 25],
      legs: [16, 16],
      paws: CREAM,
      tail: melt(stroke('M0 0Q24 4 22 -22', 5, look.colour), fill('M22 -16Q8 -26 24 -39Q35 -24 22 -16Z', look.second)),
      headAt: [-32, -35],
      head: melt(
        lit(look.second, fluff(38, 35, 13, 12.5, look.second)),
        roundEars(look.colour, darker(look.colour)).scale(0.9),
        skull(look.colour).scale(0.92),
        ellipse(0, 16, 15, 11.5, CREAM),
        face(look),
        nose('bark'),
      ),
    }),
};

export const tiger: Species = {
  colour: '#FF9A36',
  second: '#5A3A36',
  poses: FOUR_LEGGED,
  draw: (look) =>
    fourLegs(look, {
      size: [43, 25],
      legs: [16, 16],
      paws: 'white',
      coat: [
        fill('M-2 -25H6Q7 -10 2 2ZM13 -24L20 -22Q21 -8 16 4ZM27 -19L33 -16Q34 -6 30 3Z', look.second),
        fill('M-8 24L-4 9L-1 25ZM6 25L10 11L13 24Z', look.second),
      ],
      tail: melt(
        stroke('M0 0C26 2 14 -24 24 -34', 9, look.colour),
        stroke('M12 -8L20 -4M14 -18L22 -17', 2.6, look.second),
        dot(24, -34, 4.8, look.second),
      ),
      headAt: [-32, -30],
      head: melt(
        roundEars(look.colour, 'white'),
        tuftedSkull(look.colour, 'white'),
        stroke('M-8 -25H8M-6 -19.5H6M-8 -14H8M0 -25V-14', 2.6, look.second),
        mirrored(fill('M31 -14L22 -10L33 -8ZM34 -4L24 0L37 2Z', look.second)),
        face(look),
        nose('#F56C8B'),
      ),
    }),
};

export const elephant: Species = {
  colour: '#A9B8D6',
  second: '#F6C3CF',
  poses: FOUR_LEGGED,
  draw(look) {
    const trunk = 'M-8.5 11C-10 26 -14 38 -27 38C-35 38 -39 33 -41 26L-52 30C-49 44 -39 51 -26 51C-2 51 7 32 8 11';
    return fourLegs(look, {
      size: [54, 38],
      legs: [16, 23],
      paws: lighter(look.colour, 0.5),
      tail: melt(stroke('M0 0Q16 4 15 22', 4, look.colour), ellipse(15, 26, 4, 6, darker(look.colour, 0.4))),
      headAt: [-42, -32],
      head: melt(
        mirrored(
          edged(look.colour, fill('M20 -20C44 -46 70 -24 62 4C58 28 38 36 24 16Z', look.colour)),
          fill('M28 -14C44 -33 61 -18 55 3C52 20 40 26 30 12Z', look.second),
        ),
        skull(look.colour),
        eyes(look),
        mouth(look, 5).scale(0.75).at(16, -4),
        fill(trunk, look.colour, 1),
        stroke(trunk, 1.5, darker(look.colour, 0.45)),
        stroke('M-5 16Q0 18 4 16M-7 23Q-2 26 2 24M-10 30Q-7 34 -3 33', 1.3, darker(look.colour, 0.24)),
        spotted({ trunk: [-46, 28] }, stroke('M-49.5 30L-43 27.6', 3, look.second)),
      ).scale(1.12),
    });
  },
};

export const giraffe: Species = {
  colour: '#FFC94D',
  second: '#D9822F',
  poses: ['walk', 'walk2', 'lie'],
  draw(look) {
    const { colour, second } = look;
    const length = 40 + 60 * look.neck;
    const patches = Array.from({ length: Math.floor((length - 22) / 19) }, (_, i) =>
      ellipse(i % 2 ? -3 : 3, -14 - i * 19, 5.5, 6.5, second),
    );
    return fourLegs(look, {
      size: [40, 23],
      legs: [42, 10],
      hooves: '#5A4048',
      coat: [ellipse(2, -10, 7, 6, second), ellipse(20, -4, 6, 7, second), ellipse(4, 8, 6, 5, second)],
      tail: melt(stroke('M0 0Q12 2 12 20', 3.5, colour), ellipse(12, 24, 4, 7, darker(second))),
      headAt: [-23, -2],
      head: melt(
        stroke(`M11 -22V${-length}`, 7, darker(second)),
        fill(`M-13 2L-10 ${-length}H10L11 -26Q12 -19 20 -18L8 8Z`, colour),
        ...patches,
        put(
          -5,
          -length,
          mirrored(stroke('M9 -24L11 -38', 5, colour), dot(11.5, -41, 5, darker(second))),
          leafEars(colour, PINK, 22, -13, 20),
          edged(colour, ellipse(0, 0, 29, 28, colour)),
          edged(colour, ellipse(0, 22, 22, 14, CREAM)),
          mirrored(ellipse(7, 15, 1.6, 2.2, second)),
          ellipse(0, -19, 5, 4, second),
          eyes(look),
          mouth(look, 7),
        ),
      ),
    });
  },
};

export const dinosaur: Species = {
  colour: '#6FD0A8',
  second: '#FF9D5C',
  poses: ['walk', 'walk2', 'lie'],
  draw(look) {
    const { colour, second } = look;
    const plate = fill('M-7 3L0 -10L7 3Z', second, 4);
    const speck = darker(colour, 0.16);
    return fourLegs(look, {
      size: [44, 30],
      legs: [12, 19],
      coat: [
        ...[put(0, -32, plate), put(18, -29, plate.turn(20)), put(34, -21, plate.turn(40))],
        ...[ellipse(0, -8, 40, 22, colour), dot(8, -14, 5, speck), dot(22, -8, 4, speck), dot(11, -1, 3, speck)],
      ],
      tail: fill('M-6 -8C12 8 32 6 46 -16C48 18 20 34 -8 28Z', colour, 3),
      headAt: [-26, -2],
      head: melt(
        lit(colour, stroke('M0 0Q-12 -20 -12 -54', 28, colour)),
        stroke('M-9 8Q-21 -12 -20 -40', 9, lighter(colour, 0.55)),
        put(
          -16,
          -62,
          ...[put(2, -31, plate), put(20, -26, plate.turn(35)), put(33, -12, plate.turn(65))],
          edged(colour, ellipse(0, -2, 32, 28, colour), ellipse(-3, 14, 35, 17, colour)),
          face(look),
          mirrored(dot(4, 10.5, 1.3, darker(colour, 0.5))),
        ),
      ),
    });
  },
};
