import type { Art } from '../art';
import { fill, stroke } from '../shapes';
import { armsOf } from './arms';
import { clothesOn } from './clothes';
import type { Figure } from './figure';
import { isLong, legsOf, sittingLegsOf } from './legs';
import { partsIf } from './pen';

/** The body below the neck, and the y (down) of its lowest point. */
export function bodyOf(figure: Figure): { parts: readonly Art[]; lowest: number } {
  const dressed = [...trunkOf(figure), ...clothesOn(figure)];
  const upper = [...armsOf(figure), ...accessoriesOf(figure)];
  if (figure.pose === 'sit')
    return { parts: [...dressed, ...sittingLegsOf(figure), ...upper], lowest: figure.trunk + 20 };
  const { parts, lowest } = legsOf(figure);
  return { parts: [...parts, ...dressed, ...upper], lowest };
}

function trunkOf(figure: Figure): readonly Art[] {
  const { trunk, shoulder, hip, clothes, colour, second, skin, ears, has, child } = figure;
  const belly = has('belly') ? 7 : 0;
  const [chest, waist] = [shoulder + 1 + belly, hip + 3 + belly];
  const outline = `M${7 - shoulder} 0H${shoulder - 7}Q${shoulder + 2} 1 ${shoulder + 1.5} 11C${chest} ${trunk * 0.5} ${waist} ${trunk * 0.7} ${hip + 2} ${trunk}Q0 ${trunk + 4} ${-hip - 2} ${trunk}C${-waist} ${trunk * 0.7} ${-chest} ${trunk * 0.5} ${-shoulder - 1.5} 11Q${-shoulder - 2} 1 ${7 - shoulder} 0Z`;
  const seat = `M${-hip - 2} ${trunk - 7}H${hip + 2}V${trunk + 1}Q${hip} ${trunk + 7} 0 ${trunk + 6}Q${-hip} ${trunk + 7} ${-hip - 2} ${trunk + 1}Z`;
  const seatColour = clothes === 'none' ? skin : clothes === 'vest' && child ? 'white' : second;
  const bare = clothes === 'none' || clothes === 'trunks';
  return [
    ...partsIf(!isLong(figure) && clothes !== 'dress', fill(seat, seatColour)),
    fill(outline, bare ? (ears === 'wool' ? 'white' : skin) : colour),
  ];
}

/** The extras that hang in front of clothes and arms. */
const accessoriesOf = ({ trunk, shoulder, has }: Figure): readonly Art[] => [
  ...partsIf(
    has('scarf'),
    stroke(
      `M${-shoulder - 22} ${trunk + 26}C-46 ${trunk - 6} -30 2 0 6C30 2 46 ${trunk - 6} ${shoulder + 22} ${trunk + 26}`,
      6,
      '#9BE4FA',
    ),
  ),
  ...partsIf(has('beads'), stroke(`M-11 2Q0 ${trunk * 0.62} 11 2`, 3, 'crimson', { dash: [0.1, 5] })),
];
