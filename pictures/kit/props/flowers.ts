import type { Art } from '../art';
import { type Colour, darker, lighter, mix } from '../palette';
import { fill, oval, stroke } from '../shapes';
import { group, melt } from '../together';

const faces = {
  smiles: 'M-10 -7V-2M10 -7V-2M-7 8Q0 15 7 8',
  beams: 'M-17 -4Q-11 -13 -5 -4M5 -4Q11 -13 17 -4',
  wilts: 'M-17 -3Q-11 5 -5 -3M5 -3Q11 5 17 -3M-6 15Q0 8 6 15',
};

export interface FlowerOptions {
  /** The number of petals. Default: 8. */
  petals?: number;
  /**
   * The face. `'beams'` laughs; `'wilts'` also fades the colours and hangs the head to the right. Default: `'smiles'`.
   */
  mood?: keyof typeof faces;
}

/**
 * A flower with a face, already inked. The foot of its stalk is on the origin. `height` is that of the upright flower;
 * `colour` is that of the petals.
 */
export function flower(height: number, colour: Colour, { petals = 8, mood = 'smiles' }: FlowerOptions = {}): Art {
  const wilted = mood === 'wilts';
  const petal = oval(42, 54, wilted ? mix(darker(colour, 0.3), 'stone', 0.25) : colour);
  const head = melt(
    ...Array.from({ length: petals }, (_, i) => petal.at(0, 33).turn((360 * i) / petals)),
    oval(56, 56, wilted ? 'tan' : 'yellow'),
    ...[-18, 18].map((x) => oval(9, 6, 'blush').at(x, -5)),
    ...(mood === 'beams' ? [fill('M-9 5H9Q8 17 0 17T-9 5Z', 'crimson', 2)] : []),
    stroke(faces[mood], mood === 'smiles' ? 5 : 3.5, 'ink'),
  );
  const green = wilted ? '#8FA05A' : 'leaf';
  const leaf = fill('M0 0C10 -26 40 -30 56 -22C48 -2 24 8 0 0Z', lighter(green, 0.2));
  const parts = wilted
    ? [
        melt(
          stroke('M0 0V-200C0 -262 52 -262 62 -214', 11, green),
          leaf.turn(80).at(2, 130),
          leaf.flip().turn(-80).at(-2, 110),
        ),
        head.turn(90).at(66, 176),
      ]
    : [melt(stroke('M0 0V-240', 11, green), leaf.at(0, 140), leaf.flip().at(0, 116)), head.at(0, 240)];
  return group(...parts.map((part) => part.scale(height / 300).ink()));
}
