/**
 * Hairdos, hairpins, headgear and garments of the heroines of old China, to put on with `wearing`. They suit a figure
 * whose head is 68 units wide, and hair goes with the option `hair: 'bun'` or `'long'`. Coordinates have y down.
 */
import { edged } from '../animals/pen';
import type { Art } from '../art';
import { type Colour, darker, lighter, mix } from '../palette';
import { ellipse, mirrored } from '../person/pen';
import { fill, stroke } from '../shapes';
import { steps } from '../steps';
import { melt } from '../together';
import type { Worn } from './wearing';

/** A full flower with two rings of petals. */
export const peony = (radius: number, colour: Colour): Art =>
  edged(
    colour,
    ...steps(0, 7).map((i) => ellipse(0, -radius * 0.62, radius * 0.36, radius * 0.38, colour).turn((i * 360) / 7)),
    ...steps(0, 5).map((i) =>
      ellipse(0, -radius * 0.3, radius * 0.28, radius * 0.3, lighter(colour, 0.4)).turn(i * 72),
    ),
    ellipse(0, 0, radius * 0.2, radius * 0.2, 'yellow'),
  );

// Hairdos

const HAIR = 'hair';
const strand = (d: string, colour: Colour) => stroke(d, 2, lighter(colour, 0.28));

/** Two tall upright loops of hair, tied with gold. `spread` turns them outwards, in degrees. */
export const hairLoops = (colour: Colour = HAIR, spread = 0): Worn => {
  const loop = 'M0 4C-15 -14 -16 -42 0 -44C16 -42 15 -14 0 4';
  return {
    spot: 'head',
    behind: mirrored(
      melt(stroke(loop, 9, colour), strand('M-9 -14Q-12 -34 -3 -40', colour), stroke('M-5 0H5', 6, 'gold'))
        .turn(14 + spread)
        .at(13, 37),
    ),
  };
};

/** One thick coil that slides down to the right of the head. */
export const slantedCoil = (colour: Colour = HAIR): Worn => ({
  spot: 'head',
  behind: melt(
    ellipse(20, -40, 26, 18, colour),
    ellipse(42, -24, 15, 17, colour),
    strand('M4 -50Q24 -58 38 -42M12 -42Q26 -46 34 -36', colour),
  ),
});

/** A tower of three coils, each smaller than the one below, with a gold pin through it. */
export const hairTower = (colour: Colour = HAIR): Worn => ({
  spot: 'head',
  behind: melt(
    stroke('M-31 -62H31', 3.4, 'gold'),
    mirrored(ellipse(32, -62, 4, 4, 'red')),
    ...[
      [-76, 11, 10],
      [-62, 17, 11],
      [-46, 24, 13],
    ].map(([y = 0, width = 0, height = 0]) => edged(colour, ellipse(0, y, width, height, colour))),
    strand('M-14 -50Q0 -56 12 -50M-9 -66Q0 -70 8 -66', colour),
  ),
});

/** A broad coil like a little boat, with a gold ingot's raised ends. */
export const ingotCoil = (colour: Colour = HAIR): Worn => ({
  spot: 'head',
  behind: melt(
    fill(
      'M-20 -34C-44 -40 -46 -62 -34 -70C-24 -74 -20 -58 0 -58C20 -58 24 -74 34 -70C46 -62 44 -40 20 -34Z',
      colour,
      3,
    ),
    strand('M-36 -62Q-34 -46 -14 -45', colour),
    stroke('M-9 -56V-38M9 -56V-38', 4, 'gold'),
  ),
});

/** A wide cloud of hair piled up round the head. */
export const cloudHair = (colour: Colour = HAIR): Worn => ({
  spot: 'head',
  behind: melt(
    mirrored(ellipse(36, -8, 15, 19, colour), ellipse(33, -30, 18, 18, colour), ellipse(17, -46, 20, 18, colour)),
    ellipse(0, -62, 17, 14, colour),
    strand('M-8 -68Q0 -72 8 -67M-46 -18Q-46 -34 -34 -42M46 -18Q46 -34 34 -42', colour),
  ),
});

/** Hair swept into two points like a swallow's wings. */
export const swallowHair = (colour: Colour = HAIR): Worn => ({
  spot: 'head',
  behind: melt(
    mirrored(
      fill('M0 -34C12 -62 38 -74 66 -66C52 -58 46 -46 44 -34Q36 -22 24 -18Z', colour, 3),
      strand('M16 -48Q32 -62 50 -61', colour),
    ),
    ellipse(0, -42, 9, 8, 'gold'),
  ),
});

