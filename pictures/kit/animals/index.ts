/** Animals on their own legs. Those that stand upright like people are in the cast: see `person`. */
export { type BirdOptions, bird } from './bird';
