// Modules that the build makes: see pictures/.

/** The sizes of the pictures of levels, by table and key, as the recipes give them: [width, height]. */
declare module 'virtual:pictures/levels' {
  const sizes: { readonly [table: string]: PictureSizes };
  export default sizes;
}

/** The same for the pictures of screens and dialogs. */
declare module 'virtual:pictures/screens' {
  const sizes: { readonly [table: string]: PictureSizes };
  export default sizes;
}

/** Lists of pictures are lists of sizes, nested tables are nested. */
type PictureSize = readonly [width: number, height: number];
type PictureSizes = { readonly [name: string]: PictureSize | readonly PictureSize[] | PictureSizes };

/** The two house fonts, as the one family `Quorvane`. Importing it is enough. */
declare module 'virtual:fonts' {}
