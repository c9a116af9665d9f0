/** All that is known of one recipes file short of drawing. Manifests are cached as JSON. */
export interface Manifest {
  /** What the game knows of the pictures, by table. */
  readonly measured: Readonly<Record<string, MeasuredPictures>>;
  readonly pictures: readonly ManifestEntry[];
  /** The pictures that the catalogue lists in this file's tables. Each needs a recipe, here or in another file. */
  readonly required: readonly (readonly [name: string, address: string])[];
  /** The names of recipes that the catalogue has no place for. */
  readonly unknown: readonly string[];
  /** The names of pictures that cut their drawings off, each with the edges: `left`, `right`, `bottom`, `top`. */
  readonly cut: readonly (readonly [name: string, edges: readonly string[]])[];
}

export interface ManifestEntry {
  /** Table, key and place in a list, joined by dots: `LevelKa9_3.star`. */
  readonly name: string;
  /** The path at which the game asks for the picture, below `pictureBase`. */
  readonly address: string;
  /** The name of the drawn file in the cache: a hash of the drawing and of the renderer, and `.png` or `.jpg`. */
  readonly cacheName: string;
}
