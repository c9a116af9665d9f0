// Small animals of house and garden. Coordinates have y down.
import { darker, lighter } from '../palette';
import { fill, stroke } from '../shapes';
import { melt } from '../together';
import { eyes, face, mouth } from './face';
import { FOUR_LEGGED, fourLegs } from './fourLegs';
import { nose, pointedEars, skull, whiskers } from './heads';
import { CREAM, dot, edged, ellipse, fluff, lit, mirrored, PINK, put, spotted } from './pen';
import type { Species } from './species';

export const dog: Species = {
  colour: 'tan',
  second: '#A9673F',
  poses: FOUR_LEGGED,
  draw: (look) =>
    fourLegs(look, {
      size: [34, 22],
      legs: [13, 13],
      paws: CREAM,
      coat: [fill('M2 -21.5Q16 -22 25 -14Q22 -1 11 -3Q1 -6 2 -21.5Z', look.second)],
      tail: fill('M-4 4Q22 2 18 -26Q8 -10 -4 -6Z', look.colour, 4),
      headAt: [-26, -30],
      head: melt(
        stroke('M-14 29Q4 39 22 26', 6, 'red'),
        skull(look.colour),
        fill('M-3 -30H3Q3 -2 9 5H-9Q-3 -2 -3 -30Z', CREAM),
        ellipse(0, 16, 17, 13, CREAM),
        mirrored(fill('M17 -30C38 -36 52 -6 44 12C36 20 29 6 29 -6Q28 -20 17 -30Z', look.second, 2)),
        dot(3, 37, 4, 'gold'),
        face(look),
        nose(),
      ),
    }),
};

export const cat: Species = {
  colour: 'amber',
  second: '#E07F22',
  poses: FOUR_LEGGED,
  draw: (look) =>
    fourLegs(look, {
      size: [32, 20],
      legs: [13, 11],
      paws: 'white',
      coat: [stroke('M5 -18Q8 -12 6 -7M15 -15.5Q18 -10 16 -5M24 -10Q26 -6 24 -2', 4, look.second)],
      tail: melt(stroke('M0 0C24 0 10 -24 18 -36', 9, look.colour), stroke('M16 -31Q16.5 -34 18 -36', 9, look.second)),
      headAt: [-25, -29],
      head: melt(
        pointedEars(look.colour, PINK, 45),
        skull(look.colour),
        stroke('M0 -28V-18M-9 -27L-8 -20M9 -27L8 -20', 3.6, look.second),
        ellipse(0, 17, 15, 11.5, CREAM),
        face(look),
        whiskers(darker(look.colour, 0.6)),
        nose('#F56C8B'),
      ),
    }),
};

export const rabbit: Species = {
  colour: '#FBF8FD',
  second: PINK,
  poses: FOUR_LEGGED,
  draw(look) {
    const ear = melt(edged(look.colour, ellipse(0, -26, 10, 27, look.colour)), ellipse(0, -25, 5, 19, look.second));
    return fourLegs(look, {
      size: [29, 23],
      legs: [5, 12],
      tail: edged(look.colour, put(8, 0, fluff(5, 5, 7, 5, 'white'))),
      headAt: [-22, -27],
      head: melt(
        put(-12, -20, ear.turn(-8)),
        put(12, -20, ear.turn(16)),
        skull(look.colour),
        face(look),
        nose('#F56C8B'),
      ),
    });
  },
};

export const mouse: Species = {
  colour: '#B9B4C8',
  second: PINK,
  poses: FOUR_LEGGED,
  draw: (look) =>
    fourLegs(look, {
      size: [28, 20],
      legs: [5, 9],
      paws: look.second,
      tail: stroke('M0 4C30 10 14 -22 30 -26Q38 -27 39 -20', 3.6, look.second),
      headAt: [-26, -18],
      head: melt(
        mirrored(edged(look.colour, dot(28, -27, 20, look.colour)), dot(28, -27, 13.5, look.second)),
        edged(look.colour, fill('M-32 0C-32 -36 32 -36 32 0C32 18 12 30 0 30C-12 30 -32 18 -32 0Z', look.colour)),
        ellipse(0, 17, 13, 11, lighter(look.colour, 0.6)),
        face(look),
        whiskers('ink').scale(0.88),
        dot(0, 10, 4, '#F56C8B'),
      ),
    }),
};

export const mole: Species = {
  colour: '#8B7588',
  second: PINK,
  poses: [],
  draw: (look) =>
    spotted(
      { back: [30, -50], tail: [42, -12] },
      stroke('M30 -12Q42 -8 46 -17', 5, look.second),
      lit(look.colour, fill('M-35 -62C-35 -106 35 -106 35 -62C44 -26 38 -3 0 -3C-38 -3 -44 -26 -35 -62Z', look.colour)),
      stroke('M-1 -94Q-2 -100 -7 -102M2 -94Q3 -100 7 -101', 2.5, look.colour),
      ellipse(0, -22, 21, 17, lighter(look.colour, 0.3)),
      mirrored(
        ellipse(19, -5, 12, 5, look.second),
        stroke('M36 -40L41 -51M39 -37L48 -45M40 -33L51 -35', 4.4, CREAM),
        dot(34, -35, 9.5, look.second),
      ),
      put(
        0,
        -68,
        ellipse(0, 17, 15, 12, lighter(look.colour, 0.6)),
        eyes(look),
        mouth(look, 2),
        ellipse(0, 10, 7, 5.2, '#F56C8B'),
        ellipse(-2, 8.5, 2.2, 1.3, 'white'),
      ),
    ),
};
