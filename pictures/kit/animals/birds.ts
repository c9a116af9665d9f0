// The birds. Coordinates have y down.
import type { Art } from '../art';
import { type Colour, darker, lighter, mix } from '../palette';
import { fill, stroke } from '../shapes';
import { melt } from '../together';
import { eyeColour, eyes, isOpen } from './face';
import {
  CREAM,
  dot,
  edged,
  ellipse,
  fluff,
  grounded,
  lit,
  mirrored,
  partsIf,
  plump,
  put,
  spotted,
  strideOf,
} from './pen';
import type { AnimalPose, Look, Species } from './species';

const FLYING: readonly AnimalPose[] = ['walk', 'walk2', 'sit', 'fly', 'fly2'];

/** A beak seen from the front, `half` of its width to either side. */
const beak = (look: Look, colour: Colour, half = 7): Art =>
  spotted(
    { mouth: [0, 15] },
    ...(isOpen(look)
      ? [ellipse(0, 17, half * 0.85, 9, darker(colour, 0.15)), ellipse(0, 17, half * 0.6, 6, '#8E2340')]
      : [fill(`M${1 - half} 13Q0 25 ${half - 1} 13Z`, darker(colour, 0.15), 2)]),
    fill(`M${-half} 12.5Q0 3 ${half} 12.5Q0 18 ${-half} 12.5Z`, colour, 2.5),
  );

/** Two thin legs with toes, on the ground. */
function legs(look: Look, colour: Colour, length: number, thick = 4): Art {
  const leg = stroke(`M0 0V${length}M-9 ${length + 1}L0 ${length}L5 ${length + 1}`, thick, colour);
  const swing = strideOf(look) * 22;
  return melt(grounded(leg.turn(swing)).at(-7, 0), grounded(leg.turn(-swing)).at(10, 0));
}

/** A wing that grows to the right from the origin: folded, or raised or lowered for flying. */
function wing({ pose }: Look, colour: Colour): Art {
  const folded = edged(
    colour,
    fill('M0 -6C8 -14 24 -10 38 -6Q37 0 31 1Q32 7 24 7Q22 13 12 12C0 11 -5 0 0 -6Z', colour),
  );
  if (pose === 'fly') return folded.scale(1.9).turn(-58);
  return pose === 'fly2' ? folded.scale(1.6).turn(48) : folded;
}

/** The parts of a bird whose body is seen from the side. The origin of `tail` is the middle of the body. */
interface Plumage {
  tail: Art;
  head: Art;
  wing: Colour;
  feet: Colour;
  /** The size of the body as a factor. Default: 1. */
  size?: number;
}

function sideBird(look: Look, { tail, head, wing: wingColour, feet, size = 1 }: Plumage): Art {
  const sits = look.pose === 'sit';
  const flies = look.pose === 'fly' || look.pose === 'fly2';
  const middle = -27 * size - (sits ? 0 : 12);
  const body = spotted({ back: [14, -25], tail: [42, -14] }, tail, plump(35, 27, look.colour));
  return melt(
    ...partsIf(!sits && !flies, legs(look, feet, 18)),
    ...partsIf(flies, put(0, middle + 24 * size, stroke('M-8 0L-4 7H3M4 0L9 6H16', 4, feet))),
    put(0, middle, body.scale(size)),
    put(-19 * size, middle - 20 * size - 14, head),
    put(flies ? 10 : 2, middle + (flies ? -2 : 2), wing(look, wingColour).scale(size * 0.85)),
  );
}

const roundHead = (colour: Colour): Art => edged(colour, ellipse(0, 1, 30, 28, colour));
const comb = melt(dot(-10, -29, 7, 'red'), dot(0, -34, 8.5, 'red'), dot(10, -29, 7, 'red'));
const wattle = mirrored(ellipse(3, 25, 4, 6.5, 'red'));

export const hen: Species = {
  colour: '#FFFAF0',
  second: '#F3E0C4',
  poses: FLYING,
  draw: (look) =>
    sideBird(look, {
      tail: fill('M18 -14Q26 -40 37 -36Q42 -33 40 -27Q52 -28 47 -15Q56 -10 32 10Z', look.second, 2),
      head: melt(comb, roundHead(look.colour), wattle, eyes(look), beak(look, 'amber')),
      wing: look.second,
      feet: 'amber',
    }),
};

