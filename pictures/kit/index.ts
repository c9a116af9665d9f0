// The drawing kit: all that recipes are made of.
export { Art, sizeOf } from './art';
export { bird, type Plumage } from './bird';
export type { Point } from './box';
export { type Drawing, type DrawOptions, draw, type Sketch, sketch } from './draw';
export { flower } from './flower';
export * from './furniture';
export { icon } from './icons';
export { type Colour, darker, lighter, mix } from './palette';
export type { Clothes, Extra, Face, Hair, Look, Pose, Who } from './person/cast';
export { curled } from './person/curled';
export { person } from './person/person';
export { card, cloud, mound, place, water } from './places';
export * from './props';
export { fill, line, oval, path, poly, rect, ring, shade, stroke } from './shapes';
export { type WordOptions, word } from './text';
export { column, frame, group, melt, numbered, pieces, row, states } from './together';
export * from './ui';
