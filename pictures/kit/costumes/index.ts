/** Costumes: what a figure wears or carries besides the clothes, hair and hats of its options. */
export * from './comicOutfits';
export { behind, type Carried, equipped, held, heldInBoth } from './equipped';
export * from './heirlooms';
export * from './heroines';
export { type Worn, wearing } from './wearing';
