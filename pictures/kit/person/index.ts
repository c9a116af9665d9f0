/** The cast: people, and animals that stand like people. */
export { bigFace, bust } from './bust';
export type { Who } from './cast';
export { chilled } from './chilled';
export { type InBedOptions, inBed } from './inBed';
export { type InCarOptions, inCar } from './inCar';
export { type Finger, type OpenHandOptions, openHand } from './openHand';
export type { Clothes, Extra, Face, Hair, Hat, PersonOptions, Pose } from './options';
export { type PairOptions, pair } from './pair';
export { headAndBody, person } from './person';
