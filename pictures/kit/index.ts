// The drawing kit, imported as `#draw`: everything that recipes are made of.
//
// Lengths are design units, the units of a scene. x points right and y up; only SVG path strings have y down.
// Angles are degrees, clockwise. Every thing gets a dark outline unless it is `plain()`.
// To find a drawing: `npm run find 汽车`.
export { Art, sizeOf } from './art';
export { type BirdOptions, bird } from './bird';
export type { Box, Point } from './box';
export { type Drawing, type DrawOptions, draw, type Sketch, sketch } from './draw';
export { type FlowerOptions, flower } from './flower';
export * from './furniture';
export { icon } from './icons';
export { type Colour, darker, lighter, mix } from './palette';
export type { Who } from './person/cast';
export { curled } from './person/curled';
export type { Clothes, Extra, Face, Hair, Hat, PersonOptions, Pose } from './person/options';
export { person } from './person/person';
export * from './places';
export * from './props';
export * from './shapes';
export * from './text';
export * from './together';
export * from './ui';
