/** Where a hand takes hold of the ready-made drawings that have a handle, a stem or a strap. */
import type { Point } from './box';

interface Grip {
  /** The point that the hand closes round, in hundredths of the drawing's longer side, from its middle; y is up. */
  readonly at: Point;
  /** The degrees clockwise that bring the drawing from how it lies in the set to how it is carried. Default: 0. */
  readonly turn?: number;
}

/** By emoji. What is missing here is held by its lower edge. */
export const grips: Readonly<Record<string, Grip>> = {
  '🌹': { at: [3, -33], turn: 8 },
  '🌷': { at: [0, -36], turn: 8 },
  '🌻': { at: [0, -36], turn: 8 },
  '🌼': { at: [0, -36], turn: 8 },
  '💐': { at: [38, -30], turn: 50 },
  '🥕': { at: [-24, -28], turn: -30 },
  '🍭': { at: [36, -36], turn: 55 },
  '🍡': { at: [42, -42], turn: 50 },
  '🍢': { at: [42, -42], turn: 50 },
  '🍦': { at: [0, -34] },
  '🍗': { at: [-30, 32], turn: -125 },
  '🍹': { at: [2, -32] },
  '🥄': { at: [30, -32], turn: 55 },
  '🍴': { at: [0, -32], turn: 8 },
  '🥢': { at: [-12, -30] },
  '🪥': { at: [28, -28], turn: 30 },
  '🎈': { at: [-26, -42] },
  '🎤': { at: [-24, -26], turn: -75 },
  '🪄': { at: [-34, -34], turn: -20 },
  '🎉': { at: [-32, -34], turn: -15 },
  '📢': { at: [-28, -36] },
  '🖌️': { at: [22, 24], turn: 160 },
  '🔍': { at: [36, -38], turn: 55 },
  '🔎': { at: [-36, -38], turn: -25 },
  '🏁': { at: [0, -24] },
  '🚩': { at: [-42, -32] },
  '☂️': { at: [0, -32] },
  '🌂': { at: [-26, 26], turn: 40 },
  '🧹': { at: [16, 14], turn: -30 },
  '🔨': { at: [26, -28], turn: 50 },
  '🪓': { at: [26, -30], turn: 40 },
  '🔦': { at: [26, -26], turn: 60 },
  '🏸': { at: [-28, -36], turn: -15 },
  '🏓': { at: [-32, -32], turn: -25 },
  '✂️': { at: [24, 24] },
  '🛍️': { at: [-18, 42] },
  '🧺': { at: [0, 42] },
  '🧳': { at: [0, 45] },
  '🧯': { at: [16, 38] },
};
