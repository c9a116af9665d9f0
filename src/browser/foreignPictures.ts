/** Pictures of other servers, such as the covers of videos. They come in any size, and without a version of ours. */

/** The longer side that such a picture keeps, in pixels. Dozens of full photos would fill a phone's graphics memory. */
const LARGEST = 640;

/** Whether a picture's address is a whole URL. Those of the game's own pictures are relative. */
export const isForeign = (url: string): boolean => /^https?:/i.test(url);

/** Returns a picture that is at most `LARGEST` pixels long, and closes the larger one. */
export async function shrunk(picture: ImageBitmap): Promise<ImageBitmap> {
  const { width, height } = picture;
  const scale = LARGEST / Math.max(width, height);
  if (scale >= 1) return picture;
  const size = { resizeWidth: Math.ceil(width * scale), resizeHeight: Math.ceil(height * scale) };
  const small = await createImageBitmap(picture, { ...size, resizeQuality: 'medium' });
  picture.close();
  return small;
}
