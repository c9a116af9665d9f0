// The animals of the sea. Coordinates have y down.
import type { Art } from '../art';
import { type Colour, darker, lighter } from '../palette';
import { fill, stroke } from '../shapes';
import { eyes, face, mouth } from './face';
import { dot, ellipse, lit, partsIf, plump, put, spotted } from './pen';
import type { Species } from './species';

const fin = (colour: Colour): Art => fill('M0 0Q14 -4 22 8Q10 16 0 6Z', colour, 3);

export const fish: Species = {
  colour: '#FF9440',
  second: '#FFD35C',
  poses: [],
  draw: (look) =>
    spotted(
      { back: [4, -76], tail: [60, -42] },
      fill('M36 -42Q52 -68 72 -66Q70 -50 62 -42Q70 -34 72 -18Q52 -16 36 -42Z', look.second, 3),
      fill('M-16 -72Q4 -98 30 -80Q26 -72 28 -62ZM0 -12Q10 2 24 -3L22 -18Z', look.second, 3),
      stroke('M50 -48L63 -58M50 -36L63 -26', 1.8, darker(look.second)),
      put(0, -42, plump(46, 35, look.colour)),
      stroke('M20 -62q7 5 0 11M30 -54q7 5 0 11', 2.2, lighter(look.colour, 0.5)),
      put(18, -36, fin(look.second).scale(0.85)),
      put(-13, -49, face(look)),
    ),
};

export const shark: Species = {
  colour: '#7FA6CC',
  second: '#F1F7FC',
  poses: [],
  draw: (look) =>
    spotted(
      { back: [34, -70], tail: [88, -50] },
      fill(
        'M-6 -76Q6 -104 30 -108Q24 -88 32 -68ZM66 -46Q80 -78 102 -82Q92 -62 90 -46Q94 -34 98 -22Q80 -24 66 -40Z',
        darker(look.colour, 0.14),
        3,
      ),
      lit(
        look.colour,
        fill('M-72 -48C-56 -88 30 -92 78 -46C50 -8 -50 4 -72 -48Z', look.colour, 3),
        fill('M-70 -42Q-20 -52 10 -34Q34 -26 58 -29C22 -6 -52 -4 -70 -42Z', look.second, 2),
      ),
      stroke('M14 -58q4 7 0 14M22 -57q4 6 0 12M30 -56q3 5 0 10', 2, darker(look.colour, 0.3)),
      fill('M6 -26Q12 -4 34 -1Q32 -16 26 -28Z', darker(look.colour, 0.14), 3),
      put(-26, -60, eyes(look)),
      put(-26, -62, mouth(look).scale(1.7)),
      ...partsIf(
        look.open || look.face === 'happy',
        fill('M-40 -37L-36 -30L-32 -36L-29 -29L-26 -36L-23 -29L-20 -36L-16 -30L-12 -37Z', 'white'),
      ),
    ),
};

export const whale: Species = {
  colour: '#5BA8EA',
  second: '#DDF1FF',
  poses: [],
  draw: (look) =>
    spotted(
      { back: [10, -80], tail: [78, -76], spout: [-18, -88] },
      lit(
        look.colour,
        fill('M76 -62Q54 -66 52 -88Q70 -88 77 -76Q86 -90 104 -86Q100 -66 82 -62Z', look.colour, 3),
        fill(
          'M-68 -36C-68 -98 14 -100 36 -56C46 -38 68 -40 72 -68H85C90 -20 50 0 -10 0C-48 0 -68 -10 -68 -36Z',
          look.colour,
        ),
        fill('M-65 -21Q-20 -10 46 -8Q22 0 -10 0C-40 0 -58 -6 -65 -21Z', look.second),
      ),
      stroke('M-52 -62Q-44 -76 -30 -79', 4, lighter(look.colour, 0.5)),
      ellipse(-16, -81, 5, 2, darker(look.colour, 0.3)),
      ...[dot(14, -62, 3, lighter(look.colour)), dot(22, -52, 2.2, lighter(look.colour))],
      put(12, -26, fin(darker(look.colour, 0.16)).scale(1.2)),
      put(-26, -49, face(look).scale(1.1)),
    ),
};
