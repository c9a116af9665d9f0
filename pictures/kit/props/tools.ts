/** Things to work with. */
import type { Art } from '../art';
import { type Colour, darker, lighter } from '../palette';
import { fill, oval, rect, stroke } from '../shapes';
import { group } from '../together';
import { assemble, block, dot, surface } from './assemble';

/** A watering can with its spout to the right, centred on the origin. `colour` defaults to `'green'`. Spot: `grip`. */
export const wateringCan = (width: number, colour: Colour = 'green'): Art =>
  group(
    stroke('M-30 -30Q-78 -64 -87 -36Q-96 -8 -52 18', 12, darker(colour, 0.22)),
    fill('M40 10V34L98 -44L84 -52Z', darker(colour, 0.12), 6),
    fill('M74 -66L108 -36L98 -30L68 -56Z', lighter(colour, 0.3), 8),
    fill('M-50 46L-42 -46H42L50 46Q0 60 -50 46Z', colour),
    rect(96, 12, lighter(colour, 0.35), 6).at(0, 46),
    oval(30, 30, 'yellow').at(0, 2),
  )
    .withSpots({ grip: [-74, 44] })
    .scale(width / 206)
    .centre();

/** A claw hammer, upright, striking to the left. `colour`, the grip's, defaults to `'red'`. Spots: `face`, `grip`. */
export function hammer(height: number, { colour = 'red' }: { colour?: Colour } = {}): Art {
  const steel = '#B4BCCB';
  const parts = [
    [block(-10, -4, 20, 150, 'tan', 4), block(3, 40, 7, 100, darker('tan', 0.15))],
    [
      block(-14, 112, 28, 84, darker(colour), 12),
      block(-14, 112, 20, 82, colour, 10),
      stroke('M-6 128V160', 4, lighter(colour, 0.55)),
    ],
    [
      fill('M-44 12Q-28 14 -20 2H18C52 2 72 22 78 56C60 36 42 30 20 36V50H-20V44Q-28 32 -44 34Z', steel, 3),
      block(-21, 41, 42, 10, darker(steel, 0.2), 2),
      stroke('M-12 12H20Q34 12 44 18', 5, 'white'),
    ],
    [block(-66, 0, 24, 46, darker(steel, 0.15), 6), block(-66, 0, 24, 34, steel, 6), stroke('M-58 9H-51', 4, 'white')],
  ];
  return assemble(height / 200, parts, { face: [-66, 23], grip: [0, 154] });
}

/**
 * A magnifying glass with its handle to the lower right. The lens is see-through, 0.56 of `size` across, unless it
 * shows `content` (at its own size). `colour`, the rim's, defaults to `'gold'`. Spots: `lens`, `grip`.
 */
export function magnifier(size: number, { colour = 'gold', content }: { colour?: Colour; content?: Art } = {}): Art {
  const scale = size / 200;
  const parts = [
    content ? surface(scale, 116, 116, 'ice', content).rounded(58) : dot(0, 0, 116, 'sky').plain().fade(0.25),
    stroke('M-42 -12Q-36 -36 -12 -42', 7, 'white').plain().fade(0.85),
    stroke('M50 50L70 70', 14, 'silver'),
    [stroke('M74 74L118 118', 26, 'wood'), stroke('M78 72L112 106', 5, lighter('wood', 0.4))],
    [
      stroke('M-63 0a63 63 0 1 0 126 0a63 63 0 1 0 -126 0Z', 13, colour),
      stroke('M-58 -25A63 63 0 0 1 -25 -58', 4, lighter(colour, 0.7)),
    ],
  ];
  return assemble(scale, parts, { lens: [0, 0], grip: [96, 96] });
}