/** A loop of hair that hangs behind each ear. */
export const hangingLoops = (colour: Colour = HAIR, tie: Colour = 'gold'): Worn => ({
  spot: 'head',
  behind: mirrored(
    stroke('M33 -12C62 -32 70 12 52 26C40 34 38 10 36 4', 10, colour),
    strand('M46 -20Q60 -18 58 4', colour),
    stroke('M40 -22L42 -8', 5, tie),
  ),
});

/** A long tail of hair, tied up high with a ribbon, that flies to the right. */
export const flyingTail = (colour: Colour = HAIR, ribbon: Colour = 'red'): Worn => ({
  spot: 'head',
  behind: melt(
    stroke('M20 -40Q42 -54 58 -44M20 -38Q44 -40 54 -26', 5, ribbon),
    fill('M8 -38C24 -66 60 -52 58 -12C57 10 52 20 60 32C40 30 36 8 38 -8C39 -22 32 -28 20 -26Z', colour, 2),
    strand('M28 -46Q50 -40 48 -8', colour),
    ellipse(14, -40, 9, 8, ribbon),
  ),
});

// Pins and headgear

/** A gold pin stuck into the hair on the right, from which beads dangle. */
export const danglingPin = (bead: Colour = 'red'): Worn => ({
  spot: 'head',
  front: melt(
    stroke('M18 -27L43 -35', 3.4, 'gold'),
    ellipse(43, -35, 4.4, 4.4, 'gold'),
    stroke('M43 -29V-11', 3.6, bead, { dash: [0.1, 5.4] }),
  ),
});

/** A band of cloth across the forehead, with a gem. */
export const browBand = (colour: Colour = 'red', gem: Colour = 'gold'): Worn => ({
  spot: 'head',
  front: melt(
    stroke('M-35 -12Q0 -30 35 -12', 6.5, colour, { flat: true }),
    edged('gold', ellipse(0, -21, 5.4, 6, gem)),
  ),
});

/** A fan-shaped golden crest above the forehead, with a gem. */
export const goldenCrest = (gem: Colour = 'red'): Worn => ({
  spot: 'head',
  front: melt(
    edged('gold', fill('M-20 -30L-26 -46L-14 -43L-10 -56L0 -47L10 -56L14 -43L26 -46L20 -30Q0 -38 -20 -30Z', 'gold', 3)),
    ellipse(0, -41, 4.4, 5, gem),
    mirrored(ellipse(13, -37, 2.4, 2.4, 'white')),
  ),
});

/** Flowers or other things in the hair, each at a point from the middle of the head. */
export const inHair = (...things: readonly (readonly [thing: Art, x: number, y: number])[]): Worn => ({
  spot: 'head',
  front: melt(...things.map(([thing, x, y]) => thing.at(x, -y))),
});

/** A pointed hood of cloth with a broad rim of fur round the face. */
export const furHood = (colour: Colour = 'red', fur: Colour = 'white'): Worn => ({
  spot: 'head',
  behind: fill('M-46 30C-56 -20 -40 -52 -4 -62Q2 -66 6 -61C42 -50 56 -20 46 30Q30 44 0 44Q-30 44 -46 30Z', colour, 3),
  front: melt(
    fill('M-37 -10C-42 -44 -18 -54 0 -58C18 -54 42 -44 37 -10Q24 -36 0 -36Q-24 -36 -37 -10Z', colour, 2),
    ...steps(0, 13).map((i) => {
      const angle = ((i - 6) * 20 * Math.PI) / 180;
      return ellipse(39 * Math.sin(angle), -1 - 36 * Math.cos(angle), 8.5, 8.5, fur);
    }),
  ),
});

/** A wide cone of woven bamboo with a veil of this colour behind the head. */
export const bambooHat = (veil: Colour): Worn => ({
  spot: 'head',
  behind: fill('M-50 -18H50L46 26Q40 20 34 28Q28 20 20 27H-20Q-28 20 -34 28Q-40 20 -46 26Z', veil, 2),
  front: melt(
    fill('M-60 -14Q-30 -34 0 -62Q30 -34 60 -14Q0 -34 -60 -14Z', 'tan', 4),
    stroke('M-4 -56L-26 -28M4 -56L26 -28M0 -58V-28M-34 -30Q0 -46 34 -30', 1.8, darker('tan', 0.3)),
    stroke('M-58 -14Q0 -34 58 -14', 3, 'wood'),
  ),
});

