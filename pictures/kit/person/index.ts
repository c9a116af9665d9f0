/** The cast: people, and animals that stand like people. */
export type { Who } from './cast';
export { curled } from './curled';
export type { Clothes, Extra, Face, Hair, Hat, PersonOptions, Pose } from './options';
export { person } from './person';
