/** What stands and hangs round old Chinese buildings. */
import { animal } from '../animals';
import type { Art } from '../art';
import { type Colour, darker, lighter } from '../palette';
import type { Face } from '../person';
import { fill, oval, rect, stroke } from '../shapes';
import { steps } from '../steps';
import { word } from '../text';
import { frame, group, melt } from '../together';
import { block, dot, noise } from './land';

/** A round paper lantern, which hangs from the origin. `colour` defaults to red. */
export const lantern = (height: number, colour: Colour = 'red'): Art =>
  melt(
    stroke('M0 0V12', 4, 'wood'),
    oval(62, 54, colour).at(0, -42),
    oval(30, 54, lighter(colour, 0.2)).at(0, -42),
    rect(32, 9, 'gold', 3).at(0, -15),
    rect(32, 9, 'gold', 3).at(0, -69),
    stroke('M-8 76V96M0 76V100M8 76V96', 5, 'gold'),
  ).scale(height / 100);

/** A board with golden writing, to hang over a gate, centred on the origin. `colour` defaults to navy blue. */
export function plaque(text: string, size: number, colour: Colour = '#27507F'): Art {
  const writing = word(text, size, { colour: '#FFE07A', weight: 0.8 });
  return melt(
    rect(writing.width + size * 0.9, size * 1.6, 'gold', 4),
    rect(writing.width + size * 0.9 - 7, size * 1.6 - 7, colour, 2),
    writing,
  );
}

/** A stone lion on its plinth, looking to the left and standing on the origin. `face` defaults to a smile. */
export function stoneLion(height: number, face: Face = 'smile'): Art {
  const lion = animal('lion', height * 0.78, { pose: 'sit', face, colour: '#CFCBDA', second: '#A29DB4' });
  const plinth = melt(
    block(0, 0, height * 0.66, height * 0.26, '#B7B2C6', 3),
    block(0, height * 0.2, height * 0.74, height * 0.08, '#DEDBE6', 2),
  );
  return group(plinth.ink(), lion.ink().at(0, height * 0.64)).standing();
}

/** A big drum that stands on the origin. `colour` defaults to red. Spot: `skin`, the middle of its upper side. */
export const drum = (width: number, colour: Colour = 'red'): Art =>
  melt(
    fill('M-84 0Q-112 -58 -92 -118H92Q112 -58 84 0Q0 26 -84 0Z', colour),
    fill('M48 8Q72 -58 60 -118H92Q112 -58 84 0Q66 5 48 8Z', darker(colour, 0.2)),
    stroke('M-82 -5Q0 20 82 -5', 9, 'gold'),
    ...steps(-2, 3).map((i) => dot(i * 36, 78 - 4 * (4 - i * i), 11, 'gold')),
    oval(190, 62, 'gold').at(0, 118),
    oval(170, 50, '#FFF0CF').at(0, 121),
    oval(70, 20, '#F3D5A0').at(0, 121),
  )
    .withSpots({ skin: [0, 121] })
    .scale(width / 200)
    .standing({ share: 0.9 });

/** A round gate in a garden wall, with a stone rim, through which a drawing is seen. The origin is its middle. */
export const moonGate = (diameter: number, view: Art): Art =>
  group(
    oval(diameter + 16, diameter + 16, '#8E93A8').plain(),
    frame(diameter, diameter, view)
      .rounded(diameter / 2)
      .plain(),
  );

/** A weeping willow that stands on the origin. `leaves` defaults to a soft green. */
export function willow(height: number, leaves: Colour = '#7FBF6A'): Art {
  const shadow = darker(leaves, 0.16);
  const strand = (i: number, seed: number, tone: Colour) => {
    const length = 130 + 80 * noise(i + 9, seed) - Math.abs(i) * 5;
    const lean = i * 5;
    return fill(
      `M-15 0Q${lean * 0.3 - 15} ${length * 0.6} ${lean} ${length}Q${lean * 0.3 + 17} ${length * 0.6} 15 -6Z`,
      tone,
      3,
    ).at(i * 23, 232 - i * i * 2.6);
  };
  const puffs = (tone: Colour, lift: number) =>
    [
      [-84, 216, 92],
      [84, 216, 92],
      [-40, 244, 104],
      [42, 246, 108],
      [0, 226, 130],
    ].map(([x, y, size]) => dot(x!, y! + lift, size!, tone));
  return melt(
    fill('M-28 0Q-8 -30 -14 -110Q-16 -160 -4 -230H16Q4 -160 12 -110Q12 -30 32 0Z', '#8F6450', 3),
    ...steps(-5, 6).map((i) => strand(i + 0.4, 3, shadow)),
    ...puffs(shadow, -8),
    ...steps(-5, 6).map((i) => strand(i, 7, i % 2 ? leaves : lighter(leaves, 0.12))),
    ...puffs(leaves, 0),
    stroke('M-74 -258Q-56 -284 -24 -282M20 -288Q52 -290 66 -270', 6, lighter(leaves, 0.3)),
  )
    .scale(height / 300)
    .standing({ share: 1.5 });
}