/** The crown of a lady general on the stage: rows of bobbles and two long pheasant's feathers. */
export const generalsCrown = (colour: Colour = 'blue', bobbles: Colour = 'pink'): Worn => {
  const feather = 'M14 -44C18 -84 42 -116 84 -104';
  return {
    spot: 'head',
    behind: mirrored(stroke(feather, 9, 'bark'), stroke(feather, 6, 'amber', { dash: [7, 7], flat: true })),
    front: melt(
      mirrored(stroke('M40 -14V18', 3, 'gold'), fill('M37 16H43L45 32H35Z', bobbles, 2)),
      fill('M-39 -13C-42 -38 -26 -54 0 -58C26 -54 42 -38 39 -13Q0 -30 -39 -13Z', colour, 3),
      stroke('M-38 -16Q0 -33 38 -16', 5, 'gold', { flat: true }),
      ...[
        [0, -64, 9],
        [17, -58, 7.5],
        [31, -46, 7.5],
        [42, -31, 7],
        [9, -46, 5],
        [24, -36, 5],
      ].flatMap(([x = 0, y = 0, radius = 0]) =>
        (x ? [-x, x] : [x]).map((side) => edged(bobbles, ellipse(side, y, radius, radius, bobbles))),
      ),
      ellipse(0, -36, 5, 6, 'white'),
    ),
  };
};

/** The small red branches that a dragon princess has instead of horns. */
export const coralHorns = (colour: Colour = '#FF6B57'): Worn => ({
  spot: 'head',
  behind: mirrored(
    stroke('M18 -32C18 -46 28 -50 27 -68M19 -44Q12 -48 12 -57M26 -54Q36 -54 39 -63', 7, colour),
    stroke('M20 -42C22 -50 27 -54 27 -66', 2, lighter(colour, 0.5)),
  ),
});

// Garments

/** A cape from the shoulders to the ankles. `lining` is its inner side. `fur` trims its hem and collar. */
export const longCape = (
  colour: Colour,
  { lining = darker(colour, 0.3), fur }: { lining?: Colour; fur?: Colour } = {},
): Worn => ({
  spot: 'neck',
  behind: melt(
    fill('M-14 3C-36 14 -46 66 -52 102Q-26 112 0 106Q26 112 52 102C46 66 36 14 14 3Z', colour, 3),
    fill('M-12 12C-24 40 -32 76 -35 105H35C32 76 24 40 12 12Z', lining),
    ...(fur ? [stroke('M-50 100Q-26 110 0 104Q26 110 50 100', 11, fur)] : []),
  ),
  front: melt(
    fill('M-20 12Q-22 2 -8 -1L0 6L8 -1Q22 2 20 12L9 10L0 13L-9 10Z', fur ?? colour, 4),
    edged('gold', ellipse(0, 9, 3.6, 3.6, 'gold')),
  ),
});

/** A lucky lock of gold on a collar ring. The origin is the foot of the neck. */
export const goldenLock = (): Worn => ({
  spot: 'neck',
  front: melt(
    edged('gold', stroke('M-11 1Q-13 15 0 16Q13 15 11 1', 3.4, 'gold')),
    edged(
      'gold',
      fill('M-11 19Q-12 14 -6 16Q0 13 6 16Q12 14 11 19Q12 27 0 31Q-12 27 -11 19Z', 'gold', 2),
      ellipse(0, 22, 3, 3, 'red'),
    ),
  ),
});

/** A wide overskirt, open in front, that trails behind a robe. */
export const train = (colour: Colour, trim: Colour = lighter(colour, 0.5)): Worn => ({
  spot: 'neck',
  behind: melt(
    fill('M-12 28C-26 52 -44 80 -54 106Q0 114 54 106C44 80 26 52 12 28Z', colour, 3),
    stroke('M-54 104Q0 112 54 104', 4.5, trim),
    mirrored(stroke('M25 58Q34 80 39 101', 1.8, darker(colour, 0.2))),
  ),
});

/** A long band of silk that floats in an arch behind the figure and hangs down at both sides. */
export const floatingSash = (...colours: readonly [Colour, ...Colour[]]): Worn => {
  const width = 15 / colours.length;
  return {
    spot: 'neck',
    behind: melt(
      ...colours.flatMap((colour, i) => {
        const inset = (i + 0.5) * width;
        const side = 84 - inset;
        return mirrored(
          stroke(
            `M0 ${inset - 104}C${side * 0.72} ${inset - 104} ${side + 4} -58 ${side - 14} -10C${side - 30} 26 ${side + 12} 40 ${side - 12} 78`,
            width + 0.8,
            colour,
          ),
        );
      }),
    ),
  };
};

/** A breastplate, shoulder pieces and two skirt panels of scales. */
export const scaleArmour = (colour: Colour, trim: Colour = 'gold'): Worn => {
  const rim = darker(colour, 0.3);
  return {
    spot: 'neck',
    front: melt(
      mirrored(
        edged(colour, fill('M2 38L19 40Q24 60 25 74Q14 80 4 76Z', colour, 3)),
        stroke('M5 75Q14 78 24 73', 3.4, trim),
        ...[50, 60].map((y) => stroke(`M5 ${y}q4 5 8 0q4 5 8 0`, 1.8, rim)),
      ),
      edged(colour, fill('M-14 5Q0 13 14 5L14 32Q0 37 -14 32Z', colour, 3)),
      ellipse(0, 21, 8, 8, trim),
      ellipse(0, 21, 5.4, 5.4, lighter(colour, 0.6)),
      mirrored(edged(colour, fill('M10 2Q26 0 29 17Q20 22 14 15Z', colour, 3)), stroke('M15 16Q21 20 28 16', 3, trim)),
      stroke('M-15 36Q0 41 15 36', 6, trim, { flat: true }),
      ellipse(0, 38, 4.6, 4.6, 'red'),
    ),
  };
};

