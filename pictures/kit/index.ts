// The drawing kit, imported as `#draw`: everything that recipes are made of.
//
// Lengths are design units, the units of a scene. x points right and y up; only SVG path strings have y down. Angles
// are degrees, clockwise. Every thing gets a dark outline unless it is `plain()`. To find a drawing: `npm run find 汽车`.
// To see them all: `npm run gallery`.
export { anchored } from './anchored';
export * from './animals';
export { Art, type Edge, type Spots, shadowsOf, sizeOf, spotsOf } from './art';
export type { Box, Point } from './box';
export * from './costumes';
export { type Drawing, type DrawOptions, draw, type Sketch, sketch } from './draw';
export { icon } from './icons';
export { type Colour, darker, lighter, mix } from './palette';
export { penDigit } from './penDigit';
export * from './person';
export * from './places';
export * from './props';
export type { Shadow } from './shadow';
export * from './shapes';
export { steps } from './steps';
export * from './text';
export * from './together';
export * from './ui';
