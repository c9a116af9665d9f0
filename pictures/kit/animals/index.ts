/** Animals on their own legs. Those that stand upright like people are in the cast: see `person`. */
export { type AnimalKind, animal } from './animal';
export { type GhostOptions, ghost } from './ghost';
export { type SnowmanOptions, snowman } from './snowman';
export type { AnimalOptions, AnimalPose } from './species';
export { moon, sun } from './sunAndMoon';
export { type WithFaceOptions, withFace } from './withFace';
