/**
 * The soft shadows on the ground under whatever stands there. They are only drawn: touches and rules know nothing of
 * them.
 */

/** The steps in which a shadow darkens, too faint to be told apart. */
const STEPS = 12;

/** The look of a shadow: an ellipse that is darkest in its middle and fades out towards its edge. */
export const groundShadow = {
  colour: '#321B41' as const,
  /** The opacity in the middle. */
  opacity: 0.36,
  /** Where each step of darkness ends, as a fraction of the way from the middle to the edge: the outermost first. */
  steps: Array.from({ length: STEPS }, (_, i) => Math.sqrt(1 - (i / STEPS) ** (2 / 3))),
  /** The height of a shadow by its width: a wide thing is seldom deep. */
  heightOf: (width: number): number => 2.3 * Math.sqrt(width),
};

/** The shadows that pictures cast, by address: x and y of the middle, from the picture's middle, and the width. */
export const groundShadows = new Map<string, readonly (readonly [x: number, y: number, width: number])[]>();

/**
 * How high the ground reaches in the pictures of places, by address: from the picture's middle. Above it no shadow
 * falls.
 */
export const grounds = new Map<string, number>();
