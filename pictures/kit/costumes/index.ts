/** Costumes: what a figure wears or carries besides the clothes, hair and hats of its options. */
export * from './auras';
export * from './blossoms';
export * from './comicOutfits';
export { behind, type Carried, equipped, held, heldInBoth } from './equipped';
export * from './fairyHats';
export * from './fairyTales';
export * from './heirlooms';
export * from './heroines';
export * from './keepsakes';
export * from './officials';
export { onBody, onHead } from './onFigure';
export * from './royals';
export { type Worn, wearing } from './wearing';
