/** Backdrops and pieces of landscape. */
export * from './places';
