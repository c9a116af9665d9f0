/** The soft shadows on the ground under whatever stands there. They are only drawn: touches and rules know nothing of them. */

/** The look of a shadow: ellipses on one middle, which add up to its darkness. */
export const groundShadow = {
  colour: '#321B41',
  /** The opacity of each ellipse. */
  opacity: 0.11,
  /** The size of each ellipse, as a fraction of the whole. */
  shares: [1, 0.86, 0.7],
  /** The height of a shadow by its width: a wide thing is seldom deep. */
  heightOf: (width: number): number => 2.3 * Math.sqrt(width),
} as const;

/** The shadows that pictures cast, by address: x and y of the middle, from the picture's middle, and the width. */
export const groundShadows = new Map<string, readonly (readonly [x: number, y: number, width: number])[]>();