export const rooster: Species = {
  colour: '#E9803A',
  second: '#1FA187',
  poses: FLYING,
  draw: (look) =>
    sideBird(look, {
      tail: melt(
        fill('M18 -12C16 -66 66 -66 68 -34C54 -48 40 -36 32 0Z', look.second, 2),
        fill('M24 -4C34 -48 76 -38 68 -8C60 -26 44 -18 32 6Z', 'navy', 2),
        fill('M28 2C44 -24 68 -10 58 12C52 0 44 2 30 12Z', look.second, 2),
      ),
      head: melt(
        comb.scale(1.45).at(0, -11),
        fill('M-24 16L-22 36L-12 32L-6 43L3 34L13 40L16 29L27 30L26 10Z', 'gold', 2),
        roundHead('gold'),
        wattle.scale(1.15),
        eyes(look),
        beak(look, 'orange'),
      ),
      wing: darker(look.colour, 0.25),
      feet: 'amber',
    }),
};

const tuft = (colour: Colour): Art => stroke('M0 -26Q-1 -33 -7 -35M1 -26Q3 -35 8 -36', 3.6, colour);

export const chick: Species = {
  colour: '#FFE159',
  second: '#FBC73A',
  poses: FLYING,
  draw: (look) =>
    sideBird(look, {
      size: 0.78,
      tail: fill('M24 -14L44 -20L32 8Z', look.colour, 4),
      head: melt(tuft(look.colour), roundHead(look.colour), eyes(look), beak(look, 'orange', 6)),
      wing: look.second,
      feet: 'orange',
    }),
};

export const sparrow: Species = {
  colour: '#C98F5F',
  second: CREAM,
  poses: FLYING,
  draw: (look) =>
    sideBird(look, {
      size: 0.82,
      tail: fill('M22 -14L58 -32L56 -22L64 -16L28 12Z', darker(look.colour, 0.25), 3),
      head: melt(roundHead(look.colour), ellipse(0, 15, 22, 13, look.second), eyes(look), beak(look, 'amber', 5.5)),
      wing: darker(look.colour, 0.25),
      feet: 'amber',
    }),
};

export const duck: Species = {
  colour: 'white',
  second: 'orange',
  poses: FLYING,
  draw: (look) =>
    sideBird(look, {
      tail: fill('M12 -22Q34 -16 48 -30Q52 4 24 18Z', look.colour, 2),
      head: melt(
        stroke('M3 10L4 30', 26, look.colour),
        put(
          -2,
          -9,
          tuft(look.colour),
          roundHead(look.colour),
          eyes(look),
          put(0, -1, beak(look, look.second, 13).scale(1.2)),
        ),
      ),
      wing: darker(look.colour, 0.06),
      feet: look.second,
    }),
};

export const crow: Species = {
  colour: '#4E4A66',
  second: '#F5B73C',
  poses: FLYING,
  draw(look) {
    const gape = look.open ? 20 : isOpen(look) ? 11 : 0;
    return sideBird(look, {
      size: 0.92,
      tail: fill('M20 -14L68 -6L62 0L68 7L59 9L61 17L20 16Z', darker(look.colour, 0.3), 2),
      head: melt(
        fill('M-4 -25L2 -37L6 -28L16 -35L15 -25L25 -27L20 -14Z', look.colour, 2),
        roundHead(look.colour),
        put(
          2,
          -5,
          mirrored(ellipse(13, 2.5, 9.5, 10.5, eyeColour(look, lighter(look.colour, 0.45)))),
          eyes(look, { cheeks: false }),
        ),
        put(
          3,
          15,
          fill('M0 0L-38 2Q-18 10 -4 9Q1 7 0 0Z', darker(look.second, 0.2), 2).turn(-gape),
          spotted({ mouth: [-30, 1] }, fill('M1 0Q0 -11 -8 -10Q-26 -7 -44 3Z', look.second, 2)).turn(gape * 0.3),
        ),
      ),
      wing: darker(look.colour, 0.3),
      feet: look.second,
    });
  },
};

export const ostrich: Species = {
  colour: '#57506B',
  second: '#FFD3CB',
  poses: ['walk', 'walk2'],
  draw(look) {
    const top = -112 - 52 * look.neck;
    return spotted(
      { back: [10, -104], tail: [44, -98] },
      legs(look, darker(look.second, 0.12), 62, 6),
      edged('white', put(42, -96, fluff(10, 7, 7, 8, 'white').turn(-30))),
      put(2, -78, lit(look.colour, fluff(31, 19, 13, 9, look.colour))),
      put(-4, -80, wing(look, lighter(look.colour, 0.2))),
      stroke(`M-24 -96Q-31 -110 -30 ${top}`, 12, look.second),
      put(-25, -97, fluff(9, 2, 7, 5, 'white').turn(-15)),
      put(-30, top, melt(tuft(look.colour), roundHead(look.second), eyes(look), beak(look, 'amber', 11)).scale(0.8)),
    );
  },
};

