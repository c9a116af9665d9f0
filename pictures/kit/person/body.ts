import type { Art } from '../art';
import { draw } from '../draw';
import type { Point } from '../outline';
import { type Colour, darker, lighter } from '../palette';
import { fill, stroke } from '../shapes';
import { clothesOn } from './clothes';
import type { Figure } from './figure';
import { spot } from './pen';
import { type Limb, poses } from './poses';

/** Half widths and lengths of a body; the neck lies at 0, the trunk ends at `trunk`. */
export interface Build {
  readonly trunk: number;
  readonly shoulder: number;
  readonly hip: number;
  readonly arm: number;
  readonly leg: number;
  readonly thick: number;
  /** Where the feet stand. */
  readonly feet: number;
}

const child: Build = { trunk: 34, shoulder: 17, hip: 15, arm: 15, leg: 13, thick: 12, feet: 64 };
const adult: Build = { trunk: 44, shoulder: 20, hip: 17, arm: 19, leg: 20, thick: 13, feet: 88 };
export const buildOf = (figure: Figure): Build => (figure.child ? child : adult);

const SIDES = [-1, 1] as const;

/** The body up to its neck, and how low it reaches. */
export function bodyOf(figure: Figure): { parts: readonly Art[]; lowest: number } {
  const build = buildOf(figure);
  const sits = figure.pose === 'sit';
  const legs = sits ? [] : SIDES.map((side, i) => legOf(figure, build, side, poses[figure.pose].legs[i]!));
  const parts = [
    ...legs.flatMap((leg) => leg.parts),
    ...trunkOf(figure, build),
    ...clothesOn(figure, build),
    ...(sits ? SIDES.flatMap((side) => sittingLeg(figure, build, side)) : []),
    ...armsOf(figure, build),
  ];
  return { parts, lowest: sits ? build.trunk + 20 : Math.max(0, ...legs.map((leg) => leg.lowest)) };
}

const bareLegs = ({ clothes, child }: Figure) =>
  clothes === 'none' ||
  clothes === 'dress' ||
  clothes === 'shorts' ||
  clothes === 'trunks' ||
  (clothes === 'vest' && child);

const isLong = ({ clothes }: Figure) => clothes === 'robe' || clothes === 'gown';
const isShort = ({ clothes }: Figure) => clothes === 'shorts' || clothes === 'trunks';

function shoeOf({ clothes, colour, skin, skinShade }: Figure): Colour {
  switch (clothes) {
    case 'none':
      return skinShade;
    case 'trunks':
    case 'pyjamas':
      return skin;
    case 'suit':
      return 'night';
    case 'dress':
    case 'gown':
      return darker(colour, 0.35);
    default:
      return 'coal';
  }
}

function legOf(figure: Figure, { trunk, hip, leg, thick }: Build, side: number, [upper, lower]: Limb) {
  const { pose, skin, second } = figure;
  const from: Point = [side * hip * 0.52, trunk - 3];
  const knee = reached(from, leg, upper, side);
  const ankle = reached(knee, leg, lower, side);
  const [x, y] = ankle;
  const parts: Art[] = [];
  if (!isLong(figure) || pose === 'run' || pose === 'jump') {
    parts.push(limb([from, knee, ankle], thick + 1, bareLegs(figure) ? skin : second));
    const hem: Point = [(from[0] + knee[0] * 2) / 3, (from[1] + knee[1] * 2) / 3];
    if (isShort(figure)) parts.push(limb([from, hem], thick + 4, second));
  }
  const [heel, toe] = [x - side * 7, x + side * 13];
  const shoe = `M${heel} ${y + 8.5}V${y + 2}Q${heel} ${y - 4} ${x} ${y - 4}Q${toe} ${y - 2} ${toe + side * 0.5} ${y + 8.5}Z`;
  return { parts: [...parts, fill(shoe, shoeOf(figure))], lowest: y + 8.5 };
}

/** Short legs towards the viewer, the soles in front. */
function sittingLeg(figure: Figure, { trunk, hip, thick }: Build, side: number): readonly Art[] {
  const { clothes, colour, second, skin } = figure;
  const [x, y] = [side * (hip * 0.5 + 8), trunk + 9];
  const shoe = shoeOf(figure);
  const skirt = clothes === 'dress' || isLong(figure);
  const cloth = skirt ? colour : bareLegs(figure) && !isShort(figure) ? skin : second;
  const from: Point = [side * hip * 0.5, trunk - 3];
  return [
    limb([from, [x, y - 3]], thick + 5, cloth),
    ...(isShort(figure)
      ? [
          limb(
            [
              [x - side * 2, y - 6],
              [x, y - 2],
            ],
            thick + 1,
            skin,
          ),
        ]
      : []),
    spot(x, y, 10, 11, shoe),
    spot(x, y, 6.5, 7.5, lighter(shoe, 0.22)),
  ];
}

