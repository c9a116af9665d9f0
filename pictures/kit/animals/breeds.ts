// Dogs of distinct breeds, besides the plain `dog`. Coordinates have y down.
import { darker } from '../palette';
import { fill, stroke } from '../shapes';
import { melt } from '../together';
import { face } from './face';
import { FOUR_LEGGED, fourLegs } from './fourLegs';
import { nose, pointedEars, skull } from './heads';
import { dot, edged, ellipse, fluff, mirrored, PINK, put } from './pen';
import type { Species } from './species';

/** A dog with a long back, short legs and large pointed ears. */
export const corgi: Species = {
  colour: '#F2A042',
  second: 'white',
  poses: FOUR_LEGGED,
  draw: (look) =>
    fourLegs(look, {
      size: [46, 22],
      legs: [6, 14],
      paws: look.second,
      coat: [ellipse(-20, 8, 24, 12, look.second)],
      tail: edged(look.colour, put(6, -6, fluff(7, 6, 7, 5, look.colour)), dot(10, -10, 5, look.second)),
      headAt: [-38, -30],
      head: melt(
        pointedEars(look.colour, PINK, 54),
        stroke('M-16 29Q4 40 24 26', 6, 'blue'),
        skull(look.colour),
        fill('M-4 -30H4Q4 -6 14 4Q24 14 14 27Q0 33 -14 27Q-24 14 -14 4Q-4 -6 -4 -30Z', look.second, 1),
        dot(4, 38, 4.5, 'gold'),
        face(look),
        nose(),
      ),
    }),
};

/** A shaggy dog with patches and a fringe. */
export const sheepdog: Species = {
  colour: 'white',
  second: '#7F8AA8',
  poses: FOUR_LEGGED,
  draw: (look) => {
    const { colour, second } = look;
    return fourLegs(look, {
      size: [38, 25],
      legs: [13, 17],
      coat: [
        edged(colour, fluff(34, 20, 15, 8, colour)),
        fill(
          'M2 -27Q12 -33 20 -27Q32 -28 36 -17Q46 -10 42 2Q44 14 34 18Q26 24 20 14Q10 12 12 0Q2 -8 2 -27Z',
          second,
          2,
        ),
      ],
      tail: edged(second, put(10, -14, fluff(7, 12, 9, 6, second).turn(30))),
      headAt: [-32, -32],
      head: melt(
        skull(colour).scale(1.04),
        edged(colour, put(0, 20, fluff(20, 10, 11, 6, colour))),
        face(look),
        nose(),
        mirrored(
          edged(
            second,
            fill('M18 -32C40 -34 52 -10 48 14Q46 24 40 22Q36 30 31 20Q24 4 28 -8Q28 -20 18 -32Z', second, 2),
          ),
        ),
        edged(
          colour,
          fill(
            'M-26 -20Q-30 -38 -10 -38Q0 -46 12 -38Q30 -38 26 -20Q22 -10 16 -14Q10 -6 2 -13Q-6 -6 -12 -13Q-22 -8 -26 -20Z',
            colour,
            2,
          ),
        ),
        stroke('M-12 -30Q-10 -22 -12 -17M2 -34Q4 -24 2 -17M15 -31Q18 -24 16 -18', 1.8, darker(colour, 0.14)),
      ),
    });
  },
};
