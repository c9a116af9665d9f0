// Modules that the build makes: see pictures/.

/** The sizes of the pictures of levels, with their faces, by table and key, as the recipes give them. */
declare module 'virtual:pictures/levels' {
  const sizes: { readonly [table: string]: PictureSizes };
  export default sizes;
}

/** The sizes of the pictures of screens and dialogs, by table and key. */
declare module 'virtual:pictures/screens' {
  const sizes: { readonly [table: string]: PictureSizes };
  export default sizes;
}

/** The versions of the pictures' files; undefined in development. */
declare module 'virtual:pictures/versions' {
  interface Versions {
    /** The versions of the screens' pictures, by URL. */
    readonly screens: Readonly<Record<string, string>>;
    /** The URL of a JSON file with the versions of the levels' pictures, which are too many to load with the page. */
    readonly levelsFile: string;
  }
  const versions: Versions | undefined;
  export default versions;
}

/**
 * A picture's width and height, in design units, and three numbers for each face in it: x and y of its middle, from the
 * picture's middle, and its radius, in tens of units. Then come the shadows that it casts on the ground, and at the
 * end, for a place, how high its own ground reaches.
 */
type PictureSize = readonly [width: number, height: number, ...marks: (number | PictureShadow | PictureGround)[]];
/** x and y of the middle of a shadow, from the middle of the picture's lower edge, and its width in tens of units. */
type PictureShadow = readonly [x: number, y: number, width: number];
/** The height of the ground above the picture's lower edge. */
type PictureGround = readonly [height: number];
/** Lists of pictures are lists of sizes, nested tables are nested. */
type PictureSizes = { readonly [name: string]: PictureSize | readonly PictureSize[] | PictureSizes };

/** The files of the font family `Quorvane`. Of two files that cover a character, the later one draws it. */
declare module 'virtual:fonts' {
  const files: readonly {
    readonly url: string;
    /** The characters that the file covers, listed one by one, which is shorter than their `unicode-range`. */
    readonly characters?: string;
    /** The characters that the file covers, as in CSS. Default: `characters`, or else all. */
    readonly unicodeRange?: string;
  }[];
  export default files;
}
