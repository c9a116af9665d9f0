// Modules that the build makes: see pictures/.

/** The pictures of all levels, by table and key. A build gives each level its own instead (pictures/levelModule.js). */
declare module 'virtual:pictures/levels' {
  const pictures: { readonly [table: string]: MeasuredPictures };
  export default pictures;
}

/** The pictures of screens and dialogs, by table and key. */
declare module 'virtual:pictures/screens' {
  const pictures: { readonly [table: string]: MeasuredPictures };
  export default pictures;
}

/**
 * A picture's path below the folder of all pictures, and its width and height in design units. A level's picture has
 * marks: three numbers for each face in it, which are x and y of its middle, from the picture's middle, and its radius,
 * in tens of units; the shadows that it casts on the ground; for a place, how high its own ground reaches; its
 * silhouette. In a build, a text among the marks is the version of the picture's file.
 */
type MeasuredPicture = readonly [
  path: string,
  width: number,
  height: number,
  ...marks: (number | PictureShadow | PictureGround | PictureSilhouette | string)[],
];
/** x and y of the middle of a shadow, from the middle of the picture's lower edge, and its width in tens of units. */
type PictureShadow = readonly [x: number, y: number, width: number];
/** The height of the ground above the picture's lower edge. */
type PictureGround = readonly [height: number];
/**
 * Two digits for each row of the picture, from the top: the first and the last of 36 columns that the drawing takes up.
 */
type PictureSilhouette = readonly [rows: string];
type MeasuredPictures = { readonly [name: string]: MeasuredPicture | readonly MeasuredPicture[] | MeasuredPictures };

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