/** The wings of a bird that is seen from the front, hanging from (±x, y) or spread. */
const frontWings = ({ pose }: Look, colour: Colour, x: number, y: number): Art =>
  mirrored(
    put(
      x,
      y,
      fill('M-3 -4C14 -2 18 22 12 40C0 34 -8 14 -3 -4Z', colour, 3).turn(
        pose === 'fly' ? -120 : pose === 'fly2' ? -60 : 0,
      ),
    ),
  );

export const owl: Species = {
  colour: '#B07C55',
  second: CREAM,
  poses: ['fly', 'fly2'],
  draw: (look) =>
    spotted(
      { back: [30, -50], tail: [0, -6] },
      lit(
        look.colour,
        fill(
          'M-36 -66L-35 -102L-18 -93Q0 -98 18 -93L35 -102L36 -66C44 -24 30 -5 0 -5C-30 -5 -44 -24 -36 -66Z',
          look.colour,
          2,
        ),
      ),
      ellipse(0, -27, 23, 19, mix(look.colour, look.second, 0.7)),
      stroke('M-13 -34q4 6 8 0M5 -34q4 6 8 0M-4 -23q4 6 8 0', 2, look.colour),
      frontWings(look, darker(look.colour, 0.25), 31, -54),
      mirrored(stroke('M9 -7V-2.5M14 -7V-2.5M19 -8V-3', 5, 'amber')),
      put(0, -70, mirrored(dot(15, 2, 17, look.second)), eyes(look).scale(1.15), beak(look, 'amber', 4.5)),
    ),
};

export const penguin: Species = {
  colour: '#434A68',
  second: 'white',
  poses: ['walk', 'walk2', 'fly'],
  draw: (look) =>
    grounded(
      spotted(
        { back: [30, -54], tail: [0, -8] },
        frontWings(look, look.colour, 34, -58),
        fill('M-34 -72C-34 -116 34 -116 34 -72C46 -30 38 -4 0 -4C-38 -4 -46 -30 -34 -72Z', look.colour),
        lit(look.second, ellipse(0, -34, 28, 27, look.second)),
        mirrored(ellipse(16, -5, 12, 5, 'orange')),
        put(
          0,
          -76,
          mirrored(ellipse(12.5, 2, 15, 17, look.second)),
          ellipse(0, 14, 28, 13, look.second),
          eyes(look),
          beak(look, 'orange'),
        ),
      ).turn(strideOf(look) * 7),
    ),
};

/** The right wing of an eagle, by pose. Those of other poses are folded. */
const EAGLE_WINGS: Partial<Record<AnimalPose, string>> = {
  fly: 'M20 -11Q54 -57 104.6 -48Q103 -32 88 -29Q95 -17 75 -12Q78 2 58 3Q54 20 23 23Z',
  fly2: 'M20 -14Q70 -24 100 22Q86 28 77 20Q75 34 59 25Q52 38 41 27Q32 32 23 23Z',
};

/** An eagle seen from the front. `second` is the colour of its head. */
export const eagle: Species = {
  colour: 'wood',
  second: 'white',
  poses: ['sit', 'fly', 'fly2'],
  draw(look) {
    const sits = look.pose === 'sit';
    const wings = EAGLE_WINGS[look.pose] ?? 'M23 -11Q54 3 46 43Q26 38.5 21.5 15Z';
    const hooked = spotted(
      { mouth: [0, -12] },
      ...partsIf(isOpen(look), ellipse(0, -9, 9, 11, darker('amber', 0.15)), ellipse(0, -9, 6.5, 8.5, '#8E2340')),
      edged('amber', fill('M-9.5 -25Q0 -33 9.5 -25Q9 -14 0 -6Q-9 -14 -9.5 -25Z', 'amber', 2)),
    );
    return put(
      0,
      sits ? -49.2 : -64.6,
      ...partsIf(!sits, mirrored(stroke('M14 41V58.5M14 55L5 61.5M14 55L23 61.5', 6.2, 'amber'))),
      spotted({ back: [30, -8], tail: [0, 44] }, plump(sits ? 47.7 : 36, 36.9, look.colour).at(0, -12.3)),
      mirrored(fill(wings, mix(look.colour, '#5A2A14', 0.55), 2.3)),
      fill('M-34 -31C-34 -72.3 34 -72.3 34 -31L35 2L21.5 -5L12 8L0 -2L-12 8L-21.5 -5L-35 2Z', look.second, 2.3),
      put(0, -37, eyes(look).scale(1.1)),
      hooked,
    );
  },
};
