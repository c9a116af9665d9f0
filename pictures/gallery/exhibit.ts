import type { Art } from '#draw';

/** One drawing of the kit, as `npm run find` and `npm run gallery` present it. */
export interface Exhibit {
  /** The call to write into a recipe: `'door(width, height, { open })'`. */
  readonly call: string;
  /** The Chinese and English words that find the drawing, separated by spaces. */
  readonly words: string;
  /** Draws its variants, by caption. */
  readonly samples: () => Readonly<Record<string, Art>>;
}