/** Four pennants on the back of a general, which stand out on both sides of the head. */
export const generalsFlags = (colour: Colour, trim: Colour = 'gold'): Worn => {
  const flag = melt(
    stroke('M0 0V-86', 3.4, 'gold'),
    fill('M0 -84L34 -72L0 -50Z', trim, 5),
    fill('M2 -79L25 -71L2 -57Z', colour, 1),
  );
  return { spot: 'neck', behind: mirrored(flag.turn(88).at(8, -26), flag.turn(58).at(8, -16)) };
};

/** The curling tail of a dragon, with a fin at its tip, that shows on the right of a skirt. */
export const dragonTail = (colour: Colour, fin: Colour): Worn => ({
  spot: 'belly',
  behind: melt(
    fill('M62 8L50 -16L66 -10L74 -28L80 -8L94 -10L80 14Z', fin, 4),
    fill('M4 24C24 66 58 74 74 48C84 32 80 14 72 4L62 10C68 24 66 36 56 42C44 48 30 34 18 8Z', colour, 3),
    fill('M40 61L46 72L54 61ZM62 58L74 67L74 50Z', fin, 3),
    stroke('M30 46q5 -2 6 -8M44 56q6 -3 6 -9M60 54q4 -5 1 -11M71 40q1 -6 -4 -10', 2.4, darker(colour, 0.25)),
  ),
});

/** A robe's hem that trails away to the left, for a figure that floats. Leave out its shoes. */
export const driftingHem = (colour: Colour, trim: Colour = lighter(colour, 0.5)): Worn => ({
  spot: 'feet',
  front: melt(
    fill(
      'M-21 -46H21C30 -26 34 -12 28 -6C20 -12 12 -10 8 0C0 -8 -10 -8 -18 3C-30 5 -46 3 -58 -8C-40 -8 -28 -22 -21 -46Z',
      colour,
      3,
    ),
    stroke('M28 -7C20 -12 12 -10 8 -1C0 -8 -10 -8 -18 2C-30 4 -44 2 -54 -6', 3, trim),
  ),
});

/** A small cloud to stand on, which hides the feet. */
export const cloudUnderfoot = (colour: Colour = 'white'): Worn => ({
  spot: 'feet',
  front: edged(
    mix(colour, 'purple', 0.3),
    fill(
      'M-46 3C-62 3 -62 -14 -46 -14C-40 -26 -22 -26 -16 -18C-6 -28 14 -26 18 -16C28 -24 44 -20 46 -11C62 -10 60 3 46 3Z',
      colour,
      2,
    ),
    stroke('M-34 -6Q-28 -14 -20 -9M6 -8Q14 -16 22 -8', 2.4, mix(colour, 'purple', 0.3)),
  ),
});

/** Ribbons of water that wind up on both sides from the feet to the height of the head. */
export const waterRibbons = (colour: Colour = 'cyan'): Worn => {
  const ribbon = 'M20 104C84 104 92 62 66 44C44 28 52 0 74 -6C98 -14 92 -46 70 -44C58 -42 60 -28 70 -30';
  const drop = (x: number, y: number, size: number) => ellipse(x, y, size, size * 1.15, colour);
  return {
    spot: 'neck',
    behind: mirrored(stroke(ribbon, 12, colour), stroke(ribbon, 4, 'ice'), drop(52, -60, 4), drop(82, -62, 5)),
  };
};

/** Curling waves under the feet. */
export const waveCrests = (colour: Colour = 'blue'): Worn => {
  const crest = (x: number, size: number, tone: Colour) =>
    melt(
      fill('M-30 4C-18 2 -16 -26 6 -26C20 -26 24 -12 14 -8C14 -14 4 -16 2 -8C0 0 14 4 34 4Z', tone, 2),
      stroke('M-14 -8C-8 -24 10 -28 17 -16', 3.4, 'white'),
    )
      .scale(size)
      .at(x, 0);
  return {
    spot: 'feet',
    front: melt(
      fill('M-60 4Q-40 -12 0 -12Q40 -12 60 4Z', colour, 2),
      crest(-34, 0.9, colour),
      crest(38, 0.8, colour),
      crest(0, 1, lighter(colour, 0.25)),
    ),
  };
};