function trunkOf(figure: Figure, { trunk, shoulder, hip }: Build): readonly Art[] {
  const { clothes, colour, second, skin, ears, has } = figure;
  const belly = has('belly') ? 7 : 0;
  const [chest, waist] = [shoulder + 1 + belly, hip + 3 + belly];
  const outline = `M${7 - shoulder} 0H${shoulder - 7}Q${shoulder + 2} 1 ${shoulder + 1.5} 11C${chest} ${trunk * 0.5} ${waist} ${trunk * 0.7} ${hip + 2} ${trunk}Q0 ${trunk + 4} ${-hip - 2} ${trunk}C${-waist} ${trunk * 0.7} ${-chest} ${trunk * 0.5} ${-shoulder - 1.5} 11Q${-shoulder - 2} 1 ${7 - shoulder} 0Z`;
  const seat = `M${-hip - 2} ${trunk - 7}H${hip + 2}V${trunk + 1}Q${hip} ${trunk + 7} 0 ${trunk + 6}Q${-hip} ${trunk + 7} ${-hip - 2} ${trunk + 1}Z`;
  const seatColour = clothes === 'none' ? skin : clothes === 'vest' && figure.child ? 'white' : second;
  const woolly = clothes === 'none' && ears === 'wool';
  const bare = clothes === 'none' || clothes === 'trunks';
  return [
    ...(isLong(figure) || clothes === 'dress' ? [] : [fill(seat, seatColour)]),
    fill(outline, woolly ? 'white' : bare ? skin : colour),
  ];
}

function armsOf(figure: Figure, { shoulder, arm, thick, trunk }: Build): readonly Art[] {
  const { clothes, colour, skin, pose, hold, child, has } = figure;
  const bare = clothes === 'none' || clothes === 'trunks' || clothes === 'vest';
  const sleeve = bare ? skin : colour === 'white' ? 'smoke' : darker(colour, 0.12);
  const long =
    clothes === 'suit' ||
    clothes === 'coat' ||
    clothes === 'robe' ||
    clothes === 'pyjamas' ||
    (clothes === 'shirt' && !child);
  let hand: Point = [0, 0];
  const parts = SIDES.flatMap((side, i) => {
    const [upper, lower] = poses[pose].arms[i]!;
    const from: Point = [side * (shoulder - 3), 8];
    // A raised arm is drawn longer, or the large head would hide it.
    const reach = arm * (lower > 100 ? 1.62 : lower > 80 ? 1.25 : 1);
    const elbow = reached(from, reach, upper, side);
    hand = reached(elbow, reach, lower, side);
    if (pose === 'back') return [limb([from, elbow], thick - 1, sleeve)];
    return [
      limb([from, elbow, hand], thick - 1.5, long ? sleeve : skin),
      ...(clothes === 'robe' ? [limb([elbow, reached(elbow, arm * 0.55, lower, side)], thick + 6, sleeve)] : []),
      ...(long || bare ? [] : [limb([from, reached(from, arm * 0.45, upper, side)], thick + 1, sleeve)]),
      handAt(hand, skin),
    ];
  });
  const [x, y] = hand;
  return [
    ...parts,
    ...(has('scarf')
      ? [
          stroke(
            `M${-shoulder - 22} ${trunk + 26}C-46 ${trunk - 6} -30 2 0 6C30 2 46 ${trunk - 6} ${shoulder + 22} ${trunk + 26}`,
            6,
            '#9BE4FA',
          ),
        ]
      : []),
    ...(has('beads') ? [stroke(`M-11 2Q0 ${trunk * 0.62} 11 2`, 3, 'crimson', { dash: [0.1, 5] })] : []),
    ...(hold ? [draw(hold, 46).at(x + 2, 14 - y), handAt(hand, skin)] : []),
  ];
}

const handAt = ([x, y]: Point, skin: Colour) => spot(x, y, 6.6, 6.6, skin);

/** A straight line through two points, a bent one through three. */
const limb = ([from, middle, end]: readonly [Point, Point, Point?], width: number, colour: Colour): Art =>
  stroke(
    end ? `M${from.join(' ')}Q${middle.join(' ')} ${end.join(' ')}` : `M${from.join(' ')}L${middle.join(' ')}`,
    width,
    colour,
  );

function reached([x, y]: Point, length: number, degrees: number, side: number): Point {
  const angle = (degrees * Math.PI) / 180;
  return [x + side * Math.sin(angle) * length, y + Math.cos(angle) * length];
}
