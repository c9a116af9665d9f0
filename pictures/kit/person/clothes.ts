import type { Art } from '../art';
import { darker, lighter } from '../palette';
import { fill, stroke } from '../shapes';
import type { Figure } from './figure';
import type { Clothes } from './options';
import { ellipse, partsIf } from './pen';

const WOOL = [
  [-17, 6],
  [17, 6],
  [-20, 18],
  [20, 18],
  [-16, 30],
  [16, 30],
  [0, 33],
  [-6, 12],
  [6, 22],
] as const;

/** The details that each kind of clothes adds to the coloured trunk. */
const cuts: Record<Clothes, (figure: Figure) => readonly Art[]> = {
  none: ({ ears, muzzle, trunk, hip }) =>
    ears === 'wool'
      ? WOOL.map(([x, y]) => ellipse(x, y, 9, 9, 'white'))
      : [ellipse(0, trunk * 0.56, hip * 0.72, trunk * 0.42, muzzle)],
  trunks: ({ second, trunk, hip }) => [
    fill(`M${-hip - 3} ${trunk - 9}H${hip + 3}L${hip + 2} ${trunk + 3}H${-hip - 2}Z`, second),
  ],
  shirt: collar,
  shorts: collar,
  vest: ({ skin }) => [fill('M-10 -0.5Q0 16 10 -0.5Z', skin)],
  pyjamas: ({ colour, trunk }) => [
    stroke(`M0 6V${trunk}`, 2, lighter(colour, 0.6)),
    ...[10, 20, 30].map((y) => ellipse(4, y, 2, 2, 'white')),
    stroke('M-9 1L0 9L9 1', 4, lighter(colour, 0.5)),
  ],
  dress: ({ colour, child, trunk, hip, leg }) => {
    const hem = trunk + leg * (child ? 0.75 : 0.8);
    const width = hip + (child ? 13 : 14);
    const [waist, flare] = [trunk * 0.55, trunk * 0.8];
    return [
      fill(
        `M${-hip} ${waist}C${-hip - 4} ${flare} ${-width} ${hem - 14} ${-width} ${hem - 3}Q0 ${hem + 6} ${width} ${hem - 3}C${width} ${hem - 14} ${hip + 4} ${flare} ${hip} ${waist}Z`,
        colour,
      ),
      stroke(`M${1.5 - width} ${hem - 6}Q0 ${hem + 3} ${width - 1.5} ${hem - 6}`, 3.5, lighter(colour, 0.45), {
        flat: true,
      }),
      belt(hip + 1, trunk * 0.5, trunk * 0.64, darker(colour, 0.2)),
    ];
  },
  robe: (figure) => {
    const { trunk, hip, feet, colour, second } = figure;
    return [
      skirt(figure, 13),
      stroke(`M-12 1L6 ${trunk * 0.5}`, 5, second, { flat: true }),
      stroke(`M12 1L-3 ${trunk * 0.36}`, 5, second, { flat: true }),
      belt(hip + 3.5, trunk * 0.52, trunk * 0.74, second),
      stroke(`M0 ${trunk * 0.78}V${feet - 5}`, 2.5, darker(colour, 0.16)),
    ];
  },
  gown: (figure) => {
    const { trunk, hip, feet, colour } = figure;
    const width = hip + 22;
    return [
      skirt(figure, 24),
      stroke(`M${-width} ${feet - 11}Q0 ${feet - 2} ${width} ${feet - 11}`, 4, lighter(colour, 0.5), { flat: true }),
      belt(hip + 2, trunk * 0.5, trunk * 0.64, colour === 'white' ? 'smoke' : darker(colour, 0.15)),
    ];
  },
  suit: (figure) => lapels(figure, 'white'),
  coat: (figure) => {
    const { trunk, hip, leg, colour, second } = figure;
    const hem = trunk + leg * 0.8;
    return [
      ...lapels(figure, second),
      fill(
        `M${-hip - 2} ${trunk - 4}L${-hip - 5} ${hem}H-1.5V${trunk - 4}ZM${hip + 2} ${trunk - 4}L${hip + 5} ${hem}H1.5V${trunk - 4}Z`,
        colour,
      ),
    ];
  },
};

/** The clothes' details and the extras worn on them, to lay over the trunk. */
export function clothesOn(figure: Figure): readonly Art[] {
  const { has, clothes, trunk, shoulder } = figure;
  const stripes = [9, 18, 27, 36].filter((y) => y < trunk - 2);
  return [
    ...partsIf(
      has('stripes'),
      ...stripes.map((y) => stroke(`M${1 - shoulder} ${y}Q0 ${y + 3} ${shoulder - 1} ${y}`, 4, 'coal', { flat: true })),
    ),
    ...cuts[clothes](figure),
    ...partsIf(has('tie'), fill(`M-3.5 0H3.5L5 ${trunk * 0.42}L0 ${trunk * 0.54}L-5 ${trunk * 0.42}Z`, 'red')),
    ...partsIf(
      has('apron'),
      fill(`M-11 ${trunk * 0.3}H11V${trunk * 0.55}L17 ${trunk + 12}H-17L-11 ${trunk * 0.55}Z`, 'white'),
    ),
    ...partsIf(has('badge'), ellipse(9, trunk * 0.34, 4, 4, 'gold')),
  ];
}

function collar({ colour, skinShade }: Figure): readonly Art[] {
  return [fill('M-8 -0.5Q0 9 8 -0.5Z', skinShade), stroke('M-9 0Q0 11 9 0', 3, darker(colour, 0.2))];
}

const belt = (halfWidth: number, top: number, bottom: number, colour: Figure['colour']) =>
  fill(`M${-halfWidth} ${top}H${halfWidth}V${bottom}H${-halfWidth}Z`, colour);

/** A skirt down to the feet. */
function skirt({ colour, trunk, hip, feet }: Figure, flare: number): Art {
  const [hem, width, waist] = [feet - 6, hip + flare, trunk * 0.55];
  return fill(
    `M${-hip - 1} ${waist}C${-hip - 5} ${trunk} ${-width} ${hem - 22} ${-width} ${hem}Q0 ${hem + 8} ${width} ${hem}C${width} ${hem - 22} ${hip + 5} ${trunk} ${hip + 1} ${waist}Z`,
    colour,
  );
}

function lapels({ colour, trunk }: Figure, shirt: Figure['colour']): readonly Art[] {
  const edge = darker(colour, colour === 'white' ? 0.14 : 0.3);
  const button = trunk * 0.55;
  return [
    fill(`M-9 0H9L0 ${button}Z`, shirt),
    stroke(`M-10 1L0 ${button}L10 1`, 3, edge),
    stroke(`M0 ${button}V${trunk + 1}`, 2, edge),
  ];
}
